import { NativeModules } from 'react-native'

type SystemSetting = { getVolume(): Promise<number>; setVolume(volume: number): void }

/** Only the school's own shell can read the volume of the device. */
export const systemSetting = NativeModules.SystemSetting as SystemSetting | undefined
