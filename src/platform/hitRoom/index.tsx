import type { HitRoomProps } from './types'

/** On a tablet a press beside a small button counts by itself. */
export const HitRoom = (_: HitRoomProps) => null
