import { StyleSheet } from 'react-native'
import { screenScale } from '../../components/theme'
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
        <SoundButton {...sound} size={80 * screenScale} autoPlay={mode !== 'review' && !answer} style={styles.sound} />
      )}
      <ChoiceOptions {...state} style={styles.options} />
    </>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 19 * screenScale },
  sentence: { alignSelf: 'center', marginTop: 21 * screenScale },
  sound: { alignSelf: 'center', marginTop: 21 * screenScale },
  options: { marginTop: 32 * screenScale },
})
