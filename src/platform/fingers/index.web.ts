// A browser makes less of a finger than a tablet does. What it leaves out is added here, for the whole page.

/** A small hand slips so far, in points, and still means the button. */
const slop = 30
/** The browser's own click has come by then. */
const clickTime = 60
/** One that comes later than ours, within this time, is the same press. */
const lateness = 400

const touched = new Map<number, { node: Element; x: number; y: number }>()
let clickedAt = 0
let pressedAt = -lateness

/** What lies under a finger may be drawn anew. Its touches then come from a node that has left the page, and nobody hears them. */
const passOn = ({ target, type, touches, changedTouches, targetTouches }: TouchEvent) => {
  if ((target as Node).isConnected) return
  const lists = { touches: [...touches], changedTouches: [...changedTouches], targetTouches: [...targetTouches] }
  document.dispatchEvent(new TouchEvent(type, { bubbles: true, cancelable: true, ...lists }))
}

/** A browser clicks only for a single finger that is short and still. */
const press = (button: HTMLElement, x: number, y: number) => {
  const liftedAt = performance.now()
  setTimeout(() => {
    if (clickedAt >= liftedAt || !button.contains(document.elementFromPoint(x, y))) return
    button.click()
    pressedAt = performance.now()
  }, clickTime)
}

if (typeof document !== 'undefined') {
  const on = <K extends keyof DocumentEventMap>(type: K, listener: (event: DocumentEventMap[K]) => void, passive = true) =>
    document.addEventListener(type, listener, { capture: true, passive })

  on('touchstart', ({ target, changedTouches }) => {
    for (const type of ['touchmove', 'touchend', 'touchcancel'] as const) (target as HTMLElement).addEventListener(type, passOn)
    for (const { identifier, clientX: x, clientY: y } of changedTouches)
      touched.set(identifier, { node: target as Element, x, y })
  })
  // It moves a list, and presses nothing.
  on('scroll', () => touched.clear())
  on('touchend', ({ changedTouches }) => {
    for (const { identifier, clientX: x, clientY: y } of changedTouches) {
      const touch = touched.get(identifier)
      touched.delete(identifier)
      const button = touch?.node.closest<HTMLElement>('[tabindex]')
      if (touch && button && Math.hypot(x - touch.x, y - touch.y) <= slop) press(button, x, y)
    }
  })
  on('click', (event) => {
    clickedAt = performance.now()
    if (event.isTrusted && clickedAt - pressedAt < lateness) event.stopImmediatePropagation()
  })
  // The menu of a long touch would end whatever the finger is doing. A field keeps its own, to paste something.
  const keepMenuAway = (event: MouseEvent) => {
    if (!touched.size || (event.target as Element).matches('input, textarea')) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  on('contextmenu', keepMenuAway, false)
}
