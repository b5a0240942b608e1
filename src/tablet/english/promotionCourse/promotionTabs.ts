type Tab = { courseId: number }
type Booked = { course: { id: number } }
type Owned = { id: number; finishedLessons: number }

/** The tab to open with: a course that the learner has a class of, else one that is begun, else the first. */
export const findOpeningTab = (tabs: Tab[], appointments: Booked[], ownCourses: Owned[]) => {
  const booked = tabs.findIndex(({ courseId }) => appointments.some(({ course }) => course.id === courseId))
  if (booked >= 0) return booked
  const isBegun = ({ courseId }: Tab) => ownCourses.some(({ id, finishedLessons }) => id === courseId && finishedLessons > 0)
  return Math.max(0, tabs.findIndex(isBegun))
}
