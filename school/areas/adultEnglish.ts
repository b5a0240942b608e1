import { sumBy } from 'es-toolkit'
import { Hono } from 'hono'
import { DurationId, ROOM_TYPE_ID_FOUR } from '../../src/core/constants/roomTypes'
import type { SlotKind, TutorSearch } from '../../src/tablet/adultEnglish/models/tutorSearch'
import { minute } from '../core/clock'
import type { Learner } from '../core/records'
import { done, readBody, refuse } from '../core/replies'
import type { School, SignedIn } from '../core/school'
import { findTutors, fits, listHours } from '../core/tutorSearch'
import { listClassTimes, listFeedbacks, type Tutor, tutors, wordRates } from '../demo/adultEnglish'
import { countSeats } from './appointments'
import type { QueryArea } from './graphql'

const maxFollowed = 5
const findTutor = (tutorId: number) => tutors.find(({ id }) => id === tutorId) ?? refuse(404, 'teacher.not.found')
const isOnDay = (time: number, day = '') => {
  const midnight = new Date(`${day}T00:00:00`).getTime() / 1000
  return time >= midnight && time < midnight + 24 * 60 * minute
}

/** The only classes that are planned. */
const planned = { roomTypeId: ROOM_TYPE_ID_FOUR, businessEntityId: 3, locationId: 1, durationId: DurationId.minute30 }

/** Classes that grown-ups book themselves, what they and their tutors say afterwards, and whom they follow. */
export const adultEnglish = new Hono<SignedIn>()
  .get('/s/lessons/:id/schedules', (c) => {
    const { school } = c.var
    const lesson = { id: Number(c.req.param('id')) }
    if (!fits(planned, c.req.query())) return c.json([])
    const times = listClassTimes(lesson.id, school.clock.now()).filter(({ beginAt }) => isOnDay(beginAt, c.req.query('date')))
    return c.json(times.map(({ id, beginAt }) => ({ id, beginAt, remainSeat: countSeats(school, { id, lesson }) })))
  })
  .get('/s/appointments/:id/feedback', (c) =>
    c.json(c.var.learner.classFeedbacks[Number(c.req.param('id'))] ?? refuse(404, 'feedback.not.found')),
  )
  .post('/s/appointments/:id/feedback', async (c) => {
    const { classFeedbacks, pastClasses } = c.var.learner
    const { teacherRating, review } = await readBody(c)
    const id = Number(c.req.param('id'))
    const stars = Number(teacherRating)
    if (!pastClasses.some((past) => past.id === id) || !(stars >= 1 && stars <= 5)) refuse(400, 'invalid.request')
    if (classFeedbacks[id]) refuse(400, 'duplicate.request')
    classFeedbacks[id] = { teacherRating: stars, review: String(review ?? '') }
    return done(c)
  })
  .get('/s/schools/lessons/minutes', (c) => {
    const until = Number(c.req.query('beginAt'))
    const taken = c.var.learner.consumptions.filter(
      ({ appointmentId, scheduleBeginAt }) => appointmentId && scheduleBeginAt <= until,
    )
    return c.json({ minutes: 30 * sumBy(taken, ({ lessonCount }) => lessonCount) })
  })
  .get('/s/progress/courses/:id/lessons/:lessonId/tests/vocabulary', (c) =>
    c.json(c.req.param('lessonId') === '6035' ? wordRates : []),
  )
  .get('/s/inclass/reviews/reach/rooms/:id', (c) =>
    c.json(c.var.learner.pastClasses.find(({ roomId }) => roomId === Number(c.req.param('id')))?.advancedReview ?? {}),
  )
  .post('/s/recommendations/orbix/teachers/:id/follow', (c) => {
    const { followedTutors } = c.var.learner
    const { id } = findTutor(Number(c.req.param('id')))
    if (followedTutors.includes(id)) return done(c)
    if (followedTutors.length >= maxFollowed) refuse(400, 'followed.limit')
    followedTutors.push(id)
    return done(c)
  })
  .delete('/s/recommendations/orbix/teachers/:id/follow', (c) => {
    const { learner } = c.var
    learner.followedTutors = learner.followedTutors.filter((id) => id !== Number(c.req.param('id')))
    return done(c)
  })

