import { useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { useScrollGrip } from '@/platform/scrollGrip'

type CardRowProps = ScrollViewProps & {
  /** How far an arrow key moves it. */
  step: number
}

/** Cards side by side, as many as there are. A mouse drags them as a finger does. */
export const CardRow = ({ step, ...props }: CardRowProps) => {
  const scroll = useRef<ScrollView>(null)
  const offset = useRef(0)
  const moveBy = (way: number) => scroll.current?.scrollTo({ x: offset.current + way })
  const grip = {
    onHold: () => {},
    onRelease: (thrown = 0) => {
      if (thrown) moveBy(thrown)
    },
    onStep: (by: 1 | -1) => moveBy(by * step),
  }
  const drag = useScrollGrip(scroll, grip, true)
  return (
    <ScrollView
      {...props}
      {...drag}
      ref={scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x
      }}
    />
  )
}
