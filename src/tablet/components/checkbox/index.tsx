/*
 * Draws one of two pictures inside a pressable area that is announced as a checkbox. It keeps no
 * state: a press only calls `onChange`, and the picture changes once the owner passes another
 * `check`.
 */
import { type GestureResponderEvent, type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { Picture, type PictureSource } from '../picture'
import { size } from '../theme'
import { Touchable } from '../touchable'

export type CheckboxProps = {
  check: boolean
  /** The owner turns `check` over. */
  onChange?(event: GestureResponderEvent): void
  icons: { isCheck: PictureSource; default: PictureSource }
  /**
   * Applies to the picture, not to the area that can be pressed.
   */
  style?: StyleProp<ImageStyle>
  disabled?: boolean
  label?: string
}

export const Checkbox = ({ check, onChange, icons, style, disabled, label }: CheckboxProps) => (
  <Touchable
    style={styles.reach}
    onPress={onChange}
    disabled={disabled}
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    aria-checked={check}
  >
    <Picture source={check ? icons.isCheck : icons.default} style={[styles.picture, style]} />
  </Touchable>
)

/**
 * The negative margin takes the padding back: the area is 44 wide, yet it occupies 24 in the
 * layout.
 */
const styles = StyleSheet.create({
  // A finger needs more room than the picture takes.
  reach: { padding: size(10), margin: size(-10) },
  picture: { width: size(24), height: size(24) },
})
