import { type RefObject, useRef, useState } from 'react'
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { useScrollGrip } from '@/platform/scrollGrip'

/**
 * A list that runs sideways, and tabs for its sections: a tab brings its section, and whoever moves the list changes the tab.
 * `starts` says how far each section is from the list's beginning, `openedAt` how far the list is when it first shows.
 */
export const useTabbedStrip = (starts: number[], openedAt = 0) => {
  // A device rounds how far it has scrolled.
  const findSection = (offset: number) =>
    Math.max(
      0,
      starts.findLastIndex((start) => start <= offset + 1),
    )
  const [active, setActive] = useState(() => findSection(openedAt))
  const list = useRef<FlatList>(null)
  /** The learner moves the list, and not a tab. */
  const isHeld = useRef(false)

  const offset = useRef(openedAt)
  const goTo = (offset: number, animated = true) => list.current?.scrollToOffset({ offset, animated })
  const grip = useScrollGrip(
    // A list lets itself be scrolled like the view that it is made of.
    list as unknown as RefObject<ScrollView | null>,
    {
      onHold: () => {
        isHeld.current = true
      },
      onRelease: () => {},
      onThrow: (distance) => goTo(offset.current + distance),
      onStep: (by) => choose(Math.min(starts.length - 1, Math.max(0, active + by))),
    },
    true,
  )
  const choose = (index: number) => {
    isHeld.current = false
    setActive(index)
    goTo(starts[index] ?? 0)
  }
  return {
    active,
    choose,
    /** Marks a tab alone. */
    mark: setActive,
    strip: {
      ...grip,
      ref: list,
      horizontal: true,
      showsHorizontalScrollIndicator: false,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.x
        if (isHeld.current) setActive(findSection(offset.current))
      },
    },
  }
}
