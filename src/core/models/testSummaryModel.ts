import { learnerLeft } from '../account/tokenModel'
import type { TestType } from '../constants/tests'
import { createModel } from '../model/createModel'
import type { TestRecord } from './testModel'
import type { TestSummary } from './userLessonModel'

/** A test that is done, or only looked through. */
export type OpenTest = { testType: TestType; courseId: number; lessonId: number; isReviewTest?: boolean }

export type TestStanding = {
  testSummary?: TestSummary
  /** The answers that the school has of it, where they are needed. */
  testRecords: TestRecord[]
}

type Tests = Record<string, TestStanding | undefined>
const nothing: TestStanding = { testRecords: [] }
const toKey = ({ testType, courseId, lessonId, isReviewTest = false }: OpenTest) =>
  [testType, courseId, lessonId, isReviewTest].join('/')
const read = (tests: Tests, test: OpenTest) => tests[toKey(test)] ?? nothing

/** How far the learner is in a test: its own pages share it, and what comes late of another one stays out of it. */
export const testSummaryModel = createModel('testSummary', {} as Tests)
  .actions({
    setSummary: (tests, test: OpenTest, testSummary?: TestSummary) => {
      tests[toKey(test)] = { ...read(tests, test), testSummary }
    },
    setRecords: (tests, test: OpenTest, testRecords: TestRecord[]) => {
      tests[toKey(test)] = { ...read(tests, test), testRecords }
    },
  })
  .methods(({ get, use }) => ({
    getTest: (test: OpenTest) => read(get(), test),
    useTest: (test: OpenTest) => use((tests) => read(tests, test)),
  }))
  .clearOn(learnerLeft)
