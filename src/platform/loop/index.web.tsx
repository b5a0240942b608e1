import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { LoopProps } from './types'

/** Moves its content over and over for as long as it is there. The browser does it alone, whatever the app is busy with. */
export const Loop = ({ duration, at, scale, x, y, turn, stretch, opacity, isSteady, style, children }: LoopProps) => {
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
        `scaleY(${stretch?.[index] ?? 1})`,
      ].join(' '),
    }))
    const moving = node.animate?.(frames, { duration, iterations: Infinity, easing: isSteady ? 'linear' : 'ease-in-out' })
    return () => moving?.cancel()
  }, [duration])
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  )
}
