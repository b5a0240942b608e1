import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { isCn, isJa, isKo } from '@/i18n'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type PillButtonProps = {
  title: string
  icon: number
  onPress(): void
  style?: StyleProp<ViewStyle>
}

/** Japanese and Korean titles have up to seven letters, each as wide as it is high. */
const getTitleSize = (title: string) => {
  if (isCn()) return 24
  return isJa() || isKo() ? Math.min(24, 112 / title.length) : 23
}

/** What can be done with a lesson, on the lower edge of its page. */
export const PillButton = ({ title, icon, onPress, style }: PillButtonProps) => (
  <Touchable style={[styles.button, style]} activeOpacity={0.9} onPress={onPress}>
    <Text bold numberOfLines={1} style={[styles.title, { fontSize: size(getTitleSize(title)) }]}>
      {title}
    </Text>
    <Picture source={icon} style={styles.icon} />
  </Touchable>
)

const styles = StyleSheet.create({
  button: {
    width: size(168),
    height: size(54),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: size(12),
    borderRadius: size(27),
  },
  title: { flex: 1, color: theme.text_color_inverse, lineHeight: size(33), textAlign: 'center' },
  icon: { width: size(32), height: size(32) },
})
