import { learnerLeft } from '../account/tokenModel'
import type { AppId } from '../constants/subjects'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** A learner's right to a subject. Times are Unix seconds; the school says null for one that was never granted. */
export type Membership = {
  /** The server's clock when it answered. */
  serverTime: number
  expiredAt: number | null
  trialExpiredAt: number | null
  status: number
}

const frozen = 1

/** Memberships by subject. The questions at the end serve a screen too: `membershipsModel.use(() => membershipsModel.isVip(appId))`. */
export const membershipsModel = createModel('memberships', {} as Partial<Record<AppId, Membership>>)
  .requests({
    getMembership: (appId: AppId) =>
      $api
        .get<Membership>('/s/memberships', { query: { appId }, hideError: true })
        .into((memberships: Partial<Record<AppId, Membership>>, membership) => {
          memberships[appId] = membership
        }),
  })
  .methods(({ get }) => {
    const read = (appId: AppId) => {
      const { serverTime = 0, expiredAt, trialExpiredAt, status } = get()[appId] ?? {}
      const isFrozen = status === frozen
      const isFormal = !isFrozen && serverTime < (expiredAt ?? 0)
      const isTrial = !isFrozen && serverTime < (trialExpiredAt ?? 0)
      return { serverTime, expiredAt, trialExpiredAt, isFrozen, isFormal, isTrial }
    }
    return {
      isVipFrozen: (appId: AppId) => read(appId).isFrozen,
      isVip: (appId: AppId) => read(appId).isFormal || read(appId).isTrial,
      isFormalVip: (appId: AppId) => {
        const { isFormal, expiredAt, trialExpiredAt } = read(appId)
        return isFormal && trialExpiredAt !== expiredAt
      },
      isTrialVip: (appId: AppId) => read(appId).isTrial,
      /** Never had any. A subject that was not asked for yet is not new. */
      isNewUser: (appId: AppId) => {
        const { serverTime, expiredAt, trialExpiredAt } = read(appId)
        return serverTime > 0 && !expiredAt && !trialExpiredAt
      },
    }
  })
  .clearOn(learnerLeft)
