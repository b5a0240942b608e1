import { useEffect, useRef, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ImagePlaceholder } from '../imagePlaceholder'
import { Picture, type PictureSource } from '../picture'
import { size, theme } from '../theme'

/** A picture of the app, or the address of one. */
export type CardPicture = PictureSource | string
/** Pictures that lie on top of one another, the last one uppermost. */
type Stack = CardPicture | CardPicture[]

const turnTime = 5000

/** One picture, filling its box. */
export const CardImage = ({ source, style }: { source: CardPicture; style?: StyleProp<ViewStyle> }) =>
  typeof source === 'string' && source.startsWith('http') ? (
    <ImagePlaceholder source={{ uri: source }} resizeMode="cover" style={[StyleSheet.absoluteFill, style]} />
  ) : (
    <Picture source={typeof source === 'string' ? { uri: source } : source} resizeMode="cover" style={StyleSheet.absoluteFill} />
  )

const Slide = ({ stack, isShown }: { stack: Stack; isShown: boolean }) => {
  const opacity = useRef(new Animated.Value(Number(isShown))).current
  useEffect(() => {
    Animated.timing(opacity, { toValue: Number(isShown), duration: 400, useNativeDriver: true }).start()
  }, [opacity, isShown])
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      {[stack].flat().map((source, index) => (
        <CardImage key={index} source={source} />
      ))}
    </Animated.View>
  )
}

type CardImageCarouselProps = {
  images: Stack[]
  /** Its card is the current one: the pictures take turns. */
  active: boolean
  /** The picture to turn to; 0 asks for none. */
  updateImageIndex?: number
  style?: StyleProp<ViewStyle>
}

/** Pictures that fade into one another by and by. */
export const CardImageCarousel = ({ images, active, updateImageIndex = 0, style }: CardImageCarouselProps) => {
  const [index, setIndex] = useState(0)
  const count = images.length
  useEffect(() => {
    if (!active || count < 2) return
    const timer = setInterval(() => setIndex((last) => (last + 1) % count), turnTime)
    return () => {
      clearInterval(timer)
      setIndex(0)
    }
  }, [active, count])
  useEffect(() => {
    if (active && updateImageIndex) setIndex(updateImageIndex)
  }, [active, updateImageIndex])
  return (
    <View style={style}>
      {images.map((stack, place) => (
        <Slide key={place} stack={stack} isShown={place === index} />
      ))}
      {count > 1 && (
        <View style={styles.dots}>
          {images.map((_, place) => (
            <View key={place} style={[styles.dot, place === index && styles.current]} />
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: size(16),
    alignSelf: 'center',
    flexDirection: 'row',
    gap: size(12),
    pointerEvents: 'none',
  },
  dot: {
    width: size(12),
    height: size(12),
    borderRadius: size(6),
    backgroundColor: theme.fill_base,
    opacity: 0.6,
  },
  current: { opacity: 1 },
})
