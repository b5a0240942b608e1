import { sortBy } from 'es-toolkit'
import type { CourseSeriesId } from '@/core/constants/courses'
import { isFinishedLesson } from '@/core/constants/lessons'
import type { Course, CourseChapter } from '@/core/models/courseModel'
import type { UserCourse } from '@/core/models/userCourseListModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { getLevels } from './levelList/levels'
import { type BookedClass, findNextLesson, findUnit } from './nextLesson'
import { findOwnCourse } from './ownCourses'

// Where a learner is in a series whose levels are courses: at which level, in which unit, at which lesson.

type Progress = Pick<LessonProgress, 'lessonId' | 'status'>
type Units = { chapters: Pick<CourseChapter, 'lessons'>[] }

const getPublished = (unit?: Units['chapters'][number]) => unit?.lessons.filter(({ published }) => published) ?? []

/** The highest level that the learner studies, else the highest that is open, else the lowest that the school offers. */
export const getActiveCourseId = (
  offered: Pick<Course, 'id' | 'seriesId' | 'level'>[] = [],
  own: Pick<UserCourse, 'id' | 'seriesId' | 'level' | 'active' | 'enabled'>[] = [],
  seriesId?: CourseSeriesId,
) => {
  const found = findOwnCourse(own, seriesId)
  return (found ?? getLevels(offered, seriesId)[0])?.id
}

const countUnfinished = (unit: Units['chapters'][number], progress: Progress[]) => {
  const finished = new Set(progress.flatMap(({ lessonId, status }) => (isFinishedLesson(status) ? [lessonId] : [])))
  return getPublished(unit).filter(({ id }) => !finished.has(id)).length
}

export const hasLessons = (unit: Units['chapters'][number]) => getPublished(unit).length > 0
export const isFinishedUnit = (unit: Units['chapters'][number], progress: Progress[] = []) =>
  hasLessons(unit) && !countUnfinished(unit, progress)

/** The first unit in which something is left to learn, else the last one that has lessons. */
export const getCurrentChapterIndex = ({ chapters }: Units = { chapters: [] }, progress: Progress[] = []) => {
  const current = chapters.findIndex((unit) => countUnfinished(unit, progress) > 0)
  return current < 0 ? Math.max(0, chapters.findLastIndex(hasLessons)) : current
}

/** The lesson with which a learner goes on; 0 where there is none. */
export const getInitialLessonId = (progress: Progress[], classes: BookedClass[] = []) =>
  findNextLesson(sortBy(progress, ['lessonId']), classes)?.lessonId ?? 0

export const getChapterIndexByLessonId = ({ chapters }: Units, lessonId?: number) =>
  Math.max(
    0,
    findUnit(
      chapters.map((unit) => ({ lessons: getPublished(unit) })),
      lessonId,
    ),
  )

/** The lesson of a unit with which a learner goes on, else its first one. */
export const getLessonIdByChapterIndex = (
  course?: Units,
  progress: Progress[] = [],
  chapterIndex = 0,
  classes: BookedClass[] = [],
) => {
  const lessons = getPublished(course?.chapters[chapterIndex])
  const own = progress.filter(({ lessonId }) => lessons.some(({ id }) => id === lessonId))
  return getInitialLessonId(own, classes) || lessons[0]?.id
}
