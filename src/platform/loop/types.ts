import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export type LoopProps = {
  /** One round, in milliseconds. */
  duration: number
  /** The points of the way, from 0 to the last one, and what holds at each: a size, a shift in layout units, how much it shows. */
  at: number[]
  scale?: number[]
  x?: number[]
  y?: number[]
  opacity?: number[]
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
