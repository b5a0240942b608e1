import { useCamera } from './useCamera.web'

/** What the learner's camera sees, turned round like a mirror. */
export const CameraPreview = () => (
  <video
    ref={useCamera().video}
    autoPlay
    muted
    playsInline
    style={{ width: '100%', height: '100%', objectFit: 'cover', transform: 'scaleX(-1)' }}
  />
)
