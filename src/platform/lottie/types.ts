import type { Ref } from 'react'

/** An animation in the Lottie format. Its size and its length, in frames, are all that the app itself reads. */
export type LottieDocument = { w?: number; h?: number; fr?: number; ip?: number; op?: number }

export type LottiePlayerHandle = {
  /** From the first frame to the last, or from one frame to another. */
  play(startFrame?: number, endFrame?: number): void
  /** Back to the first frame, where it stays. */
  reset(): void
}

export type LottiePlayerProps = {
  ref?: Ref<LottiePlayerHandle>
  source: LottieDocument
  autoPlay?: boolean
  loop?: boolean
  /** It has played to its end. In a loop it never does. */
  onAnimationFinish?(): void
}
