import type { CourseChapter } from '@/core/models/courseModel'
import { chooseActivityCourse, listActivityLessons } from './activityCourses'

test('the newest course shows, unless the learner has a class of another', () => {
  const offers = [1000, 3000, 2000].map((beginAt) => ({ courseId: beginAt / 10, beginAt }))
  const choose = (...booked: number[]) =>
    chooseActivityCourse(
      offers,
      booked.map((id) => ({ course: { id } })),
    )?.courseId
  expect([choose(), choose(100), choose(100, 200), choose(7)]).toEqual([300, 100, 200, 300])
  expect(chooseActivityCourse([], [])).toBeUndefined()
})

test('a unit without published lessons keeps its number', () => {
  const chapter = (...published: boolean[]) => ({ lessons: published.map((is) => ({ published: is })) }) as CourseChapter
  const lessons = listActivityLessons([chapter(true), chapter(false), chapter(true, true)])
  expect(lessons.map(({ unitIndex }) => unitIndex)).toEqual([1, 3, 3])
})
