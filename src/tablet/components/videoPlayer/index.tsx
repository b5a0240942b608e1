import { useEffect, useRef } from 'react'
import { Animated, Easing, type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { POSTER_DEFAULT } from '@/core/config'
import { useTexts } from '@/i18n'
import { useDialogFocus } from '@/platform/dialogFocus'
import { controlByKeys } from '@/platform/keyControl'
import { useWindowSize } from '@/platform/screen'
import { VideoSurface } from '@/platform/video'
import { Icon, icons } from '../icon'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Spin } from '../page/Spin'
import { Picture } from '../picture'
import { useBackKey } from '../popIn'
import { size } from '../theme'
import { slop } from '../touchable'
import { useTapGuard } from '../touchable/useTapGuard'
import { ControlBar } from './ControlBar'
import type { VideoPlayerProps } from './types'
import { useCard } from './useCard'
import { useControls } from './useControls'
import { useDialogs } from './useDialogs'
import { usePlayback } from './usePlayback'
import { useVolumeSwipe } from './useVolumeSwipe'
import { VideoRatePanel } from './VideoRatePanel'

export type { VideoPlayerProps } from './types'

export const VideoPlayer = (player: VideoPlayerProps) => {
  const { isFullScreen = false, isAdultStyle = false, hidePoster = false, poster = POSTER_DEFAULT } = player
  const t = useTexts()
  const controls = useControls()
  const card = useCard(player)
  const playback = usePlayback(player, controls, card)
  const { isPaused, isLoading, position, rate } = playback

  const { height } = useWindowSize()
  const slide = useRef(new Animated.Value(0)).current
  const isClosing = useRef(false)
  const close = () => {
    if (isClosing.current) return
    playback.reportFinish()
    if (!isFullScreen) return
    isClosing.current = true
    Animated.timing(slide, { toValue: 1.5 * height, duration: 200, easing: Easing.linear, useNativeDriver: true }).start(() =>
      player.onHide?.(),
    )
  }
  // A card has nothing to close: the key belongs to its screen.
  useBackKey(close, { passesOn: !isFullScreen })

  const tellError = useDialogs({ ...playback, close })
  const volume = useVolumeSwipe(isFullScreen || card.isExpanded)

  const ratePanel = useRef<OverlayHandle>(undefined)
  /** The keyboard comes back from the panel to its button, which nobody has asked to see. */
  const isReturning = useRef(false)
  useEffect(() => () => ratePanel.current?.destroy(), [])
  const chooseRate = () => {
    controls.hide()
    const onClose = () => {
      isReturning.current = true
      ratePanel.current?.destroy()
    }
    ratePanel.current = showOverlay(
      <VideoRatePanel rate={rate} isAdultStyle={isAdultStyle} onSelect={playback.setRate} onClose={onClose} />,
    )
  }

  const dialog = useDialogFocus()
  const start = useRef({ x: 0, y: 0 })
  const isMeant = useTapGuard()
  const tap = () => {
    if (isFullScreen) controls.toggle(isPaused)
    else if (card.isExpanded) card.shrink()
    else card.expand()
  }
  const release = (event: GestureResponderEvent) => {
    const { pageX, pageY } = event.nativeEvent
    const isTap = Math.hypot(pageX - start.current.x, pageY - start.current.y) <= slop
    if (isTap && isMeant(event)) tap()
  }
  const wakeControls = () => {
    if (isFullScreen && !isReturning.current) controls.show(isPaused)
    isReturning.current = false
  }

  const isAside = !!player.hasBarBelow
  const bar = !card.isExpanded && (
    // Its own frame: a browser scrolls to what gets the keyboard, and the picture must not move with the bar.
    <View style={isAside ? [player.containerStyle, card.below, styles.player] : styles.barFrame}>
      <ControlBar
        {...playback}
        isFullScreen={isFullScreen}
        isAdultStyle={isAdultStyle}
        isAside={isAside}
        shown={isFullScreen ? controls.shown : card.bar}
        onTogglePlay={playback.togglePlay}
        onRatePress={chooseRate}
        onFocus={wakeControls}
      />
    </View>
  )
  const picture = (
    <Animated.View
      ref={isFullScreen ? dialog : undefined}
      role={isFullScreen ? 'dialog' : undefined}
      aria-modal={isFullScreen}
      style={[
        styles.player,
        (isFullScreen || card.isExpanded) && styles.dark,
        isFullScreen ? [StyleSheet.absoluteFill, styles.fullScreen, { transform: [{ translateY: slide }] }] : card.style,
      ]}
      testID="video-player"
    >
      <VideoSurface
        {...playback.surfaceEvents}
        ref={playback.surface}
        url={playback.address}
        isPaused={isPaused}
        rate={rate}
        fit={isFullScreen || card.isExpanded ? 'contain' : 'cover'}
        progressInterval={isFullScreen ? 500 : 250}
        onError={(error) => {
          if (!error || tellError(error)) card.stay()
        }}
      />
      {isFullScreen && !isAdultStyle && !hidePoster && isLoading && !position && (
        <Picture source={{ uri: poster }} style={StyleSheet.absoluteFill} />
      )}
      <View
        style={StyleSheet.absoluteFill}
        accessibilityRole="button"
        accessibilityLabel={t('spoken:video')}
        onStartShouldSetResponder={() => true}
        onResponderGrant={(event) => {
          start.current = { x: event.nativeEvent.pageX, y: event.nativeEvent.pageY }
          volume.start(event)
        }}
        onResponderMove={volume.move}
        onResponderRelease={release}
        {...controlByKeys({ onPress: tap })}
      />
      {isFullScreen && (
        <Animated.View
          style={[
            styles.top,
            { transform: [{ translateY: controls.shown.interpolate({ inputRange: [0, 1], outputRange: [-100, 0] }) }] },
          ]}
          onFocus={wakeControls}
        >
          {player.renderTopArea?.() || (
            <Icon source={icons.ic_page_close} label={t('spoken:close')} style={styles.close} onPress={close} />
          )}
        </Animated.View>
      )}
      {!isAside && bar}
      <View style={styles.loading}>
        <Spin animating={isLoading} type="system" />
      </View>
    </Animated.View>
  )
  return (
    <>
      {picture}
      {isAside && bar}
    </>
  )
}

const styles = StyleSheet.create({
  player: { overflow: 'hidden' },
  dark: { backgroundColor: '#000000' },
  fullScreen: { zIndex: 50 },
  top: { position: 'absolute', top: size(24), left: size(30) },
  close: { width: size(56), height: size(56) },
  barFrame: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
