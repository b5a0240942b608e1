import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { LoopProps } from './types'

/** Moves its content over and over for as long as it is there. The browser does it alone, whatever the app is busy with. */
export const Loop = ({ duration, delay, isSteady, isSlowing, at, style, children, ...way }: LoopProps) => {
  const { scale, x, y, turn, squeeze, stretch, opacity } = way
  const view = useRef<View>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a loop keeps its way
  useEffect(() => {
    const node = view.current as unknown as HTMLElement
    const end = at.at(-1) ?? 1
    const frames = at.map((point, index) => ({
      offset: point / end,
      ...(opacity && { opacity: opacity[index] }),
      transform: [
        `translate(${x?.[index] ?? 0}px, ${y?.[index] ?? 0}px)`,
        `rotate(${turn?.[index] ?? 0}deg)`,
        `scale(${scale?.[index] ?? 1})`,
        `scale(${squeeze?.[index] ?? 1}, ${stretch?.[index] ?? 1})`,
      ].join(' '),
    }))
    const easing = isSteady ? 'linear' : isSlowing ? 'cubic-bezier(0.33, 0.67, 0.67, 1)' : 'ease-in-out'
    const moving = node.animate?.(frames, { duration, delay, iterations: Infinity, easing })
    if (!moving) return
    // Below another screen it would keep the browser drawing. Seen again, it is where it would have come to.
    const begun = document.timeline.currentTime
    const watching = new IntersectionObserver((changes) => {
      if (changes.at(-1)?.isIntersecting) moving.startTime = begun
      else moving.pause()
    })
    // Some loops begin out of sight, so the room counts in which they move.
    if (node.parentElement) watching.observe(node.parentElement)
    return () => {
      watching.disconnect()
      moving.cancel()
    }
  }, [duration])
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  )
}
