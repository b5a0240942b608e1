import { useEffect, useState } from 'react'
import { ANALYTIC_APP, ANALYTIC_PLATFORM, zarvoAnalytic } from '@/core/analytics'
import { JS_VERSION } from '@/core/constants/app'
import { initSentry } from '@/core/diagnostics/crashReports'
import { logLine } from '@/core/diagnostics/logLine'
import { deviceBus } from '@/core/events'
import { classroomModel } from '@/core/models/classroomModel'
import { diamondModel } from '@/core/models/diamondModel'
import { initUsePlay2d } from '@/core/sound/play2d'
import { setNativeCountryBySystem } from '@/i18n'
import { BackLevel, onBackKey } from '@/platform/backKey'
import { classroomEngine, type EngineEvent, onEngineEvent } from '@/platform/classroomEngine'
import { device } from '@/platform/device'
import { onReturn } from '@/platform/onReturn'
import { initOrientation, lockToLandscape } from '@/platform/orientation'
import { fetchCodeAhead } from '@/platform/sharedCode'
import { systemSetting } from '@/platform/systemVolume'
import { checkAgreementAndPolicyVisible } from '@/tablet/agreement'
import { Classroom } from '@/tablet/classroom'
import { EyeShield } from '@/tablet/components/eyeShield'
import { checkDevicePerformance } from '@/tablet/oldTablets'
import { checkAppUpdate } from '@/tablet/updates'
import { bringOfflinePictures } from './offlinePictures'
import { restored } from './restore'
import { createExitGuard, createReturnWatch, syncScriptWithConsent } from './watches'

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
    const stopHearing = onEngineEvent(hearEngine)
    EyeShield.checkEyeShield()
    restored.then(() => setIsReady(true))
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
    fetchCodeAhead()
    bringOfflinePictures()
    startWhatNeedsConsent()
    return deviceBus.on('EVENT_AGREEMENT_MODAL_CHECK', startWhatNeedsConsent)
  }, [isReady])

  return isReady
}
