import type { PressableProps } from 'react-native'

export type HitRoomProps = { room: NonNullable<PressableProps['hitSlop']> }
