import { device } from '@/platform/device'
import { playInSilentMode } from '@/platform/playback'
import { findShippedSound } from '@/platform/shippedSounds'
import { reverseAudio } from '@/platform/soundEngine'
import { STORAGE_PLAY2D, storage } from '../storage'
import { compareVersion } from '../utils/version'

/** Whether the 2D engine plays the app's sounds, or the device's ordinary playback. Learners can choose. */
let usesEngine = device.os === 'ios' && compareVersion(device.shellVersion, '3.3.0') < 0

export const isUsePlay2d = () => usesEngine

export const setUsePlay2d = (isOn: boolean) => {
  usesEngine = isOn
  storage.save({ key: STORAGE_PLAY2D, data: isOn, expires: null })
}

/** Takes up the learner's choice at start-up. */
export const initUsePlay2d = async () => {
  usesEngine = await storage.load<boolean>(STORAGE_PLAY2D).catch(() => usesEngine)
}

/** The full path of a sound that comes with the app, such as "sounds/success.mp3". */
export const getLocalPatch = async (name: string, onPath?: (path: string) => void) => {
  const path = await findShippedSound(name)
  onPath?.(path)
  return path
}

export const setReverseAudio = (isReversed: boolean) => {
  if (usesEngine) reverseAudio(isReversed)
}

/** Shell 3.0.0 falls silent with the device unless it is told. */
export const setSoundCategory = () => {
  if (device.shellVersion === '3.0.0') playInSilentMode()
}
