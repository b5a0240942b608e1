/*
 * Checks how a math course is cut into tabs, when a lesson counts as done, which tab the book
 * opens at, and how a level leads to the syllabus of a grade. One course of three chapters is cut
 * once, and the cases share its chapters and the units that come of it. Progress records are built
 * by hand and carry just the fields that the rules read.
 */
import { range } from 'es-toolkit'
import { LessonStatus } from '@/core/constants/lessons'
import type { CourseChapter, LessonSummary } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { i18n } from '@/i18n'
import { cutMathCourse, findOpeningMathUnit, isMathLessonDone, isUnitTest } from './mathUnits'
import { getSyllabus, toGrade } from './syllabus'

const { Done, Booked, Reset, None } = LessonStatus

/** Their ids run against the order of the course. The last lesson of a chapter repeats it. */
const chapters = [3, 2, 1].map((id): CourseChapter => {
  // Chapter 3 gets the lessons 31 to 39, and 39 is its review.
  const lessons = range(1, 10).map((number) => ({ id: id * 10 + number, name: '找规律', published: true, review: number === 9 }))
  return { id, name: '', logoUri: '', lessons: lessons as LessonSummary[] }
})
const units = cutMathCourse({ chapters })

test('a chapter of nine lessons fills a tab with its test, and the next one goes on counting', () => {
  expect(units.map(({ lessons }) => lessons.length)).toEqual([10, 10, 10])
  expect(units.map(({ lessons }) => lessons.filter(isUnitTest).map(({ chapterId }) => chapterId))).toEqual([[3], [2], [1]])
  expect(units[1]?.lessons[0]?.name).toBe('11.找规律')

  // An unpublished lesson takes neither a number nor a place. Two published lessons and the test
  // that repeats the second make three entries; the chapter with nothing published adds none, not
  // even a test.
  const [first, ...others] = chapters[0]!.lessons
  const hidden = { ...first!, published: false }
  const partly = [
    { ...chapters[0]!, lessons: [hidden, ...others.slice(0, 2)] },
    { ...chapters[1]!, lessons: [hidden] },
  ]
  expect(cutMathCourse({ chapters: partly }).map(({ lessons }) => lessons.map(({ name }) => name))).toEqual([
    ['1.找规律', '2.找规律', '3.找规律'],
  ])
})

const learn = (lessonId: number, status: LessonStatus, testProgress = 0) => ({ lessonId, status, testProgress }) as LessonProgress

test.each([
  ['a lesson is done with its class', 31, Done, 0, true],
  ['and not with its practice', 31, None, 100, false],
  ['one that repeats the chapter is done with its test', 39, None, 100, true],
  ['and not with its class', 39, Done, 99, false],
])('%s', (_, lessonId, status, testProgress, isDone) => {
  const lesson = chapters[0]!.lessons.find(({ id }) => id === lessonId)!
  expect(isMathLessonDone(lesson, learn(lessonId, status, testProgress))).toBe(isDone)
  expect(isMathLessonDone(lesson)).toBe(false)
})

// Lesson 31 is in the first tab and 11 in the last. With 31 and 21 done the answer is tab 1,
// because chapter 2 comes after chapter 3 here.
test.each([
  ['the booked lesson', [learn(31, Reset), learn(11, Booked)], 2],
  ['the one to learn again', [learn(11, Done), learn(21, Reset)], 1],
  ['the last finished one in the order of the course', [learn(31, Done), learn(21, Done)], 1],
  ['a chapter whose test is done', [learn(31, Done), learn(29, None, 100)], 1],
  ['the beginning', [], 0],
])('the book opens at %s', (_, progress, unit) => expect(findOpeningMathUnit(units, progress, { chapters })).toBe(unit))

test('a level belongs to a grade; the last two have no syllabus yet', () => {
  // Level 7 is halved to 3.5 and rounded up to 4; level 13 is past the twelfth and falls back to
  // 1.
  expect([undefined, 0, -1, 1, 2, 7, 12, 13].map((level) => toGrade(level))).toEqual([1, 1, 1, 1, 1, 4, 6, 1])
  expect(range(1, 7).map((grade) => getSyllabus(grade)?.modules.length)).toEqual([5, 5, 5, 5, undefined, undefined])
  const texts = getSyllabus(4)!.modules.flatMap(({ contents }) => contents.map(({ title }) => i18n.t(title)))
  // A title without a single Chinese character, such as a bare key, would be named here.
  expect(texts.filter((text) => !/[一-龥]/.test(text))).toEqual([])
  expect(texts[3]).toBe('运算定律')
})
