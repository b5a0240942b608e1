import type { AnimationItem } from 'lottie-web'
import { useEffect, useImperativeHandle, useRef } from 'react'
import { useNewest } from '../useNewest'
import type { LottiePlayerProps } from './types'

export type { LottieDocument, LottiePlayerHandle, LottiePlayerProps } from './types'

/** The player comes with the first animation. Its light form runs no code that a document may contain. */
const openPlayer = async (container: HTMLElement, source: object) => {
  const { default: lottie } = await import('lottie-web/build/player/lottie_light')
  return lottie.loadAnimation({
    container,
    renderer: 'svg',
    // The player writes into the document that it plays.
    animationData: structuredClone(source),
    autoplay: false,
    loop: false,
    rendererSettings: { preserveAspectRatio: 'xMidYMid slice' },
  })
}

export const LottiePlayer = ({ ref, source, autoPlay = false, loop = false, onAnimationFinish }: LottiePlayerProps) => {
  const box = useRef<HTMLDivElement>(null)
  // Whatever is asked of the player before it has come waits for it.
  const player = useRef<Promise<AnimationItem>>(undefined)
  const finish = useNewest(onAnimationFinish)

  useEffect(() => {
    if (!box.current) return
    const opened = openPlayer(box.current, source)
    player.current = opened
    opened.then((animation) => animation.addEventListener('complete', () => finish.current?.()))
    return () => {
      opened.then((animation) => animation.destroy())
    }
  }, [source])
  // biome-ignore lint/correctness/useExhaustiveDependencies: another document begins in the same way
  useEffect(() => {
    player.current?.then((animation) => animation.setLoop(loop))
  }, [loop, source])

  const play = (start?: number, end?: number) => {
    player.current?.then((animation) => {
      if (start !== undefined && end !== undefined) return animation.playSegments([start, end], true)
      animation.resetSegments(true)
      animation.goToAndPlay(0, true)
    })
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: another document begins in the same way
  useEffect(() => {
    if (autoPlay) play()
  }, [autoPlay, source])
  useImperativeHandle(ref, () => ({
    play,
    reset: () => {
      player.current?.then((animation) => {
        animation.resetSegments(true)
        animation.goToAndStop(0, true)
      })
    },
  }))
  return <div ref={box} style={{ position: 'absolute', inset: 0 }} />
}
