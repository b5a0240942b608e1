import { pick } from 'es-toolkit'
import { useRef, useState } from 'react'
import { CourseSeriesId } from '@/core/constants/courses'
import { AppId, BusinessType } from '@/core/constants/subjects'
import type { ApiFailure } from '@/core/http'
import { courseListModel } from '@/core/models/courseListModel'
import type { Course } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { getPlacementAgeLimits } from '@/core/utils'
import { Toast } from '../components/toast'
import { loadHome } from '../home/subjectHome/loadHome'
import type { SurveyAnswers } from './steps'
import {
  AGE_NOT_SUITABLE_EXCEPTIONS_CODE,
  type SurveyResponse,
  studentAppsModel,
  surveyArtModel,
  surveyEloquenceModel,
  surveyEnglishModel,
  surveyMathModel,
  surveySpeculativeModel,
} from './surveyModels'
import { tellFailure } from './tellFailure'

export enum SurveyStep {
  UserInfoPage,
  LearnInfoPage,
  TextbookPage,
  ResultPage,
}

/** Where the level that a survey finds has its course. */
const levelled = {
  [AppId.Art]: { business: BusinessType.Art, seriesId: undefined },
  [AppId.Speech]: { business: BusinessType.English, seriesId: CourseSeriesId.Speech },
  [AppId.Math]: { business: BusinessType.Math, seriesId: CourseSeriesId.MathK12 },
  [AppId.Speculative]: { business: BusinessType.Speculative, seriesId: CourseSeriesId.Speculative },
}
type LevelledApp = keyof typeof levelled
/** They ask nothing but who the child is. */
const shortSurveys: Partial<Record<AppId, typeof surveyMathModel>> = {
  [AppId.Speech]: surveyEloquenceModel,
  [AppId.Math]: surveyMathModel,
  [AppId.Speculative]: surveySpeculativeModel,
}

/** Everybody who shows the learner's level hears of the new one, and the home of a first class. The courses open a moment later. */
const refresh = () => {
  loadHome()
  courseListModel.getCourseList()
  setTimeout(() => userCourseListModel.getCourseList(false), 1000)
}

const isTooYoungOrOld = (failure: unknown) => (failure as ApiFailure).businessCode === AGE_NOT_SUITABLE_EXCEPTIONS_CODE

/** Leads a family through the survey of a subject, up to the course that the school recommends. */
export const useSurvey = (appId: AppId, leave: () => unknown) => {
  const [step, setStep] = useState(SurveyStep.UserInfoPage)
  const [result, setResult] = useState<{ success: boolean; courseInfo?: Course; surveyResult?: SurveyResponse }>({
    success: true,
  })
  const answers = useRef<SurveyAnswers>({ appId })
  const isBusy = useRef(false)

  const showNotSuitable = () => {
    setResult({ success: false })
    setStep(SurveyStep.ResultPage)
    if (appId === AppId.Art) userModel.getUserInfo()
  }

  const takeLevel = async (surveyResult: SurveyResponse) => {
    refresh()
    const { business, seriesId } = levelled[appId as LevelledApp]
    // Without the catalogue the level shows all the same, and its course as soon as it is known.
    const courses = await courseListModel.getCourseList(true, business).then(
      ({ response }) => response,
      () => [],
    )
    const courseInfo = courses.find(
      (course) => course.level === surveyResult.levelId && (!seriesId || course.seriesId === seriesId),
    )
    setResult({ success: true, courseInfo, surveyResult })
    setStep(SurveyStep.ResultPage)
  }
  const takeEnglish = (surveyResult: SurveyResponse) => {
    setResult({ success: true, surveyResult })
    setStep(SurveyStep.ResultPage)
    refresh()
  }

  const post = async (
    survey: typeof surveyMathModel,
    names: (keyof SurveyAnswers)[],
    take: (reply: SurveyResponse) => unknown,
  ) => {
    const { response } = await survey.uploadResult(pick(answers.current, names))
    await take(response)
  }
  const who = ['nickname', 'birthday', 'gender', 'answer1'] as const

  const saveProfile = async () => {
    const { localNickname, nickname, birthday, gender } = answers.current
    await Promise.all([studentAppsModel.activateApp(appId), userModel.updateInfo({ localNickname, nickname, birthday, gender })])
  }

  const afterUserInfo = async () => {
    await saveProfile()
    if (appId === AppId.Piano) {
      refresh()
      return leave()
    }
    const { age = 0 } = answers.current
    const { minAge, maxAge } = getPlacementAgeLimits(true, appId)
    if (age < minAge || age > maxAge) {
      if (appId !== AppId.English) return showNotSuitable()
      return post(surveyEnglishModel, [...who, 'localNickname'], takeEnglish)
    }
    const survey = shortSurveys[appId]
    if (survey) return post(survey, [...who, 'localNickname'], takeLevel)
    setStep(SurveyStep.LearnInfoPage)
  }
  const afterLearnInfo = async () => {
    if (appId === AppId.Art) return post(surveyArtModel, ['answer1', 'answer2', 'appId'], takeLevel)
    if (answers.current.answer2 === 0) return post(surveyEnglishModel, [...who, 'answer2', 'appId'], takeEnglish)
    setStep(SurveyStep.TextbookPage)
  }
  const afterTextbook = () =>
    post(surveyEnglishModel, [...who, 'answer2', 'answer3', 'answer4', 'otherTextbooks', 'appId'], takeEnglish)

  const nextHandle = async (given: SurveyAnswers) => {
    // A second press asks nothing again.
    if (isBusy.current) return
    isBusy.current = true
    // What was missing is there now.
    Toast.hide()
    answers.current = { ...answers.current, ...given }
    try {
      await [afterUserInfo, afterLearnInfo, afterTextbook][step]?.()
    } catch (failure) {
      if (isTooYoungOrOld(failure)) showNotSuitable()
      else tellFailure(failure)
    } finally {
      isBusy.current = false
    }
  }
  return { step, result, nextHandle }
}
