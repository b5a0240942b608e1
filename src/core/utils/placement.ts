import { APP_LIST, AppId, type PlacementAgeLimits } from '../constants/subjects'

const noLimits: PlacementAgeLimits = { minAge: 0, maxAge: 100, startAge: 0 }

export const getPlacementAgeLimits = (isSurvey: boolean, appId: AppId) => {
  const app = APP_LIST.find((entry) => entry.appId === appId)
  return (!isSurvey && app?.placementTestAge) || app?.placementSurveyAge || noLimits
}

/** Whether a learner's age lies outside what the placement is made for. */
export const showPlacementResult = (age: number, isSurvey = true, appId = AppId.English) => {
  const { minAge, maxAge } = getPlacementAgeLimits(isSurvey, appId)
  return minAge !== 0 && (age < minAge || age > maxAge)
}
