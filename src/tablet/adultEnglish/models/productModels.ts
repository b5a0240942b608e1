import { chunk, uniq } from 'es-toolkit'
import { learnerLeft } from '@/core/account/tokenModel'
import { AppId } from '@/core/constants/subjects'
import { $api, $staticApi } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { ProductItem, ProductName } from '@/core/models/credits'
import type { UserProfile } from '@/core/models/userModel'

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
  /** The only one of a family who may use it. */
  exclusiveForStudentId?: number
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

export type Student = Pick<UserProfile, 'id' | 'nickname' | 'headerSmall'>
/** The school tells of so many students at once. */
const batchSize = 50

/** For whom packages are kept. */
export const studentListModel = createModel('studentList', [] as Student[])
  .requests({
    getStudentList: (ids: number[]) =>
      $api.get<Student[]>('/s/students/list', { query: { ids: ids.join(',') } }).into((_, students) => students),
  })
  .actions({ keep: (_, students: Student[]) => students })
  .methods(({ getStudentList, keep }) => ({
    getStudentListInBatch: async (ids: number[]) => {
      const students: Student[] = []
      for (const batch of chunk(uniq(ids), batchSize)) students.push(...(await getStudentList(batch)).response)
      keep(students)
      return students
    },
  }))
  .clearOn(learnerLeft)

/** By language. */
type Addresses = Record<string, string>
/** What the school sells on its web site, the pages on which it is paid, and the pictures behind them. */
export type ProductBilling = {
  products: { isTrial: boolean; paymentUrl: Addresses }[]
  bgImg: Addresses
  padBgImg: Addresses
  pcBgImg: Addresses
  trialProductIds: number[]
}
const nothing: ProductBilling = { products: [], bgImg: {}, padBgImg: {}, pcBgImg: {}, trialProductIds: [] }

export const productBillingModel = createModel('productBilling', nothing).requests({
  getProduct: () =>
    $staticApi
      .get<ProductBilling>('/product/product-billing.json', { query: { timestamp: Math.floor(Date.now() / 1000) } })
      .into((_, billing) => billing),
})
