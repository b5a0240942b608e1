import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { isCn, isJa, isKo } from '@/i18n'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type PillButtonProps = {
  title: string
  icon: number
  onPress(): void
  titleStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** What can be done with a lesson, on the lower edge of its page. */
export const PillButton = ({ title, icon, onPress, titleStyle, style }: PillButtonProps) => (
  <Touchable style={[styles.button, style]} activeOpacity={0.9} onPress={onPress}>
    <Text bold numberOfLines={1} style={[styles.title, !isCn() && !isJa() && !isKo() && styles.latin, titleStyle]}>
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
    paddingHorizontal: size(16),
    borderRadius: size(27),
  },
  title: { flex: 1, color: theme.text_color_inverse, fontSize: size(24), lineHeight: size(33), textAlign: 'center' },
  latin: { fontSize: size(23), letterSpacing: size(-0.7) },
  icon: { width: size(32), height: size(32) },
})
