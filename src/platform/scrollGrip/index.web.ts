import { useEffect } from 'react'
import { useNewest } from '../useNewest'
import type { UseScrollGrip } from './types'

// A browser scrolls by touch and by wheel. Dragging with the mouse and stepping with the arrow keys are added here.

/** Shorter movements of the mouse are clicks. */
const clickSlop = 5
/** How long a thrown content runs on, in ms at the speed it was let go with. */
const glideTime = 180

const arrows: Record<string, ['x' | 'y', 1 | -1]> = {
  ArrowLeft: ['x', -1],
  ArrowRight: ['x', 1],
  ArrowUp: ['y', -1],
  ArrowDown: ['y', 1],
}

export const useScrollGrip: UseScrollGrip = (scroll, grip, horizontal = false) => {
  const latest = useNewest(grip)

  useEffect(() => {
    const node = scroll.current?.getScrollableNode() as HTMLElement | undefined
    if (!node) return
    const axis = horizontal ? 'x' : 'y'
    const side = horizontal ? 'scrollLeft' : 'scrollTop'
    const stop = new AbortController()
    const on = <K extends keyof HTMLElementEventMap>(
      type: K,
      listener: (event: HTMLElementEventMap[K]) => void,
      options?: AddEventListenerOptions,
    ) => node.addEventListener(type, listener, { signal: stop.signal, ...options })

    const hold = () => latest.current.onHold()
    const release = () => latest.current.onRelease()
    const push = () => {
      hold()
      release()
    }
    let finger = { at: 0, time: 0, speed: 0 }
    const follow = ({ touches: [touch], timeStamp: time }: TouchEvent) => {
      const at = touch?.[horizontal ? 'clientX' : 'clientY'] ?? 0
      finger = { at, time, speed: (finger.at - at) / Math.max(time - finger.time, 1) }
    }
    on(
      'touchstart',
      (event) => {
        follow(event)
        hold()
      },
      { passive: true },
    )
    on('touchmove', follow, { passive: true })
    on('touchend', ({ touches, timeStamp }) => {
      // Another finger still holds it.
      if (touches.length) return
      latest.current.onRelease(0, timeStamp - finger.time > 50 ? 0 : finger.speed)
    })
    on('touchcancel', release)
    on('wheel', push, { passive: true })

    on('keydown', (event) => {
      const arrow = arrows[event.key]
      if (arrow?.[0] !== axis) return
      event.preventDefault()
      latest.current.onStep(arrow[1])
    })

    let mouse: { from: number; start: number; last: number; time: number; speed: number; isDragging: boolean } | undefined
    node.style.userSelect = 'none'
    on('dragstart', (event) => event.preventDefault())
    on('pointerdown', (event) => {
      if (event.pointerType !== 'mouse' || event.button !== 0) return
      mouse = { from: event[axis], start: node[side], last: event[axis], time: event.timeStamp, speed: 0, isDragging: false }
    })
    on('pointermove', (event) => {
      if (!event.buttons) mouse = undefined
      if (!mouse) return
      if (!mouse.isDragging) {
        if (Math.abs(event[axis] - mouse.from) < clickSlop) return
        mouse.isDragging = true
        // The content takes the rest of this press, so that nothing in it is clicked.
        node.setPointerCapture(event.pointerId)
        hold()
      }
      const time = Math.max(event.timeStamp - mouse.time, 1)
      mouse.speed = (mouse.last - event[axis]) / time
      mouse.last = event[axis]
      mouse.time = event.timeStamp
      node[side] = mouse.start + mouse.from - event[axis]
    })
    const letGo = (event: PointerEvent) => {
      const isResting = !mouse || event.timeStamp - mouse.time > 50
      if (mouse?.isDragging) latest.current.onRelease(isResting ? 0 : mouse.speed * glideTime)
      mouse = undefined
    }
    on('pointerup', letGo)
    on('pointercancel', letGo)
    return () => stop.abort()
  }, [scroll, horizontal])

  return {}
}
