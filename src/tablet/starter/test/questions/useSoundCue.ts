import { useEffect, useRef } from 'react'
import { AudioPlayer } from '@/core/sound/AudioPlayer'
import { useNewest } from '@/platform/useNewest'
import { useWait } from '../usePauses'

type SoundCue = { soundUri?: string; isCurrent: boolean; isPaused: boolean; onDone(): void }

/** Says what a question is about as soon as it is in front, and tells when the learner may begin. */
export const useSoundCue = ({ soundUri, isCurrent, isPaused, onDone }: SoundCue) => {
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
      player.current = new AudioPlayer()
      player.current.play(soundUri, undefined, (isFinished) => {
        player.current = undefined
        if (isFinished) wait.start(1000, finish, 'ends')
        else finish()
      })
    }
    wait.start(500, say)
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
