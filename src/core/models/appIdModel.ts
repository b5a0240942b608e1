import { learnerLeft } from '../account/tokenModel'
import { AppId } from '../constants/subjects'
import { createModel } from '../model/createModel'
import { STORAGE_HOME_LOOK, storage } from '../storage'

const adult = { appId: AppId.AdultEnglish, isMultiSubjectUser: false }

/** Which subject the home shows, and which of the two looks holds. Both stay after a logout. */
export const appIdModel = createModel('appId', adult)
  .actions({
    setAppInfo: (state, { appId }: { appId: AppId }) => {
      state.appId = appId
    },
    setMultiSubject: (state, isMultiSubjectUser: boolean) => {
      state.isMultiSubjectUser = isMultiSubjectUser
    },
  })
  .methods((look) => ({
    /** The next start opens the home as it is now, before the school has said who is learning. */
    remember: () => storage.save({ key: STORAGE_HOME_LOOK, data: look.get(), expires: null }),
    restore: async () => {
      const { appId, isMultiSubjectUser } = await storage.load<typeof adult>(STORAGE_HOME_LOOK).catch(() => look.get())
      look.setAppInfo({ appId })
      look.setMultiSubject(isMultiSubjectUser)
    },
  }))

learnerLeft.on(() => storage.remove(STORAGE_HOME_LOOK))
