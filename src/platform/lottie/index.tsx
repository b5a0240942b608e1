import Player from 'lottie-react-native'
import { type ComponentProps, useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { LottiePlayerProps } from './types'

export type { LottieDocument, LottiePlayerHandle, LottiePlayerProps } from './types'

/** Plays an animation document, which fills its parent. */
export const LottiePlayer = ({ ref, source, loop = false, onAnimationFinish, ...props }: LottiePlayerProps) => {
  const player = useRef<Player>(null)
  useImperativeHandle(ref, () => ({
    play: (start, end) => player.current?.play(start, end),
    reset: () => player.current?.reset(),
  }))
  return (
    <Player
      {...props}
      loop={loop}
      ref={player}
      source={source as ComponentProps<typeof Player>['source']}
      resizeMode="cover"
      enableMergePathsAndroidForKitKatAndAbove
      style={StyleSheet.absoluteFill}
      onAnimationFinish={(isCancelled) => !isCancelled && onAnimationFinish?.()}
    />
  )
}
