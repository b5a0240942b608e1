import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { useFileAddress } from '../files'
import { useNewest } from '../useNewest'
import type { VideoSurfaceProps } from './types'

export type { VideoHandle, VideoLoad, VideoProgress } from './types'

const useIsPageHidden = () => {
  const [isHidden, setIsHidden] = useState(document.hidden)
  useEffect(() => {
    const look = () => setIsHidden(document.hidden)
    document.addEventListener('visibilitychange', look)
    return () => document.removeEventListener('visibilitychange', look)
  }, [])
  return isHidden
}

/** Where the stretch that has come ends, around the moment that shows. */
const getBufferedEnd = ({ buffered, currentTime }: HTMLVideoElement) => {
  for (let i = 0; i < buffered.length; i += 1) {
    if (buffered.start(i) <= currentTime && currentTime <= buffered.end(i)) return buffered.end(i)
  }
  return 0
}

export const VideoSurface = (surface: VideoSurfaceProps) => {
  const { ref, url, rate, fit, progressInterval } = surface
  const latest = useNewest(surface)
  const video = useRef<HTMLVideoElement>(null)
  const address = useFileAddress(url)
  const isPageHidden = useIsPageHidden()
  const isPaused = surface.isPaused || isPageHidden

  const play = useRef(() => {
    video.current?.play().catch((error: Error) => error.name === 'NotAllowedError' && latest.current.onRefuse())
  }).current

  // biome-ignore lint/correctness/useExhaustiveDependencies: another video starts anew
  useEffect(() => {
    if (isPaused) video.current?.pause()
    else play()
  }, [isPaused, address])

  // biome-ignore lint/correctness/useExhaustiveDependencies: another video starts with the default rate
  useEffect(() => {
    if (!video.current) return
    video.current.defaultPlaybackRate = rate
    video.current.playbackRate = rate
  }, [rate, address])

  useEffect(() => {
    const report = () => {
      const { current } = video
      if (!current || current.paused || current.seeking || current.readyState < HTMLMediaElement.HAVE_FUTURE_DATA) return
      const { currentTime, seekable } = current
      latest.current.onProgress({
        currentTime,
        playableDuration: getBufferedEnd(current),
        seekableDuration: seekable.length ? seekable.end(seekable.length - 1) : 0,
      })
    }
    const timer = setInterval(report, progressInterval)
    return () => clearInterval(timer)
  }, [progressInterval])

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (!video.current) return
      const hasEnded = video.current.ended
      video.current.currentTime = seconds
      // A video that has ended stands still.
      if (hasEnded && !latest.current.isPaused) play()
    },
  }))

  return (
    // biome-ignore lint/a11y/useMediaCaption: the school's videos have none
    <video
      ref={video}
      src={address}
      playsInline
      preload="auto"
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      onLoadedMetadata={({ currentTarget }) => surface.onLoad({ duration: currentTarget.duration })}
      onWaiting={surface.onBuffer}
      onEnded={surface.onEnd}
      onError={({ currentTarget: { error } }) =>
        surface.onError(error ? { code: error.code, message: error.message } : undefined)
      }
    />
  )
}
