import { useEffect } from 'react'
import { useNewest } from '../useNewest'
import type { UseScrollGrip } from './types'

// A browser scrolls by touch and by wheel. Dragging with the mouse and stepping with the arrow keys are added here.

/** Shorter movements of the mouse are clicks. */
const clickSlop = 5
/** So many times farther across than along, a finger moves something else, such as a list inside. */
const steepness = 1.25
/** How long a thrown content runs on, in ms at the speed it was let go with. */
const glideTime = 180
/** So many milliseconds without a scroll end a browser's glide. */
const glideEnd = 50
/** Fingers have numbers from 0. */
const mouseId = -1

/** A field, or a slider, needs the arrow keys and the mouse for itself. */
const ownUse = 'input, textarea, [role=slider]'

const arrows: Record<string, ['x' | 'y', 1 | -1]> = {
  ArrowLeft: ['x', -1],
  ArrowRight: ['x', 1],
  ArrowUp: ['y', -1],
  ArrowDown: ['y', 1],
}

export const useScrollGrip: UseScrollGrip = (scroll, grip, horizontal = false, scrollEnabled = true) => {
  const latest = useNewest(grip)

  useEffect(() => {
    const node = scroll.current?.getScrollableNode() as HTMLElement | undefined
    if (!node || !scrollEnabled) return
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
    const pulls = new Map<number, { at: number; across: number; time: number; speed: number; isMoving: boolean }>()
    const begin = (id: number, at: number, time: number, across = 0) => {
      pulls.set(id, { at, across, time, speed: 0, isMoving: false })
    }
    const move = (id: number, at: number, time: number, across = 0) => {
      const last = pulls.get(id)
      if (!last) return
      if (!last.isMoving) {
        if (Math.abs(across - last.across) > steepness * Math.abs(at - last.at)) return
        hold()
      }
      pulls.set(id, { at, across, time, speed: (last.at - at) / Math.max(time - last.time, 1), isMoving: true })
    }
    /** A browser's own glide would go on after any way that it is sent. Where nothing scrolls for a moment, it ends. */
    const endGlide = () => {
      node.style.overflow = 'hidden'
      const free = () => {
        node.style.overflow = ''
      }
      requestAnimationFrame(() => setTimeout(free, glideEnd))
    }
    /** It leaves at the speed of its last move, unless it has rested since. */
    const end = (id: number, now: number) => {
      const last = pulls.get(id)
      pulls.delete(id)
      if (!last?.isMoving) return
      const speed = now - last.time > 50 ? 0 : last.speed
      if (speed && id !== mouseId && latest.current.sendsOn) endGlide()
      latest.current.onRelease(speed)
      if (speed && id === mouseId) latest.current.onThrow?.(speed * glideTime)
    }

    const onFingers = (type: 'touchstart' | 'touchmove' | 'touchend', act: typeof move) =>
      on(
        type,
        ({ changedTouches, timeStamp }) => {
          for (const { identifier, clientX, clientY } of changedTouches) {
            const [at, across] = horizontal ? [clientX, clientY] : [clientY, clientX]
            act(identifier, at, timeStamp, across)
          }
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

    const isUsed = ({ target }: Event) => target !== node && (target as Element).matches(ownUse)
    on('keydown', (event) => {
      const arrow = arrows[event.key]
      if (arrow?.[0] !== axis || isUsed(event)) return
      event.preventDefault()
      latest.current.onStep(arrow[1])
    })

    let mouse: { from: number; start: number } | undefined
    on('pointerdown', (event) => {
      if (event.pointerType !== 'mouse' || event.button !== 0 || isUsed(event)) return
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
  }, [scroll, horizontal, scrollEnabled])

  return {}
}
