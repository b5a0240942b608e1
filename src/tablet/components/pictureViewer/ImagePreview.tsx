import { type ComponentProps, useEffect, useRef } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useTexts } from '@/i18n'
import { showOverlay } from '../overlay'
import { useLayer } from '../popIn'
import { PinchZoomImage } from './PinchZoomImage'

type PreviewProps = Omit<ComponentProps<typeof PinchZoomImage>, 'onPress' | 'onPull' | 'onRelease' | 'isActive'>

const ImagePreviewView = ({ onHide, ...picture }: PreviewProps & { onHide(): void }) => {
  const t = useTexts()
  const opacity = useRef(new Animated.Value(0)).current
  const size = useRef(new Animated.Value(0)).current
  const isClosing = useRef(false)
  const move = (toValue: 0 | 1, fade: number, grow: number) =>
    Animated.parallel([
      Animated.timing(opacity, { toValue, duration: fade, useNativeDriver: true }),
      Animated.timing(size, { toValue, duration: grow, useNativeDriver: true }),
    ])
  const close = () => {
    if (isClosing.current) return
    isClosing.current = true
    move(0, 300, 200).start(onHide)
  }
  const ref = useLayer(close)
  // biome-ignore lint/correctness/useExhaustiveDependencies: it opens once
  useEffect(() => move(1, 100, 300).start(), [])

  return (
    <Animated.View ref={ref} style={[styles.ground, { opacity }]} role="dialog" aria-modal aria-label={t('spoken:viewPicture')}>
      <Animated.View style={{ transform: [{ scale: size }] }}>
        <PinchZoomImage {...picture} onPress={close} />
      </Animated.View>
    </Animated.View>
  )
}

/** One picture over everything: two fingers zoom it, one moves it, a tap closes it. */
export const ImagePreview = {
  show: (picture: PreviewProps) => {
    const overlay = showOverlay(<ImagePreviewView {...picture} onHide={() => overlay.destroy()} />)
    return overlay
  },
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, zIndex: 30, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
})
