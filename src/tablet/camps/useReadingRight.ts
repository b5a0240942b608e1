import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { membershipsModel } from '@/core/models/membershipsModel'
import { productSummaryModel } from '@/core/models/productSummaryModel'
import { useTexts } from '@/i18n'

export const loadReadingRights = () =>
  Promise.all([
    membershipsModel.getMembership(AppId.Reading),
    productSummaryModel.getProductSummary({ appId: AppId.Reading, seriesId: CourseSeriesId.Reading }),
  ])

/** Members take part in the reading camp, and whoever has credits for it. */
export const hasReadingRight = () => membershipsModel.isVip(AppId.Reading) || productSummaryModel.hasCredit(AppId.Reading)

export const useHasReadingRight = () => {
  membershipsModel.use()
  productSummaryModel.use()
  return hasReadingRight()
}

const day = 86_400

/** For how long, or how often, the learner may still read. */
export const useReadingLeft = () => {
  const t = useTexts()
  const { serverTime = 0, expiredAt, trialExpiredAt } = membershipsModel.use((memberships) => memberships[AppId.Reading]) ?? {}
  const credit = productSummaryModel.use((summaries) => summaries[AppId.Reading]?.left ?? 0)
  if (membershipsModel.isVip(AppId.Reading)) {
    const left = Math.ceil((Math.max(expiredAt ?? 0, trialExpiredAt ?? 0) - serverTime) / day)
    return `${t('readingCamp:vipLeft')}\u00A0${t(left > 1 ? 'readingCamp:leftDays' : 'readingCamp:leftDay', { left })}`
  }
  if (productSummaryModel.hasCredit(AppId.Reading)) return t('readingCamp:creditLeft', { credit })
  return membershipsModel.isVipFrozen(AppId.Reading) ? t('readingCamp:vipFrozen') : undefined
}
