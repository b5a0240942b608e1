import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { useVoice } from '@/core/sound/useVoice'
import { useTexts } from '@/i18n'
import play1 from '@/static/test/play_1.svg'
import play2 from '@/static/test/play_2.svg'
import play3 from '@/static/test/play_3.svg'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { SoundAnimatedIcon } from '../../exercises/question/SoundButton'
import { ReferencePictures } from './ReferencePictures'

/** A longer voice has a longer pill. */
export const getWidthRate = (seconds = 0) => {
  if (!seconds) return 0.45
  if (seconds < 10) return 0.38
  return seconds < 60 ? 0.85 : 1
}

const frames = [play1, play2, play3] as [number, number, number]

type VoicePillProps = {
  url: string
  /** Of the longest voice; without one it is as wide as its content. */
  width?: number
  color?: string
  style?: StyleProp<ViewStyle>
  imgStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
  onPlay?(): void
  onLongPress?(): void
}

/** Somebody's voice, with the seconds that are left of it. */
export const VoicePill = ({
  url,
  width,
  color = theme.text_color_inverse,
  style,
  imgStyle,
  textStyle,
  onPlay,
  onLongPress,
}: VoicePillProps) => {
  const t = useTexts()
  const { isPlaying, seconds, secondsLeft, toggle } = useVoice(url)
  const length = `${Math.round(secondsLeft)}"`
  const press = () => {
    ReferencePictures.hide()
    onPlay?.()
    toggle()
  }
  return (
    <Touchable
      givesWay
      style={[styles.pill, style, !!width && { width: width * getWidthRate(seconds) }]}
      onPress={press}
      onLongPress={onLongPress}
      accessibilityLabel={`${t(isPlaying ? 'spoken:stop' : 'spoken:play')} ${length}`}
    >
      <SoundAnimatedIcon
        animating={isPlaying}
        iconList={frames}
        frameTime={500}
        style={[styles.icon, { tintColor: color }, imgStyle]}
      />
      <Text style={[styles.seconds, { color }, textStyle]}>{length}</Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  pill: {
    height: size(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    paddingHorizontal: size(16),
    borderTopLeftRadius: size(4),
    borderTopRightRadius: size(40),
    borderBottomLeftRadius: size(24),
    borderBottomRightRadius: size(40),
    backgroundColor: '#30DDD5',
  },
  icon: { width: size(24), height: size(24) },
  seconds: { ...GothamFont.bold, fontSize: theme.font_size_lg, lineHeight: size(22) },
})
