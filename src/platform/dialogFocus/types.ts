import type { RefObject } from 'react'
import type { View } from 'react-native'

/** For a dialog's outermost view: while it stands, the keyboard works in it; afterwards where it was before. */
export type UseDialogFocus = () => RefObject<View | null>
