import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import accountCode from '@/static/code/account.svg'
import { CardView } from '../cardView'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Picture } from '../picture'
import { useLayer } from '../popIn'
import { I18nText } from '../text'
import { screenScale, theme } from '../theme'
import { Touchable } from '../touchable'

const width = 222 * screenScale
const height = 230 * screenScale

/** The upper left corner of what it belongs to. */
type Position = { x: number; y: number }

/** These two lines are for families in China, whatever language they read. */
const title = '关注卓沃公众号'
const subtitle = '咨询客服了解课程回放权益'

const PrivilegePopoverView = ({ x, y, onHide }: Position & { onHide(): void }) => {
  const shown = useRef(new Animated.Value(0)).current
  const hide = useRef(() => Animated.timing(shown, { toValue: 0, duration: 200, useNativeDriver: true }).start(onHide)).current
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 300, useNativeDriver: true }).start()
  }, [shown])
  const layer = useLayer(hide)

  const isAbove = y > height
  const opacity = shown.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] })
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [isAbove ? 20 : -20, 0] })
  const place = { top: isAbove ? y - height : y + 36 * screenScale, left: x - 68 * screenScale }
  return (
    <View ref={layer} style={styles.layer}>
      <Touchable style={StyleSheet.absoluteFill} activeOpacity={1} onPress={hide} accessibilityLabel={title}>
        <Animated.View style={[styles.box, place, { opacity, transform: [{ translateY }] }]}>
          <View style={[styles.arrow, isAbove ? styles.pointingDown : styles.pointingUp]} />
          <CardView border={24 * screenScale} shadowRadius={16 * screenScale} style={styles.card}>
            <View style={styles.content}>
              <Picture source={accountCode} style={styles.code} />
              <I18nText isBold style={styles.title}>
                {title}
              </I18nText>
              <I18nText isBold style={styles.subtitle}>
                {subtitle}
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

const arrow = 16 * screenScale
const margin = 10 * screenScale
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100 },
  box: { position: 'absolute', width, height, paddingVertical: margin },
  arrow: {
    position: 'absolute',
    zIndex: 1,
    left: (width - arrow) / 2,
    width: arrow,
    height: arrow,
    borderRadius: 3 * screenScale,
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
    borderRadius: 16 * screenScale,
    backgroundColor: theme.fill_base,
  },
  code: { width: 120 * screenScale, height: 120 * screenScale, marginBottom: 8 * screenScale },
  title: { color: theme.text_color_strong, fontSize: 18 * screenScale, textAlign: 'center' },
  subtitle: { marginTop: 4 * screenScale, color: theme.text_color_weak, fontSize: 14 * screenScale, textAlign: 'center' },
})
