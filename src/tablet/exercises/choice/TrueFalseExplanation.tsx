import { Easing, StyleSheet } from 'react-native'
import { isCn, useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { GrowIn } from '../question/GrowIn'

const growth = { duration: 350, easing: Easing.elastic(1.05) }

/** Why it is so, once the question has been answered. */
export const TrueFalseExplanation = ({ text, isWide }: { text: string; isWide: boolean }) => {
  const t = useTexts()
  return (
    <GrowIn {...growth} style={[styles.box, isWide && styles.wide]}>
      <Text bold style={styles.label}>
        {t('test:analysis')}
        <Text style={styles.text}>{isCn() ? text : ` ${text}`}</Text>
      </Text>
    </GrowIn>
  )
}

const styles = StyleSheet.create({
  box: { width: size(310), marginTop: size(35) },
  wide: { width: size(480), marginLeft: size(28), alignItems: 'center' },
  label: { color: theme.text_color_medium, fontSize: theme.font_size_xl, lineHeight: size(28) },
  text: { ...GothamFont.normal, fontSize: size(22), letterSpacing: size(-1) },
})
