import { useEffect, useRef, useState } from 'react'
import { sharedAudioPlayer } from './sharedAudioPlayer'

type Listeners = {
  onLoaded?(): void
  /** `hasFailed`: there is no such sound. */
  onEnd?(isFinished: boolean, hasFailed?: boolean): void
}

/** A button's share of the player that all of them use: it knows whether the sound being heard is its own. */
export const useSharedSound = () => {
  const [isPlaying, setIsPlaying] = useState(false)
  const isOwn = useRef(false)

  const { play, stop } = useRef({
    play: (uri: string, { onLoaded, onEnd }: Listeners = {}) => {
      sharedAudioPlayer.play(uri, onLoaded, (isFinished, hasFailed) => {
        isOwn.current = false
        setIsPlaying(false)
        onEnd?.(isFinished, hasFailed)
      })
      // What was played before has ended by now, also when it was this button's.
      isOwn.current = true
      setIsPlaying(true)
    },
    stop: () => {
      if (isOwn.current) sharedAudioPlayer.destroy()
    },
  }).current
  useEffect(() => stop, [stop])

  return { isPlaying, play, stop }
}
