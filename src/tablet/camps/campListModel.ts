import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import type { Query } from '@/core/http/service'
import { createModel } from '@/core/model/createModel'

/** A camp that the learner takes part in. Times are Unix seconds. */
export type CampInfo = { id: number; type: number; beginAt: number; endAt: number }

export const campListModel = createModel('campList', [] as CampInfo[])
  .requests({
    getCampList: (query: Query = {}, useThrottle = true) =>
      $api
        .get<{ result: CampInfo[] }>('/s/camps/my', { query, throttle: useThrottle ? 300_000 : 0 })
        .into((_, { result = [] }) => result),
  })
  .clearOn(learnerLeft)
