/*
 * Checks which tab findOpeningTab picks among three courses, by its index.
 */
import { findOpeningTab } from './promotionTabs'

const tabs = [176, 177, 178].map((courseId) => ({ courseId }))
const own = [
  { id: 176, finishedLessons: 0 },
  { id: 177, finishedLessons: 2 },
]

// In the first row course 177 is begun, yet the booked 178 wins with index 2.
test.each([
  ['a booked class', [{ course: { id: 178 } }], own, 2],
  ['finished lessons', [{ course: { id: 4 } }], own, 1],
  ['nothing of it', [], [], 0],
])('a learner with %s', (_, appointments, ownCourses, index) => {
  expect(findOpeningTab(tabs, appointments, ownCourses)).toBe(index)
})
