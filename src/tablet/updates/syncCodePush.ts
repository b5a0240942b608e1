import { IS_DEV } from '@/core/config'
import { logLine } from '@/core/diagnostics/logLine'
import { STORAGE_CODE_PUSH_FIRST_TIPS, STORAGE_CODE_PUSH_INSTALL_TIPS, storage } from '@/core/storage'
import { getNowToTomorrowDiff } from '@/core/utils'
import { i18n } from '@/i18n'
import { restartApp, syncScript } from '@/platform/scriptUpdates'
import { Alert } from '../components/alert'
import { Toast } from '../components/toast'

const longestWait = 30_000

const offerRestart = () => {
  Alert.show({
    content: i18n.t('codePush:contentTips'),
    buttons: [{ text: i18n.t('codePush:updateLater') }, { text: i18n.t('codePush:updateNow'), onPress: restartApp }],
  })
}

/** Offers the restart that brings a new script into use, once a day. */
export const checkCodePushInstallTips = async () => {
  if (await storage.has(STORAGE_CODE_PUSH_INSTALL_TIPS)) return
  storage.save({ key: STORAGE_CODE_PUSH_INSTALL_TIPS, data: true, expires: getNowToTomorrowDiff() })
  offerRestart()
}

/** Only the very first new script is announced as soon as it is there. */
const announceFirst = async () => {
  storage.remove(STORAGE_CODE_PUSH_INSTALL_TIPS)
  if (await storage.has(STORAGE_CODE_PUSH_FIRST_TIPS)) return
  storage.note(STORAGE_CODE_PUSH_FIRST_TIPS)
  checkCodePushInstallTips()
}

/** Looks for a newer script. Only a learner who asked is told that there is none; `onDone` follows in any case. */
export const syncCodePush = (isManual = false, onDone = () => {}) => {
  if (IS_DEV && !isManual) return
  const fallback = setTimeout(onDone, longestWait)
  const finish = () => {
    clearTimeout(fallback)
    onDone()
  }
  let isInstalling = false
  syncScript((status) => {
    logLine('codePush status = ', status, ', manualUpdate = ', isManual)
    if (status === 'checking' || (status === 'installed' && isInstalling)) return
    finish()
    isInstalling = status === 'installing'
    if (status === 'upToDate' && isManual) Toast.show(i18n.t('codePush:isNewest'))
    if (status === 'failed' && isManual) Toast.show(i18n.t('common:netError3'))
    if (status !== 'installing' && status !== 'installed') return
    if (isManual) offerRestart()
    else if (isInstalling) announceFirst()
    else checkCodePushInstallTips()
  })
}
