import { partition, sortBy, uniqBy } from 'es-toolkit'
import { CourseSeriesId } from '../../src/core/constants/courses'
import { isFinishedLesson, LessonStatus, WORKS_STATUS } from '../../src/core/constants/lessons'
import { AppId } from '../../src/core/constants/subjectIds'
import { ArtTaskId, TaskId, TaskStatus } from '../../src/core/constants/taskIds'
import { TestStatus } from '../../src/core/constants/tests'
import { writeReport } from '../demo/adultEnglish'
import { hang, usualReview } from '../demo/art/works'
import { attendances, practices, previews, setClassTasks } from '../demo/classTasks'
import { getReview } from '../demo/homework'
import { findLesson, planClass, rooms } from '../demo/lessons'
import { sendOrder } from '../demo/mall'
import { recallClass } from '../demo/pastClasses'
import { setLevelTasks, setTasks, toCourse } from '../demo/tasks'
import { bookClass, chooseRoom, findProgress, markLesson, overlaps } from './classes'
import { day, eveningIn, hour, minute } from './clock'
import { spendCredit } from './credits'
import { dropLevelTasks, moveUp } from './levels'
import type { Appointment, Learner, OwnCourse, Schedule, SetTask } from './records'
import type { School } from './school'
import { advanceTasks, dropTasks, giveTasks } from './tasks'

// Nothing happens here while nobody looks. What would have happened by now follows from the clock and the records.

/** Asks for nothing that the learner has done already. */
const askFor = (school: School, learner: Learner, when: 'before' | 'after', schedule: Schedule) => {
  const { preTestProgress, reviewTestProgress, testProgress } = findProgress(learner, schedule) ?? {}
  const isDone = (taskId: number) =>
    (taskId === TaskId.UniteReview && reviewTestProgress === 100) ||
    (previews.includes(taskId) && preTestProgress === 100) ||
    ([...practices, TaskId.UniteTest].includes(taskId) && testProgress === 100)
  giveTasks(
    school,
    learner,
    setClassTasks(when, schedule).filter(({ taskId }) => !isDone(taskId)),
  )
}

const diamondsPerClass = 5

/** Children do the test of their level before they move up. Nobody waits for that of beginners, and grown-ups have none. */
const endLevel = (school: School, learner: Learner, own: OwnCourse, isRepeated: boolean) => {
  const { seriesId } = own.course
  if (!learner.profile.appVersion || seriesId === CourseSeriesId.Starter) return moveUp(learner, own)
  if (seriesId !== CourseSeriesId.Base || !own.active || isRepeated) return
  dropLevelTasks(learner, own)
  giveTasks(school, learner, setLevelTasks(school.clock.now(), toCourse(own.course)))
}

const endClass = (school: School, learner: Learner, { id, schedule, isAttended, isIncluded }: Appointment) => {
  const { roomId, roomTypeV2, endAt } = schedule
  // Nobody notes who comes to a class at the school's own place.
  const isAbsent = !isAttended && roomTypeV2.id !== rooms.hybrid.id
  learner.pastClasses.unshift(recallClass(id, schedule, { isAbsent, waitsSince: endAt }))
  if (!isIncluded) spendCredit(learner, id, schedule)

  const isFor = ({ params }: SetTask) => params.roomId === roomId
  if (!isAbsent) advanceTasks(learner, (task) => isFor(task) && attendances.includes(task.taskId))
  // It is too late to get ready, or to come.
  dropTasks(learner, isFor)
  if (isAbsent) return markLesson(learner, schedule, LessonStatus.None)
  const isRepeated = isFinishedLesson(findProgress(learner, schedule)?.status)
  markLesson(learner, schedule, LessonStatus.Done, { roomId, roomTypeId: roomTypeV2.id })
  askFor(school, learner, 'after', schedule)
  const studied = learner.courses.find(({ course }) => course.id === schedule.course.id)
  if (studied && !findNextLesson(studied)) endLevel(school, learner, studied, isRepeated)
  learner.diamonds += diamondsPerClass
  learner.diamondsInRooms[roomId] = diamondsPerClass
}

const hasWaited =
  (time: number, now: number) =>
  ({ waitsSince = Number.POSITIVE_INFINITY }) =>
    waitsSince + time <= now

