import type { OnKeyboard } from './types'

export type { ShownKeyboard } from './types'

/** What a browser hides of its window beyond this is a keyboard, not a bar of its own. */
const leastHeight = 150

/** A browser does not tell of the keyboard, but of the part of the page that it leaves visible. */
export const onKeyboard: OnKeyboard = (listener) => {
  const visible = window.visualViewport
  if (!visible) return () => {}
  let isShown = false
  /** The page without a keyboard: some browsers make all of it lower, and others only what is visible. */
  let full = { width: 0, height: 0 }
  const look = () => {
    const field = document.activeElement
    const { innerWidth: width, innerHeight: height } = window
    if (width !== full.width || height > full.height) full = { width, height }
    const isCovered = full.height - visible.height * visible.scale > leastHeight
    if (isCovered && field instanceof HTMLElement && field.matches('input, textarea')) {
      isShown = true
      const { top: fieldTop, bottom: fieldBottom } = field.getBoundingClientRect()
      listener({ top: visible.offsetTop + visible.height, fieldTop, fieldBottom })
    } else if (isShown && !isCovered) {
      isShown = false
      listener()
    }
  }
  look()
  visible.addEventListener('resize', look)
  return () => visible.removeEventListener('resize', look)
}
