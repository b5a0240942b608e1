import { useEffect, useRef } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Text } from '../text'
import { size, theme } from '../theme'

const shownFor = 2200
const fade = 180
let current: OverlayHandle | undefined

type ToastProps = { text: string; position?: number; onHide(): void }

const ToastLine = ({ text, position, onHide }: ToastProps) => {
  const opacity = useRef(new Animated.Value(0)).current
  const hide = useRef(onHide)
  useEffect(() => {
    const to = (toValue: number) => Animated.timing(opacity, { toValue, duration: fade, useNativeDriver: true })
    const showing = Animated.sequence([to(1), Animated.delay(shownFor), to(0)])
    showing.start(({ finished }) => finished && hide.current())
    return () => showing.stop()
  }, [opacity])
  return (
    <Animated.View
      style={[
        styles.layer,
        { opacity },
        position !== undefined && { justifyContent: 'flex-end', paddingBottom: size(-position) },
      ]}
    >
      <Text style={styles.text} accessibilityRole="alert">
        {text}
      </Text>
    </Animated.View>
  )
}

/** A short message that goes by itself and takes no touch, or gives way to what opens next. */
export const Toast = {
  /** In the middle, where it covers no button. `position` counts from the lower edge: -60 is 60 units above it. */
  show: (text: string, { position }: { position?: number } = {}) => {
    const toast = showOverlay(<ToastLine key={text} text={text} position={position} onHide={() => toast.destroy()} />, {
      isOfApp: true,
      isBrief: true,
    })
    current = toast
  },
  /** What it said has been done, or is no longer of interest. */
  hide: () => current?.destroy(),
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  text: {
    maxWidth: size(720),
    overflow: 'hidden',
    paddingHorizontal: size(28),
    paddingVertical: size(14),
    borderRadius: size(28),
    backgroundColor: 'rgba(40, 43, 49, 0.88)',
    color: theme.text_color_inverse,
    fontSize: theme.font_size_xl,
    textAlign: 'center',
  },
})
