import { AppState } from 'react-native'
import { device } from '@/platform/device'
import { sharedAudioPlayer } from './sharedAudioPlayer'
import { createStillnessWatch } from './stillness'

type Reading = {
  /** The span to be read, in seconds; without one, all of it. */
  from?: number
  until?: number
  /** Where the voice is, for whatever lights up with it. */
  onTime?(seconds: number): void
  /** Comes once, and not after a stop. False when something interrupted: another sound, or the learner who left the app. */
  onEnd?(isRead: boolean): void
}

/** Often enough for a light to keep up with the words, in milliseconds. */
const pollTime = 3
/** Some Android tablets never tell the end of a sound, so there it ends a little early, and a very short one after a while. */
const missesEnds = device.os === 'android'
const [tail, shortest] = [0.1, 0.5]

/**
 * Reads a recording aloud, on the player that all books and questions share. What cannot be heard counts as read, so that a
 * book goes on. Answers with what stops it.
 */
export const readAloud = (path: string, { from = 0, until, onTime, onEnd }: Reading) => {
  let isOver = false
  let poll: ReturnType<typeof setInterval>
  let patience: ReturnType<typeof setTimeout>
  const leave = () => {
    isOver = true
    clearInterval(poll)
    clearTimeout(patience)
    watching.remove()
  }
  const end = (isRead: boolean) => {
    if (isOver) return
    leave()
    onEnd?.(isRead)
  }
  const stop = () => {
    if (isOver) return
    leave()
    sharedAudioPlayer.destroy()
  }
  const breakOff = (isRead: boolean) => {
    stop()
    onEnd?.(isRead)
  }
  const watching = AppState.addEventListener('change', (state) => state !== 'active' && breakOff(false))

  const follow = async () => {
    const duration = await sharedAudioPlayer.getDuration()
    if (isOver) return
    const endsEarly = missesEnds && duration > 0
    if (endsEarly && duration < shortest) patience = setTimeout(() => breakOff(true), 1000 * shortest)
    const length = endsEarly && duration >= shortest ? duration - tail : Number.POSITIVE_INFINITY
    const last = Math.min(until ?? length, length)
    const standsStill = createStillnessWatch()
    const look = async () => {
      const time = await sharedAudioPlayer.getCurrentTime()
      if (isOver) return
      if (standsStill(time)) sharedAudioPlayer.resume()
      if (time >= last) breakOff(true)
      else onTime?.(time)
    }
    poll = setInterval(look, pollTime)
  }
  sharedAudioPlayer.play(
    path,
    () => {
      if (isOver) return
      if (from) sharedAudioPlayer.setCurrentTime(from)
      follow()
    },
    (isFinished, hasFailed = false) => end(isFinished || hasFailed),
  )
  return stop
}
