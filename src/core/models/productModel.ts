import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'

type ProductsLeft = { total?: number }

/** What a learner has bought, where only that counts and not how much is left of a subject. */
export const productModel = createModel('product', {} as ProductsLeft)
  .requests({
    /** How many of these the learner has left, taken together. */
    getProductLeft: (ids: readonly number[], useThrottle = false) =>
      $api
        .get<ProductsLeft>('/s/my/products/left', {
          query: { ids: ids.join(',') },
          throttle: useThrottle ? 300_000 : 0,
          hideError: true,
        })
        .into((_, left) => left),

    /** Whoever has the privilege already is told so by a failure, "privilege.created". */
    activeProductPrivilege: (productId: number) => $api.post(`/s/my/products/${productId}/privilege`, { hideError: true }),
  })
  .clearOn(learnerLeft)
