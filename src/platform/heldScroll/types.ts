import type { RefObject } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

/** Lets a finger scroll a view although something in it has taken the finger. */
export type UseHeldScroll = () => {
  /** For the scroll view. */
  scroll: Pick<ScrollViewProps, 'onScroll' | 'scrollEventThrottle'> & { ref?: RefObject<ScrollView | null> }
  /** The scroll view sees to it by itself, and takes the finger over. */
  takesOver: boolean
  hold(): void
  /** How far the finger has come since, and its speed when it leaves. */
  slide(way: number, speed?: number): void
}
