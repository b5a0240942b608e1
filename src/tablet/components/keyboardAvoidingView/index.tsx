import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { onKeyboard, type ShownKeyboard } from '@/platform/keyboard'
import { useNewest } from '@/platform/useNewest'

type KeyboardAvoidingViewProps = {
  /** How much stays visible below the field. */
  offsetY?: number
  onKeyboardShow?(): void
  onKeyboardHide?(): void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Just enough to free the field and what belongs below it; its upper edge stays in the window. */
export const getLift = ({ top, fieldTop, fieldBottom }: ShownKeyboard, offsetY: number) =>
  Math.max(0, Math.min(fieldBottom + offsetY - top, fieldTop))

/** Lifts its content while the on-screen keyboard would cover the field that is written in. */
export const KeyboardAvoidingView = ({
  offsetY = 0,
  onKeyboardShow,
  onKeyboardHide,
  style,
  children,
}: KeyboardAvoidingViewProps) => {
  const lift = useRef(new Animated.Value(0)).current
  const lifted = useRef(0)
  const follow = useNewest((keyboard?: ShownKeyboard) => {
    const { current } = lifted
    // What was measured is lifted already.
    const field = keyboard && { ...keyboard, fieldTop: keyboard.fieldTop + current, fieldBottom: keyboard.fieldBottom + current }
    lifted.current = field ? getLift(field, offsetY) : 0
    Animated.timing(lift, { toValue: -lifted.current, duration: 250, useNativeDriver: true }).start()
    if (keyboard) onKeyboardShow?.()
    else onKeyboardHide?.()
  })
  useEffect(() => onKeyboard((keyboard) => follow.current(keyboard)), [])
  return <Animated.View style={[style, { transform: [{ translateY: lift }] }]}>{children}</Animated.View>
}
