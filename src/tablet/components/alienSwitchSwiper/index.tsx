import { type ReactElement, useEffect, useRef } from 'react'
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { type ScrollEvent, SnapScroll, type SnapScrollHandle } from '../snapScroll'
import { screenWidth } from '../theme'

/** The next slide counts as soon as this much of the way to it is done. */
const turningPoint = 10

type AlienSwitchSwiperProps = {
  pages: ReactElement[]
  slideWidth: number
  /** The room between two slides. */
  slideSpace: number
  /** How large the slide in the middle is drawn. */
  enlarged?: number
  /** The slide to begin with; shown again whenever it changes. */
  index: number
  scrollToIndex?: number
  /** Waits until everything stands before it shows `index`. */
  initDelay?: boolean
  /** Every movement, in layout points from the first slide. */
  onMove?(offset: number): void
  /** The slide that a swipe is passing. */
  onIndexChange?(index: number): void
  /** A swipe has come to rest. */
  onMomentumScrollEnd?(event: ScrollEvent): void
  style?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** A row of slides. One stands in the middle of the window, larger than the others. */
export const AlienSwitchSwiper = ({
  pages,
  slideWidth,
  slideSpace,
  enlarged = 1.175,
  index,
  scrollToIndex,
  initDelay = true,
  onMove,
  onIndexChange,
  onMomentumScrollEnd,
  style,
  contentContainerStyle,
}: AlienSwitchSwiperProps) => {
  const swiper = useRef<SnapScrollHandle>(null)
  const offset = useRef(new Animated.Value(0)).current
  const hasStarted = useRef(false)
  const step = slideWidth + slideSpace

  // biome-ignore lint/correctness/useExhaustiveDependencies: a delay counts only for the moves that follow
  useEffect(() => {
    const show = () => {
      swiper.current?.goTo(index, hasStarted.current)
      hasStarted.current = true
    }
    if (!initDelay) return show()
    const timer = setTimeout(show)
    return () => clearTimeout(timer)
  }, [index])
  useEffect(() => {
    if (scrollToIndex === undefined) return
    const timer = setTimeout(() => swiper.current?.goTo(scrollToIndex))
    return () => clearTimeout(timer)
  }, [scrollToIndex])

  const toScale = (slide: number) => {
    const next = slide === pages.length - 1 ? slideWidth : step
    const at = slide * step
    return slide === 0
      ? offset.interpolate({ inputRange: [0, next], outputRange: [enlarged, 1] })
      : offset.interpolate({ inputRange: [at - step, at, at + next], outputRange: [1, enlarged, 1] })
  }
  const passSlide = (x: number) => {
    const slide = Math.floor((x - turningPoint) / step) + 1
    onIndexChange?.(Math.max(0, Math.min(slide, pages.length - 1)))
  }

  return (
    <SnapScroll
      ref={swiper}
      horizontal
      step={step}
      count={pages.length}
      offset={offset}
      onMove={(x, heading) => {
        onMove?.(x)
        if (heading !== undefined) passSlide(x)
      }}
      onRest={(_, event) => onMomentumScrollEnd?.(event)}
      directionalLockEnabled
      pinchGestureEnabled={false}
      style={style}
      contentContainerStyle={[{ paddingHorizontal: (screenWidth - step) / 2 }, contentContainerStyle]}
    >
      {pages.map((page, slide) => (
        <Animated.View key={page.key ?? slide} style={[styles.slide, { width: step, transform: [{ scale: toScale(slide) }] }]}>
          {page}
        </Animated.View>
      ))}
    </SnapScroll>
  )
}

const styles = StyleSheet.create({ slide: { alignItems: 'center', justifyContent: 'center' } })
