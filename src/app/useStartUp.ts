import { useEffect, useState } from 'react'
import { learnerLeft, tokenModel } from '@/core/account/tokenModel'
import { ANALYTIC_APP, ANALYTIC_PLATFORM, zarvoAnalytic } from '@/core/analytics'
import { JS_VERSION } from '@/core/constants/app'
import { APP_LIST, AppId } from '@/core/constants/subjects'
import { initSentry } from '@/core/diagnostics/crashReports'
import { logLine } from '@/core/diagnostics/logLine'
import { deviceBus } from '@/core/events'
import { removeRecordings } from '@/core/files/cache'
import { connectApi } from '@/core/http'
import { appIdModel } from '@/core/models/appIdModel'
import { classroomModel } from '@/core/models/classroomModel'
import { diamondModel } from '@/core/models/diamondModel'
import { initUsePlay2d } from '@/core/sound/play2d'
import { STORAGE_COUNTRY, STORAGE_LANGUAGE, storage } from '@/core/storage'
import { compareVersion } from '@/core/utils'
import {
  COUNTRY_LIST,
  type Language,
  setCountryByStorage,
  setCountryBySystem,
  setLanguageByStorage,
  setLanguageBySystem,
  setNativeCountryBySystem,
} from '@/i18n'
import { BackLevel, onBackKey } from '@/platform/backKey'
import { classroomEngine, type EngineEvent, onEngineEvent } from '@/platform/classroomEngine'
import { device } from '@/platform/device'
import { loadFonts } from '@/platform/fonts'
import { onReturn } from '@/platform/onReturn'
import { initOrientation, lockToLandscape } from '@/platform/orientation'
import { bringSharedCode } from '@/platform/sharedCode'
import { systemSetting } from '@/platform/systemVolume'
import { Classroom } from '@/tablet/classroom'
import { Alert, AlertType } from '@/tablet/components/alert'
import { EyeShield } from '@/tablet/components/eyeShield'
import { checkAgreementAndPolicyVisible } from '@/tablet/home/agreement'
import { loadSubjectHome } from '@/tablet/home/loadSubjectHome'
import { checkDevicePerformance } from '@/tablet/oldTablets'
import { checkAppUpdate } from '@/tablet/updates'
import { bringOfflinePictures } from './offlinePictures'
import { createExitGuard, createReturnWatch, syncScriptWithConsent } from './watches'

learnerLeft.on(removeRecordings)
connectApi({ showFailure: (message) => Alert.show({ type: AlertType.Despair, content: message }) })

/** Subjects that the installed shell is too old for are offered nowhere. */
const trimSubjects = () => {
  const isOffered = (appId: number) => {
    const app = APP_LIST.find((entry) => entry.appId === appId)
    return !!app && compareVersion(device.shellVersion, app.openVersion) >= 0
  }
  for (const country of COUNTRY_LIST) country.appIds = country.appIds.filter(isOffered)
}

const restoreCountry = () => storage.load<string>(STORAGE_COUNTRY).then(setCountryByStorage, setCountryBySystem)
const restoreLanguage = () => storage.load<Language>(STORAGE_LANGUAGE).then(setLanguageByStorage, setLanguageBySystem)

/** The home of a child who is still signed in is on its way while the texts load. */
const restoreLearner = async () => {
  await Promise.all([appIdModel.restore(), tokenModel.restore()])
  bringSharedCode()
  if (tokenModel.get().access_token && appIdModel.get().appId !== AppId.AdultEnglish) loadSubjectHome()
}

const logVolume = async () => {
  if (!systemSetting) return logLine('no system setting, cannot get volume')
  logLine('currentVolume: ', await systemSetting.getVolume())
}

const leaveClassroom = () => {
  logLine('CocosEvent===>backToRN')
  Classroom.hide()
  classroomModel.enter(false)
  EyeShield.checkEyeShield()
  diamondModel.getDiamonds(false)
  deviceBus.emit('EVENT_EXIT_CLASSROOM')
}

const reportDownload = (param: string) => {
  try {
    const progress = JSON.parse(param)
    if (progress) deviceBus.emit('EVENT_APP_DOWNLOAD_PROGRESS', progress)
  } catch {
    // Not a progress that anyone could show.
  }
}

const hearEngine = ({ eventName, param }: EngineEvent) => {
  if (eventName === 'backToRN') leaveClassroom()
  if (eventName === 'download.progress') reportDownload(param)
}

/** Everything that may only run once nobody has to be asked for consent any more. */
const startWhatNeedsConsent = async () => {
  if (await checkAgreementAndPolicyVisible()) return
  classroomEngine.initCocos2dxHelper?.()
  initOrientation()
  initSentry()
  checkAppUpdate(false, syncScriptWithConsent)
  checkDevicePerformance()
}

/** Starts the app, and tells when the first screen can be drawn. */
export const useStartUp = () => {
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    trimSubjects()
    const stopHearing = onEngineEvent(hearEngine)
    EyeShield.checkEyeShield()
    Promise.all([restoreCountry(), restoreLanguage(), loadFonts(), restoreLearner()]).then(() => setIsReady(true))
    setNativeCountryBySystem()
    const stopGuarding = onBackKey(createExitGuard(), BackLevel.app)
    initUsePlay2d()
    zarvoAnalytic.initAnalytic({
      os: device.os,
      app: ANALYTIC_APP,
      platform: ANALYTIC_PLATFORM,
      version: device.shellVersion,
      subVersion: JS_VERSION,
    })
    logVolume()
    if (device.os === 'ios') lockToLandscape()
    const stopWatching = onReturn(createReturnWatch())
    return () => {
      stopHearing()
      stopGuarding()
      stopWatching()
    }
  }, [])

  useEffect(() => {
    if (!isReady) return
    bringOfflinePictures()
    startWhatNeedsConsent()
    return deviceBus.on('EVENT_AGREEMENT_MODAL_CHECK', startWhatNeedsConsent)
  }, [isReady])

  return isReady
}
