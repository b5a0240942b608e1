/*
 * Frames a titled section: the title in bold, then whatever children the caller passes. It holds
 * no state and sets no gap between title and children, so spacing there is up to the caller's own
 * styles.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'

/** A white card below the calendar. */
export const SectionCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <I18nText isBold style={styles.title}>
      {title}
    </I18nText>
    {children}
  </View>
)

const styles = StyleSheet.create({
  card: {
    width: size(694),
    paddingVertical: size(16),
    paddingHorizontal: size(28),
    borderRadius: size(24),
    backgroundColor: theme.fill_base,
  },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xl },
})
