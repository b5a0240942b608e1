import { StyleSheet } from 'react-native'
import { useTexts } from '@/i18n'
import { Text } from '../text'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'

/** Below a list whose next page did not come. A list that is too short to be scrolled would never ask for it again. */
export const RetryLine = ({ onRetry }: { onRetry(): void }) => {
  const t = useTexts()
  return (
    <Touchable style={styles.line} onPress={onRetry}>
      <Text style={styles.text}>{t('common:netError2')}</Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', padding: size(20) },
  text: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
})
