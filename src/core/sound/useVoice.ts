import { useEffect, useRef, useState } from 'react'
import { eventEmitter } from '../events'
import { base64Encode, downloadInto, getLocalCopy, RECORDINGS_FOLDER } from '../files'
import { STORAGE_VOICE } from '../storage'
import { sharedAudioPlayer } from './sharedAudioPlayer'
import { useSharedSound } from './useSharedSound'

/** The path of a voice on the device: of one that the school has, a copy, which goes with the learner. */
export const fetchVoice = async (url: string) => {
  if (!/^https?:/.test(url)) return url
  return getLocalCopy({ key: STORAGE_VOICE, id: base64Encode(url), fetch: () => downloadInto(RECORDINGS_FOLDER, url) })
}

const tick = 500
/** What is left of a voice after so many ticks. */
export const getSecondsLeft = (seconds: number, ticks: number) => Math.max(seconds - (ticks * tick) / 1000, 0)

/** A voice by its whole address, or by its path on the device. It falls silent when something else is to be heard. */
export const useVoice = (url: string) => {
  const [voice, setVoice] = useState<{ path: string; seconds?: number }>()
  const [isLost, setIsLost] = useState(false)
  const [ticks, setTicks] = useState(0)
  const { isPlaying, play, stop } = useSharedSound()
  useEffect(() => eventEmitter.on('EVENT_TEST_AUDIO_STOP', stop), [stop])

  const wanted = useRef<string>(undefined)
  const load = async (isPressed = false) => {
    setVoice(undefined)
    setIsLost(false)
    const path = await fetchVoice(url).catch(() => undefined)
    if (wanted.current !== url) return
    if (!path) return setIsLost(true)
    // It can be heard before its length is known.
    setVoice({ path })
    // Something else may be heard by now.
    if (isPressed && !sharedAudioPlayer.lastPlayEndCb) play(path)
    const seconds = await sharedAudioPlayer.getFileDuration(path).catch(() => undefined)
    if (wanted.current === url) setVoice({ path, seconds })
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: another address is another voice
  useEffect(() => {
    wanted.current = url
    if (url) load()
    return () => {
      wanted.current = undefined
      stop()
    }
  }, [url, stop])
  useEffect(() => {
    if (!isPlaying) return
    const timer = setInterval(() => setTicks((last) => last + 1), tick)
    return () => {
      clearInterval(timer)
      setTicks(0)
    }
  }, [isPlaying])
  return {
    seconds: voice?.seconds,
    /** Counts down while it plays. */
    secondsLeft: getSecondsLeft(voice?.seconds ?? 0, ticks),
    isPlaying,
    /** One that could not be had is asked for again. */
    toggle: () => {
      if (isPlaying) stop()
      else if (voice) play(voice.path)
      else if (isLost) load(true)
    },
  }
}
