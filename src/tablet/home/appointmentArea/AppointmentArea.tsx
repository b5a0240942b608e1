import { StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { appointmentModel } from '@/core/models/appointmentModel'
import { filterCommonAppointments, getEachAppointmentCardSize } from '@/core/utils'
import { countryIsCn } from '@/i18n'
import { CampCard } from '../../camps/CampCard'
import { useNextClass, useRecommendLesson, useSpellingRecommendLesson } from '../../camps/campItem'
import { campListWithSpellingModel } from '../../camps/campListWithSpellingModel'
import { lessonPlansModel, recommendPlansModel } from '../../camps/plansModels'
import { useOwnReadingCourse } from '../../camps/readingCourse'
import { readingTimelinesModel } from '../../camps/readingTimelinesModel'
import { useTodayPlans } from '../../camps/useTodayPlans'
import { fullCard } from '../../components/classCard'
import { Spin } from '../../components/page'
import { SlideIn } from '../../components/slideIn'
import { size, theme } from '../../components/theme'
import { useFirstLoad } from '../useFirstLoad'
import { AppointmentCard } from './AppointmentCard'
import { AppointmentEmptyCard, AppointmentEmptyType } from './AppointmentEmptyCard'

/** The booked classes, and for each camp the class that is booked or else recommended today. */
const useClasses = () => {
  const appointments = filterCommonAppointments(appointmentModel.use()) ?? []
  const courseId = useOwnReadingCourse()?.id
  const readingPlans = useTodayPlans(recommendPlansModel, courseId)
  const nextReading = useNextClass(({ seriesId }) => seriesId === CourseSeriesId.Reading, readingPlans)
  const timeline = readingTimelinesModel.useTimeline(courseId)
  const reading = useRecommendLesson(nextReading, timeline)
  const campId = campListWithSpellingModel.use((camp) => camp.id)
  const spellingPlans = useTodayPlans(lessonPlansModel, campId)
  const nextSpelling = useNextClass(({ seriesId }) => seriesId === CourseSeriesId.DailySpelling, spellingPlans)
  const spelling = useSpellingRecommendLesson(nextSpelling)
  return {
    booked: appointments.filter(({ appId }) => appId !== AppId.Reading),
    reading: reading?.lesson && reading,
    spelling: spelling?.lesson && spelling,
    campId,
  }
}

/** What comes next: the learner's booked class and today's camps. It shows what others load, and asks only for what comes after that. */
export const AppointmentArea = ({ animating = true }) => {
  const isLoggedIn = useIsLoggedIn()
  const { booked, reading, spelling, campId } = useClasses()
  const { isLoading, hasFailed } = useFirstLoad(appointmentModel.getAppointment)
  const [next] = booked
  const sizes = getEachAppointmentCardSize({
    hasNormalAppointments: !!next,
    hasReadingAppointments: !!reading,
    hasSpellingsAppointments: !!spelling,
  })

  const renderWithoutClass = () => {
    if (!isLoggedIn) return <AppointmentEmptyCard type={AppointmentEmptyType.notLogin} />
    if (isLoading) return <Spin animating inside style={styles.loading} />
    if (hasFailed) return <AppointmentEmptyCard type={AppointmentEmptyType.failed} />
    return <AppointmentEmptyCard type={countryIsCn() ? AppointmentEmptyType.miniQrCode : AppointmentEmptyType.empty} />
  }
  const renderClasses = () => (
    <>
      {next && (
        <AppointmentCard appointment={next} isHalf={sizes.normalAppointmentsSize === 'medium'} showMore={booked.length > 1} />
      )}
      <View style={[styles.camps, next && reading && spelling && styles.sideBySide]}>
        {reading && <CampCard campType="reading" item={reading} size={sizes.readingAppointmentsSize || 'large'} />}
        {spelling && (
          <CampCard campType="spelling" item={spelling} size={sizes.spellingsAppointmentsSize || 'large'} campId={campId} />
        )}
      </View>
    </>
  )
  return (
    <SlideIn x={100} animating={animating} style={[fullCard, styles.area]}>
      {isLoggedIn && (next || reading || spelling) ? renderClasses() : renderWithoutClass()}
    </SlideIn>
  )
}

const gap = size(20)
const styles = StyleSheet.create({
  area: { gap },
  camps: { gap },
  sideBySide: { flexDirection: 'row' },
  loading: { ...theme.panel },
})
