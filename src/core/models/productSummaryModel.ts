import { learnerLeft } from '../account/tokenModel'
import type { CourseSeriesId } from '../constants/courses'
import { CONSUME_PAGE_SIZE } from '../constants/credits'
import { AppId } from '../constants/subjects'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import { consumptionModel } from './consumptionModel'
import { getConsumptionBusinessEntityIds } from './credits'

export type ProductSummary = {
  left: number
  /** Held by booked classes. */
  frozen: number
  used: number
  /** The part of `left` that came as a trial. */
  trialLeft: number
}

export type ProductSummaryQuery = {
  /** The answer is kept under this one, also when several subjects are asked for. */
  appId: AppId
  appIds?: AppId[]
  seriesId?: CourseSeriesId
  roomType?: number
  beginAt?: number
  lessonId?: number
  trial?: boolean
  businessEntityId?: number[]
}

type Summaries = Partial<Record<AppId, ProductSummary>>

/** The learner's lesson credits, by subject. */
export const productSummaryModel = createModel('productSummary', {} as Summaries)
  .requests({
    getProductSummary: ({ appId, appIds = [appId], trial, businessEntityId, ...rest }: ProductSummaryQuery) =>
      $api
        .get<ProductSummary>('/s/my/products/summary', {
          query: {
            appIds: appIds.join(','),
            seriesId: rest.seriesId || null,
            roomType: rest.roomType || null,
            beginAt: rest.beginAt || null,
            lessonId: rest.lessonId || null,
            isTrial: trial === undefined ? null : Number(trial),
            businessEntityId: businessEntityId?.join(','),
          },
        })
        .into((summaries: Summaries, summary) => {
          summaries[appId] = summary
        }),
  })
  .methods(({ get, getProductSummary }) => {
    const read = (appId: AppId) => ({ left: 0, frozen: 0, trialLeft: 0, ...get()[appId] })
    const getTotalProductSummary = () => {
      const appIds = [AppId.English, AppId.Reading]
      return getProductSummary({
        appId: AppId.English,
        appIds,
        businessEntityId: getConsumptionBusinessEntityIds(appIds),
      })
    }
    return {
      /** All credits for English, whoever sold them. */
      getTotalProductSummary,
      getConsumeInfo: () => {
        getTotalProductSummary()
        consumptionModel.getConsumption(1, CONSUME_PAGE_SIZE)
      },

      hasCredit: (appId: AppId) => read(appId).left + read(appId).frozen > 0,
      hasFormalCredit: (appId: AppId) => read(appId).left - read(appId).trialLeft > 0,
      hasTrialCredit: (appId: AppId) => read(appId).trialLeft > 0,
    }
  })
  .clearOn(learnerLeft)
