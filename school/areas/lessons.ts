import { Hono } from 'hono'
import { CLASSROOM_RECORD_TEACHER_TYPE } from '../../src/core/constants/lessons'
import type { LessonReview } from '../../src/core/models/lessonRecordModel'
import { minute } from '../core/clock'
import type { Learner } from '../core/records'
import { done, readBody, refuse } from '../core/replies'
import type { Open, SignedIn } from '../core/school'
import { courses, findAnyLesson } from '../demo/courses'
import { findLessonInfo, introduceCourse, recordedLessons } from '../demo/lessonContent'
import { subjects } from '../demo/subjects'
import { findOrBegin } from './courses'

/** What lessons teach, the same for everybody. */
export const lessonContents = new Hono<Open>()
  .get('/courses/lessons/:id', (c) => c.json(findLessonInfo(Number(c.req.param('id'))) ?? refuse(404, 'lesson.not.found')))
  .get('/courses/lessons/:id/homework', (c) => {
    const lessonId = Number(c.req.param('id'))
    return c.json(subjects.flatMap(({ homework }) => (homework?.[lessonId] ? [{ lessonId, ...homework[lessonId] }] : [])))
  })
  .get('/courses/public/courses/:id', (c) =>
    c.json(introduceCourse(Number(c.req.param('id'))) ?? refuse(404, 'course.not.found')),
  )

/** A recorded class opens when the learner's own class is over. */
const getOpening = ({ appointments, pastClasses, courses }: Learner, lessonId: number) => {
  const classes = [...appointments.map(({ schedule }) => schedule), ...pastClasses]
  const own = classes.find(({ lesson }) => lesson.id === lessonId)
  if (own) return own.endAt
  const isDone = courses.some(({ lessons }) => lessons.some((lesson) => lesson.lessonId === lessonId && lesson.roomId))
  return isDone ? 0 : undefined
}

/** Classes to watch again, and how far they have been watched. */
export const recordedClasses = new Hono<SignedIn>()
  .get('/s/roomRecords/lessonRooms', (c) => {
    const { courseId, lessonId } = c.req.query()
    const course = courses.find(({ id }) => id === Number(courseId))
    const lessonIds = course?.chapters.flatMap(({ lessons }) => lessons.map(({ id }) => id)) ?? [Number(lessonId)]
    const found = lessonIds.flatMap((lessonId) => {
      const ownCourse = course ?? findAnyLesson(lessonId)?.course
      const records = recordedLessons[lessonId]?.map((record) => ({ ...record, lessonId, courseId: ownCourse?.id }))
      return records ? [[lessonId, records]] : []
    })
    return c.json(Object.fromEntries(found))
  })
  .get('/s/appointments/reviews', (c) => {
    const { learner, school } = c.var
    const lessonId = Number(c.req.query('lessonId'))
    const courseId = learner.courses.find(({ course }) =>
      course.chapters.some(({ lessons }) => lessons.some(({ id }) => id === lessonId)),
    )?.course.id
    const opensAt = getOpening(learner, lessonId)
    if (!courseId || opensAt === undefined) return c.json({})
    const now = school.clock.now()
    const review = (teacherType: number): LessonReview => ({
      id: lessonId * 10 + teacherType,
      roomId: 830_000 + lessonId,
      unlocked: now >= opensAt,
      beginAt: opensAt || now - 60 * minute,
      lessonId,
      courseId,
    })
    const { chinese, foreign } = CLASSROOM_RECORD_TEACHER_TYPE
    return c.json({ cn: review(chinese), foreign: review(foreign) })
  })
  .post('/s/progress/courses/:id/lessons/:lessonId/video', async (c) => {
    const { videoTime, watchTime, idx } = await readBody(c)
    const lesson = findOrBegin(c)
    const known = lesson.videos?.find((other) => other.idx === Number(idx))
    const video = {
      idx: Number(idx),
      videoTime: Number(videoTime),
      watchTime: Number(watchTime),
      // The app tells where it looked last, which is never quite the end.
      isVideoWatched: known?.isVideoWatched || Number(watchTime) >= 0.9 * Number(videoTime),
    }
    lesson.videos = [...(lesson.videos ?? []).filter((other) => other.idx !== video.idx), video]
    return done(c)
  })
