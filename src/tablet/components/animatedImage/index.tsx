import { memo, useEffect, useRef, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useNewest } from '@/platform/useNewest'
import { Frames } from '../picture/Frames'

/** The frames of an animation and their timing, in milliseconds. */
export type ImageInfo = {
  imageList: number[]
  duration?: number
  /** How long it rests after each cycle. With a rest it always goes on. */
  spaceTime?: number
  isLoop?: boolean
}

type AnimatedImageProps = {
  imageInfo: ImageInfo
  /** Comes before the animation's own. */
  isLoop?: boolean
  style?: StyleProp<ViewStyle>
  /** At the end of every cycle. */
  lastImageEvent?(): void
  /** When an animation that does not go on has faded away. Its owner then removes it or hands it new frames. */
  finishedEvent?(): void
}

export const AnimatedImage = memo(({ imageInfo, isLoop, style, lastImageEvent, finishedEvent }: AnimatedImageProps) => {
  const { imageList, duration, spaceTime } = imageInfo
  const [frame, setFrame] = useState(0)
  const opacity = useRef(new Animated.Value(1)).current
  const latest = useNewest({ lastImageEvent, finishedEvent })

  // biome-ignore lint/correctness/useExhaustiveDependencies: only new frames start it anew
  useEffect(() => {
    opacity.setValue(1)
    setFrame(0)
    if (!imageList.length) return
    const goesOn = isLoop ?? imageInfo.isLoop
    let next = 0
    let restingUntil = 0
    const timer = setInterval(() => {
      if (Date.now() < restingUntil) return
      next = (next + 1) % imageList.length
      setFrame(next)
      if (next) return
      latest.current.lastImageEvent?.()
      if (spaceTime) {
        restingUntil = Date.now() + spaceTime
      } else if (!goesOn) {
        clearInterval(timer)
        opacity.setValue(1)
        Animated.timing(opacity, { toValue: 0, duration: 250, useNativeDriver: true }).start(() =>
          latest.current.finishedEvent?.(),
        )
      }
    }, duration || 100)
    return () => clearInterval(timer)
  }, [imageList])

  return (
    <Animated.View style={[styles.box, { opacity }, style]}>
      <Frames pictures={imageList} shown={imageList[frame] ? frame : 0} />
    </Animated.View>
  )
})

const styles = StyleSheet.create({ box: { pointerEvents: 'none' } })
