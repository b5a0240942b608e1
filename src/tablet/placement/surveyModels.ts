import { learnerLeft } from '@/core/account/tokenModel'
import { REGISTER_CHANNEL_PAD } from '@/core/constants/app'
import type { AppId } from '@/core/constants/subjects'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { Course } from '@/core/models/courseModel'

/** A survey that fails with this has found no course for the child's age. */
export const AGE_NOT_SUITABLE_EXCEPTIONS_CODE = 'user.age.not.suitable'

/** What a survey found out. English names the courses themselves, the other subjects a level. */
export type SurveyResponse = {
  levelId?: number
  levelResult?: { course?: Course }
  /** Comes first, for whoever begins with the alphabet. */
  starterResult?: { course?: Course }
  /** 1: the child is younger or older than the course is made for. */
  levelType?: number
  ageRange?: { minAge: number; maxAge: number }
}

/** A learner takes up a subject. */
export const studentAppsModel = createModel('studentApps', {}).requests({
  activateApp: (appId: AppId, channel = REGISTER_CHANNEL_PAD) => $api.post(`/s/user/studentApps/${appId}`, { body: { channel } }),
})

const createSurvey = (name: string, path: string) =>
  createModel(name, {} as SurveyResponse)
    .requests({
      uploadResult: (body: object) => $api.post<SurveyResponse>(path, { body: { ...body } }).into((_, reply) => reply),
    })
    .clearOn(learnerLeft)

export const surveyEnglishModel = createSurvey('surveyEnglish', '/s/surveysAdvanced')
export const surveyArtModel = createSurvey('surveyArt', '/s/studentAppSurvey')
export const surveyEloquenceModel = createSurvey('surveyEloquence', '/s/surveys/eloquence')
export const surveyMathModel = createSurvey('surveyMath', '/s/surveys/mathK12')
export const surveySpeculativeModel = createSurvey('surveySpeculative', '/s/surveys/read')
