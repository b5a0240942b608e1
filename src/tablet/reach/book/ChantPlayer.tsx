import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { eventEmitter } from '@/core/events'
import { getReachFilePath } from '@/core/models/bookFiles'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { useRecording } from '@/core/sound/useRecording'
import { useTexts } from '@/i18n'
import { Icon, icons } from '../../components/icon'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { ControlBar } from '../../components/videoPlayer/ControlBar'
import { useControls } from '../../components/videoPlayer/useControls'
import { type Chant, findSungId } from './pages'

/** Sings the song of a page, whose lines light up, and lets the learner search it. */
export const ChantPlayer = ({ chant }: { chant: Chant }) => {
  const t = useTexts()
  const navigation = useNavigation()
  const controls = useControls()
  const recording = useRecording(getReachFilePath(chant.soundUri) ?? '', {
    player: sharedAudioPlayer,
    isAutomatic: true,
    waitsAfterSearch: true,
  })
  const { isPlaying, position, total, toggle, drag } = recording
  useEffect(() => controls.show(!isPlaying), [controls, isPlaying])

  const sungId = position < total ? findSungId(chant, position) : 0
  useEffect(() => {
    eventEmitter.emit('EVENT_REACH_SENTENCE_HIGHLIGHT', sungId)
  }, [sungId])

  const showControls = () => controls.show(!isPlaying)
  const shift = controls.shown.interpolate({ inputRange: [0, 1], outputRange: [size(-100), 0] })
  return (
    <View style={styles.layer}>
      <Touchable
        style={StyleSheet.absoluteFill}
        activeOpacity={1}
        accessibilityLabel={t('spoken:song')}
        onPress={() => controls.toggle(!isPlaying)}
      />
      <Animated.View style={[styles.close, { opacity: controls.shown, transform: [{ translateY: shift }] }]}>
        <Icon source={icons.ic_page_close} label={t('spoken:close')} style={styles.closeIcon} onPress={navigation.goBack} />
      </Animated.View>
      {/* Its own frame: a browser scrolls to what gets the keyboard, and the page must not move with the bar. */}
      <View style={styles.barFrame}>
        <ControlBar
          isFullScreen
          isPaused={!isPlaying}
          duration={total}
          position={position}
          shown={controls.shown}
          seekBar={{
            ...drag,
            onDragGrant: () => {
              controls.hold()
              drag.onDragGrant()
            },
            onDragRelease: (step) => {
              showControls()
              drag.onDragRelease(step)
            },
            onBarClick: (share) => {
              showControls()
              drag.onBarClick(share)
            },
          }}
          onTogglePlay={toggle}
          onFocus={showControls}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 6, overflow: 'hidden' },
  barFrame: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'box-none' },
  close: { position: 'absolute', top: size(22), left: size(30) },
  closeIcon: { width: size(56), height: size(56) },
})
