import { useEffect, useState } from 'react'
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
  const [ticks, setTicks] = useState(0)
  const { isPlaying, play, stop } = useSharedSound()
  useEffect(() => eventEmitter.on('EVENT_TEST_AUDIO_STOP', stop), [stop])
  useEffect(() => {
    let isWanted = true
    setVoice(undefined)
    const load = async () => {
      const path = await fetchVoice(url)
      // It can be heard before its length is known.
      if (isWanted) setVoice({ path })
      const seconds = await sharedAudioPlayer.getFileDuration(path)
      if (isWanted) setVoice({ path, seconds })
    }
    if (url) load().catch(() => {})
    return () => {
      isWanted = false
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
    toggle: () => (isPlaying ? stop() : voice && play(voice.path)),
  }
}
