// A browser makes less of a finger than a tablet does. What it leaves out is added here, for the whole page.

/** A small hand slips so far, in points, and still means the button. */
const slop = 30
/** The browser's own click has come by then. */
const clickTime = 60
/** One that comes even later, within this time, belongs to a press that was made up for it. */
const lateness = 400

/** Who lies on the glass for longer while another finger comes is a hand at rest. */
const restTime = 300

type Finger = { node: Element; x: number; y: number; since: number; isJoined?: boolean }
/** The fingers on the glass that may still press something. */
const fingers = new Map<number, Finger>()

/** A finger that has left a button, until the browser has clicked for it. `isPressed` once a press was made up for it. */
type Lift = { x: number; y: number; isPressed?: boolean }
const lifts = new Set<Lift>()

/** What lies under a finger may be drawn anew. Its touches then come from a node that has left the page, and nobody hears them. */
const passOn = ({ target, type, touches, changedTouches, targetTouches }: TouchEvent) => {
  if ((target as Node).isConnected) return
  const lists = { touches: [...touches], changedTouches: [...changedTouches], targetTouches: [...targetTouches] }
  document.dispatchEvent(new TouchEvent(type, { bubbles: true, cancelable: true, ...lists }))
}

/** A browser clicks only for a single finger that is short and still. */
const press = (button: Element, clientX: number, clientY: number) => {
  const lift: Lift = { x: clientX, y: clientY }
  lifts.add(lift)
  setTimeout(() => {
    if (!lifts.has(lift)) return
    setTimeout(() => lifts.delete(lift), lateness)
    if (!button.contains(document.elementFromPoint(clientX, clientY))) return
    lift.isPressed = true
    button.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, clientX, clientY }))
  }, clickTime)
}

if (typeof document !== 'undefined') {
  const on = <K extends keyof DocumentEventMap>(type: K, listener: (event: DocumentEventMap[K]) => void, passive = true) =>
    document.addEventListener(type, listener, { capture: true, passive })

  on('touchstart', ({ target, changedTouches, timeStamp: since }) => {
    for (const finger of fingers.values()) finger.isJoined = true
    for (const type of ['touchmove', 'touchend', 'touchcancel'] as const) (target as HTMLElement).addEventListener(type, passOn)
    for (const { identifier, clientX: x, clientY: y } of changedTouches)
      fingers.set(identifier, { node: target as Element, x, y, since })
  })
  // A finger that moves a list presses nothing in it.
  on('scroll', ({ target }) => {
    for (const [id, { node }] of fingers) if ((target as Node).contains(node)) fingers.delete(id)
  })
  on('touchcancel', ({ changedTouches }) => {
    for (const { identifier } of changedTouches) fingers.delete(identifier)
  })
  on('touchend', ({ changedTouches, timeStamp }) => {
    for (const { identifier, clientX: x, clientY: y } of changedTouches) {
      const finger = fingers.get(identifier)
      fingers.delete(identifier)
      const button = finger?.node.closest('[tabindex]')
      if (!finger || !button || Math.hypot(x - finger.x, y - finger.y) > slop) continue
      if (!finger.isJoined || timeStamp - finger.since < restTime) press(button, x, y)
    }
  })
  on('click', (event) => {
    if (!event.isTrusted) return
    // The other hand may have tapped elsewhere in the meantime, and its click is its own.
    const lift = [...lifts].findLast(({ x, y }) => Math.hypot(event.clientX - x, event.clientY - y) < 2 * slop)
    if (!lift) return
    lifts.delete(lift)
    if (lift.isPressed) event.stopImmediatePropagation()
  })
  // The menu of a long touch would end whatever the finger is doing. A field keeps its own, to paste something.
  const keepMenuAway = (event: MouseEvent) => {
    if (!fingers.size || (event.target as Element).matches('input, textarea')) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  on('contextmenu', keepMenuAway, false)
  // Safari enlarges a page for two fingers even if that forbids it.
  document.addEventListener('gesturestart', (event) => event.preventDefault())
}
