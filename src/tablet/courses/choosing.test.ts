import { BASE_COURSE_LEVEL_TO_ID, CourseId, CourseSeriesId } from '@/core/constants/courses'
import { LessonStatus } from '@/core/constants/lessons'
import type { Course } from '@/core/models/courseModel'
import type { UserCourse } from '@/core/models/userCourseListModel'
import { chooseCourse } from './chooseCourse'
import { findNextLesson, findOpeningUnit } from './nextLesson'

const { Base } = CourseSeriesId
/** The learner's levels; "*" is the one that is studied, "-" one that is not published. */
const own = (text: string) =>
  text.split(' ').flatMap((level) => {
    const id = Number.parseInt(level, 10)
    return id ? [{ id, seriesId: Base, active: level.endsWith('*'), published: !level.endsWith('-') } as UserCourse] : []
  })
const offered = [41, CourseId.Starter, 1, 2].map((id) => ({ id, seriesId: id === 41 ? 0 : Base }) as unknown as Course)

test.each([
  ['the course of the own level, whatever is studied', '1 2* 3 4 5 6', 5, 5],
  ['else the last that is studied', '1 2* 3* 4', 5, 3],
  ['else the last of all', '1 2 3', 5, 3],
  ['the first level for a learner without one', '2 1', 0, 1],
  ['no course that is not published', '4* 5-', 5, 4],
  ['without an own course the one of the level that the school offers', '', 2, 2],
  ['else the first that the school offers', '', 5, CourseId.Starter],
])('shows %s', (_, courses, level, id) => {
  expect(chooseCourse({ own: own(courses), offered }, Base, BASE_COURSE_LEVEL_TO_ID[level || 1])?.id).toBe(id)
})

const statuses: Record<string, LessonStatus> = {
  b: LessonStatus.Booked,
  r: LessonStatus.Reset,
  d: LessonStatus.Done,
  s: LessonStatus.Skipped,
  '-': LessonStatus.None,
}
/** A letter for each lesson, from number 1 on. */
const progress = (letters: string) => [...letters].map((letter, index) => ({ lessonId: index + 1, status: statuses[letter]! }))
const units = [
  [1, 2],
  [3, 4],
  [5, 6],
].map((ids) => ({ lessons: ids.map((id) => ({ id })) }))

test.each([
  ['the first booked lesson', 'dr-b-b', 1],
  ['else the first to learn again', 'dd-r-r', 1],
  ['else the last finished one', 'ddds--', 1],
  ['else the first unit', '------', 0],
  ['the first unit where the lesson is in none', '-------b', 0],
])('opens at the unit of %s', (_, letters, unit) => {
  expect(findOpeningUnit(units, progress(letters).reverse())).toBe(unit)
})

test('where the classes are known, the one that begins first is next', () => {
  const classes = [
    { beginAt: 2000, lesson: { id: 2 } },
    { beginAt: 1000, lesson: { id: 3 } },
    { beginAt: 500, lesson: { id: 4 } },
  ]
  expect(findNextLesson(progress('rbb-b'), classes)?.lessonId).toBe(3)
  expect(findNextLesson(progress('rb'), [])?.lessonId).toBe(1)
})
