import { useNavigation } from '@react-navigation/native'
import { isEmptyObject } from 'es-toolkit'
import { StyleSheet, View } from 'react-native'
import { TestType } from '@/core/constants/tests'
import type { AppointmentHistoryRecord } from '@/core/models/appointmentHistoryModel'
import { diamondModel } from '@/core/models/diamondModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useFetch } from '@/core/useFetch'
import { getLessonName } from '@/core/utils'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import diamond from '@/static/adult-course/diamond.svg'
import homework from '@/static/adult-course/report_homework.svg'
import board from '@/static/adult-course/report_title.svg'
import { Button } from '../../components/button'
import { Picture } from '../../components/picture'
import { RadarChart } from '../../components/radarChart'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import type { Navigation } from '../../routes'
import { studyMinutesModel, type WordRate, wordsInLessonModel } from '../models/reportModels'
import { Stars } from '../Stars'
import { ReportPage, SectionTitle } from './ReportPage'
import { getComments, TeacherComments } from './TeacherComments'

type Review = NonNullable<AppointmentHistoryRecord['review']>

const ReportPerformance = ({ review, roomId }: { review: Partial<Review>; roomId: number }) => {
  const t = useTexts()
  const diamonds = diamondModel.use(({ inRooms }) => inRooms?.[roomId]) ?? 0
  return (
    <>
      <I18nText isBold style={styles.overall}>
        {review.overall}
      </I18nText>
      <Text style={styles.caption}>{t('report:overallEvaluation')}</Text>
      <View style={styles.figures}>
        <View style={styles.figure}>
          <Stars number={Math.ceil(Number(review.participation)) || 0} total={3} starSize={size(28)} isYellow />
          <Text style={styles.caption}>{t('report:participation')}</Text>
        </View>
        <View style={styles.divider} />
        <View style={styles.figure}>
          <View style={styles.line}>
            <Picture source={diamond} style={styles.diamond} />
            <Text bold style={styles.diamonds}>
              {diamonds}
            </Text>
          </View>
          <Text style={styles.caption}>{t('report:diamonds')}</Text>
        </View>
      </View>
    </>
  )
}

const HomeworkPrompt = ({ courseId, lessonId }: { courseId: number; lessonId: number }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const open = () => navigate('TestPage', { courseId, lessonId, testType: TestType.Normal, isAdultStyle: true })
  return (
    <View style={styles.prompt}>
      <Picture source={homework} style={styles.homework} />
      <Text style={styles.promptText}>{t('report:doTestTips')}</Text>
      <Button
        large="adult"
        title={t('report:doHomework')}
        titleStyle={styles.goTitle}
        style={styles.go}
        onPress={() => pressOnce(open)}
      />
    </View>
  )
}

/** One, two or three for a word that is known a little, fairly well, or well. */
export const countWordStars = (rate = 0) => (rate === 0 ? 0 : rate <= 0.333 ? 1 : rate <= 0.667 ? 2 : 3)

const WordRateCard = ({ word: { vocabulary, rate } }: { word: WordRate }) => (
  <View style={styles.word}>
    <I18nText isBold numberOfLines={2} style={styles.wordName}>
      {vocabulary}
    </I18nText>
    <Stars number={countWordStars(rate)} total={3} isYellow style={styles.wordStars} />
  </View>
)

export type ClassedReportProps = {
  courseId: number
  lessonId: number
  courseName: string
  beginAt: number
  review?: Partial<Review> | null
  lessonInfo?: Pick<AppointmentHistoryRecord['lesson'], 'name' | 'logoHDUri'>
  roomId: number
  roomType?: { id: number } | null
}

/** What the tutor says after a class, and how well its words are known. */
const AdultEnglishClassedReportPage = (report: ClassedReportProps) => {
  const t = useTexts()
  const { courseId, lessonId, courseName, beginAt, lessonInfo, roomId, roomType } = report
  const review = report.review ?? {}
  const load = useFetch(() =>
    Promise.all([
      userLessonModel.getLesson(courseId, lessonId),
      diamondModel.getDiamondInRoom(roomId),
      wordsInLessonModel.getWordsInLesson(courseId, lessonId),
      studyMinutesModel.getStudyMinutes(beginAt),
    ]),
  )
  const { testProgress = 0, testSummary } = userLessonModel.use((lessons) => lessons[lessonId]) ?? {}
  const words = wordsInLessonModel.use((lessons) => lessons[lessonId]) ?? []
  return (
    <ReportPage
      title={`${courseName} - ${getLessonName(lessonInfo?.name)}`}
      picture={lessonInfo?.logoHDUri}
      beginAt={beginAt}
      load={load}
      isEmpty={isEmptyObject(review)}
      board={board}
    >
      <ReportPerformance review={review} roomId={roomId} />
      {getComments(review, roomType?.id) && (
        <>
          <SectionTitle title={t('report:sectionComments')} />
          <TeacherComments review={review} roomTypeId={roomType?.id} />
        </>
      )}
      {testProgress < 100 && <HomeworkPrompt courseId={courseId} lessonId={lessonId} />}
      {testProgress >= 100 && testSummary && (
        <>
          <SectionTitle title={t('report:sectionAbilities')} />
          <RadarChart summary={testSummary} strokeColor={theme.adultPrimary} fillColor="rgba(92, 125, 254, 0.2)" />
        </>
      )}
      {words.length > 0 && (
        <>
          <SectionTitle title={t('report:sectionVocabulary')} />
          <View style={styles.words}>
            {words.map((word) => (
              <WordRateCard key={word.vocabulary} word={word} />
            ))}
          </View>
        </>
      )}
    </ReportPage>
  )
}
export default AdultEnglishClassedReportPage

const styles = StyleSheet.create({
  overall: { color: theme.adultPrimary, fontSize: size(34) },
  caption: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  figures: { flexDirection: 'row', alignItems: 'center', marginTop: size(24) },
  figure: { width: size(300), alignItems: 'center', gap: size(8) },
  divider: { width: size(1), height: size(40), backgroundColor: theme.border_color },
  line: { height: size(28), flexDirection: 'row', alignItems: 'center', gap: size(8) },
  diamond: { width: size(28), height: size(28) },
  diamonds: { color: theme.text_color_strong, fontSize: size(22) },

  prompt: { alignItems: 'center', gap: size(16), marginTop: size(40) },
  homework: { width: size(150), height: size(112) },
  promptText: { color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(24), textAlign: 'center' },
  go: { width: size(240), height: size(48) },
  goTitle: { fontSize: theme.font_size_lg },

  words: { width: size(674), flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: size(22) },
  word: {
    width: size(150),
    height: size(76),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(8),
    borderWidth: size(1),
    borderColor: theme.border_color,
    borderRadius: size(12),
  },
  wordName: { color: theme.text_color_strong, fontSize: size(17), textAlign: 'center' },
  wordStars: {
    position: 'absolute',
    bottom: size(-9),
    paddingHorizontal: size(4),
    backgroundColor: theme.fill_base,
  },
})
