import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { useWindowSize } from '@/platform/screen'
import { showOverlay } from '../overlay'
import type { PictureSource } from '../picture'
import { useLayer } from '../popIn'
import { Text } from '../text'
import { GothamFont, size, theme } from '../theme'
import { PinchZoomImage, type ZoomProps } from './PinchZoomImage'

/** Between two pictures. */
const gap = 20
/** Pixels per millisecond: faster than this, a short swipe turns the page too. */
const flingSpeed = 0.5

type GalleryProps = ZoomProps & { sourceList: PictureSource[]; defaultIndex?: number }

const ImageGalleryView = ({ sourceList, defaultIndex = 0, onHide, ...zoom }: GalleryProps & { onHide(): void }) => {
  const t = useTexts()
  const { width } = useWindowSize()
  const stride = width + gap
  const [index, setIndex] = useState(defaultIndex)
  const [x] = useState(() => new Animated.Value(-defaultIndex * stride))
  const opacity = useRef(new Animated.Value(0.3)).current
  const ref = useLayer(onHide)
  useEffect(() => Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: true }).start(), [opacity])
  useEffect(
    () => Animated.timing(x, { toValue: -index * stride, duration: 200, useNativeDriver: true }).start(),
    [x, index, stride],
  )

  const turn = (distance: number, speed: number) => {
    const isFlung = distance !== 0 && Math.abs(speed) > flingSpeed
    const step = isFlung || Math.abs(distance) > width / 2 ? -Math.sign(distance) : 0
    const next = Math.min(Math.max(index + step, 0), sourceList.length - 1)
    if (next !== index) return setIndex(next)
    Animated.timing(x, { toValue: -index * stride, duration: 200, useNativeDriver: true }).start()
  }
  return (
    <View ref={ref} style={styles.ground} role="dialog" aria-modal aria-label={t('spoken:viewPicture')}>
      <Animated.View style={[styles.strip, { opacity, transform: [{ translateX: x }] }]}>
        {sourceList.map((source, place) => (
          <PinchZoomImage
            key={place}
            {...zoom}
            source={source}
            isActive={place === index}
            onPress={onHide}
            onPull={(distance) => x.setValue(distance - index * stride)}
            onRelease={turn}
          />
        ))}
      </Animated.View>
      <Text style={styles.counter}>{`${index + 1} / ${sourceList.length}`}</Text>
    </View>
  )
}

/** Several pictures over everything: a swipe leads to the next, two fingers zoom, a tap closes. */
export const ImageGallery = {
  show: (pictures: GalleryProps) => {
    const overlay = showOverlay(<ImageGalleryView {...pictures} onHide={() => overlay.destroy()} />)
    return overlay
  },
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, zIndex: 30, overflow: 'hidden', backgroundColor: '#000000' },
  strip: { flexDirection: 'row', gap },
  counter: {
    ...GothamFont.bold,
    position: 'absolute',
    top: size(32),
    alignSelf: 'center',
    color: theme.text_color_inverse,
    fontSize: theme.font_size_xl,
    pointerEvents: 'none',
  },
})
