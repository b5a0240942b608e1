import { learnerLeft } from '../account/tokenModel'
import { noCache } from '../constants/app'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import type { TestInfo, TestRecord, TestSubmission } from './testModel'
import type { TestSummary } from './userLessonModel'

export type UpgradeSummary = {
  courseId: number
  courseTestStatus: number
  /** The school's verdict, where it gives one; else the score decides. */
  upgrade?: boolean | null
  summary?: TestSummary
  reviewSummary?: TestSummary
}

type State = {
  testInfo: Partial<TestInfo>
  testRecord: Partial<TestRecord>
  /** By course. */
  upgradeSummary: Record<number, UpgradeSummary | undefined>
  /** Words a minute, read by learners of the same level. */
  averageFluency: number
}
const nothing: State = { testInfo: {}, testRecord: {}, upgradeSummary: {}, averageFluency: 0 }
const toTests = (courseId: number) => `/s/progress/courses/${courseId}/courseTests`

/** The test at the end of a level. */
export const upgradeModel = createModel('upgrade', nothing)
  .requests({
    getTests: (courseId: number) =>
      $api.get<TestInfo>(`/courses/${courseId}/tests`, { query: { noCache } }).into((state: State, testInfo) => {
        state.testInfo = testInfo
      }),
    getTestRecord: (courseId: number) =>
      $api.get<TestRecord>(toTests(courseId)).into((state: State, testRecord) => {
        state.testRecord = testRecord
      }),
    getUpgradeTestSummary: (courseId: number) =>
      $api.get<UpgradeSummary>(`${toTests(courseId)}/summary`).into((state: State, upgradeSummary) => {
        // Of a course that the learner does not have, the school says nothing.
        state.upgradeSummary[courseId] = upgradeSummary.courseId ? upgradeSummary : undefined
      }),
    getAverageFluency: (courseId: number) =>
      $api.get<{ fluency?: number }>(`${toTests(courseId)}/fluency`).into((state: State, { fluency = 0 }) => {
        state.averageFluency = Math.ceil(fluency)
      }),

    saveTest: (courseId: number, body: Omit<TestSubmission, 'appId'>) => $api.post(toTests(courseId), { body }),
    upgradeLevel: (courseId: number) => $api.post('/s/user/upgrade', { body: { courseId } }),
  })
  .clearOn(learnerLeft)
