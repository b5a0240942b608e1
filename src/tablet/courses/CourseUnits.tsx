import { keyBy } from 'es-toolkit'
import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react'
import { isFinishedLesson, LessonStatus } from '@/core/constants/lessons'
import { deviceBus } from '@/core/events'
import { type Course, type CourseChapter, courseModel, type LessonGroup, type LessonSummary } from '@/core/models/courseModel'
import { upgradeModel } from '@/core/models/upgradeModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { useFetch } from '@/core/useFetch'
import { CourseList } from '../components/courseList'
import type { ShownCourse } from './chooseCourse'
import { findOpeningUnit, findUnit } from './nextLesson'
import { UnitTabs } from './UnitTabs'
import { useFreshCourse } from './useFreshProgress'

/** The chapters of a course, with what learners may see of them. */
export const getPublishedChapters = ({ chapters }: Course): CourseChapter[] =>
  chapters
    .map((chapter) => ({ ...chapter, lessons: chapter.lessons.filter(({ published }) => published) }))
    .filter(({ lessons }) => lessons.length)

type ListProps = ComponentProps<typeof CourseList>
type CourseUnitsProps = {
  course: ShownCourse
  /** How the lessons are spread over the tabs. */
  cut?(course: Course): LessonGroup[]
  /** Whether a lesson is done, where more than its status says so. */
  isDone?(lesson: LessonSummary, progress?: LessonProgress): boolean
  /** The unit where the learner goes on, from 0. */
  findOpening?(units: LessonGroup[], progress: LessonProgress[], course: Course): number
  /** Stands under the last unit. */
  footer?: ReactNode
  getCorner?(unit?: LessonGroup): ListProps['bottomRightImage']
  renderOther?: ListProps['renderOther']
}

/** A course's book, open at the unit where the learner goes on. Another course needs another key. */
export const CourseUnits = ({
  course,
  cut = getPublishedChapters,
  isDone = (_, progress) => isFinishedLesson(progress?.status),
  findOpening = findOpeningUnit,
  footer,
  getCorner,
  renderOther,
}: CourseUnitsProps) => {
  const { id } = course
  const [activeIndex, setActiveIndex] = useState(0)
  courseModel.use((courses) => courses[id])
  const progress = keyBy(userCourseModel.use((courses) => courses[id]) ?? [], ({ lessonId }) => lessonId)
  const getUnits = () => {
    const record = courseModel.get()[id]
    return record ? cut(record) : []
  }

  const { loading, ready, netError, onRetryFetch } = useFetch(
    () => Promise.all([courseModel.getCourse(id), userCourseModel.course(id), upgradeModel.getUpgradeTestSummary(id)]),
    () => setActiveIndex(findOpening(getUnits(), userCourseModel.get()[id] ?? [], courseModel.get()[id]!)),
  )
  useFreshCourse(id)

  // A result page sends the learner back to what is to be learned again, which the test has only just settled.
  const openLessonsToRepeat = useRef(async () => {
    await userCourseModel.course(id, false).catch(() => {})
    const lesson = userCourseModel.get()[id]?.find(({ status }) => status === LessonStatus.Reset)
    const unit = findUnit(getUnits(), lesson?.lessonId)
    if (unit >= 0) setActiveIndex(unit)
  }).current
  useEffect(() => deviceBus.on('EVENT_COURSE_SUGGESTION', openLessonsToRepeat), [openLessonsToRepeat])

  const units = getUnits()
  const tabs = units.map(({ lessons }, index) => ({
    index,
    isFinished: lessons.every((lesson) => isDone(lesson, progress[lesson.id])),
  }))
  return (
    <CourseList
      currentCourse={course}
      sectionData={units}
      activeIndex={activeIndex}
      tabMenu={<UnitTabs tabs={tabs} activeIndex={activeIndex} onChangeIndex={setActiveIndex} />}
      upgradeBtn={activeIndex === units.length - 1 && footer}
      bottomRightImage={getCorner?.(units[activeIndex])}
      renderOther={renderOther}
      loading={loading}
      error={netError}
      ready={ready}
      onRetryFetchData={onRetryFetch}
    />
  )
}
