import type { AccessibilityRole, GestureResponderEvent, ViewProps } from 'react-native'

type Control = {
  /** Turned up or down by one step. */
  onStep?(by: 1 | -1): void
  onPress?(): void
}

/** What a view that follows a finger needs for those who don't use one. */
export type ControlByKeys = (control: Control) => ViewProps

type Pressed = {
  accessibilityRole?: AccessibilityRole
  disabled?: boolean | null
  onPress?: ((event: GestureResponderEvent) => void) | null
}

/** Adds the key that people expect of a role, where the device does not know it by itself. */
export type PressByKey = (pressed: Pressed) => object
