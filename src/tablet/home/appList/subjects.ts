import { APP_LIST, type AppId } from '@/core/constants/subjects'
import type { UserProfile } from '@/core/models/userModel'
import { isMultiSubject } from '@/core/utils'

/** The subjects that a country's list offers and that may be shown, in the country's order. */
export const getOfferedSubjects = (appIds: AppId[]) =>
  appIds.flatMap((appId) => APP_LIST.filter((app) => app.appId === appId && app.visible))

/** Where a learner starts who has not chosen yet: with the first of their own subjects, by its id. */
export const getDefaultSubject = (offered: AppId[], { userApps, appVersion }: Partial<UserProfile>) => {
  const own = isMultiSubject(appVersion) ? Object.keys(userApps ?? {}).map(Number) : []
  return own.sort((a, b) => a - b).find((appId) => offered.includes(appId)) ?? offered[0]
}
