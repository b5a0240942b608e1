import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** The pack that brings trial lessons of its own. */
export const TRIAL_PACK = 2227

/** How much the learner has left of a product. */
export const artRecommendModel = createModel('artRecommend', { total: 0 })
  .requests({
    getRecommendStatus: (ids: number) =>
      $api
        .get<{ total: number }>('/s/my/products/left', { query: { ids, excludeExpired: 1 }, throttle: 600_000 })
        .into((_, left) => left),
  })
  .clearOn(learnerLeft)
