import type { ViewProps } from 'react-native'

type Control = {
  /** Turned up or down by one step. */
  onStep?(by: 1 | -1): void
  onPress?(): void
}

/** What a view that follows a finger needs for those who don't use one. */
export type ControlByKeys = (control: Control) => ViewProps
