import type { ReactNode } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import closeWhite from '@/static/icons/close_white.svg'
import { showOverlay } from '../../components/overlay'
import { Picture } from '../../components/picture'
import { usePopover } from '../../components/popIn'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { testTheme } from '../testTheme'

type ContainerProps = { onHide(): void; style?: StyleProp<ViewStyle>; children: ReactNode }

const Container = ({ onHide, style, children }: ContainerProps) => {
  const t = useTexts()
  const { ref, shown, close } = usePopover(onHide, { delay: 80 })

  const opacity = shown.interpolate({ inputRange: [0, 0.3, 1], outputRange: [0, 0, 1] })
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [size(50), 0] })
  return (
    <View ref={ref} style={styles.backdrop} role="dialog" aria-modal>
      <Animated.View style={[styles.column, { opacity, transform: [{ translateY }] }]}>
        <Touchable style={styles.header} onPress={close} accessibilityLabel={t('spoken:close')}>
          <Picture source={closeWhite} style={styles.close} />
        </Touchable>
        <View style={[styles.box, style]}>{children}</View>
      </Animated.View>
    </View>
  )
}

/** Something to look at in peace, over the questions: a text or a picture. */
export const ReferencePopover = {
  show: (content: ReactNode, style?: StyleProp<ViewStyle>) => {
    const overlay = showOverlay(
      <Container style={style} onHide={() => overlay.destroy()}>
        {content}
      </Container>,
    )
    return overlay
  },
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  column: { width: testTheme.content_width, marginBottom: size(80) },
  header: { alignItems: 'flex-end', paddingBottom: size(24) },
  close: { width: size(40), height: size(40) },
  box: {
    overflow: 'hidden',
    minHeight: size(550),
    maxHeight: size(658),
    borderRadius: size(32),
    backgroundColor: theme.fill_base,
  },
})
