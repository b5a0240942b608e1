import { useEventListener } from 'expo'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useImperativeHandle } from 'react'
import { AppState, StyleSheet } from 'react-native'
import { useFileAddress } from '../files'
import { playInSilentMode } from '../playback'
import { useNewest } from '../useNewest'
import type { VideoSurfaceProps } from './types'

export type { VideoHandle, VideoLoad, VideoProgress } from './types'

/** A film that stands still for so long, in milliseconds, and neither loads nor has ended, was stopped by the system. */
const haltTime = 300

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
  onRefuse,
}: VideoSurfaceProps) => {
  const refuse = useNewest(onRefuse)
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
    // The system stops it while the app is away, but also for an alarm, or when headphones are pulled out.
    let halting: ReturnType<typeof setTimeout>
    const look = () => player.status === 'readyToPlay' && AppState.currentState === 'active' && refuse.current()
    const subscriptions = [
      AppState.addEventListener('change', (state) => {
        clearTimeout(halting)
        if (state === 'active') player.play()
      }),
      player.addListener('playingChange', ({ isPlaying }) => {
        clearTimeout(halting)
        if (!isPlaying) halting = setTimeout(look, haltTime)
      }),
    ]
    return () => {
      clearTimeout(halting)
      for (const subscription of subscriptions) subscription.remove()
    }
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
