import { useEffect, useRef } from 'react'

/** What the learner's camera sees, turned round like a mirror. */
export const CameraPreview = () => {
  const video = useRef<HTMLVideoElement>(null)
  useEffect(() => {
    let isGone = false
    let tracks: MediaStreamTrack[] = []
    const stop = () => {
      for (const track of tracks) track.stop()
    }
    const open = async () => {
      const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } })
      tracks = stream.getTracks()
      if (isGone) return stop()
      if (video.current) video.current.srcObject = stream
    }
    open().catch((error) => console.log('no camera', error))
    return () => {
      isGone = true
      stop()
    }
  }, [])
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      style={{ width: '100%', height: '100%', objectFit: 'cover', transform: 'scaleX(-1)' }}
    />
  )
}
