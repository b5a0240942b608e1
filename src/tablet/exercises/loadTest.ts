import type { TestInfo } from '@/core/models/testModel'
import { type OpenTest, testSummaryModel } from '@/core/models/testSummaryModel'
import { listAskable } from './askable'
import { isWriting, settleSummary } from './submission'
import { testKinds } from './testKinds'

/** Asks for the answers that were given last. Those already known stay when the school does not say. */
export const reloadRecords = async (test: OpenTest) => {
  const records = await testKinds[test.testType].getRecords?.(test).catch(() => undefined)
  if (records) testSummaryModel.setRecords(test, records)
}

/** The questions, how far the learner is, and for a review the answers: all of it or nothing. */
export const loadTest = async (test: OpenTest): Promise<TestInfo> => {
  const { getTests, getSummary, getRecords } = testKinds[test.testType]
  const [{ response }, summary, records] = await Promise.all([
    getTests(test),
    getSummary(test),
    test.isReviewTest ? getRecords?.(test) : undefined,
  ])
  const tests = listAskable(response.tests)
  const testInfo = { ...response, tests, isShortened: tests.length < (response.tests?.length ?? 0) }
  testSummaryModel.setSummary(test, settleSummary(testInfo, summary))
  testSummaryModel.setRecords(test, records ?? [])
  // Teachers answer to what was written, whenever they have read it.
  if (!records && testInfo.tests.some(isWriting)) await reloadRecords(test)
  return testInfo
}
