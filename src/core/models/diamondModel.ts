import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** `diamond` is the learner's balance, `diamonds` what one class earned. */
type Diamonds = { diamond?: number; diamonds?: number }

export const diamondModel = createModel('diamond', {} as Diamonds)
  .requests({
    getDiamonds: (useThrottle = true) =>
      $api.get<Diamonds>('/s/diamonds', { throttle: useThrottle ? 600_000 : 0 }).into((_, diamonds) => diamonds),
    getDiamondInRoom: (roomId: number) => $api.get<Diamonds>(`/s/diamonds/rooms/${roomId}`).into((_, diamonds) => diamonds),
  })
  .clearOn(learnerLeft)
