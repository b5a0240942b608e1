/*
 * Holds the looks of the sound buttons and draws the one at the foot of a question. `usePlaying`
 * takes the caller's sound options and gives back whether the sound is playing and how to start
 * it; the first runs the icon's frames, the second answers the touch. Both faces and the pill
 * share one pace, so their frames change at the same speed.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import play1 from '@/static/starter-test/play_1.svg'
import play2 from '@/static/starter-test/play_2.svg'
import play3 from '@/static/starter-test/play_3.svg'
import yellow1 from '@/static/starter-test/yellow_play_1.svg'
import yellow2 from '@/static/starter-test/yellow_play_2.svg'
import yellow3 from '@/static/starter-test/yellow_play_3.svg'
import yellowGround from '@/static/starter-test/yellow_play_bg.svg'
import { Text } from '../../../components/text'
import { GothamFont, size, theme } from '../../../components/theme'
import { Touchable } from '../../../components/touchable'
import { SoundAnimatedIcon, type SoundFace, usePlaying } from '../../../exercises/question/SoundButton'
import { testTheme } from '../../../exercises/testTheme'
import { QuestionFooter } from './background'

/**
 * Three frames of 400 ms make 1200, so the least time has room for one full round.
 */
const pace = { frameTime: 400, leastTime: 1200 }
/** White on a yellow ball, and yellow on a white disc. */
export const plainFace: SoundFace = {
  ...pace,
  frames: [play1, play2, play3],
  ground: { picture: yellowGround },
  size: 0.64,
}
export const yellowFace: SoundFace = {
  ...pace,
  frames: [yellow1, yellow2, yellow3],
  ground: { color: theme.fill_base },
  size: 0.64,
}
export const soundButtonSize = size(78)

type SoundButtonWithWordProps = Parameters<typeof usePlaying>[0] & {
  word?: string
  /** Its height. */
  size?: number
  /**
   * It is laid on last, so it wins over the pill's own measures and the look of a disabled button.
   */
  style?: StyleProp<ViewStyle>
}

/** At the foot of a question: the word that is asked for, for whoever can read it, and its sound for everybody else. */
export const SoundButtonWithWord = ({ word = '', size: height = size(77), style, ...options }: SoundButtonWithWordProps) => {
  const { isPlaying, start } = usePlaying(options)
  // `disabled` is read from `options` and not taken out of it, so `usePlaying` gets it as well as
  // the touchable.
  const { disabled = false } = options
  // The icon follows the height: 0.64 of the default 77 is about 49. With an empty word only the
  // icon is drawn.
  return (
    <QuestionFooter>
      <Touchable
        style={[styles.pill, { height, minWidth: height, borderRadius: height / 2 }, disabled && styles.disabled, style]}
        disabled={disabled}
        onPressIn={start}
        accessibilityLabel={word}
      >
        <SoundAnimatedIcon
          animating={isPlaying}
          iconList={yellowFace.frames}
          {...pace}
          style={{ width: yellowFace.size * height, height: yellowFace.size * height }}
        />
        {!!word && <Text style={styles.word}>{word}</Text>}
      </Touchable>
    </QuestionFooter>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(16),
    paddingHorizontal: size(28),
    backgroundColor: theme.fill_base,
    boxShadow: [{ offsetX: 0, offsetY: size(2), blurRadius: size(10), color: 'rgba(0, 0, 0, 0.12)' }],
  },
  disabled: { opacity: testTheme.sound_button_opacity },
  word: { ...GothamFont.bold, color: theme.text_color_medium, fontSize: size(33), lineHeight: size(41) },
})
