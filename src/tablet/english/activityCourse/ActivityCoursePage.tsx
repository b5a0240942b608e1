import { useState } from 'react'
import { FIREBASE_SCREEN_THEME_COURSE } from '@/core/analytics'
import { ActivityType } from '@/core/constants/activities'
import { appointmentModel } from '@/core/models/appointmentModel'
import { useFetch } from '@/core/useFetch'
import { getWholeUrl } from '@/core/utils/url'
import { device } from '@/platform/device'
import { DropdownSelect } from '../../components/dropdownSelect'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import { ActivityLessonList } from './ActivityLessonList'
import { chooseActivityCourse } from './activityCourses'
import { activityModel } from './activityModel'
import { SummerCode } from './SummerCode'

/** The courses of a season, each around one theme. */
export default function ActivityCoursePage({ activityType }: { activityType?: ActivityType }) {
  const [pickedId, setPickedId] = useState<number>()
  const courses = activityModel.use()
  const load = useFetch(
    () => Promise.all([activityModel.getActivityCourses(), appointmentModel.getAppointment(true)]),
    () => setPickedId(chooseActivityCourse(activityModel.get(), appointmentModel.get())?.courseId),
  )
  const course = courses.find(({ courseId }) => courseId === pickedId)
  const ground = device.os === 'ios' ? course?.pad : course?.pc
  return (
    <BasePage
      backgroundProps={{
        color: course?.backgroundColor ?? theme.fill_base,
        image: ground ? { uri: getWholeUrl(ground) } : undefined,
      }}
      navBarProps={{ onlyLeftButton: true }}
      load={load}
      firebaseScreen={FIREBASE_SCREEN_THEME_COURSE}
    >
      {course && <ActivityLessonList key={course.courseId} courseId={course.courseId} />}
      {activityType === ActivityType.Summer && <SummerCode />}
      {course && (
        <DropdownSelect
          list={courses.map(({ courseId, title, icon }) => ({ id: courseId, title, icon: getWholeUrl(icon) }))}
          activeId={course.courseId}
          onChange={(id) => setPickedId(Number(id))}
          isPickedAtOnce
          activeColor="#65D0F4"
          autoFont
          showBackdrop
          backdropOpacity={0.2}
          baseViewOpacity={0.4}
          rowHeight={size(58)}
          iconSize={size(40)}
          radius={size(18)}
          style={{ top: size(24), right: size(37), width: size(236) }}
        />
      )}
    </BasePage>
  )
}
