import { ScrollView, StyleSheet, View } from 'react-native'
import { TestStatus } from '@/core/constants/tests'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { FadingEdges } from '@/platform/fadingEdges'
import waiting from '@/static/homework/waiting.svg'
import { Avatar } from '../components/avatar'
import { FiveStarRow } from '../components/fiveStarRow'
import { Picture } from '../components/picture'
import { I18nText, Text } from '../components/text'
import { size, theme } from '../components/theme'
import { ReviewPicture } from '../exercises/question/ReviewPicture'
import { HomeworkSoundPlayer } from './answers/HomeworkSoundPlayer'
import { criteria, type HomeworkRecord } from './record'

type HomeworkCommentSectionProps = { record: HomeworkRecord; hasPosture: boolean; height: number }

/** What the teacher says to an answer, or that it is still being read. */
export const HomeworkCommentSection = ({ record, hasPosture, height }: HomeworkCommentSectionProps) => {
  const t = useTexts()
  const { status, reviewText, reviewVoice, reviewImage } = record
  const isFinal = status === TestStatus.Review
  if (!isFinal && status !== TestStatus.Resubmit) {
    return (
      <View style={styles.column}>
        <View style={[styles.box, styles.waiting, { height }]}>
          <Picture source={waiting} style={styles.picture} />
          <Text style={styles.waitingText}>{t('homework:waiting')}</Text>
        </View>
      </View>
    )
  }
  const rows = criteria.filter((name) => name !== 'standingPosture' || hasPosture)
  return (
    <View style={styles.column}>
      <View style={styles.head}>
        <Text bold style={styles.title}>
          {t('test:teacherComment')}
        </Text>
      </View>
      <View style={[styles.box, styles.review, { height }]}>
        <Avatar isTeacher size={size(60)} />
        <View style={styles.words}>
          <FadingEdges end={size(24)}>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
              {isFinal && !!reviewVoice && <HomeworkSoundPlayer url={getStaticUrl(reviewVoice)} />}
              {!!reviewText && <I18nText style={styles.text}>{reviewText}</I18nText>}
              {isFinal && !!reviewImage && <ReviewPicture uri={reviewImage} width={size(130)} height={size(130)} />}
              {isFinal && criteria.some((name) => record[name]) && (
                <View style={styles.stars}>
                  {rows.map((name) => (
                    <View key={name} style={styles.criterion}>
                      <Text bold style={styles.name}>
                        {t(`homework:${name}`)}
                      </Text>
                      <FiveStarRow starCount={record[name] ?? 0} amount={3} size={size(24)} />
                    </View>
                  ))}
                </View>
              )}
            </ScrollView>
          </FadingEdges>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'flex-end' },
  head: { height: size(48), justifyContent: 'center' },
  title: { color: theme.text_color_medium, fontSize: size(22) },
  box: { borderRadius: size(12), backgroundColor: theme.fill_quiet },
  waiting: { alignItems: 'center', justifyContent: 'center', gap: size(8) },
  picture: { width: size(180), height: size(150) },
  waitingText: { color: theme.text_color_weak, fontSize: theme.font_size_md },
  review: { flexDirection: 'row', alignItems: 'flex-start', gap: size(16), padding: size(24), paddingBottom: 0 },
  words: { flex: 1, height: '100%' },
  content: { alignItems: 'flex-start', gap: size(16), paddingBottom: size(24) },
  text: { color: '#4c4f57', fontSize: theme.font_size_lg, lineHeight: size(28) },
  stars: { flexDirection: 'row', flexWrap: 'wrap', columnGap: size(24), rowGap: size(12) },
  criterion: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  name: { minWidth: size(75), color: theme.text_color_medium, fontSize: theme.font_size_lg },
})
