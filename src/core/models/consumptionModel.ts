/*
 * Loads one page of the learner's spent credits for English through a GraphQL query and keeps it
 * under `consumptions`. A new reply takes the place of the page before, so a list that grows while
 * scrolling has to gather its pages elsewhere. The page goes when the learner leaves.
 */
import { learnerLeft } from '../account/tokenModel'
import type { CourseSeriesId } from '../constants/courses'
import { AppId } from '../constants/subjects'
import { $api, graphql } from '../http'
import { createModel } from '../model/createModel'
import type { ProductName } from './credits'

type Named = { name: string; nameEn: string }

/** Credits that were spent, mostly on a class. Times are Unix seconds. */
export type Consumption = {
  /** 0 for credits that went without a class. */
  appointmentId: number
  createdAt: number
  scheduleBeginAt: number
  lessonCount: number
  productName: string
  statusText: string
  productLangNames: ProductName[]
  lesson: Named | null
  course: Named | null
  appointment: {
    id: number
    beginAt: number
    roomTypeV2: { id: number } | null
    course: { id: number; seriesId: CourseSeriesId }
  } | null
}
export type ConsumptionPage = { total: number; page: number; pageSize: number; result: Consumption[] }

/**
 * The fields are picked here and typed by hand in `Consumption`, so the two have to change
 * together: a field dropped here would be undefined at run time while its type still promises a
 * value.
 */
const consumptions = `query consumptions(
  $page: Int, $pageSize: Int, $includeCancelled: Int, $includeLegacy: Int, $appIds: String
) {
  consumptions(
    page: $page, pageSize: $pageSize, includeCancelled: $includeCancelled, includeLegacy: $includeLegacy, appIds: $appIds
  ) {
    total page pageSize
    result {
      appointmentId createdAt scheduleBeginAt lessonCount productName statusText
      productLangNames { lang name }
      lesson { name nameEn }
      course { name nameEn }
      appointment { id beginAt roomTypeV2 { id } course { id seriesId } }
    }
  }
}`

/** The page of spent credits that was asked for last. */
export const consumptionModel = createModel('consumption', {} as { consumptions?: ConsumptionPage })
  .requests({
    // The query declares its switches as Int and the subjects as String, so false is sent as 0 and
    // the subject's id as text.
    getConsumption: (page: number, pageSize: number, includeCancelled = false) =>
      $api
        .get<{ consumptions: ConsumptionPage }>('/s/graphql', {
          query: graphql(consumptions, {
            page,
            pageSize,
            includeCancelled: includeCancelled ? 1 : 0,
            includeLegacy: 0,
            appIds: String(AppId.English),
          }),
        })
        .into((_, reply) => reply),
  })
  .clearOn(learnerLeft)
