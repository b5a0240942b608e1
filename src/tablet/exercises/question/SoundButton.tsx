import { useEffect, useRef, useState } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { deviceBus } from '@/core/events'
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

type SoundAnimatedIconProps = {
  animating: boolean
  iconList?: Frames
  /** How long each picture shows, in milliseconds. */
  frameTime?: number
  /** So long it moves for a sound that is shorter. */
  leastTime?: number
  style?: StyleProp<ImageStyle>
}

/** A speaker that gets louder and louder while something is heard. */
export const SoundAnimatedIcon = ({
  animating,
  iconList = [speaker1, speaker2, speaker3],
  frameTime = 600,
  leastTime = 0,
  style,
}: SoundAnimatedIconProps) => {
  const [frame, setFrame] = useState(2)
  const halt = useRef(() => {})
  useEffect(() => {
    if (!animating) return
    halt.current()
    const startedAt = Date.now()
    const timer = setInterval(() => setFrame((last) => (last + 1) % 3), frameTime)
    return () => {
      const rest = () => {
        clearInterval(timer)
        setFrame(2)
      }
      const left = leastTime - (Date.now() - startedAt)
      if (left <= 0) return rest()
      const ending = setTimeout(rest, left)
      halt.current = () => {
        clearTimeout(ending)
        clearInterval(timer)
      }
    }
  }, [animating, frameTime, leastTime])
  useEffect(() => () => halt.current(), [])
  return <Picture source={iconList[frame]} style={[styles.icon, style]} />
}

type SoundOptions = {
  /** Without one there is nothing to hear. */
  soundUri?: string
  /** Silences it too. */
  disabled?: boolean
  /** Plays by itself as soon as this is on, after so many milliseconds. */
  autoPlay?: boolean
  autoPlayDelay?: number
  /** Plays each time this counts on, unless the same sound plays already. */
  replay?: number
  onPlayStart?(): void
  /** False when the sound was cut short, or could not be had. */
  onPlayEnd?(isFinished: boolean): void
}

/** A sound that is heard when it is touched, and whenever its owner wants. */
export const usePlaying = (options: SoundOptions) => {
  const { disabled = false, autoPlay = false, autoPlayDelay = 0, replay = 0 } = options
  const { isPlaying, play, stop } = useSharedSound()
  const heard = useRef<string>(undefined)
  const end = (isFinished: boolean) => {
    latest.current.onPlayEnd?.(isFinished)
    // One that was silenced has no end to tell of.
    if (!latest.current.disabled) deviceBus.emit('EVENT_AUDIO_PLAY_END', isFinished)
  }
  const start = () => {
    const { soundUri } = options
    // A sound is not cut by itself; when there is something new to say, the old one gives way.
    if (!soundUri || disabled || (isPlaying && soundUri === heard.current)) return
    heard.current = soundUri
    options.onPlayStart?.()
    play(soundUri, { onEnd: end })
  }
  const latest = useNewest({ ...options, start })

  useEffect(() => {
    if (!autoPlay) return
    const timer = setTimeout(() => latest.current.start(), autoPlayDelay)
    return () => clearTimeout(timer)
  }, [autoPlay, autoPlayDelay])
  useEffect(() => {
    if (!replay) return
    if (latest.current.soundUri) latest.current.start()
    else latest.current.onPlayEnd?.(false)
  }, [replay])
  useEffect(() => {
    if (disabled) stop()
  }, [disabled, stop])
  return { isPlaying, start }
}

/** How a button looks, and how fast it speaks. */
export type SoundFace = {
  frames: Frames
  ground: { color: string } | { picture: PictureSource }
  /** Of the frames, as a share of the button's. */
  size: number
  frameTime?: number
  leastTime?: number
}
const testFace: SoundFace = { frames: [play1, play2, play3], ground: { color: '#FEC926' }, size: 0.59 }

export type SoundButtonProps = SoundOptions & {
  size?: number
  opacity?: number
  face?: SoundFace
  onPress?(): void
  /** Where it is, in seconds, ten times a second. */
  onPlaying?(duration: number, position: number): void
  style?: StyleProp<ViewStyle>
}

export const SoundButton = ({
  size: side = size(60),
  opacity = 1,
  face = testFace,
  onPress,
  onPlaying,
  style,
  ...options
}: SoundButtonProps) => {
  const t = useTexts()
  const { isPlaying, start } = usePlaying(options)
  const { disabled = false } = options
  const latest = useNewest(onPlaying)

  const isFollowed = isPlaying && !!onPlaying
  useEffect(() => {
    if (!isFollowed) return
    const timer = setInterval(async () => {
      const [duration, position] = await Promise.all([sharedAudioPlayer.getDuration(), sharedAudioPlayer.getCurrentTime()])
      if (duration) latest.current?.(duration, position)
    }, 100)
    return () => clearInterval(timer)
  }, [isFollowed])

  const press = () => {
    if (isPlaying) return
    start()
    onPress?.()
  }
  const { ground, frames, frameTime, leastTime } = face
  const round = { width: side, height: side, borderRadius: side / 2 }
  const color = 'color' in ground ? { backgroundColor: ground.color } : undefined
  return (
    <Touchable
      style={[styles.button, round, color, { opacity: disabled ? testTheme.sound_button_opacity : opacity }, style]}
      activeOpacity={testTheme.active_opacity}
      disabled={disabled}
      onPress={press}
      accessibilityLabel={t('test:replayAudio')}
    >
      {'picture' in ground && <Picture source={ground.picture} style={StyleSheet.absoluteFill} />}
      <SoundAnimatedIcon
        animating={isPlaying}
        iconList={frames}
        frameTime={frameTime}
        leastTime={leastTime}
        style={{ width: side * face.size, height: side * face.size }}
      />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  icon: { width: size(24), height: size(24) },
  button: { alignItems: 'center', justifyContent: 'center' },
})
