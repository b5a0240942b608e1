import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** The coins that tasks earn and the mall takes. */
export const coinModel = createModel('coin', {} as { totalLeft?: number })
  .requests({
    // The path is the school's own spelling.
    getCoins: () => $api.get<{ totalLeft: number }>('/s/zcoins/conis', { hideError: true }).into((_, coins) => coins),
  })
  .clearOn(learnerLeft)
