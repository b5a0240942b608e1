import { useEffect, useRef, useState } from 'react'
import { classroomModel } from '@/core/models/classroomModel'
import { setSoundCategory } from '@/core/sound/play2d'
import { device } from '@/platform/device'
import type { VideoHandle, VideoLoad, VideoProgress } from '@/platform/video/types'
import { getRestingTime, limit, withTimeStamp } from './rules'
import type { VideoPlayerProps } from './types'
import type { Card } from './useCard'
import type { Controls } from './useControls'

type State = {
  /** What plays now: after a repeat or further on in a playlist this is not what the player was given. */
  address: string
  isLoading: boolean
  isPaused: boolean
  rate: number
  /** Seconds, like the two below. 0 until the video has loaded. */
  duration: number
  position: number
  buffered: number
}

const unloaded = { isLoading: true, isPaused: false, duration: 0, position: 0, buffered: 0 }
/** How long the bar keeps still after the learner has moved it, while the video finds its new place. */
const settleTime = 1000

/** How a video plays: what its surface reports, what the learner asks for, and what the screen wants to hear of it. */
export const usePlayback = (player: VideoPlayerProps, controls: Controls, card: Card) => {
  const { url, isFullScreen = false, forcePause = false, seriesVideoUri = [], timeOffset = 0 } = player
  const surface = useRef<VideoHandle>(null)
  const [state, setState] = useState<State>({ address: url, rate: 1, ...unloaded })
  const change = (next: Partial<State>) => setState((last) => ({ ...last, ...next }))
  const { address, duration, position } = state
  const isInClass = classroomModel.use().isEnter
  const isPaused = forcePause || isInClass || state.isPaused

  /** What nothing is drawn from. */
  const memory = useRef({
    url,
    index: seriesVideoUri.indexOf(url),
    startAt: Math.floor(timeOffset),
    /** Where the video was when it was last heard of. */
    position: 0,
    /** Seconds that were jumped over, which nobody has watched. */
    skipped: 0,
    hasTriggered: false,
    /** While the learner moves the bar, the video's own progress does not. */
    isDragging: false,
    dragFrom: 0,
    dragged: 0,
    settling: undefined as ReturnType<typeof setTimeout> | undefined,
    resting: undefined as ReturnType<typeof setTimeout> | undefined,
  }).current

  const seek = (seconds: number) => {
    memory.position = seconds
    surface.current?.seek(seconds)
    change({ position: seconds })
  }
  const open = (next: string) => {
    card.stay()
    // The picture on which the last video was to rest is none of this one.
    clearTimeout(memory.resting)
    memory.position = 0
    if (next !== address) return change({ address: next, ...unloaded })
    // It is there already, and nothing will tell its length again.
    surface.current?.seek(0)
    change({ isPaused: false, position: 0 })
  }
  const reportFinish = () => player.onPlayFinish?.(Math.floor(duration), Math.floor(memory.position), address)

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another address starts another video
  useEffect(() => {
    if (url === memory.url) return
    Object.assign(memory, { url, index: seriesVideoUri.indexOf(url), startAt: 0 })
    open(url)
  }, [url])
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the flag itself stops the video or lets it go on
  useEffect(() => {
    change({ isPaused: forcePause })
    if (isFullScreen) controls.show(forcePause)
  }, [forcePause])
  useEffect(
    () => () => {
      clearTimeout(memory.settling)
      clearTimeout(memory.resting)
    },
    [memory],
  )

  const onLoad = (load: VideoLoad) => {
    change({ duration: Math.max(1, load.duration) })
    setSoundCategory()
    if (memory.startAt) seek(memory.startAt)
    memory.startAt = 0
    player.onLoadSuccess?.(load)
  }

  const onProgress = ({ currentTime, playableDuration, seekableDuration }: VideoProgress) => {
    memory.position = currentTime
    const { triggerTime, triggerEvent } = player
    if (triggerTime && !memory.hasTriggered && currentTime - memory.skipped > triggerTime) {
      memory.hasTriggered = true
      triggerEvent?.()
    }
    if (memory.isDragging) return
    const isRunning = currentTime > 0 && (playableDuration || seekableDuration) >= currentTime
    // An Android tablet tells of progress before it shows a picture.
    const isBeginning = device.os === 'android' && currentTime < 0.5 && !isPaused
    const isLoading = isBeginning || (state.isLoading && !isRunning)
    change({ position: currentTime, buffered: playableDuration, isLoading })
    if (currentTime > 0 && !isLoading) card.growLater()
  }

  const onEnd = () => {
    const next = isFullScreen ? seriesVideoUri[memory.index + 1] : undefined
    if (next) {
      reportFinish()
      memory.index += 1
      return open(next)
    }
    const rest = () => {
      card.stay()
      change({ isPaused: true, isLoading: false, position: duration })
      if (isFullScreen) controls.show(true)
      else memory.resting = setTimeout(() => surface.current?.seek(getRestingTime(duration)), 100)
      player.onPlayEnd?.()
      reportFinish()
    }
    if (card.isExpanded) card.shrink(rest)
    else rest()
  }

  const jump = (to: number, from: number) => {
    memory.skipped += Math.max(0, to - from)
    seek(to)
    if (isFullScreen) controls.show(isPaused)
    clearTimeout(memory.settling)
    memory.settling = setTimeout(() => {
      memory.isDragging = false
    }, settleTime)
  }
  const halt = () => {
    change({ isPaused: true, isLoading: false })
    if (isFullScreen) controls.show(true)
  }
  const drag = (step: number) => {
    // Several steps can come between two drawings, so they are added up here.
    memory.dragged = limit(memory.dragged + step)
    if (duration) change({ position: memory.dragged * duration })
  }

  return {
    ...state,
    surface,
    isPaused,
    surfaceEvents: {
      onLoad,
      onProgress,
      onEnd,
      onBuffer: () => !isPaused && change({ isLoading: true }),
      onRefuse: halt,
    },
    reportFinish,
    play: () => change({ isPaused: false }),
    pause: () => {
      halt()
      // Its bar, with which it goes on, has no place on the large picture.
      if (card.isExpanded) card.shrink()
    },
    setRate: (next: number) => change({ rate: next }),
    /** Loads the video once more and goes on where it broke off. */
    retry: () => {
      memory.startAt = Math.floor(memory.position) || memory.startAt
      change({ address: withTimeStamp(address), isLoading: true })
    },
    togglePlay: () => {
      if (isPaused && (!position || duration - position < 1)) seek(0)
      if (!isPaused) card.stay()
      change({ isPaused: !isPaused })
      if (isFullScreen) controls.show(!isPaused)
    },
    seekBar: {
      onDragGrant: () => {
        clearTimeout(memory.settling)
        Object.assign(memory, { isDragging: true, dragFrom: position, dragged: duration && position / duration })
        controls.hold()
        card.stay()
      },
      onDragMove: drag,
      onDragRelease: (step: number) => {
        drag(step)
        jump(memory.dragged * duration, memory.dragFrom)
      },
      onBarClick: (share: number) => {
        memory.isDragging = true
        jump(share * duration, position)
      },
    },
  }
}
