import { Hono } from 'hono'
import { refuse } from '../core/replies'
import type { SignedIn } from '../core/school'
import type { QueryArea } from './graphql'

const readDay = (text = '') => new Date(`${text}T00:00:00`).getTime() / 1000
/** Both days included; an empty one sets no limit. */
const isWithin = (time: number, from?: string, to?: string) =>
  (!from || time >= readDay(from)) && (!to || time < readDay(to) + 24 * 60 * 60)

/** Classes of English schools that work together with this one, and the classes that a learner has had here. */
export const localClasses = new Hono<SignedIn>()
  .get('/s/localSchool/klasses/me', (c) => c.json(c.var.learner.localClasses.map(({ schedule: _, ...facts }) => facts)))
  .get('/s/localSchool/klasses/:id/klassProgresses', (c) => {
    const { fromDate, toDate } = c.req.query()
    const found = c.var.learner.localClasses.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'class.not.found')
    return c.json(found.schedule.filter(({ beginAt }) => isWithin(beginAt, fromDate, toDate)))
  })
  .get('/s/appointments/history', (c) => {
    const lessonId = Number(c.req.query('lessonId'))
    // Homework is for those who were there.
    return c.json({ result: c.var.learner.pastClasses.filter(({ lesson, isAbsent }) => lesson.id === lessonId && !isAbsent) })
  })

type HistoryQuery = {
  appIds?: string
  startDate?: string
  endDate?: string
  page?: number
  pageSize?: number
  courseId?: number | null
}
export const historyQueries: QueryArea = {
  types: `
    extend type Query {
      appointmentHistory(
        appIds: String, startDate: String, endDate: String, page: Int, pageSize: Int, courseId: Int
      ): HistoryPage!
    }
    type HistoryPage { total: Int! page: Int! pageSize: Int! result: [PastClass!]! }
    type PastClass {
      id: Int! roomId: Int! beginAt: Int! endAt: Int! isAbsent: Boolean! teacherId: Int! worksReviewStatus: Int
      lesson: PastLesson! roomTypeV2: PastRoom course: PastCourse! review: ClassReview progress: ClassProgress
      teacher: Teacher! lessonDetail: LessonDetail!
    }
    type PastLesson {
      id: Int! name: String! logoUri: String! logoHDUri: String! review: Boolean! trial: Boolean!
      bonusScene: [String!]! bonusSceneSD: [String!]! chapterIndex: Int! chapterName: String!
    }
    type PastRoom { id: Int! name: String! maxStudentCount: Int! }
    type PastCourse { id: Int! name: String! nameEn: String! seriesId: Int! level: Int! logoUri: String! }
    type ClassReview {
      id: Int! overall: String! participation: String! recordText: String!
      pronunciation: String! grammar: String! vocabulary: String! notes: String!
    }
    type ClassProgress {
      lessonId: Int! roomId: Int! preTestProgress: Int! testProgress: Int! testSummary: TestTime homework: ReviewTime
    }
    type TestTime { testAt: Int! }
    type ReviewTime { reviewedAt: Int! }
  `,
  queries: {
    appointmentHistory: (
      { appIds = '', startDate, endDate, page = 1, pageSize = 10, courseId }: HistoryQuery,
      { learner: { pastClasses } },
    ) => {
      const found = pastClasses.filter(
        ({ appId, beginAt, course }) =>
          appIds.split(',').includes(String(appId)) &&
          isWithin(beginAt, startDate, endDate) &&
          (!courseId || course.id === courseId),
      )
      const first = (page - 1) * pageSize
      return { total: found.length, page, pageSize, result: found.slice(first, first + pageSize) }
    },
  },
}
