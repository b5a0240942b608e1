import { useEffect, useState } from 'react'
import { productModel } from '@/core/models/productModel'

/** Whether a learner has none of these products, or has used them up. Nobody is told so before the school has said it. */
export const useHasNoneLeft = (productIds: readonly number[]) => {
  const [hasNoneLeft, setHasNoneLeft] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the products of a page are always the same
  useEffect(() => {
    productModel.getProductLeft(productIds).then(
      ({ response }) => setHasNoneLeft(!(response.total && response.total > 0)),
      () => {},
    )
  }, [])
  return hasNoneLeft
}
