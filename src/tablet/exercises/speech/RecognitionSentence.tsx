import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { testTheme } from '../testTheme'
import { splitSentence, type WordResult } from './judging'

const colors = { [-1]: '#FF6F7F', 0: theme.brandPrimary, 1: '#8BD466' }

type RecognitionSentenceProps = { sentence?: string; results?: WordResult[]; style?: StyleProp<TextStyle> }

/** A sentence to read aloud. Afterwards its colours say how each word was. */
export const RecognitionSentence = ({ sentence = '', results, style }: RecognitionSentenceProps) => (
  <Text style={[styles.sentence, style]}>
    {splitSentence(sentence, results).map(({ text, result }, index) =>
      result ? (
        <Text key={index} style={[styles.sentence, style, { color: colors[result.type] }]}>
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </Text>
)

const styles = StyleSheet.create({
  sentence: {
    ...GothamFont.bold,
    color: '#8A8F9B',
    fontSize: testTheme.sentence_font_size,
    letterSpacing: testTheme.text_letter_spacing,
    lineHeight: size(30),
  },
})
