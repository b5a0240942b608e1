import { meanBy } from 'es-toolkit'
import { StyleSheet, View } from 'react-native'
import { lessonModel } from '@/core/models/lessonModel'
import { reachLessonReviewModel, type ScoreGroup } from '@/core/models/reachLessonReviewModel'
import { useFetch } from '@/core/useFetch'
import { getLessonName } from '@/core/utils'
import { useTexts } from '@/i18n'
import board from '@/static/adult-course/report_title_advanced.svg'
import { DefaultImage } from '../../components/defaultImage'
import { RadarChart } from '../../components/radarChart'
import type { Rings } from '../../components/radarChart/geometry'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { studyMinutesModel } from '../models/reportModels'
import { Stars } from '../Stars'
import { ReportPage, SectionTitle } from './ReportPage'
import { TeacherComments } from './TeacherComments'

/** A ring for each star. */
const rings: Rings = [
  [0, 0, 1, theme.line_color],
  [0.33, 1 / 3, 1, theme.line_color],
  [0.66, 0.625, 1, theme.line_color],
  [0.99, 1, 4, theme.line_color],
]

/** Each star is worth a ring of the chart. */
export const getScores = (score: ScoreGroup[]) =>
  Object.fromEntries(
    score.map(({ title, evaluation }) => [title, evaluation.length ? 33 * meanBy(evaluation, ({ v = 0 }) => v) : 0]),
  )

const ScoreItem = ({ group: { title, subTitle, evaluation } }: { group: ScoreGroup }) => (
  <View style={styles.group}>
    <I18nText isBold style={styles.title}>
      {title}
      {!!subTitle && <I18nText style={styles.subTitle}>{`（${subTitle}）`}</I18nText>}
    </I18nText>
    {evaluation.map(({ point, v }) => (
      <View key={point} style={styles.row}>
        <I18nText style={styles.point}>{point}</I18nText>
        <Stars number={v} total={3} isYellow />
      </View>
    ))}
  </View>
)

type AdvancedReportProps = { lessonId: number; roomId: number; beginAt: number; courseName: string }

/** What the tutor of an advanced class says, skill by skill. */
const AdultEnglishAdvancedClassedReportPage = ({ lessonId, roomId, beginAt, courseName }: AdvancedReportProps) => {
  const t = useTexts()
  const load = useFetch(() =>
    Promise.all([
      studyMinutesModel.getStudyMinutes(beginAt),
      lessonModel.getLesson(lessonId),
      reachLessonReviewModel.getLessonReview(roomId),
    ]),
  )
  const lesson = lessonModel.useLesson(lessonId)
  const review = reachLessonReviewModel.use((reviews) => reviews[roomId]) ?? {}
  const { score = [], remark, images = [] } = review
  return (
    <ReportPage
      title={`${courseName} - ${getLessonName(lesson?.name)}`}
      picture={lesson?.coverUri}
      beginAt={beginAt}
      load={load}
      isEmpty={!Object.keys(review).length}
      board={board}
    >
      {score.length > 0 && (
        <>
          <RadarChart
            summary={getScores(score)}
            testCategoryData={Object.fromEntries(score.map(({ title }) => [title, title]))}
            // Nobody fails here.
            passedScore={0}
            strokeColor={theme.adultPrimary}
            fillColor="rgba(92, 125, 254, 0.2)"
            hidePercent
            circleAreaRate={rings}
          />
          <View style={styles.groups}>
            {score.map((group) => (
              <ScoreItem key={group.id} group={group} />
            ))}
          </View>
        </>
      )}
      {!!remark && (
        <>
          <SectionTitle title={t('report:sectionComments')} />
          <TeacherComments review={{ recordText: remark }} />
        </>
      )}
      {images.length > 0 && (
        <>
          <SectionTitle title={t('report:snapshot')} />
          <View style={styles.images}>
            {images.map((url, index) => (
              <DefaultImage key={index} url={url} resizeMode="contain" style={styles.image} />
            ))}
          </View>
        </>
      )}
    </ReportPage>
  )
}
export default AdultEnglishAdvancedClassedReportPage

const styles = StyleSheet.create({
  groups: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: size(28),
    marginTop: size(24),
  },
  group: { width: '48%', gap: size(10) },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_lg },
  subTitle: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  point: { width: size(230), color: theme.text_color_normal, fontSize: size(15) },
  images: { width: '100%', gap: size(20) },
  // Whole, so that nobody in it loses their head.
  image: { width: '100%', height: size(184), borderRadius: size(12), backgroundColor: theme.fill_quiet },
})
