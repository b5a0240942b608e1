import { learnerLeft } from '../account/tokenModel'
import { createModel } from '../model/createModel'
import type { TestRecord } from './testModel'
import type { TestSummary } from './userLessonModel'

type State = {
  testSummary?: TestSummary
  /** The answers that the school has of it, where they are needed. */
  testRecords: TestRecord[]
}

/** How far the learner is in the test that is open: its own pages share it. */
export const testSummaryModel = createModel('testSummary', { testRecords: [] } as State)
  .actions({
    setSummary: (state, testSummary?: TestSummary) => ({ ...state, testSummary }),
    setRecords: (state, testRecords: TestRecord[]) => ({ ...state, testRecords }),
  })
  .clearOn(learnerLeft)
