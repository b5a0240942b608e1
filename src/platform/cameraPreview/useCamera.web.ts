import { useEffect, useRef } from 'react'
import { openMedia } from '../permissions/openMedia.web'
import { useNewest } from '../useNewest'

type Options = { facing?: 'front' | 'back'; hasSound?: boolean; onReady?(): void; onFail?(): void }

const close = (stream?: MediaStream) => {
  for (const track of stream?.getTracks() ?? []) track.stop()
}

/** A camera that is open as long as the component is there. What it sees shows in `video`. */
export const useCamera = ({ facing = 'front', hasSound = false, ...on }: Options = {}) => {
  const latest = useNewest(on)
  const video = useRef<HTMLVideoElement>(null)
  const stream = useRef<MediaStream>(undefined)
  useEffect(() => {
    let isGone = false
    const open = async () => {
      const facingMode = facing === 'front' ? 'user' : 'environment'
      const opened = await openMedia({ video: { facingMode }, audio: hasSound })
      if (isGone) return close(opened)
      stream.current = opened
      if (video.current) video.current.srcObject = opened
      latest.current.onReady?.()
    }
    open().catch((error) => {
      console.log('no camera', error)
      if (!isGone) latest.current.onFail?.()
    })
    return () => {
      isGone = true
      close(stream.current)
    }
  }, [facing, hasSound])
  return { video, stream }
}
