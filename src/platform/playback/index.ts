import { once } from 'es-toolkit'
import { type AudioStatus, createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import { files } from '../files'
import type { LoadSound } from './types'

export type { Sound } from './types'

/** Sounds are heard although the device is switched to silence. */
export const playInSilentMode = once(() => setAudioModeAsync({ playsInSilentMode: true }).catch(() => {}))

export const loadSound: LoadSound = (path, onLoaded) => {
  playInSilentMode()
  // An iPad would otherwise take the loudspeaker and the microphone from films and recordings when the sound ends.
  const player = createAudioPlayer(null, { keepAudioSessionActive: true })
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
  const hear = ({ isLoaded, didJustFinish, error }: AudioStatus) => {
    if (error) {
      settle(error)
      end(false)
    } else if (isLoaded) settle()
    if (didJustFinish && !player.loop) end(true)
  }
  const hearing = player.addListener('playbackStatusUpdate', hear)
  // It may have been released meanwhile.
  files.getAddress(path).then((uri) => isReady || player.replace({ uri }), settle)

  return {
    play(report = onEnd) {
      onEnd = report
      // A sound that has played to its end stays there.
      if (player.duration > 0 && player.currentTime >= player.duration) player.seekTo(0)
      try {
        player.play()
      } catch {
        // During a call an iPad may give the loudspeaker to nobody else.
        setTimeout(() => end(false))
      }
    },
    pause: () => player.pause(),
    stop() {
      onEnd = undefined
      player.pause()
      player.seekTo(0)
    },
    release() {
      isReady = true
      onEnd = undefined
      hearing.remove()
      player.remove()
      // Until then it plays on.
      player.release()
    },
    setVolume: (volume) => {
      player.volume = volume
    },
    setLoop: (isEndless) => {
      player.loop = isEndless
    },
    setPosition: (seconds) => {
      player.seekTo(seconds)
    },
    getPosition: () => player.currentTime,
    getDuration: () => player.duration,
  }
}
