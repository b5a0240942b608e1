/*
 * Shows one level of the starter course: a bar of units, the published lessons of the chosen unit
 * and a button for changing level. The page component picks the course and paints the background,
 * then mounts the level under it. The level loads course, progress and appointments together, and
 * from these works out the unit and lesson to open. After that a tap on a unit changes what shows,
 * while the place to go on stays as it was worked out.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CourseId, CourseSeriesId } from '@/core/constants/courses'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import { appointmentModel } from '@/core/models/appointmentModel'
import { courseModel } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { useFetch } from '@/core/useFetch'
import { filterOnlineAppointments } from '@/core/utils/lessons'
import { useTexts } from '@/i18n'
import ground1 from '@/static/starter-course/level_1.svg'
import ground2 from '@/static/starter-course/level_2.svg'
import ground3 from '@/static/starter-course/level_3.svg'
import ground4 from '@/static/starter-course/level_4.svg'
import { BasePage, EmptyPage } from '../components/page'
import type { CourseLists } from '../courses/chooseCourse'
import {
  getActiveCourseId,
  getChapterIndexByLessonId,
  getCurrentChapterIndex,
  getInitialLessonId,
  getLessonIdByChapterIndex,
} from '../courses/currentLesson'
import { LevelButton, levelPlace } from '../courses/LevelButton'
import { useFreshCourse } from '../courses/useFreshProgress'
import { useShownCourse } from '../courses/useShownCourse'
import { StarterLessonList } from './StarterLessonList'
import { StarterUnitList } from './StarterUnitList'

/**
 * A course id without an entry here gives undefined, and the page then has its colour but no
 * picture.
 */
const grounds: Record<number, number | undefined> = {
  [CourseId.StarterLevel1]: ground1,
  [CourseId.StarterLevel2]: ground2,
  [CourseId.StarterLevel3]: ground3,
  [CourseId.StarterLevel4]: ground4,
}

/**
 * The active id is looked up among the offered courses first. The learner's own list is the
 * fallback, for a course that is no longer among those offered; if neither has it, the result is
 * undefined.
 */
const chooseLevel = ({ own, offered }: CourseLists) => {
  const courseId = getActiveCourseId(offered, own, CourseSeriesId.Enlighten)
  return offered.find(({ id }) => id === courseId) ?? own.find(({ id }) => id === courseId)
}

type StarterLevelProps = { courseId: number; onLevel(courseId: number): void }

/** One level: its units, and the lessons of the unit that shows. */
const StarterLevel = ({ courseId, onLevel }: StarterLevelProps) => {
  const t = useTexts()
  const course = courseModel.use((courses) => courses[courseId])
  const progress = userCourseModel.use((courses) => courses[courseId]) ?? []
  const classes = filterOnlineAppointments(appointmentModel.use()) ?? []
  // An index into course.chapters, counted from 0, not a chapter id.
  const [unit, setUnit] = useState(0)
  /** Where the learner goes on: the one lesson whose next step is shown. */
  const [opening, setOpening] = useState<{ unit: number; lessonId?: number }>({ unit: 0 })

  // The three requests run side by side, and one failure rejects the whole load.
  const load = () =>
    Promise.all([courseModel.getCourse(courseId), userCourseModel.course(courseId), appointmentModel.getAppointment()])
  // Reads the models with get() because the values from use() belong to the render that created
  // this function and may be older than the loaded data.
  const open = () => {
    const loaded = courseModel.get()[courseId]
    if (!loaded) return
    const learned = userCourseModel.get()[courseId] ?? []
    const booked = filterOnlineAppointments(appointmentModel.get())
    const next = getInitialLessonId(learned, booked)
    // With a lesson to go on with, its chapter opens; without one, the chapter is worked out from
    // the progress. Either way the index feeds both the shown unit and the opening place, so the
    // two agree at first.
    const first = next ? getChapterIndexByLessonId(loaded, next) : getCurrentChapterIndex(loaded, learned)
    setUnit(first)
    setOpening({ unit: first, lessonId: getLessonIdByChapterIndex(loaded, learned, first, booked) })
  }
  const state = useFetch(load, open)
  useFreshCourse(courseId)
  // Unpublished lessons are dropped here. If none remain, the unit shows the coming soon page
  // instead of the list.
  const lessons = course?.chapters[unit]?.lessons.filter(({ published }) => published) ?? []

  // currentId is worked out again for whichever unit shows, while activeId is passed just in the
  // opening unit. If opening is unit 2 with lesson 17, a tap on unit 0 passes undefined and no
  // card there is active.
  return (
    <BasePage isChildComponent onlyChild load={state} showContent={state.ready && !!course}>
      {course && (
        <>
          <StarterUnitList units={course.chapters} progress={progress} activeIndex={unit} onChange={setUnit} />
          {lessons.length ? (
            <StarterLessonList
              courseId={courseId}
              unit={unit}
              lessons={lessons}
              currentId={getLessonIdByChapterIndex(course, progress, unit, classes)}
              activeId={unit === opening.unit ? opening.lessonId : undefined}
            />
          ) : (
            <EmptyPage emptyTitle={t('reach:comingSoon')} backgroundColor="transparent" />
          )}
          <View style={levelPlace}>
            <LevelButton course={course} title={course.nameEn} seriesId={course.seriesId} onLevel={onLevel} />
          </View>
        </>
      )}
    </BasePage>
  )
}

/** The course of children who can't read yet: pictures lead through it. */
export default function StarterCoursePage() {
  const t = useTexts()
  const { course, showCourse, ...load } = useShownCourse({ choose: chooseLevel })
  // Until a course is chosen, the first level supplies the background. The id is also the key of
  // StarterLevel, so another level mounts afresh and its unit and opening place start again from
  // 0.
  const { id = CourseId.StarterLevel1 } = course ?? {}
  return (
    <BasePage
      backgroundProps={{ color: COURSE_PAGE_THEME[id], image: grounds[id], style: StyleSheet.absoluteFill }}
      navBarProps={{ onlyLeftButton: true }}
      load={load}
      showContent={!!course}
      showEmpty={load.ready && !course}
      emptyPageProps={{ emptyTitle: t('reach:comingSoon') }}
    >
      {load.ready && <StarterLevel key={id} courseId={id} onLevel={showCourse} />}
    </BasePage>
  )
}
