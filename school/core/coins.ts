import { CoinType } from '../../src/tablet/mall/ids'
import type { Learner } from './records'
import type { School } from './school'

type Entry = Omit<Learner['coinHistory'][number], 'id' | 'awardedTime'>

/** Coins come and go only together with a line in their history. */
export const bookCoins = (school: School, learner: Learner, entry: Entry) => {
  learner.coins += entry.type === CoinType.Gain ? entry.amount : -entry.amount
  learner.coinHistory.unshift({ ...entry, id: school.newId(), awardedTime: school.clock.now() })
}
