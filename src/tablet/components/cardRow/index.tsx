import { type RefObject, useRef } from 'react'
import { ScrollView, type ScrollViewProps } from 'react-native'
import { type Row, useRow } from './useRow'

export const CardRow = ({
  ref,
  step,
  onHold,
  onRelease,
  ...props
}: ScrollViewProps & Row & { ref?: RefObject<ScrollView | null> }) => {
  const own = useRef<ScrollView>(null)
  const scroll = ref ?? own
  const row = useRow(scroll, (x) => scroll.current?.scrollTo({ x }), { step, onHold, onRelease, onScroll: props.onScroll })
  return <ScrollView {...props} {...row} ref={scroll} />
}
