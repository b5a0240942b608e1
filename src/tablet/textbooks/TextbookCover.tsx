import { StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils'
import finished from '@/static/picture-book/finished.svg'
import book from '@/static/textbook/book.svg'
import { ImagePlaceholder } from '../components/imagePlaceholder'
import { Picture } from '../components/picture'
import { PlayMark } from '../components/playMark'
import { size } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { LearnedItem } from './textbookItems'

type TextbookCoverProps = {
  item: LearnedItem
  height: number
  /** Without it there is nothing to open. */
  onPress?(): void
}

/** Opens what a card is about. Of a tall book cover, its middle shows. */
export const TextbookCover = ({ item, height, onPress }: TextbookCoverProps) => (
  <Touchable style={[styles.cover, { height }]} onPress={onPress} accessibilityLabel={item.name}>
    <ImagePlaceholder
      source={{ uri: getWholeUrl(item.logoUri) }}
      resizeMode="cover"
      style={item.isBook ? styles.tallPicture : StyleSheet.absoluteFill}
    />
    <View style={styles.mask} />
    {item.isBook ? <Picture source={book} style={styles.book} /> : !!onPress && <PlayMark side={56} />}
    {item.isVideoWatched && <Picture source={finished} style={styles.finished} />}
  </Touchable>
)

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  tallPicture: { position: 'absolute', top: size(-210), left: 0, right: 0, height: size(525) },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  book: { width: size(56), height: size(56) },
  finished: { position: 'absolute', right: size(10), bottom: size(8), width: size(40), height: size(40) },
})
