import { useEffect, useImperativeHandle, useRef } from 'react'
import { adopt } from '../files/adopt.web'
import { PICKED_VIDEO } from '../files/paths'
import { useNewest } from '../useNewest'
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

export const FilmCamera = ({ ref, facing, ...on }: FilmCameraProps) => {
  const latest = useNewest(on)
  const video = useRef<HTMLVideoElement>(null)
  const stream = useRef<MediaStream>(undefined)
  const recorder = useRef<MediaRecorder>(undefined)
  useEffect(() => {
    let isGone = false
    const open = async () => {
      const opened = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: facing === 'front' ? 'user' : 'environment' },
        audio: true,
      })
      stream.current = opened
      if (isGone) return close()
      if (video.current) video.current.srcObject = opened
      latest.current.onReady()
    }
    const close = () => {
      for (const track of stream.current?.getTracks() ?? []) track.stop()
    }
    open().catch(() => isGone || latest.current.onFail())
    return () => {
      isGone = true
      close()
    }
  }, [facing])

  useImperativeHandle(ref, () => ({
    film: (longest) =>
      record(stream.current!, longest, (started) => {
        recorder.current = started
      }),
    stop: () => recorder.current?.stop(),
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
