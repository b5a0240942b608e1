import type { ReactNode } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import { Icon, icons } from '../components/icon'
import { usePopover } from '../components/popIn'
import { screenHeight, size, theme } from '../components/theme'

type BottomSheetProps = {
  label: string
  duration?: number
  style?: StyleProp<ViewStyle>
  /** Follows when it has gone from the screen; its owner then takes it away. */
  onHide(): void
  /** Only the first call of `close` closes it, and says so. */
  children(close: () => boolean): ReactNode
}

/** Something to choose from, which rises from the lower edge. Only its own buttons close it. */
export const BottomSheet = ({ label, duration = 300, style, onHide, children }: BottomSheetProps) => {
  const t = useTexts()
  const { ref, shown, close } = usePopover(onHide, { duration, leaving: duration })
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [screenHeight, 0] })
  const opacity = shown.interpolate({ inputRange: [0, 1], outputRange: [0.4, 1] })
  return (
    <View ref={ref} style={styles.layer} role="dialog" aria-modal aria-label={label}>
      <Animated.View style={[styles.backdrop, { opacity: shown }]} />
      <Animated.View style={[styles.sheet, style, { opacity, transform: [{ translateY }] }]}>
        {children(close)}
        <Icon source={icons.ic_page_close_sm} label={t('spoken:close')} style={styles.close} onPress={close} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  sheet: {
    borderTopLeftRadius: theme.radius_xl,
    borderTopRightRadius: theme.radius_xl,
    backgroundColor: theme.fill_base,
  },
  close: { position: 'absolute', top: size(16), right: size(24), width: size(48), height: size(48), padding: size(12) },
})
