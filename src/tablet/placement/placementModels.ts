import { learnerLeft } from '@/core/account/tokenModel'
import { $api, type ApiFailure, createOnceOnly } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { TestCombo } from '@/core/models/testModel'
import { userModel } from '@/core/models/userModel'

/** Questions of about one difficulty; `flag` names the stage that the learner has reached with them. */
export type PlacementQuestionSet = { id: number; flag: string; tests: TestCombo }
/** The next questions, or the level that was found. */
type PlacementSurveyReply = { next?: PlacementQuestionSet; suggestion?: { level: number } }
/** The course that goes with the level. */
type PlacementResultRecord = { id: number }

/** What the app itself can say about a learner's level, without a test. */
export enum Level {
  Starter = -1,
  NotSuitable = 0,
  Basic = 1,
}

export const placementTestModel = createModel('placementTest', {}).requests({
  getTests: (id: number, allCorrect = 0) =>
    $api.get<PlacementSurveyReply>(`/courses/international/survey/${id}`, { query: { allCorrect, noCache: 0 } }),
})

export const placementResultModel = createModel('placementResult', {} as Partial<PlacementResultRecord>)
  .requests({
    uploadResult: (level: number) => $api.post('/s/placement', { body: { level } }),
    getResult: () => $api.get<PlacementResultRecord>('/s/placement').into((_, record) => record),
  })
  .clearOn(learnerLeft)

/** A school may also refuse the question where there is none, or answer it with nothing. */
const hasPlacement = () =>
  placementResultModel.getResult().then(
    ({ response }) => !!response?.id,
    (failure: ApiFailure) => {
      if ((failure.httpStatus ?? 500) < 500) return false
      throw failure
    },
  )

const attempt = createOnceOnly()
/**
 * The school takes a learner's level but once, and refuses it from then on: also somebody who never heard that it had. A profile
 * may name the same level without any placement.
 */
export const setLevel = (level: number) =>
  attempt(
    () => placementResultModel.uploadResult(level),
    async () => (await hasPlacement()) && (await userModel.getUserInfo()).response.level === level,
  )
