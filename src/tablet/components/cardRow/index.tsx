import { type RefObject, useRef } from 'react'
import { FlatList, type FlatListProps, ScrollView, type ScrollViewProps } from 'react-native'
import { useScrollGrip } from '@/platform/scrollGrip'

// Cards side by side, as many as there are. A mouse drags them as a finger does.

/** How far an arrow key moves a row. */
type Step = { step: number }

const useRow = (row: RefObject<ScrollView | null>, scrollTo: (x: number) => void, step: number) => {
  const offset = useRef(0)
  const moveBy = (way: number) => scrollTo(offset.current + way)
  const grip = {
    onHold: () => {},
    onRelease: (thrown = 0) => {
      if (thrown) moveBy(thrown)
    },
    onStep: (by: 1 | -1) => moveBy(by * step),
  }
  return {
    ...useScrollGrip(row, grip, true),
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) => {
      offset.current = nativeEvent.contentOffset.x
    },
  }
}

export const CardRow = ({ ref, step, ...props }: ScrollViewProps & Step & { ref?: RefObject<ScrollView | null> }) => {
  const own = useRef<ScrollView>(null)
  const scroll = ref ?? own
  const row = useRow(scroll, (x) => scroll.current?.scrollTo({ x }), step)
  return <ScrollView {...props} {...row} ref={scroll} />
}

/** A row that draws only the cards near the window. */
export const CardList = <T,>({ step, ...props }: FlatListProps<T> & Step) => {
  const list = useRef<FlatList<T>>(null)
  // A list lets itself be scrolled like the view that it is made of.
  const scroll = list as unknown as RefObject<ScrollView | null>
  const row = useRow(scroll, (offset) => list.current?.scrollToOffset({ offset }), step)
  return <FlatList {...props} {...row} ref={list} />
}
