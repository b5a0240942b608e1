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
  /** In degrees. */
  turn?: number[]
  /** The width alone, as a share of it. */
  squeeze?: number[]
  /** The height alone, as a share of it. */
  stretch?: number[]
  opacity?: number[]
  /** Keeps its pace instead of starting and ending gently. */
  isSteady?: boolean
  /** Starts at once, and only ends gently. */
  isSlowing?: boolean
  /** The first round waits for so many milliseconds. */
  delay?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
