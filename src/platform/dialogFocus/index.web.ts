import { useEffect, useRef } from 'react'
import type { View } from 'react-native'
import type { UseDialogFocus } from './types'

export const useDialogFocus: UseDialogFocus = () => {
  const dialog = useRef<View>(null)
  useEffect(() => {
    const node = dialog.current as unknown as HTMLElement | null
    const before = document.activeElement
    if (!node) return
    node.tabIndex = -1
    node.style.outline = 'none'
    node.focus({ preventScroll: true })
    return () => {
      if (before instanceof HTMLElement) before.focus({ preventScroll: true })
    }
  }, [])
  return dialog
}
