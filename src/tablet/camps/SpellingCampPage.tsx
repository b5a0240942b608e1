import { FIREBASE_SCREEN_SPELLING_COURSE } from '@/core/analytics'
import { CourseSeriesId } from '@/core/constants/courses'
import { appointmentModel } from '@/core/models/appointmentModel'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import ground from '@/static/camp/ground_spelling.svg'
import { BasePage, useAskAnew } from '../components/page'
import { CampHeader } from './CampHeader'
import { CampWeeks } from './CampWeeks'
import { useNextClass, useSpellingRecommendLesson } from './campItem'
import { campListWithSpellingModel } from './campListWithSpellingModel'
import { lessonPlansModel } from './plansModels'
import { lessonHistoryListModel } from './readingTimelinesModel'
import { SpellingLessonItem } from './SpellingLessonItem'

const loadCamp = async () => {
  const [{ id }] = await Promise.all([campListWithSpellingModel.getFilteredCampInfo(), appointmentModel.getAppointment()])
  if (id) return Promise.all([lessonPlansModel.getTodayPlans(id), lessonHistoryListModel.getHistoryList(id)])
  // What is left of an earlier camp can be neither taken nor booked.
  lessonPlansModel.clear()
  lessonHistoryListModel.clear()
}

const SpellingMainSection = () => {
  const t = useTexts()
  const { id: campId, leftDayNum = 0 } = campListWithSpellingModel.use()
  const next = useNextClass(({ seriesId }) => seriesId === CourseSeriesId.DailySpelling, lessonPlansModel.use())
  const item = useSpellingRecommendLesson(next)
  const daysLeft = t(leftDayNum > 1 ? 'readingCamp:leftDays' : 'readingCamp:leftDay', { left: leftDayNum })
  return (
    <>
      <CampHeader title={t('spellingCamp:title')} left={leftDayNum > 0 ? `${t('spellingCamp:left')}${daysLeft}` : undefined} />
      <CampWeeks
        camp={item?.lesson && { campType: 'spelling', item, campId }}
        lessons={lessonHistoryListModel.use()}
        renderLesson={(lesson) => <SpellingLessonItem key={lesson.lessonDetail.id} {...lesson} />}
        emptyTitle={t('readingCamp:emptyTitle')}
      />
    </>
  )
}

/** The spelling camp in which the learner takes part: a lesson for each day. */
const SpellingCampPage = () => {
  const load = useFetch(loadCamp)
  useAskAnew(loadCamp)
  return (
    <BasePage
      backgroundProps={{ image: ground }}
      navBarProps={{ onlyLeftButton: true }}
      load={load}
      firebaseScreen={FIREBASE_SCREEN_SPELLING_COURSE}
    >
      <SpellingMainSection />
    </BasePage>
  )
}

export default SpellingCampPage
