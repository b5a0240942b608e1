import { appIdModel } from '@/core/models/appIdModel'
import { type OverlayHandle, showOverlay } from '../overlay'
import { AlertDialog, type AlertOptions } from './AlertDialog'

export { type AlertButton, type AlertOptions, AlertType } from './AlertDialog'

/** An open dialog. Its `sibling` takes it away at once; `isDestroy` tells whether it has closed by itself. */
export type AlertReturn = { isDestroy: boolean; sibling: OverlayHandle }

/**
 * The app's one dialog, for screens and for services without a screen. The learner's look decides how it is drawn, and it goes
 * with the learner, unless it `isOfApp`.
 */
export const Alert = {
  show: ({ isOfApp, ...options }: AlertOptions & { isOfApp?: boolean }): AlertReturn => {
    const onHide = () => {
      dialog.isDestroy = true
      dialog.sibling.destroy()
    }
    const dialog: AlertReturn = {
      isDestroy: false,
      sibling: showOverlay(<AlertDialog {...options} isAdultStyle={!appIdModel.get().isMultiSubjectUser} onHide={onHide} />, {
        isOfApp,
      }),
    }
    return dialog
  },
}
