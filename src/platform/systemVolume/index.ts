import { NativeModules } from 'react-native'
import { device } from '../device'

type SystemSetting = {
  getVolume(): Promise<number>
  /** From 0 to 1. `showUI` shows the device's own volume display. */
  setVolume(volume: number, options?: { type?: 'music'; playSound?: boolean; showUI?: boolean }): void
}

/** Only the school's own shell can read the volume of the device. */
export const systemSetting = NativeModules.SystemSetting as SystemSetting | undefined

/** One iPad plays too softly once it has recorded, until somebody sets its volume. */
export const setOriginalVolume = async () => {
  if (systemSetting && device.modelId === 'iPad8,5') systemSetting.setVolume(await systemSetting.getVolume())
}
