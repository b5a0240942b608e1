import type { RefObject } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

/** What a learner does to a scroll view with a finger, a mouse or the keyboard. */
export type Grip = {
  onHold(): void
  /** `speed`, in points per millisecond, is told where the device does not run on to a stop by itself. */
  onRelease(speed?: number): void
  /** Where it goes after that is decided there, and no browser lets it run on. */
  sendsOn?: boolean
  /** A mouse has thrown it so far. Nothing but a finger's scroll runs on by itself. */
  onThrow?(distance: number): void
  /** An arrow key: one further, or one back. */
  onStep(by: 1 | -1): void
}

export type UseScrollGrip = (
  scroll: RefObject<ScrollView | null>,
  grip: Grip,
  horizontal?: boolean,
  scrollEnabled?: boolean,
) => Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onScrollEndDrag'>
