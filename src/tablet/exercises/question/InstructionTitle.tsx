import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '../../components/text'
import { GothamFont, HYZhengYuanFont, size } from '../../components/theme'
import { testTheme } from '../testTheme'

type InstructionTitleProps = {
  instruction?: string
  instructionEn?: string
  /** Leaves room for a Chinese line that is not there. */
  showTextCnEmpty?: boolean
  style?: StyleProp<ViewStyle>
}

/** What is to be done, above every question. */
export const InstructionTitle = ({ instruction, instructionEn, showTextCnEmpty = true, style }: InstructionTitleProps) => (
  <View style={[styles.box, style]}>
    {!!instructionEn && <Text style={styles.english}>{instructionEn}</Text>}
    {instruction ? <Text style={styles.chinese}>{instruction}</Text> : showTextCnEmpty && <View style={styles.blank} />}
  </View>
)

const styles = StyleSheet.create({
  box: { alignItems: 'center', marginTop: size(24) },
  english: {
    ...GothamFont.normal,
    color: testTheme.instruction_color,
    fontSize: testTheme.instruction_font_size,
    letterSpacing: testTheme.text_letter_spacing,
    textAlign: 'center',
  },
  chinese: {
    ...HYZhengYuanFont.normal,
    color: testTheme.instruction_color,
    fontSize: testTheme.instruction_font_size_cn,
    letterSpacing: testTheme.instruction_letter_spacing_cn,
    textAlign: 'center',
  },
  blank: { height: size(30) },
})
