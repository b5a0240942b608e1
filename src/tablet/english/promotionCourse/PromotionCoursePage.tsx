/*
 * Shows the courses of a holiday promotion on tabs, with the chapters of the active one in a list
 * below and CodeButton on top. The page joins the promotion's fixed list with the courses held in
 * the models, then hands the matches to PromotedLessons. That component keeps the active tab in
 * its state and loads the details of the course behind it. Loading thus has two stages: the page
 * fetches the course lists and appointments, the tabs fetch one course at a time. What is drawn
 * comes from the models, not from the results of the requests.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_PROMOTION_COURSE } from '@/core/analytics'
import { PROMOTION_COURSE } from '@/core/constants/activities'
import { appointmentModel } from '@/core/models/appointmentModel'
import { courseListModel } from '@/core/models/courseListModel'
import { courseModel } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { useAsyncLoad, useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { CourseList } from '../../components/courseList'
import { BasePage } from '../../components/page'
import type { TabBarItemFragmentProps } from '../../components/tabBar'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { CourseTabs } from '../../courses/CourseTabs'
import type { ShownCourse } from '../../courses/chooseCourse'
import { CodeButton } from './CodeButton'
import { findOpeningTab } from './promotionTabs'

/**
 * One entry of the promotion's constant list, so its fields follow that constant.
 */
type PromotedCourse = (typeof PROMOTION_COURSE.courseList)[number]

/**
 * With a left margin of 4 and a width of 140, the slider is centred in a tab of 148.
 */
const Slider = () => <View style={styles.slider} />
/**
 * The index is part of the tab's own data, added where the tabs are passed on, so that a tab can
 * tell whether it is the active one.
 */
const PromotionTab = ({ index, activeIndex, courseName }: TabBarItemFragmentProps<PromotedCourse & { index: number }>) => {
  const t = useTexts()
  return (
    <View style={styles.tab}>
      <I18nText isBold style={[styles.tabTitle, index === activeIndex && styles.activeTitle]}>
        {t(courseName)}
      </I18nText>
    </View>
  )
}

/**
 * Needs at least one course, since the active entry is read without a check. The page mounts it
 * only when the list is not empty.
 */
const PromotedLessons = ({ courses }: { courses: (PromotedCourse & { course: ShownCourse })[] }) => {
  // The function runs once, on mount, and reads the models without subscribing to them. A later
  // change in bookings or progress does not pull the learner off the chosen tab.
  const [activeIndex, setActiveIndex] = useState(() => findOpeningTab(courses, appointmentModel.get(), userCourseListModel.get()))
  const { course, courseId } = courses[activeIndex]!
  // The course's id is the dependency, so another tab means another load. The learner's progress
  // and the course's content are requested side by side.
  const { loading, ready, netError, onRetryFetch } = useAsyncLoad([courseId], () =>
    Promise.all([userCourseModel.course(courseId), courseModel.getCourse(courseId)]),
  )
  // Until the course has a record with chapters, the list gets an empty array instead of
  // undefined.
  const chapters = courseModel.use((records) => records[courseId]?.chapters) ?? []
  return (
    <CourseList
      currentCourse={course}
      sectionData={chapters}
      activeIndex={0}
      tabMenu={
        <CourseTabs
          tabs={courses.map((tab, index) => ({ ...tab, index }))}
          activeIndex={activeIndex}
          onChangeIndex={setActiveIndex}
          tabWidth={size(148)}
          SliderComponent={Slider}
          renderTab={(tab) => <PromotionTab {...tab} />}
          delay={400}
        />
      }
      loading={loading}
      ready={ready}
      error={netError}
      onRetryFetchData={onRetryFetch}
    />
  )
}

/** The courses of a holiday, one on each tab. */
export default function PromotionCoursePage() {
  // Both lists are subscribed to, so the tabs are worked out again when either model changes.
  const own = userCourseListModel.use()
  const offered = courseListModel.useCourses()
  // What the school does not offer has no tab.
  const courses = PROMOTION_COURSE.courseList.flatMap((promoted) => {
    const isPromoted = ({ id }: ShownCourse) => id === promoted.courseId
    // The learner's own entry wins over the offered one with the same id. A course found in
    // neither list yields an empty array, which flatMap drops; the order of the promotion's list
    // is kept.
    const course = own.find(isPromoted) ?? offered.find(isPromoted)
    return course ? [{ ...promoted, course }] : []
  })
  // The three requests start together, and the promise rejects as soon as one of them fails.
  const load = useFetch(() =>
    Promise.all([courseListModel.getCourseList(), userCourseListModel.getCourseList(), appointmentModel.getAppointment(true)]),
  )
  return (
    <BasePage
      backgroundProps={{ color: '#57D8CE' }}
      navBarProps={{ onlyLeftButton: true }}
      load={load}
      firebaseScreen={FIREBASE_SCREEN_PROMOTION_COURSE}
    >
      <View style={styles.book}>
        {!!courses.length && <PromotedLessons courses={courses} />}
        <CodeButton />
      </View>
    </BasePage>
  )
}

/**
 * The book's width and top margin are counted on in CodeButton, which repeats them to place its
 * overlay. Slider and tab share the height of 50 and the top margin of 10, so the slider lies
 * right behind the title.
 */
const styles = StyleSheet.create({
  book: { width: size(1052), height: size(790), marginTop: size(36), alignSelf: 'center' },
  slider: {
    width: size(140),
    height: size(50),
    marginTop: size(10),
    marginLeft: size(4),
    borderTopLeftRadius: size(16),
    borderTopRightRadius: size(16),
    backgroundColor: theme.fill_base,
  },
  tab: { height: size(50), marginTop: size(10), alignItems: 'center', justifyContent: 'center' },
  tabTitle: { color: theme.text_color_inverse, fontSize: theme.font_size_lg },
  activeTitle: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
})
