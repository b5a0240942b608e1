import { files } from '../files'
import type { LoadSound } from './types'

export type { Sound } from './types'

// Safari lets a sound begin by itself only where its element was loaded during a touch. So some wait for their sound, and each
// is used again.
const unlocked: HTMLAudioElement[] = []
const enough = 6
const unlock = () => {
  while (unlocked.length < enough) unlocked.push(new Audio())
  for (const audio of unlocked) audio.load()
}
for (const touch of ['touchend', 'click', 'keydown']) globalThis.addEventListener(touch, unlock, { capture: true, passive: true })

export const loadSound: LoadSound = (path, onLoaded) => {
  let spare = unlocked.pop()
  let audio = spare ?? new Audio()
  let isReady = false
  let onEnd: ((isFinished: boolean) => void) | undefined
  const end = (isFinished: boolean) => {
    const report = onEnd
    onEnd = undefined
    report?.(isFinished)
  }
  const settle = (error?: unknown) => {
    if (isReady) return
    isReady = true
    onLoaded(error)
  }
  audio.onloadedmetadata = () => settle()
  audio.onended = () => end(true)
  audio.onerror = () => {
    settle(audio.error ?? 'error')
    end(false)
  }
  files.getAddress(path).then((address) => {
    if (isReady) return
    audio.src = address
    audio.load()
  }, settle)

  return {
    play(report = onEnd) {
      onEnd = report
      // A pause that comes at once is no failure.
      audio.play().catch((error: Error) => error.name !== 'AbortError' && end(false))
    },
    pause: () => audio.pause(),
    stop() {
      onEnd = undefined
      audio.pause()
      audio.currentTime = 0
    },
    release() {
      isReady = true
      onEnd = undefined
      audio.pause()
      audio.onerror = null
      audio.removeAttribute('src')
      audio.load()
      audio.volume = 1
      audio.loop = false
      if (spare) unlocked.push(spare)
      spare = undefined
      // Whoever still speaks to this sound must not reach the next one.
      audio = new Audio()
    },
    setVolume: (volume) => {
      audio.volume = volume
    },
    setLoop: (isEndless) => {
      audio.loop = isEndless
    },
    setPosition: (seconds) => {
      audio.currentTime = seconds
    },
    getPosition: () => audio.currentTime,
    getDuration: () => audio.duration || 0,
  }
}

/** A browser has no such mode. */
export const playInSilentMode = async () => {}
