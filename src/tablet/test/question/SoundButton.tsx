/*
 * Plays a sound from a round button, on a press or by itself after a delay, and animates the icon
 * while it is heard. Both ways of starting go through the same guarded function, and
 * useSharedSound tells whether the sound is playing. That flag drives the icon and, if the caller
 * wants to follow the position, a polling timer. The timers reach the caller's callbacks through a
 * ref, so new callbacks do not restart them.
 */
import { useEffect, useState } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { useSharedSound } from '@/core/sound/useSharedSound'
import { useTexts } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import play1 from '@/static/test/play_1.svg'
import play2 from '@/static/test/play_2.svg'
import play3 from '@/static/test/play_3.svg'
import speaker1 from '@/static/test/speaker_1.svg'
import speaker2 from '@/static/test/speaker_2.svg'
import speaker3 from '@/static/test/speaker_3.svg'
import { Picture, type PictureSource } from '../../components/picture'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { testTheme } from '../testTheme'

type Frames = [PictureSource, PictureSource, PictureSource]
const playFrames: Frames = [play1, play2, play3]

type SoundAnimatedIconProps = {
  animating: boolean
  iconList?: Frames
  /** How long each picture shows, in milliseconds. */
  frameTime?: number
  style?: StyleProp<ImageStyle>
}

/** A speaker that gets louder and louder while something is heard. */
export const SoundAnimatedIcon = ({
  animating,
  iconList = [speaker1, speaker2, speaker3],
  frameTime = 600,
  style,
}: SoundAnimatedIconProps) => {
  // The last picture is the one at rest. The first tick goes from 2 to (2 + 1) % 3 = 0, so the
  // animation starts with the first picture.
  const [frame, setFrame] = useState(2)
  useEffect(() => {
    if (!animating) return
    const timer = setInterval(() => setFrame((last) => (last + 1) % 3), frameTime)
    return () => {
      clearInterval(timer)
      // Without this the icon would stop at whichever picture the last tick had reached.
      setFrame(2)
    }
  }, [animating, frameTime])
  return <Picture source={iconList[frame]} style={[styles.icon, style]} />
}

export type SoundButtonProps = {
  /** Without one there is nothing to hear. */
  soundUri?: string
  size?: number
  opacity?: number
  /** Silences it too. */
  disabled?: boolean
  /** Plays by itself as soon as this is on, after so many milliseconds. */
  autoPlay?: boolean
  autoPlayDelay?: number
  onPress?(): void
  /** False when the sound was cut short. */
  onPlayEnd?(isFinished: boolean): void
  /** Where it is, in seconds, ten times a second. */
  onPlaying?(duration: number, position: number): void
  style?: StyleProp<ViewStyle>
}

export const SoundButton = ({
  soundUri,
  size: side = size(60),
  opacity = 1,
  disabled = false,
  autoPlay = false,
  autoPlayDelay = 0,
  onPress,
  onPlayEnd,
  onPlaying,
  style,
}: SoundButtonProps) => {
  const t = useTexts()
  const { isPlaying, play, stop } = useSharedSound()
  const start = () => {
    // Does nothing without a uri, during playback or when disabled, so callers need no checks of
    // their own.
    if (soundUri && !isPlaying && !disabled) play(soundUri, { onEnd: onPlayEnd })
  }
  // The effects below leave these two out of their dependencies and read them here when a timer
  // fires. As dependencies, they would restart the delay or the polling whenever a render brought
  // a new function.
  const latest = useNewest({ start, onPlaying })

  useEffect(() => {
    if (!autoPlay) return
    // The guards in `start` are checked when the delay is over, so a button that was disabled in
    // the meantime stays silent. Unmounting or switching `autoPlay` off before then cancels the
    // start.
    const timer = setTimeout(() => latest.current.start(), autoPlayDelay)
    return () => clearTimeout(timer)
  }, [autoPlay, autoPlayDelay])
  useEffect(() => {
    if (disabled) stop()
  }, [disabled, stop])

  // The player is polled only during playback, and only if somebody listens.
  const isFollowed = isPlaying && !!onPlaying
  useEffect(() => {
    if (!isFollowed) return
    const timer = setInterval(async () => {
      const [duration, position] = await Promise.all([sharedAudioPlayer.getDuration(), sharedAudioPlayer.getCurrentTime()])
      // A duration of 0 is not passed on, so a listener can divide by it. The callback is looked
      // up after the wait, since it may have changed or gone by then.
      if (duration) latest.current.onPlaying?.(duration, position)
    }, 100)
    return () => clearInterval(timer)
  }, [isFollowed])

  const press = () => {
    // A press during playback is ignored altogether, so `onPress` is not called either. Without a
    // uri nothing plays, but `onPress` still runs.
    if (isPlaying) return
    start()
    onPress?.()
  }
  const round = { width: side, height: side, borderRadius: side / 2 }
  return (
    <Touchable
      style={[styles.button, round, { opacity: disabled ? testTheme.sound_button_opacity : opacity }, style]}
      activeOpacity={testTheme.active_opacity}
      disabled={disabled}
      onPress={press}
      accessibilityLabel={t('test:replayAudio')}
    >
      <SoundAnimatedIcon animating={isPlaying} iconList={playFrames} style={{ width: side * 0.59, height: side * 0.59 }} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  icon: { width: size(24), height: size(24) },
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#FEC926' },
})
