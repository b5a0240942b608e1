import type { UseScrollGrip } from './types'

export const useScrollGrip: UseScrollGrip = (_, { onHold, onRelease }) => ({
  onScrollBeginDrag: () => onHold(),
  onScrollEndDrag: () => onRelease(),
})
