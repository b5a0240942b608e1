import { Animated, StyleSheet, View } from 'react-native'
import { i18n, type TextKey } from '@/i18n'
import { showOverlay } from '../../components/overlay'
import { Picture } from '../../components/picture'
import { usePopover } from '../../components/popIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Position } from '../userStatus'

type PopoverProps = {
  image: number
  title?: TextKey
  /** The upper left corner of the button that it belongs to. */
  position: Position
}

const Popover = ({ image, title, position, onHide }: PopoverProps & { onHide(): void }) => {
  const { ref, shown, close } = usePopover(onHide)

  const text = title ? i18n.t(title) : ''
  const side = size(text.length > 30 ? 120 : 130)
  const top = position.y - size(212)
  const isAbove = top > 0
  const place = { top: isAbove ? top : position.y + 40, left: position.x - size(58) }
  const opacity = shown.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] })
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [isAbove ? 20 : -20, 0] })
  return (
    <View ref={ref} style={styles.layer}>
      <Touchable style={StyleSheet.absoluteFill} activeOpacity={1} onPress={close} accessibilityLabel={i18n.t('spoken:close')} />
      <Animated.View style={[styles.bubble, place, { opacity, transform: [{ translateY }] }]} testID="task-popover">
        <View style={[styles.arrow, isAbove ? styles.pointingDown : styles.pointingUp]} />
        <View style={[styles.card, !isAbove && styles.lowered]}>
          <Picture source={image} style={{ width: side, height: side }} />
          {!!text && <Text style={styles.title}>{text}</Text>}
        </View>
      </Animated.View>
    </View>
  )
}

/** A code to scan, in a speech bubble beside a task's button. Any tap closes it. */
export const QrCodePopover = {
  show: (popover: PopoverProps) => {
    const overlay = showOverlay(<Popover {...popover} onHide={() => overlay.destroy()} />)
    return overlay
  },
}

const arrow = size(14)
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100 },
  bubble: { position: 'absolute', width: size(184), height: size(210), pointerEvents: 'none' },
  card: {
    height: size(200),
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(8),
    paddingHorizontal: size(10),
    borderRadius: theme.radius_md,
    backgroundColor: theme.fill_base,
    boxShadow: `0 ${size(4)}px ${size(20)}px rgba(0, 0, 0, 0.16)`,
  },
  lowered: { marginTop: size(10) },
  title: { color: theme.text_color_medium, fontSize: size(13), lineHeight: size(17), textAlign: 'center' },
  arrow: {
    position: 'absolute',
    zIndex: 1,
    left: (size(184) - arrow) / 2,
    width: arrow,
    height: arrow,
    borderRadius: size(3),
    backgroundColor: theme.fill_base,
    transform: [{ rotate: '45deg' }],
  },
  pointingDown: { top: size(200) - arrow / 2 },
  pointingUp: { top: size(10) - arrow / 2 },
})
