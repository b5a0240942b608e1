import type { Ref } from 'react'
import type { PickedVideo } from '../imagePicker/types'

export type Filming = {
  /** Resolves with the film when it is stopped, or by itself after so many seconds. */
  film(longest: number): Promise<PickedVideo>
  stop(): void
}

/** What the camera sees, and what films it: small enough to be handed in, clear enough to see who speaks. */
export type FilmCameraProps = {
  ref: Ref<Filming>
  /** The one on the learner's side, or the one on the back. */
  facing: 'front' | 'back'
  onReady(): void
  /** There is none, or somebody else uses it. */
  onFail(): void
}
