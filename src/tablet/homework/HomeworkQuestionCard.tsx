import { StyleSheet, View } from 'react-native'
import { TestStatus } from '@/core/constants/tests'
import { getRootUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'
import { FooterButton } from '../exercises/question/FooterButton'
import { QuestionSwiper } from '../exercises/question/QuestionSwiper'
import { HomeworkAnswerSection } from './answers/HomeworkAnswerSection'
import { isRecording } from './answers/storing'
import type { Exercise } from './exercise'
import { HomeworkCommentSection } from './HomeworkCommentSection'
import { HomeworkDownloadButton } from './HomeworkDownloadButton'
import { type FileList, HomeworkQuestionSection } from './HomeworkQuestionSection'
import type { Homework } from './useHomework'

type HomeworkQuestionCardProps = {
  homework: Homework
  exercise: Exercise
  fileList: FileList
  /** It takes the place of another card. */
  slidesIn: boolean
}

/** One test of a homework: the question, the learner's answer, and what the teacher says. */
export const HomeworkQuestionCard = ({ homework, exercise, fileList, slidesIn }: HomeworkQuestionCardProps) => {
  const t = useTexts()
  const { test, record, draft, isLast } = homework
  const { kinds, worksheet, tips } = exercise
  if (!kinds) return null

  const isReviewed = record?.status === TestStatus.Review
  const isRefused = record?.status === TestStatus.Resubmit
  const isForPhoto = kinds[0] === 'photo'
  const given = homework.answers[test.id]?.result
  // Only a teacher's last word may stand beside a photo where a voice was asked for.
  const answer = given && (kinds.length > 1 || isReviewed || isRecording(given) !== isForPhoto) ? given : undefined
  const hasFooter = isForPhoto && !isReviewed
  const height = size(isForPhoto && !isReviewed ? 274 : 334)
  const worksheetPath = fileList.get(getRootUrl(worksheet))
  return (
    <>
      <QuestionSwiper disabled from={slidesIn ? 'right' : undefined} style={!hasFooter && styles.tall}>
        <HomeworkQuestionSection exercise={exercise} fileList={fileList} />
        <View style={styles.answer}>
          <HomeworkAnswerSection
            kinds={kinds}
            answer={answer}
            draft={draft}
            isSaving={homework.isSaving}
            isReviewed={isReviewed}
            isRefused={isRefused && !!given}
            height={height}
            onAnswer={(url) => homework.answer(test.id, url)}
            onSend={(path) => homework.remember(test.id, path)}
            onKeep={(path) => homework.keep(test.id, path)}
          />
          {!!record && !!given && (
            <HomeworkCommentSection record={record} hasPosture={kinds.length > 1 && !isRecording(given)} height={height} />
          )}
        </View>
        {hasFooter && !given && (
          <View style={styles.tips}>
            {tips.map((tip) => (
              <I18nText key={tip} style={styles.tip}>
                {tip}
              </I18nText>
            ))}
          </View>
        )}
      </QuestionSwiper>
      {hasFooter && (
        <View style={styles.footer}>
          {!!worksheetPath && <HomeworkDownloadButton url={worksheetPath} title={exercise.title} />}
          {isLast && (
            <FooterButton
              title={t('test:submit')}
              disabled={!homework.isComplete}
              isAdultStyle={false}
              onPress={homework.submit}
            />
          )}
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  tall: { height: size(710) },
  answer: { flexDirection: 'row', justifyContent: 'center', gap: size(24), marginTop: size(16) },
  tips: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  tip: { color: theme.text_color_weak, fontSize: theme.font_size_md },
  footer: { flexDirection: 'row', gap: size(24) },
})
