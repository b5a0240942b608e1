import { tokenModel } from '@/core/account/tokenModel'
import { APP_LIST, AppId } from '@/core/constants/subjects'
import { appIdModel } from '@/core/models/appIdModel'
import { STORAGE_COUNTRY, STORAGE_LANGUAGE, storage } from '@/core/storage'
import { compareVersion } from '@/core/utils'
import {
  COUNTRY_LIST,
  type Language,
  setCountryByStorage,
  setCountryBySystem,
  setLanguageByStorage,
  setLanguageBySystem,
} from '@/i18n'
import { device } from '@/platform/device'
import { loadFonts } from '@/platform/fonts'
import { bringSharedCode, loadHome } from '@/platform/sharedCode'
import { loadSubjectHome } from '@/tablet/home/loadSubjectHome'

/** Subjects that the installed shell is too old for are offered nowhere. */
const trimSubjects = () => {
  const isOffered = (appId: number) => {
    const app = APP_LIST.find((entry) => entry.appId === appId)
    return !!app && compareVersion(device.shellVersion, app.openVersion) >= 0
  }
  for (const country of COUNTRY_LIST) country.appIds = country.appIds.filter(isOffered)
}

const restoreCountry = () => storage.load<string>(STORAGE_COUNTRY).then(setCountryByStorage, setCountryBySystem)
const language = storage.load<Language>(STORAGE_LANGUAGE)
const restoreLanguage = () => language.then(setLanguageByStorage, setLanguageBySystem)

/**
 * The home of a child who is still signed in is on its way while the texts load, which need no shared code. The look that
 * was kept tells it before the login is unlocked: it goes when the learner leaves.
 */
const restoreLearner = async () => {
  const login = tokenModel.restore()
  await Promise.allSettled([language, appIdModel.restore()])
  if (appIdModel.get().appId !== AppId.AdultEnglish) loadHome(loadSubjectHome)
  bringSharedCode()
  await login
}

trimSubjects()

/** What the first screen waits for. It is asked for before anything else, and comes while the rest of the app starts. */
export const restored = Promise.all([restoreCountry(), restoreLanguage(), loadFonts(), restoreLearner()])
