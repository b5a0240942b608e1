import { useImperativeHandle, useRef } from 'react'
import { useCamera } from '../cameraPreview/useCamera.web'
import { adopt } from '../files/adopt.web'
import { PICKED_VIDEO } from '../files/paths'
import type { FilmCameraProps } from './types'

export type { Filming } from './types'

const bitRate = 2_048_000
/** The kinds that a browser may write, the one that every tablet plays first. */
const kinds = [
  ['video/mp4', 'mp4'],
  ['video/webm', 'webm'],
] as const

const record = async (stream: MediaStream, longest: number, onStart: (recorder: MediaRecorder) => void) => {
  const [type, ending] = kinds.find(([name]) => MediaRecorder.isTypeSupported(name)) ?? kinds[0]
  const recorder = new MediaRecorder(stream, { mimeType: type, videoBitsPerSecond: bitRate })
  const pieces: Blob[] = []
  recorder.ondataavailable = ({ data }) => pieces.push(data)
  const end = new Promise((resolve) => {
    recorder.onstop = resolve
  })
  recorder.start()
  onStart(recorder)
  const limit = setTimeout(() => recorder.stop(), 1000 * longest)
  await end
  clearTimeout(limit)
  return { path: await adopt(new Blob(pieces, { type }), PICKED_VIDEO), name: `film.${ending}` }
}

export const FilmCamera = ({ ref, facing, onReady, onFail }: FilmCameraProps) => {
  const { video, stream } = useCamera({ facing, hasSound: true, onReady, onFail })
  const recorder = useRef<MediaRecorder>(undefined)
  useImperativeHandle(ref, () => ({
    film: (longest) =>
      record(stream.current!, longest, (started) => {
        recorder.current = started
      }),
    stop: () => recorder.current?.state === 'recording' && recorder.current.stop(),
  }))
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'contain',
        // Like a mirror.
        transform: facing === 'front' ? 'scaleX(-1)' : undefined,
      }}
    />
  )
}
