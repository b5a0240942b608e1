import { Easing, StyleSheet } from 'react-native'
import { isCn, useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { GothamFont, screenScale } from '../../components/theme'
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
  box: { width: 310 * screenScale, marginTop: 35 * screenScale },
  wide: { width: 480 * screenScale, marginLeft: 28 * screenScale, alignItems: 'center' },
  label: { color: '#4b4f57', fontSize: 20 * screenScale, lineHeight: 28 * screenScale },
  text: { ...GothamFont.normal, fontSize: 22 * screenScale, letterSpacing: -screenScale },
})
