/*
 * Keeps the learner's diamonds: the balance and what single classes earned come from separate
 * requests into one state. Either reply is merged over what is known, so neither wipes out the
 * other.
 */
import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** `diamond` is the learner's balance, `inRooms` what single classes earned. */
type Diamonds = { diamond?: number; inRooms?: Record<number, number> }

export const diamondModel = createModel('diamond', {} as Diamonds)
  .requests({
    getDiamonds: (useThrottle = true) =>
      $api
        .get<{ diamond?: number }>('/s/diamonds', { throttle: useThrottle ? 600_000 : 0 })
        .into((known: Diamonds, { diamond }) => ({ ...known, diamond })),
    // A reply without a number is kept as 0, not as unknown.
    getDiamondInRoom: (roomId: number) =>
      $api
        .get<{ diamonds?: number }>(`/s/diamonds/rooms/${roomId}`)
        .into((known: Diamonds, { diamonds = 0 }) => ({ ...known, inRooms: { ...known.inRooms, [roomId]: diamonds } })),
  })
  .clearOn(learnerLeft)
