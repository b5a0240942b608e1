import { Linking } from 'react-native'
import { ANDROID_DOWNLOAD_URL, APP_STORE_URL, IS_DEV, SITE_URL } from '@/core/config'
import { logLine } from '@/core/diagnostics/logLine'
import type { ApiFailure } from '@/core/http'
import { getUpdateOffer, putUpdateOff } from '@/core/updates/putOffs'
import { updateApkModel } from '@/core/updates/updateApkModel'
import { compareVersion } from '@/core/utils'
import { i18n } from '@/i18n'
import { device } from '@/platform/device'
import { Alert } from '../components/alert'
import { CoverSpin } from '../components/coverSpin'
import { Toast } from '../components/toast'
import { UpdateDialogBox } from '../components/updateDialogBox'

const isIos = device.os === 'ios'
/** Where a newer app is to be had, for all that the settings know. */
const ownPage = (isIos ? APP_STORE_URL : ANDROID_DOWNLOAD_URL) || SITE_URL

const offerStorePage = (url: string, force: boolean) => {
  const later = { text: i18n.t('common:cancel'), onPress: putUpdateOff }
  const toStore = {
    text: i18n.t('appUpgrade:appStore'),
    onPress: () => {
      if (!force) putUpdateOff()
      Linking.openURL(url)
    },
  }
  Alert.show({
    title: i18n.t('appUpgrade:iosUpdateTitle'),
    content: i18n.t('appUpgrade:iosUpdateContent'),
    buttons: force && !IS_DEV ? [toStore] : [later, toStore],
    noHidden: force && !IS_DEV,
    isOfApp: true,
    style: { zIndex: 1000 },
  })
}

const offerUpdate = (url: string, force: boolean) => {
  if (isIos) offerStorePage(url, force)
  else UpdateDialogBox.show({ url, force, saveUpdateStorage: putUpdateOff })
}

type OnNewest = (isManual: boolean, done: () => void) => void

/** Asks the school for a newer app shell. `onNewest` follows when the installed one is current. */
export const checkAppUpdate = async (isManual: boolean, onNewest: OnNewest) => {
  const done = isManual ? CoverSpin.hide : () => {}
  if (isManual) CoverSpin.show()
  try {
    const { response } = await updateApkModel.getNewestVersion(device.shellVersion, device.os)
    if (compareVersion(response.version, device.shellVersion) <= 0) {
      logLine('is newest version, sync code push, manualUpdate = ', isManual)
      return onNewest(isManual, done)
    }
    const { isDue, isForced } = isManual ? { isDue: true, isForced: false } : await getUpdateOffer(response.compulsory === 1)
    if (isDue) offerUpdate(response.urls[0] || ownPage, isForced)
  } catch (failure) {
    logLine('get newest version error, manualUpdate = ', isManual)
    if (isManual) Toast.show((failure as ApiFailure).message)
  }
  done()
}

/** Tells a learner that a feature needs a newer app. */
export const showVersionUpdateTips = () => {
  Alert.show({
    title: i18n.t('appUpgrade:iosUpdateTitle'),
    content: i18n.t('appUpgrade:iosUpdateContent'),
    buttons: [
      { text: i18n.t('common:cancel') },
      { text: i18n.t(isIos ? 'appUpgrade:appStore' : 'codePush:updateNow'), onPress: () => Linking.openURL(ownPage) },
    ],
  })
}

/** Head frames came with shell 3.2.0. */
export const classDressSupportVersion = () => compareVersion(device.shellVersion, '3.2.0') >= 0
