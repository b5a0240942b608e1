import { StyleSheet, View, type ViewStyle } from 'react-native'
import { bookProgressModel } from '@/core/models/bookProgressModel'
import { isInWeek } from '@/core/utils/time'
import finishedMark from '@/static/picture-book/finished.svg'
import newMark from '@/static/picture-book/new.svg'
import vipMark from '@/static/picture-book/vip.svg'
import { DefaultImage } from '../components/defaultImage'
import { Picture } from '../components/picture'
import { size } from '../components/theme'
import { Touchable } from '../components/touchable'
import { bookVipModel, type ShelvedBook } from './bookModels'

type BookItemProps = {
  book: Pick<ShelvedBook, 'id' | 'name' | 'logoUri'> & Partial<ShelvedBook>
  /** Without it the book is only shown. */
  onPress?(): void
  /** Leaves out the marks, as for every book that is only shown. */
  hideIcon?: boolean
  disabled?: boolean
  /** The shelf needs small pictures. */
  isSmall?: boolean
  style?: ViewStyle
}

const Marks = ({ book }: Pick<BookItemProps, 'book'>) => {
  const isMember = bookVipModel.useIsVip()
  const isFinished = bookProgressModel.use().some(({ bookId }) => bookId === book.id)
  const isNew = !isFinished && isInWeek(book.relatedAt ?? 0)
  return (
    <>
      {book.vip && !isMember && <Picture source={vipMark} style={[styles.mark, styles.vip]} />}
      {isNew && <Picture source={newMark} style={[styles.mark, styles.new]} />}
      {isFinished && <Picture source={finishedMark} style={[styles.mark, styles.finished]} />}
    </>
  )
}

/** A picture book, closed. */
export const BookItem = ({ book, onPress, hideIcon = !onPress, disabled, isSmall = false, style }: BookItemProps) => (
  <Touchable style={[styles.book, style]} givesWay disabled={disabled} onPress={onPress} accessibilityLabel={book.name}>
    <DefaultImage url={isSmall ? toThumbnail(book.logoUri) : book.logoUri} style={styles.cover} />
    <View style={styles.spine} />
    {!hideIcon && <Marks book={book} />}
  </Touchable>
)

/** The resource server makes a small picture of it. */
const toThumbnail = (uri: string) => uri && `${uri}?x-oss-process=style/headerSmall`

const corners = {
  borderTopLeftRadius: size(8),
  borderBottomLeftRadius: size(8),
  borderTopRightRadius: size(16),
  borderBottomRightRadius: size(16),
}
const styles = StyleSheet.create({
  book: {
    width: size(204),
    height: size(238),
    backgroundColor: '#FFFFFF',
    boxShadow: `0 ${size(6)}px ${size(14)}px rgba(35, 57, 91, 0.18)`,
    ...corners,
  },
  cover: { width: '100%', height: '100%', pointerEvents: 'none', ...corners },
  spine: {
    position: 'absolute',
    width: size(17),
    height: '100%',
    borderRightWidth: size(1),
    borderColor: 'rgba(255, 255, 255, 0.5)',
    backgroundColor: 'rgba(0, 0, 0, 0.12)',
    borderTopLeftRadius: size(8),
    borderBottomLeftRadius: size(8),
  },
  mark: { position: 'absolute', width: size(44), height: size(44) },
  vip: { top: size(-10), left: size(-10) },
  new: { top: size(-10), right: size(-10) },
  finished: { right: size(-10), bottom: size(-10) },
})
