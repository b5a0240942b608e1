import { clamp } from 'es-toolkit'
import { useEffect, useState } from 'react'
import { AudioPlayer } from '@/core/sound/AudioPlayer'
import { useNewest } from '@/platform/useNewest'

/** A longer recording, which can be stopped, gone on with and searched. Times are seconds. */
export const useRecording = (path: string) => {
  const [player] = useState(() => new AudioPlayer())
  const [state, setState] = useState<'idle' | 'loading' | 'playing' | 'paused'>('idle')
  const [position, setPosition] = useState(0)
  /** A recording of unknown length takes a second. */
  const [total, setTotal] = useState(1)
  const [isDragged, setIsDragged] = useState(false)
  // Several steps of a drag may come before the next drawing.
  const latest = useNewest({ position, total })

  useEffect(() => {
    player.getFileDuration(path).then(
      (seconds) => setTotal(Math.max(1, seconds)),
      () => {},
    )
    return () => player.destroy()
  }, [player, path])

  const isFollowed = state === 'playing' && !isDragged
  useEffect(() => {
    if (!isFollowed) return
    const timer = setInterval(async () => setPosition(await player.getCurrentTime()), 100)
    return () => clearInterval(timer)
  }, [player, isFollowed])

  const showAt = (seconds: number) => {
    latest.current.position = clamp(seconds, 0, total)
    setPosition(latest.current.position)
  }
  const start = () => {
    setState('loading')
    player.play(
      path,
      () => {
        player.setCurrentTime(latest.current.position)
        setState((last) => (last === 'loading' ? 'playing' : last))
      },
      (isFinished) => {
        setState('idle')
        if (isFinished) setPosition(latest.current.total)
      },
    )
  }
  const goOn = () => {
    player.resume()
    setState('playing')
  }
  const playFrom = (seconds: number) => {
    showAt(seconds)
    if (state === 'idle') return start()
    player.setCurrentTime(latest.current.position)
    goOn()
  }

  return {
    isPlaying: state === 'playing' || state === 'loading',
    position,
    total,
    toggle: () => {
      if (state === 'idle') return playFrom(0)
      if (state === 'paused') return goOn()
      player.pause()
      setState('paused')
    },
    /** For the bar that it is searched with, where steps are shares of the whole. */
    drag: {
      onDragGrant: () => setIsDragged(true),
      onDragMove: (step: number) => showAt(latest.current.position + step * total),
      onDragRelease: (step: number) => {
        setIsDragged(false)
        playFrom(latest.current.position + step * total)
      },
      onBarClick: (share: number) => playFrom(share * total),
    },
  }
}
