import { StyleSheet } from 'react-native'
import { size } from '../../components/theme'
import { SoundButton } from '../question/SoundButton'
import { BlankSentence, SoundSentence } from '../question/statements'
import type { QuestionProps } from '../question/types'
import { ChoiceOptions } from './ChoiceOptions'

/** A sentence or a sound, and pictures to choose from. */
export const PictureQuestion = ({ autoPlayDelay, ...state }: QuestionProps) => {
  const { question, answer, mode, isComplete } = state
  const { soundUri, statement } = question
  const sound = { soundUri, autoPlayDelay }
  return (
    <>
      {!!statement && !!soundUri && (
        <SoundSentence {...sound} sentence={statement} autoPlay={mode !== 'review' && !isComplete} style={styles.card} />
      )}
      {!!statement && !soundUri && <BlankSentence sentence={statement} style={styles.sentence} />}
      {!statement && !!soundUri && (
        <SoundButton {...sound} size={size(80)} autoPlay={mode !== 'review' && !answer} style={styles.sound} />
      )}
      <ChoiceOptions {...state} style={styles.options} />
    </>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: size(19) },
  sentence: { alignSelf: 'center', marginTop: size(21) },
  sound: { alignSelf: 'center', marginTop: size(21) },
  options: { marginTop: size(32) },
})
