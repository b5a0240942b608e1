import { useRef } from 'react'
import type { View } from 'react-native'
import type { UseDialogFocus } from './types'

/** A tablet's screen reader finds a dialog by itself. */
export const useDialogFocus: UseDialogFocus = () => useRef<View>(null)
