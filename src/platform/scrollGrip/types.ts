import type { RefObject } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

/** What a learner does to a scroll view with a finger, a mouse or the keyboard. */
export type Grip = {
  onHold(): void
  /** `thrown` is how far it would run on by itself, where the device does not see to that. */
  onRelease(thrown?: number, speed?: number): void
  /** An arrow key: one further, or one back. */
  onStep(by: 1 | -1): void
}

export type UseScrollGrip = (
  scroll: RefObject<ScrollView | null>,
  grip: Grip,
  horizontal?: boolean,
) => Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onScrollEndDrag'>
