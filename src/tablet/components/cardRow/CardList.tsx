import { type RefObject, useRef } from 'react'
import { FlatList, type FlatListProps, type ScrollView } from 'react-native'
import { type Row, useRow } from './useRow'

/** A row that draws only the cards near the window. */
export const CardList = <T,>({
  ref,
  step,
  ...props
}: FlatListProps<T> & Pick<Row, 'step'> & { ref?: RefObject<FlatList<T> | null> }) => {
  const own = useRef<FlatList<T>>(null)
  const list = ref ?? own
  // A list lets itself be scrolled like the view that it is made of.
  const scroll = list as unknown as RefObject<ScrollView | null>
  const row = useRow(scroll, (offset) => list.current?.scrollToOffset({ offset }), { step, onScroll: props.onScroll })
  return <FlatList {...props} {...row} ref={list} />
}
