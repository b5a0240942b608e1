import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useVoice } from '@/core/sound/useVoice'
import { useTexts } from '@/i18n'
import play1 from '@/static/test/play_1.svg'
import play2 from '@/static/test/play_2.svg'
import play3 from '@/static/test/play_3.svg'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { SoundAnimatedIcon } from '../../test/question/SoundButton'
import { formatLength } from '../../test/speech/CommentSoundPlayer'

/** Whole minutes stand alone: 2'. */
const formatLeft = (seconds: number) => formatLength(seconds).replace(/'0"$/, "'")

/** A voice of the learner or the teacher. */
export const HomeworkSoundPlayer = ({ url, style }: { url: string; style?: StyleProp<ViewStyle> }) => {
  const t = useTexts()
  const { seconds, secondsLeft, isPlaying, toggle } = useVoice(url)
  const length = seconds === undefined ? '' : formatLeft(secondsLeft)
  return (
    <Touchable
      style={[styles.bubble, style]}
      onPress={toggle}
      accessibilityLabel={`${t(isPlaying ? 'spoken:stop' : 'spoken:play')} ${length}`}
    >
      <SoundAnimatedIcon animating={isPlaying} iconList={[play1, play2, play3]} frameTime={350} style={styles.icon} />
      {!!length && <Text style={styles.length}>{length}</Text>}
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
    borderRadius: size(20),
    backgroundColor: theme.brandPrimary,
  },
  icon: { width: size(20), height: size(20) },
  length: { ...GothamFont.normal, color: theme.text_color_inverse, fontSize: size(16) },
})
