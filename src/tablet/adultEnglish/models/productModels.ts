import { learnerLeft } from '@/core/account/tokenModel'
import { AppId } from '@/core/constants/subjects'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { ProductItem, ProductName } from '@/core/models/credits'

/** A lesson package, or a part of one. */
export type ProductRecord = ProductItem & {
  id: number
  productId?: number
  mainProductId?: number
  name: string
  productLangNames: ProductName[] | null
  lessonCount: number
  lessonCountUsed: number
  /** Held by booked classes. */
  lessonCountFrozen: number
  useLimitVip?: boolean
}
type ProductPage = { result: ProductRecord[]; total: number; page: number }

/** The packages that the learner has bought. */
export const productListModel = createModel('productList', {} as Partial<ProductPage>)
  .requests({
    getProductList: (page = 1, pageSize = 100, appIds = [AppId.English, AppId.Reading]) =>
      $api
        .get<ProductPage>('/s/my/products/main', { query: { page, pageSize, appIds: appIds.join(',') } })
        .into((_, reply) => reply),
  })
  .clearOn(learnerLeft)

export const productWithChildModel = createModel('productWithChild', null).requests({
  getProductWithChild: (id: number) =>
    $api.get<ProductRecord & { childStudentProducts?: ProductRecord[] }>(`/s/my/products/main/${id}/withChild`),
})
