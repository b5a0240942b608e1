import { useEffect, useRef } from 'react'
import type { AudioPlayer } from '@/core/sound/AudioPlayer'

type PlayIntro = (receive: (player: AudioPlayer) => void) => void

/** Says once what is to be done, unless the learner has gone on by then. */
export const useIntro = (play: PlayIntro | undefined, delay: number) => {
  const first = useRef({ play, delay })
  useEffect(() => {
    let isGone = false
    let sound: AudioPlayer | undefined
    const receive = (player: AudioPlayer) => {
      if (isGone) player.destroy()
      sound = player
    }
    const timer = setTimeout(() => first.current.play?.(receive), first.current.delay)
    return () => {
      isGone = true
      clearTimeout(timer)
      sound?.destroy()
    }
  }, [])
}
