import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type CornerButtonProps = { icon: number; title: string; onPress(): void; style?: StyleProp<ViewStyle> }

/** Opens what belongs to a question, from the upper right corner of its card. */
export const CornerButton = ({ icon, title, onPress, style }: CornerButtonProps) => (
  <Touchable style={[styles.button, style]} onPress={onPress} accessibilityLabel={title}>
    <Picture source={icon} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(8),
    height: size(46),
    minWidth: size(120),
    paddingHorizontal: size(14),
    borderRadius: size(12),
    backgroundColor: theme.fill_quiet,
  },
  icon: { width: size(24), height: size(24) },
  title: { color: theme.text_color_medium, fontSize: theme.font_size_md },
})
