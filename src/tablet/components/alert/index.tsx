import { appIdModel } from '@/core/models/appIdModel'
import { type OpenOverlay, openOverlay } from '../overlay'
import { AlertDialog, type AlertOptions } from './AlertDialog'

export { type AlertButton, type AlertOptions, AlertType } from './AlertDialog'

export type AlertReturn = OpenOverlay

/**
 * The app's one dialog, for screens and for services without a screen. The learner's look decides how it is drawn, and it goes
 * with the learner, unless it `isOfApp`.
 */
export const Alert = {
  show: ({ isOfApp, ...options }: AlertOptions & { isOfApp?: boolean }): AlertReturn =>
    openOverlay((onHide) => <AlertDialog {...options} isAdultStyle={!appIdModel.get().isMultiSubjectUser} onHide={onHide} />, {
      isOfApp,
    }),
}
