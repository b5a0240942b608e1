import type { TestType } from '@/core/constants/tests'
import type { TestInfo } from '@/core/models/testModel'
import { testSummaryModel } from '@/core/models/testSummaryModel'
import { listAskable } from './askable'
import { isWriting, settleSummary } from './submission'
import { type TestPlace, testKinds } from './testKinds'

/** Asks for the answers that were given last. Those already known stay when the school does not say. */
export const reloadRecords = async (testType: TestType, place: TestPlace) => {
  const records = await testKinds[testType].getRecords?.(place).catch(() => undefined)
  if (records) testSummaryModel.setRecords(records)
}

/** The questions, how far the learner is, and for a review the answers: all of it or nothing. */
export const loadTest = async (testType: TestType, place: TestPlace, isReviewTest: boolean): Promise<TestInfo> => {
  const { getTests, getSummary, getRecords } = testKinds[testType]
  const [{ response }, summary, records] = await Promise.all([
    getTests(place),
    getSummary(place),
    isReviewTest ? getRecords?.(place) : undefined,
  ])
  const tests = listAskable(response.tests)
  const testInfo = { ...response, tests, isShortened: tests.length < (response.tests?.length ?? 0) }
  testSummaryModel.setSummary(settleSummary(testInfo, summary))
  testSummaryModel.setRecords(records ?? [])
  // Teachers answer to what was written, whenever they have read it.
  if (!records && testInfo.tests.some(isWriting)) await reloadRecords(testType, place)
  return testInfo
}
