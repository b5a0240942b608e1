/*
 * Feeds the models answers with holes in them, such as a null in a list or a missing course, and
 * checks that what comes out can still be read. A case gives the body of the answer, a `read` that
 * loads it through the real model and picks a value, and the value to be found. The runner at the
 * end serves that body and compares. A `read` that throws fails its case as surely as a wrong
 * value does.
 */
import { appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import { courseModel } from '@/core/models/courseModel'
import { lessonModel } from '@/core/models/lessonModel'
import { testModel } from '@/core/models/testModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { answerWith } from '@/testing/school'
import { followedTeacherListModel, teacherModel } from './adultEnglish/models/tutorModels'
import { teacherSlotsModel } from './adultEnglish/models/tutorSearch'
import { loadAttendedClasses } from './art/comments/artHistory'
import { lessonPlansModel } from './camps/plansModels'
import { classScheduleModel } from './english/localClass/localClassModels'

/** What the screens read, where the school had nothing to put in a place. */
test.each([
  {
    gap: 'a tutor who has left the school',
    body: { data: { followedTeacherList: [null, { teacherId: 1, teacher: null }, { teacherId: 2, teacher: { id: 2 } }] } },
    // Three entries go in and one comes out: the null and the one whose teacher is null are
    // dropped, or `teacher.id` would throw here.
    read: async () => {
      await followedTeacherListModel.fetchMyFollowedTeachers()
      return followedTeacherListModel.get().map(({ teacher }) => teacher.id)
    },
    found: [2],
  },
  {
    gap: 'a tutor of whom nothing is known',
    body: { data: { teacher: null } },
    // Nothing may be stored under 7. A null there would fail too, since `toEqual` tells null from
    // undefined.
    read: async () => {
      await teacherModel.fetchTeacherInfo(7)
      return teacherModel.get()[7]
    },
    found: undefined,
  },
  {
    gap: 'an hour that is none',
    body: { data: { recommendationTeacherSlotsV2: [null, { status: 1, beginAt: 5 }] } },
    // The slots lie under a key that this case does not depend on, so the first value is taken.
    // The null is dropped and the hour that begins at 5 stays.
    read: async () => {
      await teacherSlotsModel.fetchTeacherSlots(7, 1)
      return Object.values(teacherSlotsModel.get())[0]?.map(({ beginAt }) => beginAt)
    },
    found: [5],
  },
  {
    gap: 'a booked class without its course, and one that is none',
    body: { data: { incomingAppointments: [{ id: 1, course: null, lesson: null }, null, { id: 2, course: { name: '英语' } }] } },
    // Only the null is dropped. Classes without a course or a lesson stay and get objects in their
    // place, so `lesson.id` reads as undefined instead of throwing. The English name falls back to
    // `name` for class 2, and to an empty string for class 1, which has no course at all.
    read: async () => {
      await appointmentModel.getAppointment()
      return appointmentModel.get().map(({ id, lesson, course }) => [id, lesson.id, course.nameEn])
    },
    found: [
      [1, undefined, ''],
      [2, undefined, '英语'],
    ],
  },
  {
    gap: 'a course without its English name',
    body: [{ id: 4, name: '英语', nameEn: null }],
    read: async () => {
      await userCourseListModel.getCourseList(false)
      return userCourseListModel.get()[0]?.nameEn
    },
    found: '英语',
  },
  {
    gap: 'a lesson without a name, and a unit without lessons',
    body: { chapters: [{ id: 1, name: null, lessons: [{ id: 5, name: null }] }, { id: 2 }] },
    // Null names become empty strings, and the missing list of lessons an empty one, so that a
    // screen can map over each unit.
    read: async () => {
      await courseModel.getCourse(4, false)
      return courseModel.get()[4]?.chapters.map(({ name, lessons }) => [name, lessons.map((lesson) => lesson.name)])
    },
    found: [
      ['', ['']],
      ['', []],
    ],
  },
  {
    gap: 'a lesson without its course',
    body: { id: 5, chapter: { id: 1, course: null } },
    // There is no `?.` after `course`, so this read would throw if the null course were passed on
    // as it came.
    read: async () => {
      await lessonModel.getLesson(5, false)
      return lessonModel.get()[5]?.chapter?.course.seriesId
    },
    found: undefined,
  },
  {
    gap: 'a picture between two others of a story',
    body: { id: 5, storyTrPic: [{ uri: '/a.png' }, null, { uri: '/c.png' }] },
    // Unlike the lists of tutors and hours, this one keeps its gap: an entry without a `uri` holds
    // the second place, and "/c.png" stays third.
    read: async () => {
      await lessonModel.getLesson(5, false)
      return lessonModel.get()[5]?.storyTrPic?.map(({ uri }) => uri)
    },
    found: ['/a.png', undefined, '/c.png'],
  },
  {
    gap: 'classes that nobody has had',
    body: { data: { appointmentHistory: null } },
    // Two readers meet the same null, the model and the loader of attended classes, and both have
    // to give an empty list.
    read: async () => {
      await appointmentHistoryModel.getAppointmentHistory()
      return [appointmentHistoryModel.get(), (await loadAttendedClasses(1)).items]
    },
    found: [[], []],
  },
  {
    gap: 'a plan without lessons',
    body: { isAllow: true, plans: [{ beginAt: 1, endAt: 2 }] },
    // The plan itself is kept; only its missing lessons turn into an empty list.
    read: async () => {
      await lessonPlansModel.getTodayPlans(1)
      return lessonPlansModel.get().plans?.[0]?.lessons
    },
    found: [],
  },
  {
    gap: 'a day at the local school without its lesson',
    body: [{ courseId: 1, lesson: null }],
    // The day is kept, with an object in place of its null lesson; otherwise `lesson.review` would
    // throw.
    read: async () => {
      await classScheduleModel.getClassSchedule({ classId: 3, fromDate: '', toDate: '' }, false)
      return classScheduleModel.get()[3]?.map(({ lesson }) => lesson.review)
    },
    found: [undefined],
  },
  {
    gap: 'a unit test that nobody has begun',
    body: undefined,
    // With no body at all, `response` still has to be an object for `testProgress` to be read from
    // it.
    read: async () => (await testModel.getChapterTestSummary(1, 2)).response.testProgress,
    found: undefined,
  },
])('$gap closes no screen', async ({ body, read, found }) => {
  // The proxy gives the same answer for whichever key is looked up, so a case need not say what
  // its model requests, and a case with several requests gets the same body for each.
  answerWith(new Proxy({}, { get: () => ({ body }) }))
  expect(await read()).toEqual(found)
})
