/*
 * Lays out a piece of writing that has a review: the task on top, the learner's text on a sheet
 * that scrolls by itself, and below it a row with the teacher's words, sound and picture. It holds
 * no state and sends nothing; text and review come in as props. `WritingCombo` turns to it once
 * the record has at least one of the three parts of a review.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { TestCombo, TestRecord } from '@/core/models/testModel'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import teacher from '@/static/test/teacher.svg'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { QuestionSwiper } from '../question/QuestionSwiper'
import { ReviewPicture } from '../question/ReviewPicture'
import { CommentSoundPlayer } from '../speech/CommentSoundPlayer'
import { Paragraphs, WritingTask } from './WritingTask'

type CommentContentProps = { combo: TestCombo; text: string; review: TestRecord }

/** What the learner wrote, and what the teacher says to it. */
export const CommentContent = ({ combo, text, review }: CommentContentProps) => {
  const t = useTexts()
  // Each of the three may be empty. The player and the picture are then left out, while the title
  // stays, so a review that is only a picture still shows the title beside it.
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
        {!!reviewImage && <ReviewPicture uri={reviewImage} width={size(270)} height={size(152)} />}
      </View>
    </QuestionSwiper>
  )
}

/**
 * Fixed heights make long texts scroll inside their own parts. Of the card's 710 the sheet takes
 * 24 + 288 and the comment 32 + 200, so at most 166 are left for the task. The comment's 200 less
 * its padding of 24 above and below gives 152, just the height of the review's picture.
 */
const styles = StyleSheet.create({
  card: { height: size(710) },
  sheet: {
    flexGrow: 0,
    height: size(288),
    marginTop: size(24),
    borderRadius: size(16),
    backgroundColor: '#F1FBFF',
  },
  sheetContent: { paddingHorizontal: size(24), paddingVertical: size(20) },
  comment: {
    flexDirection: 'row',
    gap: size(16),
    height: size(200),
    marginTop: size(32),
    padding: size(24),
    borderRadius: size(16),
    backgroundColor: theme.fill_quiet,
  },
  teacher: { width: size(60), height: size(60) },
  words: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(8), marginBottom: size(10) },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_lg, lineHeight: size(40) },
  text: { color: theme.text_color_medium, fontSize: size(17), lineHeight: size(26) },
})
