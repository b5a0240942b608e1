import { type RefObject, useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { type Step, useRow } from './useRow'

export const CardRow = ({ ref, step, ...props }: ScrollViewProps & Step & { ref?: RefObject<ScrollView | null> }) => {
  const own = useRef<ScrollView>(null)
  const scroll = ref ?? own
  const row = useRow(scroll, (x) => scroll.current?.scrollTo({ x }), step, props.onScroll)
  return <ScrollView {...props} {...row} ref={scroll} />
}
