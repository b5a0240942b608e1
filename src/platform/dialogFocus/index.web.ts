import { useEffect, useRef } from 'react'
import type { View } from 'react-native'
import type { UseDialogFocus } from './types'

/** The newest stands last. While it is on screen, the keyboard reaches nothing behind it. */
const dialogs: HTMLElement[] = []
const isShown = (dialog: HTMLElement) => dialog.getClientRects().length > 0

if (typeof document !== 'undefined') {
  let isTabbing = false
  document.addEventListener('keydown', ({ key }) => {
    isTabbing = key === 'Tab'
  })
  document.addEventListener('focusin', ({ target }) => {
    const newest = isTabbing ? dialogs.findLast(isShown) : undefined
    if (newest && !newest.contains(target as Node)) newest.focus({ preventScroll: true })
  })
}

export const useDialogFocus: UseDialogFocus = () => {
  const dialog = useRef<View>(null)
  useEffect(() => {
    const node = dialog.current as unknown as HTMLElement | null
    const before = document.activeElement
    if (!node) return
    node.tabIndex = -1
    node.style.outline = 'none'
    // Without a name of its own a dialog is called like the button that has opened it.
    if (node.role === 'dialog' && !node.ariaLabel && before !== document.body) {
      node.ariaLabel = before?.ariaLabel || before?.textContent || null
    }
    dialogs.push(node)
    node.focus({ preventScroll: true })
    return () => {
      dialogs.splice(dialogs.indexOf(node), 1)
      // Whatever has opened in the meantime keeps the keyboard.
      if (before instanceof HTMLElement && document.activeElement === document.body) before.focus({ preventScroll: true })
    }
  }, [])
  return dialog
}
