import type { ReactNode } from 'react'

export type FadingEdgesProps = {
  /** How long the fading is at the two ends, in layout points. */
  start?: number
  end?: number
  /** It scrolls sideways. */
  isHorizontal?: boolean
  /** What scrolls. */
  children: ReactNode
}
