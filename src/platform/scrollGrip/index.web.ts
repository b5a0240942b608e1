import { useEffect } from 'react'
import { useNewest } from '../useNewest'
import type { UseScrollGrip } from './types'

// A browser scrolls by touch and by wheel. Dragging with the mouse and stepping with the arrow keys are added here.

/** Shorter movements of the mouse are clicks. */
const clickSlop = 5
/** How long a thrown content runs on, in ms at the speed it was let go with. */
const glideTime = 180
/** Fingers have numbers from 0. */
const mouseId = -1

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
    /** How each finger moves, by its number, and the mouse. One that only rests or taps pulls nothing. */
    const pulls = new Map<number, { at: number; time: number; speed: number; isMoving: boolean }>()
    const begin = (id: number, at: number, time: number) => pulls.set(id, { at, time, speed: 0, isMoving: false })
    const move = (id: number, at: number, time: number) => {
      const last = pulls.get(id)
      if (!last) return
      if (!last.isMoving) hold()
      pulls.set(id, { at, time, speed: (last.at - at) / Math.max(time - last.time, 1), isMoving: true })
    }
    /** It leaves at the speed of its last move, unless it has rested since. */
    const end = (id: number, now: number) => {
      const last = pulls.get(id)
      pulls.delete(id)
      if (!last?.isMoving) return
      const speed = now - last.time > 50 ? 0 : last.speed
      latest.current.onRelease(speed)
      if (speed && id === mouseId) latest.current.onThrow?.(speed * glideTime)
    }

    const onFingers = (type: 'touchstart' | 'touchmove' | 'touchend', act: typeof move) =>
      on(
        type,
        ({ changedTouches, timeStamp }) => {
          for (const { identifier, clientX, clientY } of changedTouches)
            act(identifier, horizontal ? clientX : clientY, timeStamp)
        },
        { passive: true },
      )
    onFingers('touchstart', begin)
    onFingers('touchmove', move)
    onFingers('touchend', (id, _, now) => end(id, now))
    on('touchcancel', () => {
      pulls.clear()
      release()
    })
    on('wheel', push, { passive: true })

    on('keydown', (event) => {
      const arrow = arrows[event.key]
      if (arrow?.[0] !== axis) return
      event.preventDefault()
      latest.current.onStep(arrow[1])
    })

    let mouse: { from: number; start: number } | undefined
    on('pointerdown', (event) => {
      if (event.pointerType !== 'mouse' || event.button !== 0) return
      mouse = { from: event[axis], start: node[side] }
      begin(mouseId, event[axis], event.timeStamp)
    })
    on('pointermove', (event) => {
      if (!event.buttons) mouse = undefined
      if (!mouse) return
      if (!pulls.get(mouseId)?.isMoving) {
        if (Math.abs(event[axis] - mouse.from) < clickSlop) return
        // The content takes the rest of this press, so that nothing in it is clicked.
        node.setPointerCapture(event.pointerId)
      }
      move(mouseId, event[axis], event.timeStamp)
      node[side] = mouse.start + mouse.from - event[axis]
    })
    const letGo = ({ timeStamp }: PointerEvent) => {
      end(mouseId, timeStamp)
      mouse = undefined
    }
    on('pointerup', letGo)
    on('pointercancel', letGo)
    return () => stop.abort()
  }, [scroll, horizontal])

  return {}
}
