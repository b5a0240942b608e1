import { NativeModules } from 'react-native'
import { device } from '../device'
import { files } from '../files'
import { toSystemPath } from '../files/systemPath'
import type { CompressVideo } from './types'

type Utils = {
  /** Answers with something true when the smaller video lies at its target. */
  processVideo?(source: string, target: string, bitRate: number, width: 0, height: 0): Promise<unknown>
}
const utils: Utils | undefined = device.os === 'android' ? NativeModules.UtilsController : undefined

/** Only the school's own shell carries one, and only on Android. */
export const compressVideo: CompressVideo | undefined =
  utils?.processVideo &&
  (async (path, target) => {
    // The shell writes only into folders that are there.
    await files.write(target, new Uint8Array())
    return !!(await utils.processVideo?.(await toSystemPath(path), await toSystemPath(target), 2_048_000, 0, 0))
  })
