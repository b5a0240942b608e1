import type { TestType } from '../constants/tests'
import { createModel } from '../model/createModel'

/** A practice that was just finished. The screen that it was opened from shows its result, when it is that lesson's. */
export type FinishedTest = { testType: TestType; lessonId: number }

export const resultModel = createModel('result', null as FinishedTest | null).actions({
  showTestResult: (_, testType: TestType, lessonId: number) => ({ testType, lessonId }),
  resetTestResult: () => null,
})
