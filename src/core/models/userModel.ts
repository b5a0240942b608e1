import { pickBy } from 'es-toolkit'
import { learnerLeft } from '../account/tokenModel'
import type { AppId } from '../constants/subjects'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** The learner as the school knows them. */
export type UserProfile = {
  id: number
  /** The server's clock when it answered, and how far the device's clock is ahead of it, in seconds. */
  timestamp: number
  timestampDiff: number
  /** The account's app generation; an account without one has a single subject. */
  appVersion: string
  /** `version`: an edition of the subject in which every unit is open. */
  userApps: Partial<Record<AppId, { level: number; vip: number; version?: string }>>
  /** English level; -1 is the starter course, 0 none yet. */
  level: number
  survey: unknown
  birthday: string
  nickname: string
  localNickname: string
  /** 2 is a girl. */
  gender: number
  headerSmall: string
  headerLarge: string
  registeredAt: number
  vip: number
  mobile: string
  areaCode: number
  countryId: number
  oneOnOne: unknown
  phonicsLevel: unknown
  locationId: unknown
  vacation: unknown
}

export type EditableProfile = Partial<Pick<UserProfile, 'nickname' | 'birthday' | 'gender' | 'localNickname'>>

export const userModel = createModel('user', {} as Partial<UserProfile>)
  .requests({
    getUserInfo: (useThrottle = false) =>
      $api
        .get<Omit<UserProfile, 'timestampDiff'>>('/s/user', { throttle: useThrottle ? 300_000 : 0 })
        .into((_, profile, { receivedAt }) => ({
          timestampDiff: profile.timestamp ? Math.floor(receivedAt / 1000) - profile.timestamp : 0,
          ...profile,
        })),

    updateInfo: (body: EditableProfile) =>
      $api.put('/s/user', { body }).into((user: Partial<UserProfile>) => {
        // What was not said stays.
        Object.assign(
          user,
          pickBy(body, (value) => value !== undefined),
        )
      }),

    updateAvatar: (headerSmall: string, headerLarge: string) =>
      $api.put('/s/user/avatar', { body: { headerSmall, headerLarge } }).into((user: Partial<UserProfile>) => {
        Object.assign(user, { headerSmall, headerLarge })
      }),
  })
  .clearOn(learnerLeft)

// The last reply is older than the change. So it is when nobody has heard whether the change arrived.
const { getUserInfo, updateInfo, updateAvatar } = userModel
for (const { succeeded, failed } of [updateInfo, updateAvatar]) {
  succeeded.on(getUserInfo.clearThrottle)
  failed.on(getUserInfo.clearThrottle)
}
