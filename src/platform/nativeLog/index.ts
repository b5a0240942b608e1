import { NativeModules } from 'react-native'

/** The log of the school's own shell, which a learner can send in. Other shells have none. */
export const writeNativeLog = (line: string) => NativeModules.RtcController?.LogOut?.(line)
