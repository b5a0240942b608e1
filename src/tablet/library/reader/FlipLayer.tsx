import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useNewest } from '@/platform/useNewest'
import { screenHeight, screenWidth } from '../../components/theme'
import type { PageRecord } from '../bookModels'
import { PageView } from './PageView'

const half = screenWidth / 2

type FlipLayerProps = {
  side: 'left' | 'right'
  pages: PageRecord[]
  pageIndex: number
  /** The side that turns over; while it does, the other one shows what stays. */
  turning?: 'left' | 'right'
  onAnimationEnd(): void
}

/** Half of the open book, which turns over the middle. On its back is the page that comes. */
export const FlipLayer = ({ side, pages, pageIndex, turning, onAnimationEnd }: FlipLayerProps) => {
  const way = useRef(new Animated.Value(0)).current
  const latest = useNewest(onAnimationEnd)
  const isTurning = turning === side
  useEffect(() => {
    if (!isTurning) return
    const turn = Animated.timing(way, { toValue: 1, duration: 600, easing: Easing.linear, useNativeDriver: true })
    turn.start(({ finished }) => {
      if (!finished) return
      way.setValue(0)
      latest.current()
    })
    return () => turn.stop()
  }, [isTurning, way])

  const isLeft = side === 'left'
  const follow = (inputRange: number[], outputRange: number[] | string[]) => way.interpolate({ inputRange, outputRange })
  const page = pages[pageIndex]
  const neighbour = pages[pageIndex + (isLeft ? -1 : 1)] ?? page
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.layer,
        { opacity: turning ? 1 : 0, zIndex: isTurning ? 2 : 1 },
        { transform: [{ perspective: 2400 }, { rotateY: follow([0, 1], ['0deg', isLeft ? '180deg' : '-180deg']) }] },
      ]}
    >
      <View style={[styles.half, { left: isLeft ? 0 : half }]}>
        <View style={[styles.back, { left: isLeft ? 0 : -half }]}>
          <PageView page={neighbour} />
        </View>
        <Animated.View style={[styles.front, { left: isLeft ? 0 : -half, opacity: follow([0, 0.5, 0.51, 1], [1, 1, 0, 0]) }]}>
          <PageView page={page} />
        </Animated.View>
        <Animated.View style={[styles.shade, { opacity: follow([0, 0.5, 1], [0, 0.5, 0]) }]} />
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  // As wide as the book, so that it turns about its own middle: about an edge, Android leaves out the depth of a turn.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  half: { position: 'absolute', top: 0, width: half, height: screenHeight, overflow: 'hidden' },
  front: { position: 'absolute', width: screenWidth, height: screenHeight },
  // Mirrored, since it is seen from behind: the half beyond the middle lies where this one is now.
  back: { position: 'absolute', width: screenWidth, height: screenHeight, transform: [{ scaleX: -1 }] },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
})
