import { omit } from 'es-toolkit'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { size } from '../../../components/theme'
import { ChoiceOptions, type ChoiceOptionsProps } from '../../choice/ChoiceOptions'
import { BlankSentence } from '../../question/statements'
import { testTheme } from '../../testTheme'

type StoryQuestionProps = Omit<ChoiceOptionsProps, 'pictures' | 'style'> & {
  /** Stands in the list of results, with a mark for right or wrong. */
  isResult?: boolean
  style?: StyleProp<ViewStyle>
}

/** A question about a story. */
export const StoryQuestion = ({ isResult = false, style, ...choice }: StoryQuestionProps) => {
  const { question, answer, mode } = choice
  const isMarked = isResult && mode !== 'exam'
  return (
    <View style={style}>
      <View style={styles.statement}>
        {isMarked && <View style={[styles.mark, answer?.correct && styles.right]} />}
        <BlankSentence sentence={question.statement} bold={!isMarked} style={styles.sentence} />
      </View>
      <ChoiceOptions
        {...choice}
        // Why it is so would tell what is right, while the answer can still be changed.
        question={isResult ? question : omit(question, ['explanation'])}
        hideIcons={isMarked}
        pictures={isResult ? { side: 220, gap: 24, hideNames: true } : { side: 192, gap: 48, hideNames: true }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  statement: { flexDirection: 'row', marginBottom: size(24), paddingHorizontal: size(40) },
  mark: {
    width: size(12),
    height: size(12),
    marginTop: size(10),
    marginRight: size(12),
    backgroundColor: testTheme.spelling_word_color_incorrect,
  },
  right: { backgroundColor: '#69D26E' },
  sentence: { flexShrink: 1 },
})