type Asker = { learner: Learner; school: School }
const introduce = ({ following, ...tutor }: Tutor, { followedTutors }: Learner) => {
  const isFollowed = followedTutors.includes(tutor.id)
  return { ...tutor, follow: { following: following + Number(isFollowed), isFollowed } }
}
const list = (tutor: Tutor, learner: Learner) => ({
  teacherId: tutor.id,
  teacher: introduce(tutor, learner),
  performance: tutor.performance,
})

export const tutorQueries: QueryArea = {
  types: `
    extend type Query {
      recommendationTeachersV2(
        beginAt: Int, roomTypeId: Int, businessEntityId: Int, chapterId: Int, lessonId: Int, sortBy: Int,
        days: String, daytimes: String, timezone: String, studentLocationId: Int, lessonIds: String
      ): [ListedTutor!]!
      recommendationTeacherSlotsV2(
        id: Int, lessonId: Int, businessEntityId: Int, studentLocationId: Int, duration: Int
      ): [TutorSlot!]!
      teacher(id: Int!): Tutor!
      followedTeacherList: [ListedTutor!]!
      teacherFeedbacks(teacherId: Int!, page: Int, pageSize: Int, appId: Int): TutorFeedbackPage!
    }
    type ListedTutor { teacherId: Int! teacher: Tutor! performance: TutorPerformance }
    type TutorSlot { status: Int! beginAt: Int! }
    type Tutor {
      id: Int! nickname: String! username: String! givenName: String! familyName: String! middleName: String!
      headerSmall: String! headerLarge: String! gender: Int! countryId: Int! address: String! age: Int! bio: String!
      teachingCount: Int! teachingDays: Int! status: TutorStatus experiences: [TutorExperience!] certificates: [TutorCertificate!]
      follow: TutorFollow teacherRecord: TutorRecord performance: TutorPerformance
    }
    type TutorStatus { employed: Boolean! outerDisplay: Boolean! }
    type TutorExperience { id: String! type: Int! period: Int! institution: String! title: String! }
    type TutorCertificate { name: String! }
    type TutorFollow { following: Int! isFollowed: Boolean! }
    type TutorRecord {
      id: Int! teacherId: Int! gender: Int! certificateHolderName: String! country: String! countryEn: String! state: String!
      city: String! avatar: String! highestDegree: String! subject: String! recordNumber: String!
      introVideo: String! introAudio: String! lifePhotos: [String!]!
    }
    type TutorPerformance { teacherRating180d: Float! }
    type TutorFeedbackPage { total: Int! page: Int! pageSize: Int! result: [TutorFeedback!]! }
    type TutorFeedback {
      id: Int! studentId: Int! student: Student rating: Float! review: String! course: RatedCourse lesson: RatedLesson beginAt: Int!
    }
    type RatedCourse { id: Int! level: Int! name: String! abbreviation: String! seriesId: Int! }
    type RatedLesson { id: Int! name: String! }
    type Student { id: Int! nickname: String! avatar: String! }
  `,
  queries: {
    recommendationTeachersV2: (search: TutorSearch, { learner, school }: Asker) =>
      findTutors(search, school).map((tutor) => list(tutor, learner)),
    recommendationTeacherSlotsV2: ({ id, ...kind }: SlotKind & { id: number }, { school }: Asker) =>
      listHours(findTutor(id), school, kind),
    teacher: ({ id }: { id: number }, { learner }: Asker) => introduce(findTutor(id), learner),
    followedTeacherList: (_: object, { learner }: Asker) => learner.followedTutors.map((id) => list(findTutor(id), learner)),
    teacherFeedbacks: (
      { teacherId, page = 1, pageSize = 10 }: { teacherId: number; page?: number; pageSize?: number },
      { school }: Asker,
    ) => {
      const found = listFeedbacks(teacherId, school.clock.now())
      const first = (page - 1) * pageSize
      return { total: found.length, page, pageSize, result: found.slice(first, first + pageSize) }
    },
  },
}
