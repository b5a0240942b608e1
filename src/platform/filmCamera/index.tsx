import { CameraView } from 'expo-camera'
import { useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { adopt } from '../files'
import { PICKED_VIDEO } from '../files/paths'
import type { FilmCameraProps } from './types'

export type { Filming } from './types'

export const FilmCamera = ({ ref, facing, onReady, onFail }: FilmCameraProps) => {
  const camera = useRef<CameraView>(null)
  useImperativeHandle(ref, () => ({
    async film(longest) {
      const film = await camera.current?.recordAsync({ maxDuration: longest })
      if (!film) throw new Error('nothing was filmed')
      return { path: await adopt(film.uri, PICKED_VIDEO), name: 'film.mp4' }
    },
    stop: () => camera.current?.stopRecording(),
  }))
  return (
    <CameraView
      ref={camera}
      mode="video"
      videoQuality="480p"
      videoBitrate={2_048_000}
      facing={facing}
      onCameraReady={onReady}
      onMountError={onFail}
      style={StyleSheet.absoluteFill}
    />
  )
}
