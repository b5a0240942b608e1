import { AppId } from '../constants/subjects'
import { createModel } from '../model/createModel'

/** Which subject the home shows, and which of the two looks holds. Both stay after a logout. */
export const appIdModel = createModel('appId', { appId: AppId.AdultEnglish, isMultiSubjectUser: false }).actions({
  setAppInfo: (state, { appId }: { appId: AppId }) => {
    state.appId = appId
  },
  toggleMultiSubject: (state, isMultiSubjectUser: boolean) => {
    state.isMultiSubjectUser = isMultiSubjectUser
  },
})
