import type { ReactNode } from 'react'
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { theme } from '../theme'

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>
  /** How much of it stays visible while pressed. */
  activeOpacity?: number
  children?: ReactNode
}

/** Whatever can be touched, clicked, or reached with the keyboard. */
export const Touchable = ({ style, activeOpacity = theme.opacity_active, ...props }: TouchableProps) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    style={({ pressed }) => [style, pressed && !props.disabled && { opacity: activeOpacity }]}
  />
)
