/*
 * Shows the collections as a row of tabs and keeps the chosen one in reach by scrolling to one end
 * of the row. The choice itself belongs to the parent, which is told of each press and passes the
 * new id back.
 */
import { useEffect, useRef } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { CardRow } from '../components/cardRow'
import { size } from '../components/theme'
import { PianoTab } from './PianoTab'
import type { PianoCollection } from './pianoModels'

type PianoCollectionBarProps = {
  collections: PianoCollection[]
  collectionId: number
  onCollectionChange(id: number): void
}

/** The collections of a series. It runs to the side on which the chosen one stands. */
export const PianoCollectionBar = ({ collections, collectionId, onCollectionChange }: PianoCollectionBarProps) => {
  const row = useRef<ScrollView>(null)
  // An id that is not in the list gives -1, which scrolls to the start.
  const index = collections.findIndex(({ id }) => id === collectionId)
  const count = collections.length
  useEffect(() => {
    // Of five tabs, the third (index 2, below 2.5) still scrolls to the start and the fourth to
    // the end.
    if (count && index >= count / 2) row.current?.scrollToEnd()
    else row.current?.scrollTo({ x: 0 })
  }, [index, count])
  return (
    <CardRow ref={row} step={size(148)} role="tablist" style={styles.bar} contentContainerStyle={styles.row}>
      {collections.map(({ id, name }) => (
        <PianoTab key={id} look="collection" title={name} active={id === collectionId} onPress={() => onCollectionChange(id)} />
      ))}
    </CardRow>
  )
}

/**
 * The minimum width keeps a few tabs centred; more of them outgrow it and scroll.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', zIndex: 11, top: size(27), left: '10%', right: '10%' },
  row: { minWidth: '100%', justifyContent: 'center', gap: size(12) },
})
