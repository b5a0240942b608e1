/*
 * Lays out a reviewed piece of writing: the task on top, the learner's text on a scrolling sheet,
 * and below it the teacher's comment in words, with voice and picture where the record has them.
 * The voice goes to `CommentSoundPlayer`. The picture is shown cropped and opens whole in a
 * popover once its proportions are known. The layout uses fixed heights, so long texts scroll
 * inside their own areas.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { TestCombo, TestRecord } from '@/core/models/testModel'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import enlarge from '@/static/test/enlarge.svg'
import teacher from '@/static/test/teacher.svg'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { screenScale, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { QuestionSwiper } from '../question/QuestionSwiper'
import { ReferencePopover } from '../question/ReferencePopover'
import { CommentSoundPlayer } from '../speech/CommentSoundPlayer'
import { testTheme } from '../testTheme'
import { Paragraphs, WritingTask } from './WritingTask'

/**
 * Width of the picture inside its frame: the frame is 270 wide with a border of 3 on each side,
 * which leaves 264. In the same way its height of 152 leaves 146 for `window`. Change these
 * together.
 */
const width = 264 * screenScale

/** The upper part of a picture; the whole of it opens with a press. */
const ReviewPicture = ({ uri }: { uri: string }) => {
  const t = useTexts()
  // Height divided by width, known once the picture has loaded; 0 means not yet. Until then the
  // press is disabled, as the popover would get a height of 0, and the preview takes the window's
  // height of 146. A picture of 1000 by 1500 gives 1.5: the preview becomes 264 by 396, and the
  // window cuts it off after the upper 146.
  const [ratio, setRatio] = useState(0)
  const source = { uri: getStaticUrl(uri) }
  const open = () =>
    ReferencePopover.show(
      <ScrollView>
        <Picture source={source} style={{ width: testTheme.content_width, height: testTheme.content_width * ratio }} />
      </ScrollView>,
    )
  return (
    <Touchable style={styles.frame} disabled={!ratio} onPress={open} accessibilityLabel={t('test:showPicture')}>
      <View style={styles.window}>
        <Picture
          source={source}
          style={{ width, height: ratio ? width * ratio : 146 * screenScale }}
          onLoad={({ source: { width, height } }) => setRatio(height / width)}
        />
      </View>
      <Picture source={enlarge} style={styles.enlarge} />
    </Touchable>
  )
}

type CommentContentProps = { combo: TestCombo; text: string; review: TestRecord }

/** What the learner wrote, and what the teacher says to it. */
export const CommentContent = ({ combo, text, review }: CommentContentProps) => {
  const t = useTexts()
  // Voice and picture are optional. The `!!` makes a boolean of each, so an empty string draws
  // nothing instead of landing as bare text in a `View`, which React Native does not allow.
  const { reviewText, reviewImage, reviewVoice } = review
  return (
    <QuestionSwiper disabled style={styles.card}>
      <WritingTask combo={combo} hasPassage />
      <ScrollView style={styles.sheet} contentContainerStyle={styles.sheetContent}>
        <Paragraphs text={text} />
      </ScrollView>
      <View style={styles.comment}>
        <Picture source={teacher} style={styles.teacher} />
        <View style={styles.words}>
          <View style={styles.head}>
            <Text bold style={styles.title}>{`${t('test:teacherComment')}：`}</Text>
            {!!reviewVoice && <CommentSoundPlayer url={getStaticUrl(reviewVoice)} />}
          </View>
          <ScrollView>
            <I18nText style={styles.text}>{reviewText}</I18nText>
          </ScrollView>
        </View>
        {!!reviewImage && <ReviewPicture uri={reviewImage} />}
      </View>
    </QuestionSwiper>
  )
}

/**
 * `comment` is 200 high with 24 of padding on each side, which leaves 152, exactly the height of
 * the picture's `frame`. `words` takes the width that the teacher and the picture leave, and its
 * text scrolls below the heading.
 */
const styles = StyleSheet.create({
  card: { height: 710 * screenScale },
  sheet: {
    flexGrow: 0,
    height: 288 * screenScale,
    marginTop: 24 * screenScale,
    borderRadius: 16 * screenScale,
    backgroundColor: '#F1FBFF',
  },
  sheetContent: { paddingHorizontal: 24 * screenScale, paddingVertical: 20 * screenScale },
  comment: {
    flexDirection: 'row',
    gap: 16 * screenScale,
    height: 200 * screenScale,
    marginTop: 32 * screenScale,
    padding: 24 * screenScale,
    borderRadius: 16 * screenScale,
    backgroundColor: '#f8f9fa',
  },
  teacher: { width: 60 * screenScale, height: 60 * screenScale },
  words: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 * screenScale, marginBottom: 10 * screenScale },
  title: { color: theme.text_color_strong, fontSize: 18 * screenScale, lineHeight: 40 * screenScale },
  text: { color: theme.text_color_medium, fontSize: 17 * screenScale, lineHeight: 26 * screenScale },
  frame: {
    width: 270 * screenScale,
    height: 152 * screenScale,
    borderWidth: 3 * screenScale,
    borderRadius: 4 * screenScale,
    borderColor: theme.fill_base,
  },
  window: { overflow: 'hidden', width, height: 146 * screenScale },
  enlarge: {
    position: 'absolute',
    right: 6 * screenScale,
    bottom: 6 * screenScale,
    width: 34 * screenScale,
    height: 34 * screenScale,
  },
})
