import { Animated, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import accountCode from '@/static/code/account.svg'
import { CardView } from '../cardView'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Picture } from '../picture'
import { usePopover } from '../popIn'
import { I18nText } from '../text'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'

const width = size(222)
const height = size(230)

/** The upper left corner of what it belongs to. */
type Position = { x: number; y: number }

const PrivilegePopoverView = ({ x, y, onHide }: Position & { onHide(): void }) => {
  const t = useTexts()
  const { ref, shown, close } = usePopover(onHide)

  const isAbove = y > height
  const opacity = shown.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] })
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [isAbove ? 20 : -20, 0] })
  const place = { top: isAbove ? y - height : y + size(36), left: x - size(68) }
  return (
    <View ref={ref} style={styles.layer} role="dialog" aria-modal>
      <Touchable style={StyleSheet.absoluteFill} activeOpacity={1} onPress={close}>
        <Animated.View style={[styles.box, place, { opacity, transform: [{ translateY }] }]}>
          <View style={[styles.arrow, isAbove ? styles.pointingDown : styles.pointingUp]} />
          <CardView border={size(24)} shadowRadius={size(16)} style={styles.card}>
            <View style={styles.content}>
              <Picture source={accountCode} style={styles.code} />
              <I18nText isBold style={styles.title}>
                {t('lesson:replayAccount')}
              </I18nText>
              <I18nText isBold style={styles.subtitle}>
                {t('lesson:replayRight')}
              </I18nText>
            </View>
          </CardView>
        </Animated.View>
      </Touchable>
    </View>
  )
}

/** Tells a family without replays where to ask for them. */
export const PrivilegePopover = {
  show: (position: Position): OverlayHandle => {
    const popover = showOverlay(<PrivilegePopoverView {...position} onHide={() => popover.destroy()} />)
    return popover
  },
}

const arrow = size(16)
const margin = size(10)
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100 },
  box: { position: 'absolute', width, height, paddingVertical: margin },
  arrow: {
    position: 'absolute',
    zIndex: 1,
    left: (width - arrow) / 2,
    width: arrow,
    height: arrow,
    borderRadius: size(3),
    backgroundColor: theme.fill_base,
    transform: [{ rotate: '45deg' }],
  },
  pointingDown: { bottom: margin - arrow / 2 },
  pointingUp: { top: margin - arrow / 2 },
  card: { flex: 1 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(16),
    backgroundColor: theme.fill_base,
  },
  code: { width: size(120), height: size(120), marginBottom: size(8) },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_lg, textAlign: 'center' },
  subtitle: { marginTop: size(4), color: theme.text_color_normal, fontSize: theme.font_size_sm, textAlign: 'center' },
})
