import { NativeModules } from 'react-native'
import type { UploadNativeLog } from './types'

/** The log of the school's own shell, which a learner can send in. Other shells have none. */
export const writeNativeLog = (line: string) => NativeModules.RtcController?.LogOut?.(line)

export const uploadNativeLog: UploadNativeLog | undefined = NativeModules.RtcController?.UploadLog
