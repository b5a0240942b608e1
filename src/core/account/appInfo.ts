import { device } from '@/platform/device'
import { JS_VERSION, LOGIN_APP_NAME_PAD } from '../constants/app'

/** Which app signs in: sent with every login and child switch. */
export const getLoginAppInfo = () => ({
  appType: LOGIN_APP_NAME_PAD,
  appVersion: device.shellVersion,
  appSubVersion: JS_VERSION,
})
