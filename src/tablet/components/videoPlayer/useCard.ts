import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, type ViewStyle } from 'react-native'
import { useWindowSize } from '@/platform/screen'
import { size } from '../theme'
import type { VideoPlayerProps } from './types'

const barHeight = size(68)
const growAfter = 4000
const change = 300

/** An embedded player is a card in its screen, or covers the window while the video plays. It starts large. */
export const useCard = ({ isFullScreen, containerStyle, disableScale, forcePause }: VideoPlayerProps) => {
  const [isExpanded, setIsExpanded] = useState(!isFullScreen)
  const growth = useRef(new Animated.Value(1)).current
  const growTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const window = useWindowSize()

  const stay = useRef(() => {
    clearTimeout(growTimer.current)
    growTimer.current = undefined
  }).current
  /** `then` also hears when a touch turns the card round on its way. */
  const move = (toValue: number, then?: (isThere: boolean) => void) =>
    Animated.timing(growth, { toValue, duration: change, useNativeDriver: false }).start(({ finished }) => then?.(finished))

  const expand = () => {
    stay()
    setIsExpanded(true)
    move(1)
  }
  const shrink = (then?: () => void) =>
    move(0, (isThere) => {
      if (isThere) setIsExpanded(false)
      then?.()
    })
  const growLater = () => {
    if (!isFullScreen && !isExpanded && !disableScale) growTimer.current ??= setTimeout(expand, growAfter)
  }
  useEffect(() => stay, [stay])
  useEffect(() => {
    if (disableScale) stay()
  }, [disableScale, stay])

  // The bar has no place on the large picture. On the card it comes once that has its size.
  const bar = useRef(new Animated.Value(0)).current
  const hasBar = !isExpanded && !forcePause
  useEffect(() => {
    const slide = Animated.timing(bar, {
      toValue: hasBar ? 1 : 0,
      delay: hasBar ? change : 0,
      duration: 350,
      useNativeDriver: true,
    })
    slide.start()
    return () => slide.stop()
  }, [bar, hasBar])

  const { width, height, marginTop, borderRadius }: ViewStyle = StyleSheet.flatten(containerStyle) ?? {}
  const between = (small: unknown, large: number) =>
    growth.interpolate({ inputRange: [0, 1], outputRange: [Number(small) || 0, large] })
  const radius = Number(borderRadius) || 0
  const expandedStyle = {
    position: 'absolute' as const,
    top: 0,
    zIndex: 100,
    width: between(width, window.width),
    height: between(height, window.height),
    marginTop: between(marginTop, 0),
    borderRadius: growth.interpolate({ inputRange: [0, 0.9, 1], outputRange: [radius, radius, 0] }),
  }
  const below = { height: barHeight, marginTop: (Number(marginTop) || 0) + (Number(height) || 0), borderRadius: 0 }
  return { isExpanded, expand, shrink, stay, growLater, bar, below, style: [containerStyle, isExpanded && expandedStyle] }
}

export type Card = ReturnType<typeof useCard>
