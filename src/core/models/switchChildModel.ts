import type { TokenInfo } from '../account/passportModel'
import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import type { UserProfile } from './userModel'

export type ChildAccount = Pick<UserProfile, 'id' | 'nickname' | 'localNickname' | 'headerSmall' | 'birthday'>

/** The children of the family that is logged in. */
export const switchChildModel = createModel('switchChild', [] as ChildAccount[])
  .requests({
    getChildList: (useThrottle = true) =>
      $api.get<ChildAccount[]>('/s/user/sub/list', { throttle: useThrottle ? 300_000 : 0 }).into((_, children) => children),

    /** Answers with a login of the chosen child, which the caller takes over. */
    switchChild: (switchToUserId: number, app: string, appVersion: string, appSubVersion: string) =>
      $api.post<TokenInfo>('/s/user/sub/switch', { body: { switchToUserId, app, appVersion, appSubVersion } }),
  })
  .clearOn(learnerLeft)
