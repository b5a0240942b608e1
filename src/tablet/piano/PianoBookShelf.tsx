/*
 * Lays books out as a shelf that runs sideways, two to a column, and opens the page of a book when
 * it is pressed. The books are cut into columns first, and the list gets only the columns shown so
 * far; reaching the end asks for more. On an animated shelf the first columns slide in, while the
 * later ones are simply there.
 */
import { useNavigation } from '@react-navigation/native'
import { chunk } from 'es-toolkit'
import { useMemo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getStaticUrl } from '@/core/utils/url'
import { CardList } from '../components/cardRow/CardList'
import { useGrowing } from '../components/cardRow/useGrowing'
import { ImagePlaceholder } from '../components/imagePlaceholder'
import { SlideIn } from '../components/slideIn'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { PianoBookSummary } from './pianoModels'

/** So many columns at first, and so many more at the end of the shelf. */
const columnStep = 6
const growingTime = 500

type PianoBookItemProps = PianoBookSummary & { disabled?: boolean; style?: StyleProp<ViewStyle>; onPress(): void }

/**
 * A book without a cover address keeps the empty one, so no static address is built from nothing.
 */
export const PianoBookItem = ({ name, logoUri, disabled, style, onPress }: PianoBookItemProps) => (
  <Touchable givesWay style={[styles.book, style]} disabled={disabled} onPress={onPress} accessibilityLabel={name}>
    <ImagePlaceholder
      source={{ uri: logoUri && getStaticUrl(logoUri) }}
      resizeMode="cover"
      transition={false}
      style={styles.cover}
    />
    <I18nText isBold numberOfLines={2} style={styles.name}>
      {name}
    </I18nText>
  </Touchable>
)

type PianoBookShelfProps = {
  books: PianoBookSummary[]
  /** The first books rise into their places. */
  animated?: boolean
  /**
   * Goes to the content inside the list and can override the padding at its sides.
   */
  style?: StyleProp<ViewStyle>
}

/** Books in two rows, read column by column. */
export const PianoBookShelf = ({ books, animated = false, style }: PianoBookShelfProps) => {
  const { navigate } = useNavigation()
  // Five books make the columns [1, 2], [3, 4] and [5]. The result stays the same array as long as
  // the books do.
  const columns = useMemo(() => chunk(books, 2), [books])
  const { shown, grow } = useGrowing(columns, columnStep, growingTime)

  // The row is 0 or 1 within the column. The delay grows along both: the first book starts after
  // 300 ms, the lower one of the sixth column after 300 + 30 + 300 = 630.
  const renderBook = (book: PianoBookSummary, row: number, column: number) => {
    const item = <PianoBookItem {...book} onPress={() => navigate('PianoBookPage', { id: book.id })} />
    // The later style wins, so a still shelf has margins of 8 in place of 20.
    const cell = [styles.cell, !animated && styles.closeCell]
    return animated && column < columnStep ? (
      <SlideIn key={book.id} y={size(200)} duration={100} delay={300 + 30 * row + 60 * column} style={cell}>
        {item}
      </SlideIn>
    ) : (
      <View key={book.id} style={cell}>
        {item}
      </View>
    )
  }
  // Positions are calculated from columnWidth and not measured, so the cells must keep exactly
  // that width. A column is known by the id of its first book.
  return (
    <CardList
      data={shown}
      keyboardShouldPersistTaps="handled"
      step={columnWidth}
      keyExtractor={([first]) => `book${first?.id}`}
      renderItem={({ item, index }) => <View>{item.map((book, row) => renderBook(book, row, index))}</View>}
      getItemLayout={(_, index) => ({ length: columnWidth, offset: columnWidth * index, index })}
      onEndReached={grow}
      onEndReachedThreshold={0.5}
      contentContainerStyle={[styles.shelf, style]}
    />
  )
}

/**
 * A book is 164 wide, which leaves 48 between neighbours. Its height of 268 holds the cover of
 * 212, a gap of 8 and two lines of 21.
 */
const columnWidth = size(212)
const styles = StyleSheet.create({
  shelf: { paddingHorizontal: size(28) },
  cell: { width: columnWidth, alignItems: 'center', marginVertical: size(20) },
  closeCell: { marginVertical: size(8) },
  book: { width: size(164), height: size(268) },
  cover: { width: size(164), height: size(212), borderRadius: size(12), backgroundColor: '#FFFFFF' },
  name: { marginTop: size(8), color: '#7C828D', fontSize: theme.font_size_md, lineHeight: size(21), textAlign: 'center' },
})
