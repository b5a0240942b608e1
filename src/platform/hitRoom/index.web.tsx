import { View } from 'react-native'
import type { HitRoomProps } from './types'

/** The room around a small button where a press counts as well. A browser knows only what lies in the page. */
export const HitRoom = ({ room }: HitRoomProps) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof room === 'number' ? { top: room, right: room, bottom: room, left: room } : room
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />
}
