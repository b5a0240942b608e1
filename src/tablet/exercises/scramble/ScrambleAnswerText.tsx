import { Easing, StyleSheet } from 'react-native'
import { isCn, isJa, isKo, useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { GrowIn } from '../question/GrowIn'
import { testTheme } from '../testTheme'

/** The right answer, once there is a result. */
export const ScrambleAnswerText = ({ answer }: { answer: string }) => {
  const t = useTexts()
  // Fonts sit at different heights beside the Latin one.
  const top = size(isCn() ? 2 : isKo() ? 4 : isJa() ? 6 : 0)
  return (
    <GrowIn duration={400} easing={Easing.elastic(1.2)} style={styles.row}>
      <Text bold style={[styles.label, { top }]}>
        {t('test:answerTitle')}
      </Text>
      <Text style={styles.answer}>{answer}</Text>
    </GrowIn>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', justifyContent: 'center', maxWidth: '70%' },
  label: { color: testTheme.text_color_medium, fontSize: theme.font_size_xl },
  answer: {
    ...GothamFont.normal,
    flexShrink: 1,
    color: testTheme.text_color_medium,
    fontSize: theme.font_size_xxl,
    lineHeight: size(28),
  },
})
