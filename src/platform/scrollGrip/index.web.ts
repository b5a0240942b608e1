import { useEffect } from 'react'
import { useNewest } from '../useNewest'
import type { UseScrollGrip } from './types'

// A browser scrolls by touch and by wheel. Dragging with the mouse and stepping with the arrow keys are added here.

/** Shorter movements of the mouse are clicks. */
const clickSlop = 5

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
    /** Where the finger or the mouse is that pulls. */
    let hand = { at: 0, time: 0, speed: 0 }
    const follow = (at: number, time: number) => {
      hand = { at, time, speed: (hand.at - at) / Math.max(time - hand.time, 1) }
    }
    /** It leaves at the speed of its last move, unless it has rested since. */
    const letGo = ({ timeStamp }: Event) => latest.current.onRelease(timeStamp - hand.time > 50 ? 0 : hand.speed)

    const followFinger = ({ changedTouches: [finger], timeStamp }: TouchEvent) => {
      if (finger) follow(finger[horizontal ? 'clientX' : 'clientY'], timeStamp)
    }
    on(
      'touchstart',
      (event) => {
        followFinger(event)
        hold()
      },
      { passive: true },
    )
    on('touchmove', followFinger, { passive: true })
    on('touchend', (event) => {
      const isHeld = [...event.touches].some(({ target }) => node.contains(target as Node))
      if (!isHeld) letGo(event)
    })
    on('touchcancel', release)
    on('wheel', push, { passive: true })

    on('keydown', (event) => {
      const arrow = arrows[event.key]
      if (arrow?.[0] !== axis) return
      event.preventDefault()
      latest.current.onStep(arrow[1])
    })

    let mouse: { from: number; start: number; isDragging: boolean } | undefined
    on('pointerdown', (event) => {
      if (event.pointerType !== 'mouse' || event.button !== 0) return
      mouse = { from: event[axis], start: node[side], isDragging: false }
      follow(event[axis], event.timeStamp)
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
      follow(event[axis], event.timeStamp)
      node[side] = mouse.start + mouse.from - event[axis]
    })
    const endDrag = (event: PointerEvent) => {
      if (mouse?.isDragging) letGo(event)
      mouse = undefined
    }
    on('pointerup', endDrag)
    on('pointercancel', endDrag)
    return () => stop.abort()
  }, [scroll, horizontal])

  return {}
}
