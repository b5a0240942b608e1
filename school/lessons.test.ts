/** @jest-environment node */
import { intersectionWith, isEqual } from 'es-toolkit'
import type { LessonSummary } from '../src/core/models/courseModel'
import { adultCourses } from './demo/adultEnglish/courses'
import { courses } from './demo/courses'
import { englishCourses } from './demo/english/courses'
import { findLessonInfo, recordedLessons } from './demo/lessonContent'
import { subjects } from './demo/subjects'
import { findLessonTests } from './demo/subjectTests'
import { textbookSeries } from './demo/textbooks'
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

test('whatever an English lesson shows or says is there', async () => {
  const { ask } = createVisitor()
  const courses = [...englishCourses, ...adultCourses]
  const lessons = courses.flatMap(({ chapters }) => chapters.flatMap((chapter) => chapter.lessons))
  const files = lessons.flatMap(({ id }) => {
    const { vocabulary = [], dialogs = [], plotPicUri, previewHD = [] } = findLessonInfo(id)!
    const spoken = [...vocabulary, ...dialogs.flatMap(({ sentences = [] }) => sentences)]
    const questions = findLessonTests(id, false).tests.flatMap(({ tests = [] }) => tests)
    const pictured = [...vocabulary, ...dialogs, ...questions]
    return [...spoken.map(({ soundUri }) => soundUri), ...pictured.map(({ logoUri }) => logoUri), plotPicUri, ...previewHD]
  })
  const asked = [...new Set(files.filter((file) => file !== undefined))]
  const missing = await Promise.all(asked.map(async (file) => ((await ask('GET', file)).status === 200 ? [] : [file])))
  expect(asked.length).toBeGreaterThan(100)
  expect(missing.flat()).toEqual([])
})

test('every lesson of a textbook has something to play', () => {
  const books = new Set(textbookSeries.flatMap(({ listData }) => listData.map(({ courseId }) => courseId)))
  const sold = courses.filter(({ id, isForAdults }) => books.has(id) && !isForAdults)
  const isSilent = ({ id, bonusScene, books, lessonVideo }: LessonSummary) =>
    !(bonusScene ?? books ?? lessonVideo ?? recordedLessons[id])
  expect(sold.length).toBeGreaterThan(5)
  expect(sold.flatMap(({ chapters }) => chapters.flatMap(({ lessons }) => lessons.filter(isSilent)))).toEqual([])
})

test('a class is followed by other questions than came before it', () => {
  const asking = subjects.flatMap(({ courses = [], ask }) => (ask ? courses : []))
  const lessons = asking.flatMap(({ chapters }) => chapters.flatMap((chapter) => chapter.lessons))
  const list = (id: number, isPreview: boolean) =>
    findLessonTests(id, isPreview).tests.flatMap(({ tests = [] }) => tests.map((question) => ({ ...question, id: 0 })))
  const repeating = lessons.filter(({ id }) => intersectionWith(list(id, true), list(id, false), isEqual).length)
  expect(repeating.map(({ nameEn }) => nameEn)).toEqual([])
})

test('a recorded class opens after the lesson, and is remembered once it was watched', async () => {
  const { ask, signIn } = createVisitor()
  await signIn()
  const isOpen = async () => (await ask('GET', '/s/appointments/reviews', { query: { lessonId: 1407 } })).body.foreign.unlocked
  expect(await isOpen()).toBe(false)
  await ask('POST', '/test/clock', { body: { shift: 2 * 3600 } })
  expect(await isOpen()).toBe(true)
  const lesson = '/s/progress/courses/4/lessons/1407'
  for (const watchTime of [20, 60, 5]) await ask('POST', `${lesson}/video`, { body: { videoTime: 60, watchTime, idx: 0 } })
  expect((await ask('GET', lesson)).body.videos).toEqual([{ idx: 0, isVideoWatched: true, videoTime: 60, watchTime: 5 }])
})
