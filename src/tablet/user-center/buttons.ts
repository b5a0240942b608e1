import { countryIsChinaMainland, type TextKey } from '@/i18n'
import { device } from '@/platform/device'
import accountIcon from '@/static/settings/account.svg'
import guideIcon from '@/static/settings/beginner_guide.svg'
import updateIcon from '@/static/settings/check_update.svg'
import cacheIcon from '@/static/settings/clear_cache.svg'
import contactIcon from '@/static/settings/contact.svg'
import deviceIcon from '@/static/settings/device_check.svg'
import eyeShieldIcon from '@/static/settings/eye_shield.svg'
import filmIcon from '@/static/settings/film.svg'
import languageIcon from '@/static/settings/language.svg'
import logIcon from '@/static/settings/send_log.svg'
import settingsIcon from '@/static/settings/settings.svg'
import soundIcon from '@/static/settings/sound.svg'
import systemIcon from '@/static/settings/system.svg'
import unsubscribeIcon from '@/static/settings/unsubscribe.svg'
import type { PictureSource } from '../components/picture'
import type { RouteName } from '../routes'

/** What a button of the user centre does. Pages are opened with these numbers, so they stay as they are. */
export enum ButtonType {
  normal = 0,
  eyeShield = 1,
  sendLog = 2,
  video = 3,
  performanceTest = 4,
  languageSelect = 5,
  contact = 6,
  clearCache = 7,
  accountAndSafe = 8,
  bindAccount = 9,
  unsubscribe = 10,
  beginnerGuide = 11,
  soundType = 12,
  classDress = 13,
  setting = 14,
  checkUpdate = 15,
}

export type UserCenterButton = {
  title: TextKey
  /** Children see it before the title. */
  icon: PictureSource
  type: ButtonType
  /** The page that it opens. */
  url?: RouteName
  topSeparator?: boolean
  hidden?: boolean
}

const eyeShield: UserCenterButton = { title: 'userCenter:eyeShield', icon: eyeShieldIcon, type: ButtonType.eyeShield }
const sendLog: UserCenterButton = { title: 'userCenter:sendLog', icon: logIcon, type: ButtonType.sendLog }
const checkUpdate: UserCenterButton = { title: 'userCenter:checkUpdate', icon: updateIcon, type: ButtonType.checkUpdate }
const settings: UserCenterButton = {
  title: 'userCenter:settings',
  icon: settingsIcon,
  type: ButtonType.setting,
  url: 'UserCenterChildPage',
}
const guide: UserCenterButton = {
  title: 'userCenter:beginnerGuide',
  icon: guideIcon,
  type: ButtonType.beginnerGuide,
  url: 'UserCenterSubPage',
}
const contact: UserCenterButton = {
  title: 'userCenter:contact',
  icon: contactIcon,
  type: ButtonType.contact,
  url: 'ContactInfoPage',
}
const film: UserCenterButton = { title: 'userCenter:knowZarvo', icon: filmIcon, type: ButtonType.video, topSeparator: true }

export const userCenterButtons = [eyeShield, sendLog, guide, checkUpdate, settings]
export const userCenterButtonsAdult = [eyeShield, sendLog, checkUpdate, settings]

const beginnerGuideButtons: UserCenterButton[] = [
  { title: 'userCenter:deviceCheck', icon: deviceIcon, type: ButtonType.normal, url: 'DeviceTestPage' },
  { ...contact, topSeparator: true },
  film,
]
const beginnerGuideButtonsForAdult = [contact, film]

const accountAndSafeButtons: UserCenterButton[] = [
  { title: 'userCenter:bindAccount', icon: accountIcon, type: ButtonType.bindAccount },
  { title: 'userCenter:unsubscribe', icon: unsubscribeIcon, type: ButtonType.unsubscribe, topSeparator: true },
]

const settingButtons: UserCenterButton[] = [
  { title: 'userCenter:system', icon: systemIcon, type: ButtonType.setting, url: 'SystemPermissionPage' },
  {
    title: 'userCenter:accountAndSafe',
    icon: accountIcon,
    type: ButtonType.accountAndSafe,
    url: 'UserCenterSubPage',
    topSeparator: true,
  },
  { title: 'userCenter:language', icon: languageIcon, type: ButtonType.languageSelect, topSeparator: true },
  { title: 'userCenter:clearCache', icon: cacheIcon, type: ButtonType.clearCache, topSeparator: true },
  // Android tablets have one way to play sounds.
  {
    title: 'userCenter:soundType',
    icon: soundIcon,
    type: ButtonType.soundType,
    topSeparator: true,
    hidden: device.os === 'android',
  },
]

/** The title and the buttons of a sub page. */
export const getSubPage = (pageType: ButtonType, isAdultStyle: boolean): { title: TextKey; buttons: UserCenterButton[] } => {
  if (pageType === ButtonType.accountAndSafe) return { title: 'userCenter:accountAndSafe', buttons: accountAndSafeButtons }
  if (pageType === ButtonType.setting) return { title: 'userCenter:settings', buttons: settingButtons }
  return {
    title: 'userCenter:beginnerGuide',
    buttons: isAdultStyle ? beginnerGuideButtonsForAdult : beginnerGuideButtons,
  }
}

const onlyInChina = [ButtonType.accountAndSafe, ButtonType.classDress]

export const getShownButtons = (buttons: UserCenterButton[]) =>
  buttons.filter(({ type, hidden }) => {
    if (hidden) return false
    return countryIsChinaMainland() ? type !== ButtonType.video : !onlyInChina.includes(type)
  })