/** Within an hour, teachers have answered what nobody has answered before. */
const hearTeachers = (school: School, learner: Learner) => {
  const now = school.clock.now()
  const isDue = hasWaited(hour, now)
  for (const record of learner.courses.flatMap(({ answers }) => Object.values(answers).flat()).filter(isDue)) {
    if (record.status === TestStatus.WaitReview) Object.assign(record, getReview(record.lessonId, TestStatus.Review))
  }
  for (const past of learner.pastClasses.filter(isDue)) {
    Object.assign(past, { waitsSince: undefined }, past.isAbsent || writeReport(past))
  }
  for (const work of learner.paintings.filter(isDue)) {
    Object.assign(work, usualReview, { status: WORKS_STATUS.COMMENT_READY, waitsSince: undefined })
    learner.gallery.unshift(hang(work))
    const past = learner.pastClasses.find(({ roomId }) => roomId === work.roomId)
    if (!past) continue
    past.worksReviewStatus = work.status
    const { course, lesson, roomId } = past
    const about = { ...toCourse(course), lessonId: lesson.id, lessonName: lesson.name, roomId, evaluatedAt: now }
    giveTasks(school, learner, setTasks(now, AppId.Art, [[ArtTaskId.Comments, 10, about]]))
  }
}

/** A day later, a courier has what was ordered. */
const sendOrders = ({ orders }: Learner, now: number) => {
  for (const order of orders.filter(hasWaited(day, now))) Object.assign(order, sendOrder(order), { waitsSince: undefined })
}

/** The first lesson of a course is for trying it, any other trial is for others. */
const findNextLesson = ({ course, lessons }: OwnCourse) => {
  const isFinished = (id: number) => isFinishedLesson(lessons.find(({ lessonId }) => lessonId === id)?.status)
  const published = course.chapters.flatMap((chapter) => chapter.lessons).filter((lesson) => lesson.published)
  const isNew = !published.some(({ id }) => isFinished(id))
  const next = published.find(({ id, trial }) => !isFinished(id) && (isNew || !trial))
  return next && { ...findLesson([course], next.id), isNew }
}

/** The first half hour from then on in which the learner has no class. */
const findFreeTime = (learner: Learner, from: number): number => {
  const wanted = { beginAt: from, endAt: from + 30 * minute }
  const other = learner.appointments.find(({ schedule }) => overlaps(schedule, wanted))
  return other ? findFreeTime(learner, other.schedule.endAt) : from
}

const camps = [CourseSeriesId.Reading, CourseSeriesId.DailySpelling]

/** English for grown-ups is a subject of its own. */
const toSubject = ({ schedule }: Appointment) => schedule.businessEntityId

/**
 * Readers and grown-ups choose their classes themselves. For the others there is always one of each subject they study: the
 * very first within the hour, the next tomorrow evening. Two courses of a subject take turns, once the starter series is over.
 */
const bookNext = (school: School, learner: Learner) => {
  const now = school.clock.now()
  if (!learner.profile.appVersion) return
  const getLastClass = ({ course }: OwnCourse) => learner.pastClasses.find((past) => past.course.id === course.id)?.beginAt ?? 0
  const isAfterStarter = ({ course }: OwnCourse) => course.seriesId !== CourseSeriesId.Starter
  for (const own of sortBy(learner.courses, [isAfterStarter, getLastClass])) {
    const next = own.active && !camps.includes(own.course.seriesId) && findNextLesson(own)
    if (!next || learner.appointments.some((booked) => toSubject(booked) === next.course.subject.businessEntityId)) continue
    const { isNew, ...lesson } = next
    const isFirst = isNew && !learner.pastClasses.some(({ appId }) => appId === next.course.subject.appId)
    const from = isFirst ? Math.ceil(now / (5 * minute)) * 5 * minute + 15 * minute : eveningIn(1, now)
    const plan = { id: school.newId(), roomId: school.newId(), beginAt: findFreeTime(learner, from), room: chooseRoom(lesson) }
    bookClass(school, learner, planClass(lesson, plan), { isIncluded: true })
  }
}

/** The next class of each subject brings its tasks. */
const announceNext = (school: School, learner: Learner) => {
  const inOrder = sortBy(learner.appointments, [({ schedule }) => schedule.beginAt])
  for (const next of uniqBy(inOrder, toSubject)) {
    if (next.isAnnounced) continue
    next.isAnnounced = true
    askFor(school, learner, 'before', next.schedule)
  }
}

/** Brings a learner's records up to now, before anybody reads them. */
export const catchUp = (school: School, learner: Learner) => {
  const now = school.clock.now()
  const [over, toCome] = partition(learner.appointments, ({ schedule }) => schedule.endAt <= now)
  learner.appointments = toCome
  for (const appointment of sortBy(over, [({ schedule }) => schedule.endAt])) endClass(school, learner, appointment)
  hearTeachers(school, learner)
  sendOrders(learner, now)
  learner.tasks = learner.tasks.filter(({ status, timeoutAt }) => status === TaskStatus.Done || timeoutAt > now)
  bookNext(school, learner)
  announceNext(school, learner)
}
