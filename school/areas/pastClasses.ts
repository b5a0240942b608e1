import { Hono } from 'hono'
import type { SignedIn } from '../core/school'
import type { QueryArea } from './graphql'
import { isWithin } from './localClasses'

/** The classes that a learner has had. */
export const pastClasses = new Hono<SignedIn>().get('/s/appointments/history', (c) => {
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
