import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { VideoLoad } from '@/platform/video/types'

export type VideoPlayerProps = {
  url: string
  /** Where to start, in seconds. */
  timeOffset?: number
  /** Over everything, or else a card in a screen's layout that grows while it plays. */
  isFullScreen?: boolean
  /** The card's place and shape. */
  containerStyle?: StyleProp<ViewStyle>
  /** Called when a full-screen player has closed. */
  onHide?(): void
  /** Called once, after so many seconds have been watched; what was skipped does not count. */
  triggerTime?: number
  triggerEvent?(): void
  poster?: string
  hidePoster?: boolean
  /** The card's bar stands below it, where the film has words at its edge. */
  hasBarBelow?: boolean
  /** The card stays small until it is touched. */
  disableScale?: boolean
  forcePause?: boolean
  onPlayEnd?(): void
  onLoadSuccess?(load: VideoLoad): void
  /** Stands in place of the close button. */
  renderTopArea?(): ReactNode
  /** In full screen these follow each other. */
  seriesVideoUri?: string[]
  /** Called after each video and when the player closes, with whole seconds. */
  onPlayFinish?(duration: number, position: number, url: string): void
  isAdultStyle?: boolean
}
