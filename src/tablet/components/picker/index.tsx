import { showOverlay } from '../overlay'
import { type PickerOptions, PickerView } from './PickerView'

export type { PickerData } from './columns'

/** Wheels that depend on one another, such as year, month and day, in a dialog above everything. */
export const Picker = {
  show: (options: PickerOptions) => {
    const dialog = showOverlay(<PickerView {...options} onHide={() => dialog.destroy()} />)
    return dialog
  },
}
