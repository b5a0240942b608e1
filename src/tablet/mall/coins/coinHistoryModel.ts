import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { AwardType, CoinType } from '../ids'
import type { Page } from '../orders/orderModels'

/** Coins that came or went. */
export type CoinRecord = {
  id: number
  amount: number
  type: CoinType
  awardType: AwardType
  /** In Unix seconds. */
  awardedTime?: number
  taskId?: number
  courseName?: string
  courseNameEn?: string
  courseNameTr?: string
  lessonName?: string
  giftId?: number
  giftName?: string
  remark?: string
}

export const coinHistoryModel = createModel('coinHistory', {} as Page<CoinRecord>)
  .requests({
    getCoinHistory: (page: number, pageSize: number) =>
      $api
        .get<Page<CoinRecord>>('/s/zcoins/coins/detail', { query: { page, pageSize }, hideError: true })
        .into((_, history) => history),
  })
  .clearOn(learnerLeft)
