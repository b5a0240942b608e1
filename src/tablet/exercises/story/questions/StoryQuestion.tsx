import { omit } from 'es-toolkit'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { size } from '../../../components/theme'
import { ChoiceOptions, type ChoiceOptionsProps } from '../../choice/ChoiceOptions'
import { SoundButton } from '../../question/SoundButton'
import { BlankSentence } from '../../question/statements'

type StoryQuestionProps = Omit<ChoiceOptionsProps, 'pictures' | 'style'> & {
  /** Stands in the list of results, with a mark for right or wrong. */
  isResult?: boolean
  /** The learner looks at it: its sound plays by itself. */
  isCurrent?: boolean
  style?: StyleProp<ViewStyle>
}

/** A question about a story. */
export const StoryQuestion = ({ isResult = false, isCurrent = false, style, ...choice }: StoryQuestionProps) => {
  const { question, answer, mode, onAnswer } = choice
  const { statement, soundUri } = question
  const isMarked = isResult && mode !== 'exam'
  return (
    <View style={style}>
      <View style={[styles.statement, !statement && !isMarked && styles.alone]}>
        {isMarked && <View style={[styles.mark, answer?.correct && styles.right]} />}
        {!!soundUri && <SoundButton soundUri={soundUri} size={size(statement ? 48 : 60)} autoPlay={isCurrent && !answer} />}
        {!!statement && <BlankSentence sentence={statement} bold={!isMarked} style={styles.sentence} />}
      </View>
      <ChoiceOptions
        {...choice}
        onAnswer={(given) => onAnswer(given && omit(given, ['letter']))}
        hideIcons={isMarked}
        pictures={isResult ? { side: 220, gap: 24, hideNames: true } : { side: 192, gap: 48, hideNames: true }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  statement: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    marginBottom: size(24),
    paddingHorizontal: size(40),
  },
  alone: { justifyContent: 'center' },
  mark: {
    width: size(12),
    height: size(12),
    backgroundColor: '#FF8080',
  },
  right: { backgroundColor: '#69D26E' },
  sentence: { flexShrink: 1 },
})
