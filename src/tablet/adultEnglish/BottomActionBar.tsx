import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Button } from '../components/button'
import { SlideIn } from '../components/slideIn'
import { size, theme } from '../components/theme'

type BottomActionBarProps = {
  title?: string
  isAtEnd?: boolean
  disabled?: boolean
  /** Stands at the left end; the button goes to the right one. */
  renderLeft?(): ReactNode
  /** Stands in place of the button. */
  renderRight?(): ReactNode
  buttonStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  onPress?(): void
}

/** What a page is for, always at hand at its lower edge. */
export const BottomActionBar = ({
  title,
  isAtEnd = false,
  disabled = false,
  renderLeft,
  renderRight,
  buttonStyle,
  style,
  onPress,
}: BottomActionBarProps) => (
  <SlideIn y={size(100)} duration={200} delay={100} style={styles.place}>
    <View style={[styles.bar, isAtEnd && styles.atEnd, renderLeft && styles.apart, style]}>
      {renderLeft?.()}
      {renderRight ? (
        renderRight()
      ) : (
        <Button
          large="adult"
          title={title}
          titleStyle={styles.title}
          style={[styles.button, disabled && styles.off, buttonStyle]}
          disabled={disabled}
          onPress={onPress}
        />
      )}
    </View>
  </SlideIn>
)

export const barHeight = size(84)
const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 5, left: 0, right: 0, bottom: 0 },
  bar: {
    height: barHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(40),
    backgroundColor: theme.fill_base,
    boxShadow: `0 ${size(-5)}px ${size(18)}px rgba(0, 0, 0, 0.05)`,
  },
  atEnd: { justifyContent: 'flex-end' },
  apart: { justifyContent: 'space-between' },
  button: { width: size(355), height: size(48) },
  // A button that is off is pale: on the white bar this makes #DADBDE.
  off: { backgroundColor: '#C2C3C8' },
  title: { fontSize: theme.font_size_lg },
})
