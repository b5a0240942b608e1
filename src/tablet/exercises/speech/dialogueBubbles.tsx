import { StyleSheet, View } from 'react-native'
import { useSharedSound } from '@/core/sound/useSharedSound'
import { Loop } from '@/platform/loop'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { SoundAnimatedIcon } from '../question/SoundButton'
import { testTheme } from '../testTheme'
import type { WordResult } from './judging'
import { RecognitionSentence } from './RecognitionSentence'

type BubbleProps = {
  sentence: string
  /** There is no picture beside the talk, so a line may be longer. */
  full: boolean
}

export const DialogueQuestionBubble = ({ sentence, full }: BubbleProps) => (
  <View style={[styles.bubble, styles.asks, full && styles.full]}>
    <Text style={styles.text}>{sentence}</Text>
  </View>
)

type AnswerBubbleProps = BubbleProps & { soundUri?: string; results?: WordResult[] }

/** What was to be said. A touch lets it be heard. */
export const DialogueAnswerBubble = ({ sentence, soundUri, results, full }: AnswerBubbleProps) => {
  const { isPlaying, play } = useSharedSound()
  return (
    <Touchable
      style={[styles.bubble, styles.answers, full && styles.full]}
      disabled={!soundUri}
      onPress={() => !isPlaying && soundUri && play(soundUri)}
    >
      {!!soundUri && <SoundAnimatedIcon animating={isPlaying} style={styles.speaker} />}
      <RecognitionSentence sentence={sentence} results={results} style={[styles.text, styles.answerText]} />
    </Touchable>
  )
}

/** For which part of a round each dot is the bright one. */
const brightness = [
  [0.8, 0.8, 0.5, 0.5, 0.5, 0.5],
  [0.5, 0.5, 0.8, 0.8, 0.5, 0.5],
  [0.5, 0.5, 0.5, 0.5, 0.8, 0.8],
]

/** Three dots: it is the learner's turn. */
export const DialogueAnswerWaiting = () => (
  <View style={[styles.bubble, styles.waiting]}>
    {brightness.map((opacity, index) => (
      <Loop key={index} duration={2500} at={[0, 0.2, 0.4, 0.6, 0.8, 1]} opacity={opacity} isSteady style={styles.dot} />
    ))}
  </View>
)

const lineHeight = size(30)
const answerColor = 'rgba(50, 205, 255, 0.1)'
const styles = StyleSheet.create({
  bubble: {
    maxWidth: testTheme.dialogue_section_max_width,
    marginTop: size(13),
    paddingHorizontal: size(24),
    paddingVertical: size(16),
    borderRadius: size(20),
  },
  full: { maxWidth: testTheme.dialogue_section_max_width_full },
  asks: { marginLeft: size(9), borderTopLeftRadius: 0, backgroundColor: theme.fill_quiet },
  answers: {
    flexDirection: 'row',
    marginRight: size(9),
    borderRadius: size(14),
    borderTopRightRadius: 0,
    backgroundColor: answerColor,
  },
  text: {
    ...GothamFont.normal,
    color: testTheme.text_color_medium,
    fontSize: testTheme.dialogue_sentence_font_size,
    letterSpacing: testTheme.text_letter_spacing,
    lineHeight,
  },
  answerText: { flexShrink: 1, color: '#8A8F9B' },
  speaker: { marginTop: size(3), marginRight: size(8) },
  waiting: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: size(94),
    height: size(64),
    marginRight: size(9),
    paddingHorizontal: 0,
    borderTopRightRadius: 0,
    backgroundColor: answerColor,
  },
  dot: {
    width: size(10),
    height: size(10),
    marginHorizontal: size(4),
    borderRadius: size(5),
    backgroundColor: theme.brandPrimary,
  },
})
