import { useNavigation } from '@react-navigation/native'
import { chunk } from 'es-toolkit'
import { useEffect, useRef } from 'react'
import { type FlatList, StyleSheet, View } from 'react-native'
import { CardList } from '../../components/cardRow/CardList'
import { SlideIn } from '../../components/slideIn'
import { size } from '../../components/theme'
import { BookItem } from '../BookItem'
import type { ShelvedBook } from '../bookModels'
import { openBook } from './openBook'

/** Two books, one above the other. */
const columnWidth = size(244)
/** As many stand on the first screen; they come in one after the other. */
const firstColumns = 6

/** A level's books in two rows. Only those near the window are drawn. */
export const Shelf = ({ books }: { books: ShelvedBook[] }) => {
  const navigation = useNavigation()
  const list = useRef<FlatList<ShelvedBook[]>>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: other books begin at the left again
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [books])

  const drawBook = (book: ShelvedBook, column: number, row: number) => {
    const item = <BookItem key={book.id} book={book} isSmall onPress={() => openBook(navigation, book)} />
    if (column >= firstColumns) return item
    return (
      <SlideIn key={book.id} y={size(200)} duration={100} delay={300 + 30 * column + 60 * row}>
        {item}
      </SlideIn>
    )
  }
  return (
    <CardList
      ref={list}
      step={columnWidth}
      data={chunk(books, 2)}
      keyExtractor={([first]) => `${first?.id}`}
      renderItem={({ item, index }) => <View style={styles.column}>{item.map((book, row) => drawBook(book, index, row))}</View>}
      getItemLayout={(_, index) => ({ length: columnWidth, offset: columnWidth * index, index })}
      initialNumToRender={firstColumns}
      contentContainerStyle={styles.shelf}
    />
  )
}

const styles = StyleSheet.create({
  shelf: { minWidth: '100%', paddingHorizontal: size(46), paddingTop: size(24) },
  column: { width: columnWidth, alignItems: 'center', gap: size(44) },
})
