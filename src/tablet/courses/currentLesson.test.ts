import { CourseSeriesId } from '@/core/constants/courses'
import { LessonStatus } from '@/core/constants/lessons'
import type { LessonSummary } from '@/core/models/courseModel'
import {
  getActiveCourseId,
  getChapterIndexByLessonId,
  getCurrentChapterIndex,
  getInitialLessonId,
  getLessonIdByChapterIndex,
  isFinishedUnit,
} from './currentLesson'

const { Done, Skipped, Booked, Reset } = LessonStatus
const seriesId = CourseSeriesId.Reach
/** "2a" is a level that is studied, "3e" one that is open. */
const own = (text: string) =>
  text.split(' ').map((level) => ({
    id: 10 * Number(level[0]),
    seriesId,
    level: Number(level[0]),
    active: level.endsWith('a'),
    enabled: level.endsWith('e'),
  }))
const offered = [
  { id: 5, seriesId: CourseSeriesId.Base, level: 1 },
  { id: 20, seriesId, level: 2 },
  { id: 10, seriesId, level: 1 },
]

test.each([
  ['the highest level that is studied', '4e 2a 1a', 20],
  ['else the highest that is open', '3e 1e 2', 30],
  ['else the lowest that is offered', '3 2', 10],
])('a learner is at %s', (_, courses, id) => {
  expect(getActiveCourseId(offered, own(courses), seriesId)).toBe(id)
  expect(getActiveCourseId(offered, own(courses), CourseSeriesId.Art)).toBeUndefined()
})

const learned = (...lessons: [lessonId: number, status: LessonStatus][]) =>
  lessons.map(([lessonId, status]) => ({ lessonId, status }))

test.each([
  ['the booked lesson that begins first', learned([12, Booked], [10, Booked], [8, Reset]), [12, 2000, 10, 1000], 10],
  ['no booked lesson without a class', learned([10, Booked], [9, Reset], [8, Reset]), [], 8],
  ['else the last one that is finished', learned([7, Done], [9, Skipped], [5, Done]), [], 9],
  ['none without any', [], [], 0],
])('goes on with %s', (_, progress, [a = 0, aBegins = 0, b = 0, bBegins = 0], id) => {
  const classes = [
    { lesson: { id: a }, beginAt: aBegins },
    { lesson: { id: b }, beginAt: bBegins },
  ]
  expect(getInitialLessonId(progress, classes)).toBe(id)
})

/** Negative ids are lessons that are not published. */
const chapters = [[1, 2], [3], [4, -5], [-6], []].map((ids) => ({
  lessons: ids.map((id) => ({ id: Math.abs(id), published: id > 0 }) as LessonSummary),
}))
const firstTwo = learned([1, Done], [2, Skipped], [3, Done])

test('a unit is over when all its published lessons are, and one without any never is', () => {
  const all = [...firstTwo, ...learned([4, Done], [6, Done])]
  expect(chapters.map((unit) => isFinishedUnit(unit, all))).toEqual([true, true, true, false, false])
  expect(getCurrentChapterIndex({ chapters }, [...firstTwo, ...learned([4, Reset])])).toBe(2)
  expect(getCurrentChapterIndex({ chapters }, all)).toBe(2)
  expect(getCurrentChapterIndex()).toBe(0)
})

test('lessons that are not published have no place', () => {
  expect([4, 5, 99].map((id) => getChapterIndexByLessonId({ chapters }, id))).toEqual([2, 0, 0])
  expect([0, 1, 3, 9].map((unit) => getLessonIdByChapterIndex({ chapters }, firstTwo, unit))).toEqual([
    2,
    3,
    undefined,
    undefined,
  ])
  expect(getLessonIdByChapterIndex({ chapters }, [], 0)).toBe(1)
})
