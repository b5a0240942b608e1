import { type RefObject, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, ScrollViewProps } from 'react-native'
import { useScrollGrip } from '@/platform/scrollGrip'

export type Row = {
  /** How far an arrow key moves it. */
  step: number
  /** A learner begins to look for a card, and lets go. */
  onHold?(): void
  onRelease?(): void
}

/** Cards side by side, as many as there are. A mouse drags them as a finger does. */
export const useRow = (
  row: RefObject<ScrollView | null>,
  scrollTo: (x: number) => void,
  { step, onHold = () => {}, onRelease = () => {}, onScroll }: Row & Pick<ScrollViewProps, 'onScroll'>,
) => {
  const offset = useRef(0)
  const moveBy = (way: number) => scrollTo(offset.current + way)
  const grip = {
    onHold,
    onRelease,
    onThrow: moveBy,
    onStep: (by: 1 | -1) => {
      onHold()
      onRelease()
      moveBy(by * step)
    },
  }
  return {
    ...useScrollGrip(row, grip, true),
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = event.nativeEvent.contentOffset.x
      onScroll?.(event)
    },
  }
}
