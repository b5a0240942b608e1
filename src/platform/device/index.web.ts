import type { DeviceInfo } from './types'

/** A browser passes for a current tablet with the newest app; a setting decides which kind. */
export const device: DeviceInfo = {
  os: process.env.EXPO_PUBLIC_BROWSER_OS === 'ios' ? 'ios' : 'android',
  systemVersion: '16',
  modelId: 'browser',
  shellVersion: '4.1.0',
  isTv: false,
}
