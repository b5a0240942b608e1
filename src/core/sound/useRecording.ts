import { clamp } from 'es-toolkit'
import { useEffect, useState } from 'react'
import { AppState } from 'react-native'
import { useNewest } from '@/platform/useNewest'
import { AudioPlayer } from './AudioPlayer'
import { createStillnessWatch } from './stillness'

type RecordingOptions = {
  player?: AudioPlayer
  /** Begins as soon as it shows. */
  isAutomatic?: boolean
  /** A place that was searched for is not played by itself. */
  waitsAfterSearch?: boolean
}

/** A longer recording, which can be stopped, gone on with and searched. Times are seconds. */
export const useRecording = (
  path: string,
  { player: own, isAutomatic = false, waitsAfterSearch = false }: RecordingOptions = {},
) => {
  const [player] = useState(() => own ?? new AudioPlayer())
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

  const isPlaying = state === 'playing' || state === 'loading'
  const isFollowed = state === 'playing' && !isDragged
  useEffect(() => {
    if (!isFollowed) return
    const standsStill = createStillnessWatch()
    const follow = async () => {
      const seconds = await player.getCurrentTime()
      setPosition(seconds)
      // The learner plays it on from there.
      if (standsStill(seconds)) player.destroy()
    }
    const timer = setInterval(follow, 100)
    return () => clearInterval(timer)
  }, [player, isFollowed])

  useEffect(() => {
    if (!isPlaying) return
    // Whoever leaves the app finds it where it stood. After a mere pause, Android would play it on by itself.
    const watching = AppState.addEventListener('change', (state) => state !== 'active' && player.destroy())
    return () => watching.remove()
  }, [player, isPlaying])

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
  const search = (seconds: number) => {
    if (!waitsAfterSearch) return playFrom(seconds)
    showAt(seconds)
    if (state !== 'idle') player.setCurrentTime(latest.current.position)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another recording begins by itself
  useEffect(() => {
    if (isAutomatic) playFrom(0)
  }, [path])

  return {
    /** Whoever drags it to its end sees that it is over. */
    isPlaying: isPlaying && !(isDragged && position === total),
    position,
    total,
    toggle: () => {
      if (state === 'idle') return playFrom(position < total ? position : 0)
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
        search(latest.current.position + step * total)
      },
      onBarClick: (share: number) => search(share * total),
    },
  }
}
