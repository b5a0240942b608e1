import type { Course, LessonSummary } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { addProgress, findByVideo, findColumns, getStartTime, listItems } from './textbookItems'
import { TextbookType } from './textbookTypes'

const { Classroom, Video, Book, ThinkingVideo, Song } = TextbookType
const lesson = (id: number, facts: Partial<LessonSummary> = {}) =>
  ({ id, name: `n${id}`, published: true, trial: false, review: false, logoUri: `${id}.svg`, ...facts }) as LessonSummary
const course = (...units: LessonSummary[][]) => ({ id: 9, chapters: units.map((lessons) => ({ lessons })) }) as unknown as Course
const watched = (lessonId: number, idx = 0) =>
  ({ lessonId, videos: [{ idx, isVideoWatched: true }] }) as unknown as LessonProgress

test('books are counted without trials, and thirty make a unit', () => {
  const lessons = Array.from({ length: 66 }, (_, id) =>
    lesson(id, { trial: id === 0, books: [{ id: 100 + id, name: '', logo: '' }] }),
  )
  const items = listItems(course(lessons), Book)
  expect(items).toHaveLength(65)
  expect(items[0]).toMatchObject({ name: '1. n1', bookId: 101, hidePractice: true })
  expect(findColumns(items, Book)).toEqual({ units: [0, 30, 60], last: 0 })
})

test('films are numbered through all units; a unit whose first lesson is missing has no mark', () => {
  const units = [
    [lesson(1), lesson(2), lesson(3)],
    [lesson(4, { published: false }), lesson(5)],
    [lesson(6, { review: true }), lesson(7)],
  ]
  const items = listItems(course(...units), Video)
  expect(items.map(({ name }) => name)).toEqual(['1. n1', '2. n2', '3. n3', '4. n5', '5. n6', '6. n7'])
  expect(items.map(({ hidePractice }) => !!hidePractice)).toEqual([false, false, false, false, true, false])
  const learned = addProgress(items, [watched(5), watched(2)])
  expect(findColumns(learned, Video)).toEqual({ units: [0, 2], last: 1 })
  expect(findColumns(learned, Classroom)).toEqual({ units: [0, 4], last: 3 })
  expect(listItems(course(...units), Classroom)[0]?.name).toBe('n1')
})

test('a lesson may have several films, each watched by itself', () => {
  const film = (index: number) => ({ name: `f${index}`, uri: `/${index}.mp4`, index })
  const items = listItems(course([lesson(1, { lessonVideo: [film(4), film(7)] }), lesson(2)]), ThinkingVideo)
  expect(addProgress(items, [watched(1, 7)]).map(({ name, isVideoWatched }) => [name, !!isVideoWatched])).toEqual([
    ['f4', false],
    ['f7', true],
  ])
})

test.each([
  [104, 98, 98],
  [104, 100, 0],
  [undefined, undefined, 0],
])('a film of %s s that was left at %s s begins at %s s', (videoTime, watchTime, start) => {
  expect(getStartTime({ name: '', videoTime, watchTime })).toBe(start)
})

test('a film is known by its address, whatever the player added to it', () => {
  const lessons = ['/a.mp4', undefined, '/b.mp4', '/b.mp4'].map((uri, id) => lesson(id, { bonusScene: uri ? [uri] : undefined }))
  const items = listItems(course(lessons), Song)
  expect(findByVideo(items, 'http://localhost/b.mp4?timeStamp=1')?.lessonId).toBe(2)
  expect(findByVideo(items, '')).toBeUndefined()
})
