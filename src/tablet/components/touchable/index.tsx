import type { ReactNode, Ref } from 'react'
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { HitRoom } from '@/platform/hitRoom'
import { pressByKey } from '@/platform/keyControl'
import { size, theme } from '../theme'
import { useTapGuard } from './useTapGuard'

/** A small finger slips so far and has tapped all the same. */
export const slop = size(16)

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  ref?: Ref<View>
  style?: StyleProp<ViewStyle>
  /** How much of it stays visible while pressed. */
  activeOpacity?: number
  /** It becomes a little smaller while pressed. */
  givesWay?: boolean
  children?: ReactNode
}

/** Whatever can be touched, clicked, or reached with the keyboard; without anything to do, it is a plain view. */
export const Touchable = ({
  style,
  activeOpacity = theme.opacity_active,
  givesWay = false,
  children,
  ...props
}: TouchableProps) => {
  const isMeant = useTapGuard()
  const { onPress, onPressIn } = props
  // A button that is off takes touches in a browser, although its parent lets them through.
  if (!onPress && !onPressIn) {
    return (
      <View {...props} style={style}>
        {children}
      </View>
    )
  }
  return (
    <Pressable
      accessibilityRole="button"
      // A screen reader takes a button for one thing, and would not find those that lie on a ground.
      accessible={props.accessibilityRole !== 'none'}
      {...pressByKey(props)}
      {...props}
      onPress={onPress && ((event) => isMeant(event) && onPress(event))}
      style={({ pressed }) => [
        style,
        pressed && !props.disabled && { opacity: activeOpacity, ...(givesWay && { transform: [{ scale: 0.95 }] }) },
      ]}
    >
      {!!props.hitSlop && <HitRoom room={props.hitSlop} />}
      {children}
    </Pressable>
  )
}

/** The screen around something that is open: a touch there closes it. Whoever uses keys or a screen reader has other ways. */
export const Outside = ({ style, onPress }: { style?: StyleProp<ViewStyle>; onPress(): void }) => (
  <Touchable
    style={[StyleSheet.absoluteFill, styles.outside, style]}
    activeOpacity={1}
    accessibilityRole="none"
    aria-hidden
    tabIndex={-1}
    onPress={() => onPress()}
  />
)

const styles = StyleSheet.create({ outside: { cursor: 'auto' } })
