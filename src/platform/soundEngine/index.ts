import { NativeModules } from 'react-native'
import { files } from '../files'
import { standIn } from './standIn'
import type { SoundEngine } from './types'

/** The engine reads files by their plain system path. */
const toSystemPath = async (path: string) => (await files.getAddress(path)).replace(/^file:\/\//, '')

const connect = (engine: SoundEngine): SoundEngine =>
  Object.assign(Object.create(engine), {
    play2d: async (path: string, mode: 0, scale: 1) => engine.play2d(await toSystemPath(path), mode, scale),
    getFileDuration: async (path: string) => engine.getFileDuration(await toSystemPath(path)),
  })

/** Only the school's own shell carries the engine. */
export const soundEngine: SoundEngine = NativeModules.RtcAudioEngineController
  ? connect(NativeModules.RtcAudioEngineController)
  : standIn

/** A switch of the same shell, which the engine's sounds need while a learner records. */
export const reverseAudio = (isReversed: boolean) => NativeModules.DeviceMgrController?.ReverseAudio?.(isReversed)
