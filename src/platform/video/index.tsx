import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useImperativeHandle } from 'react'
import { AppState, StyleSheet } from 'react-native'
import { useFileAddress } from '../files'
import { playInSilentMode } from '../playback'
import type { VideoSurfaceProps } from './types'

export type { VideoHandle, VideoLoad, VideoProgress } from './types'

export const VideoSurface = ({
  ref,
  url,
  isPaused,
  rate,
  fit,
  progressInterval,
  onLoad,
  onProgress,
  onBuffer,
  onEnd,
  onError,
}: VideoSurfaceProps) => {
  useEffect(() => void playInSilentMode(), [])
  const address = useFileAddress(url)
  const player = useVideoPlayer(address ?? null, (created) => {
    created.timeUpdateEventInterval = progressInterval / 1000
  })

  useEffect(() => {
    if (isPaused) return player.pause()
    // On an iPad a new speed starts a film that stood still.
    player.playbackRate = rate
    player.play()
    // The system stops it while the app is away.
    const returns = AppState.addEventListener('change', (state) => state === 'active' && player.play())
    return () => returns.remove()
  }, [player, isPaused, rate])

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad({ duration }))
  useEventListener(player, 'timeUpdate', ({ currentTime, bufferedPosition }) => {
    if (!player.playing) return
    onProgress({ currentTime, playableDuration: Math.max(bufferedPosition, 0), seekableDuration: player.duration })
  })
  useEventListener(player, 'playToEnd', () => onEnd())
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status === 'loading') onBuffer()
    if (status === 'error') onError(error)
  })

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds
      // A video that has ended stands still.
      if (!isPaused) player.play()
    },
  }))

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={fit}
      // The other kind ignores round corners and movement.
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  )
}
