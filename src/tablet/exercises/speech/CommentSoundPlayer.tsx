import { type ComponentProps, useEffect } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useVoice } from '@/core/sound/useVoice'
import { useTexts } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { SoundAnimatedIcon } from '../question/SoundButton'
import { testTheme } from '../testTheme'

/** 8 seconds are 8", 75 are 1'15". */
export const formatLength = (seconds: number) => {
  const whole = Math.round(seconds)
  return seconds < 60 ? `${whole}"` : `${Math.floor(whole / 60)}'${whole % 60}"`
}

type CommentSoundPlayerProps = {
  url: string
  /** Counts down, and ends with whole minutes: 2'. */
  isCounting?: boolean
  icon?: Omit<ComponentProps<typeof SoundAnimatedIcon>, 'animating' | 'frameTime'>
  color?: string
  style?: StyleProp<ViewStyle>
  /** Whether it can be heard, at each change. */
  onPlaying?(isPlaying: boolean): void
}

/** What somebody has said about a piece of work. */
export const CommentSoundPlayer = ({ url, isCounting, icon, color, style, onPlaying }: CommentSoundPlayerProps) => {
  const t = useTexts()
  const { seconds, secondsLeft, isPlaying, toggle } = useVoice(url)
  const tell = useNewest(onPlaying)
  useEffect(() => {
    if (!isPlaying) return
    tell.current?.(true)
    return () => tell.current?.(false)
  }, [isPlaying])
  const format = () => (isCounting ? formatLength(secondsLeft).replace(/'0"$/, "'") : formatLength(seconds ?? 0))
  const length = seconds === undefined ? '' : format()
  return (
    <Touchable
      style={[styles.bubble, style]}
      onPress={toggle}
      accessibilityLabel={`${t(isPlaying ? 'spoken:stop' : 'spoken:play')} ${length}`}
    >
      <SoundAnimatedIcon animating={isPlaying} frameTime={350} {...icon} />
      {!!length && <Text style={[styles.length, !!color && { color }]}>{length}</Text>}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(8),
    width: size(194),
    height: size(40),
    paddingHorizontal: size(14),
    borderRadius: size(22),
    borderTopLeftRadius: size(4),
    backgroundColor: '#D9F2FF',
  },
  length: { ...GothamFont.normal, color: testTheme.text_color_medium, fontSize: theme.font_size_md },
})
