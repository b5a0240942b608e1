import { useEffect, useRef } from 'react'
import { Animated, Easing, type ViewStyle } from 'react-native'
import { useDialogFocus } from '@/platform/dialogFocus'
import { useBackKey } from './useBackKey'

export { useBackKey } from './useBackKey'

/** A browser then draws the view alone, and not what lies below or above it with it. */
export const ownLayer = { willChange: 'transform' } as ViewStyle

/** For the outermost view of what opens above a page: the keyboard works in it alone, and the back key closes it. */
export const useLayer = (onClose: () => void) => {
  useBackKey(onClose)
  return useDialogFocus()
}

/** For what opens beside its button: `shown` runs from 0 (gone) to 1 (there), and the first `close` takes it away. */
export const usePopover = (onHide: () => void, { delay = 0, duration = 300, leaving = 200, isReady = true } = {}) => {
  const shown = useRef(new Animated.Value(0)).current
  const isClosing = useRef(false)
  useEffect(() => {
    if (isReady) Animated.timing(shown, { toValue: 1, delay, duration, useNativeDriver: true }).start()
  }, [shown, delay, duration, isReady])

  const close = () => {
    if (isClosing.current) return false
    isClosing.current = true
    Animated.timing(shown, { toValue: 0, duration: leaving, useNativeDriver: true }).start(onHide)
    return true
  }
  return { ref: useLayer(close), shown, close }
}

/** How a dialog comes and goes: `ref` belongs to its outermost view, `style` to the card that pops in, at first as large as `from`. */
export const usePopIn = (
  onHide: () => void,
  { delay = 0, duration = 300, easing = Easing.elastic(1.1), animated = true, from = 0 } = {},
) => {
  const ref = useDialogFocus()
  const shown = useRef(new Animated.Value(animated ? 0 : 1)).current
  const isClosing = useRef(false)
  const opening = useRef({ toValue: 1, duration, delay, easing, useNativeDriver: true }).current
  useEffect(() => Animated.timing(shown, opening).start(), [shown, opening])

  /** Only the first call closes, and says so: a dialog has one outcome. */
  const close = (after?: () => void) => {
    if (isClosing.current) return false
    isClosing.current = true
    Animated.timing(shown, { toValue: 0, duration: 150, useNativeDriver: true }).start(() => {
      onHide()
      after?.()
    })
    return true
  }
  const scale = shown.interpolate({ inputRange: [0, 1], outputRange: [from, 1] })
  return { ref, style: [ownLayer, { opacity: shown, transform: [{ scale }] }], close }
}
