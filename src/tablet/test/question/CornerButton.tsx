/*
 * Draws an icon and a title side by side in a rounded box that calls `onPress`. It has no position
 * of its own: the caller places it through `style`, which comes last and so can override the
 * defaults.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { screenScale } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type CornerButtonProps = { icon: number; title: string; onPress(): void; style?: StyleProp<ViewStyle> }

/** Opens what belongs to a question, from the upper right corner of its card. */
export const CornerButton = ({ icon, title, onPress, style }: CornerButtonProps) => (
  <Touchable style={[styles.button, style]} onPress={onPress} accessibilityLabel={title}>
    <Picture source={icon} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
  </Touchable>
)

/**
 * Padding, icon and gap take 14 + 24 + 8 + 14 = 60, so a title up to 60 wide keeps the button at
 * 120, and a longer one widens it.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8 * screenScale,
    height: 46 * screenScale,
    minWidth: 120 * screenScale,
    paddingHorizontal: 14 * screenScale,
    borderRadius: 12 * screenScale,
    backgroundColor: '#F8F9FA',
  },
  icon: { width: 24 * screenScale, height: 24 * screenScale },
  title: { color: '#4B4F57', fontSize: 16 * screenScale },
})
