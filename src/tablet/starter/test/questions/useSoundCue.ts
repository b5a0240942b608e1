import { useEffect, useRef } from 'react'
import { AudioPlayer } from '@/core/sound/AudioPlayer'
import { useNewest } from '@/platform/useNewest'
import { longestSilence, useWait } from '../usePauses'

type SoundCue = {
  soundUri?: string
  isCurrent: boolean
  isPaused: boolean
  /** When it begins, in milliseconds. */
  delay?: number
  onDone(): void
}

/** Says what a question is about as soon as it is in front, and tells when the learner may begin. */
export const useSoundCue = ({ soundUri, isCurrent, isPaused, delay = 500, onDone }: SoundCue) => {
  const wait = useWait(isPaused)
  const player = useRef<AudioPlayer>(undefined)
  const done = useNewest(onDone)

  // biome-ignore lint/correctness/useExhaustiveDependencies: it is said once
  useEffect(() => {
    if (!isCurrent) return
    let isGone = false
    const finish = () => {
      player.current = undefined
      if (!isGone) done.current()
    }
    const say = () => {
      if (!soundUri) return finish()
      const sound = new AudioPlayer()
      player.current = sound
      /** What hangs on the line ends there. */
      const watch = (last: number) => {
        const look = async () => {
          const place = await sound.getCurrentTime().catch(() => last)
          if (player.current !== sound) return
          if (place > last) watch(place)
          else sound.destroy()
        }
        wait.start(longestSilence, look, 'stands')
      }
      watch(0)
      sound.play(soundUri, undefined, (isFinished) => {
        player.current = undefined
        wait.cancel()
        if (isFinished) wait.start(1000, finish, 'ends')
        else finish()
      })
    }
    wait.start(delay, say)
    return () => {
      isGone = true
      wait.cancel()
      player.current?.destroy()
    }
  }, [isCurrent, soundUri])

  useEffect(() => {
    if (isPaused) player.current?.pause()
    else player.current?.resume()
  }, [isPaused])
}
