import type { Ref } from 'react'

export type VideoProgress = {
  /** All in seconds. */
  currentTime: number
  playableDuration: number
  seekableDuration: number
}
export type VideoLoad = { duration: number }
export type VideoError = { code?: number; message: string }
export type VideoHandle = { seek(seconds: number): void }

/** Where a video is drawn and heard. It says how it goes while it plays, and stands still while the app is away. */
export type VideoSurfaceProps = {
  ref: Ref<VideoHandle>
  /** An address, or a file of the app. */
  url: string
  isPaused: boolean
  rate: number
  /** Shows the whole picture, or fills its room with it. */
  fit: 'contain' | 'cover'
  /** How often progress is reported, in ms. */
  progressInterval: number
  onLoad(load: VideoLoad): void
  onProgress(progress: VideoProgress): void
  onBuffer(): void
  onEnd(): void
  onError(error?: VideoError): void
  /** The device wants a touch before it plays anything, or plays on. */
  onRefuse(): void
}
