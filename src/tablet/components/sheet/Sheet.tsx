import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import { onBackKey } from '@/platform/backKey'
import { useDialogFocus } from '@/platform/dialogFocus'
import { Icon, icons } from '../icon'
import { Text } from '../text'
import { size, theme } from '../theme'

type SheetProps = {
  title: string
  isAdultStyle?: boolean
  style?: StyleProp<ViewStyle>
  /** Follows when it has gone from the screen; its owner then takes it away. */
  onHide(): void
  children(close: () => void): ReactNode
}

/** Something to choose from, in the middle of the dimmed screen. Only its own buttons close it. */
export const Sheet = ({ title, isAdultStyle = false, style, onHide, children }: SheetProps) => {
  const t = useTexts()
  const dialog = useDialogFocus()
  const shown = useRef(new Animated.Value(0)).current
  const hide = useRef(onHide)
  hide.current = onHide

  const close = useRef(() => {
    const closing = { toValue: 0, duration: 150, easing: Easing.in(Easing.quad), useNativeDriver: true }
    Animated.timing(shown, closing).start(() => setTimeout(() => hide.current(), 150))
    return true
  }).current
  useEffect(() => {
    const opening = { toValue: 1, duration: 200, delay: 100, easing: Easing.out(Easing.quad), useNativeDriver: true }
    Animated.timing(shown, opening).start()
    return onBackKey(close)
  }, [shown, close])

  return (
    <View style={styles.backdrop}>
      <Animated.View
        ref={dialog}
        style={[styles.sheet, isAdultStyle && styles.adult, style, { opacity: shown, transform: [{ scale: shown }] }]}
        role="dialog"
        aria-modal
        aria-label={title}
      >
        <Icon source={icons.ic_page_close_sm} label={t('common:close')} style={styles.close} onPress={close} />
        <Text bold style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {children(close)}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  sheet: {
    minWidth: size(506),
    paddingHorizontal: size(40),
    paddingTop: size(32),
    paddingBottom: size(36),
    borderRadius: size(36),
    backgroundColor: theme.fill_base,
  },
  adult: { borderRadius: size(12) },
  close: {
    position: 'absolute',
    zIndex: 1,
    top: size(12),
    right: size(12),
    width: size(48),
    height: size(48),
    padding: size(12),
  },
  title: { marginBottom: size(12), color: theme.text_color_strong, fontSize: theme.font_size_xxl, textAlign: 'center' },
})
