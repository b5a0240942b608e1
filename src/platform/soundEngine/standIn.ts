import { loadSound, type Sound } from '../playback'
import type { SoundEngine } from './types'

// The engine's part played by the device's ordinary playback, where the school's own shell is missing.

type Clip = { sound: Sound; end: Promise<void> }
const clips = new Map<number, Clip>()
let lastClip = 0

const load = (path: string) =>
  new Promise<Sound | undefined>((resolve) => {
    const sound = loadSound(path, (error) => {
      if (error) sound.release()
      resolve(error ? undefined : sound)
    })
  })

const drop = (clip: number) => {
  clips.get(clip)?.sound.release()
  clips.delete(clip)
}

const find = async (clip: number) => {
  const found = clips.get(clip)
  if (!found) throw new Error(`no clip ${clip}`)
  return found
}

export const standIn: SoundEngine = {
  async play2d(path) {
    const sound = await load(path)
    if (!sound) return -1
    lastClip += 1
    const clip = lastClip
    const end = new Promise<void>((resolve, reject) => {
      sound.play((isFinished) => {
        drop(clip)
        if (isFinished) resolve()
        else reject(new Error(`clip ${clip} broke off`))
      })
    })
    end.catch(() => {})
    clips.set(clip, { sound, end })
    return clip
  },
  setStartCallback: async (clip) => {
    await find(clip)
  },
  setFinishCallback: async (clip) => (await find(clip)).end,
  stop: drop,
  pause: (clip) => clips.get(clip)?.sound.pause(),
  resume: (clip) => clips.get(clip)?.sound.play(),
  getCurrentTime: async (clip) => clips.get(clip)?.sound.getPosition() ?? 0,
  getDuration: async (clip) => clips.get(clip)?.sound.getDuration() ?? 0,
  setCurrentTime: (clip, seconds) => clips.get(clip)?.sound.setPosition(seconds),
  setVolume: (clip, volume) => clips.get(clip)?.sound.setVolume(volume),
  setLoop: (clip, isEndless) => clips.get(clip)?.sound.setLoop(isEndless),
  async getFileDuration(path) {
    const sound = await load(path)
    const seconds = sound?.getDuration() ?? 0
    sound?.release()
    return seconds
  },
}
