import type { ReactNode, Ref } from 'react'
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native'
import { HitRoom } from '@/platform/hitRoom'
import { pressByKey } from '@/platform/keyControl'
import { theme } from '../theme'

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  ref?: Ref<View>
  style?: StyleProp<ViewStyle>
  /** How much of it stays visible while pressed. */
  activeOpacity?: number
  /** It becomes a little smaller while pressed. */
  givesWay?: boolean
  children?: ReactNode
}

/** Whatever can be touched, clicked, or reached with the keyboard. */
export const Touchable = ({
  style,
  activeOpacity = theme.opacity_active,
  givesWay = false,
  children,
  ...props
}: TouchableProps) => (
  <Pressable
    accessibilityRole="button"
    // A screen reader takes a button for one thing, and would not find those that lie on a ground.
    accessible={props.accessibilityRole !== 'none'}
    {...pressByKey(props)}
    {...props}
    style={({ pressed }) => [
      style,
      pressed && !props.disabled && { opacity: activeOpacity, ...(givesWay && { transform: [{ scale: 0.95 }] }) },
    ]}
  >
    {!!props.hitSlop && <HitRoom room={props.hitSlop} />}
    {children}
  </Pressable>
)
