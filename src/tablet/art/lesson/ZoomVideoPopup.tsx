import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { getVideoSnapshot } from '@/core/utils/url'
import { useWindowSize } from '@/platform/screen'
import { type OpenOverlay, openOverlay } from '../../components/overlay'
import { VideoPlayer } from '../../components/videoPlayer'

type PopupProps = {
  videoUrl: string
  /** The point on the screen out of which it grows. */
  offsetX?: number
  offsetY?: number
  onHide(): void
}

/** The circle's width at its largest, in screen widths. */
const reach = 1.88

/** A film that is uncovered by a growing circle, while its picture stands still. */
const ZoomVideoPopupView = ({ videoUrl, offsetX = 388, offsetY = 388, onHide }: PopupProps) => {
  const { width, height } = useWindowSize()
  const opened = useRef(new Animated.Value(0)).current
  const isClosing = useRef(false)
  const [isOpen, setIsOpen] = useState(false)
  const [isMounted, setIsMounted] = useState(false)
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsMounted(true))
    // Sizes move, which no display does by itself.
    const opening = Animated.timing(opened, { toValue: 1, duration: 688, useNativeDriver: false })
    opening.start(({ finished }) => finished && setIsOpen(true))
    return () => cancelAnimationFrame(frame)
  }, [opened])

  const close = () => {
    if (isClosing.current) return
    isClosing.current = true
    setIsOpen(false)
    Animated.timing(opened, { toValue: 0, duration: 518, useNativeDriver: false }).start(onHide)
  }
  const side = reach * width
  const grow = (from: number, to: number) => opened.interpolate({ inputRange: [0, 1], outputRange: [from, to] })
  const circle = {
    left: grow(offsetX, offsetX - side / 2),
    top: grow(offsetY, offsetY - side / 2),
    width: grow(0, side),
    height: grow(0, side),
    borderRadius: grow(0, side / 2),
  }
  const still = { left: grow(-offsetX, side / 2 - offsetX), top: grow(-offsetY, side / 2 - offsetY) }
  return (
    <Animated.View style={[styles.window, isOpen ? { left: 0, top: 0, width, height } : circle]} testID="zoom-video">
      <Animated.View style={[styles.film, { width, height }, isOpen ? { left: 0, top: 0 } : still]}>
        {isMounted && (
          <VideoPlayer isFullScreen url={videoUrl} poster={getVideoSnapshot(videoUrl)} onHide={close} onPlayEnd={close} />
        )}
      </Animated.View>
    </Animated.View>
  )
}

let open: OpenOverlay | undefined

/** One at a time. */
export const ZoomVideoPopup = {
  show: (film: Omit<PopupProps, 'onHide'>) => {
    ZoomVideoPopup.hide()
    open = openOverlay((onHide) => <ZoomVideoPopupView {...film} onHide={onHide} />)
    return open
  },
  hide: () => open?.sibling.destroy(),
}

const styles = StyleSheet.create({
  window: { position: 'absolute', zIndex: 50, overflow: 'hidden' },
  film: { position: 'absolute', backgroundColor: '#000000' },
})
