import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { storage } from '@/core/storage'
import { isJa, isKo, useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import finger from '@/static/icons/finger.svg'
import bubble from '@/static/lesson-page/guide_bubble.svg'
import corner from '@/static/lesson-page/guide_corner.svg'
import { type OverlayHandle, showOverlay } from '../components/overlay'
import { Picture } from '../components/picture'
import { useLayer } from '../components/popIn'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { transitionTime } from './usePageVisible'

type Area = { left: number; top: number; width: number; height: number }

/** Leaves the page bright where it is to be touched first, and points there. */
const Guide = ({ area, onClose }: { area: Area; onClose(): void }) => {
  const t = useTexts()
  const layer = useLayer(onClose)
  const [left, top] = [area.left - 10, area.top - 10]
  const [width, height] = [area.width + 20, area.height + 20]
  return (
    <Touchable ref={layer} style={styles.layer} activeOpacity={1} onPress={onClose} accessibilityLabel={t('lesson:guideTips')}>
      <View style={[styles.window, { top, left, width, height }]}>
        {[styles.topLeft, styles.topRight, styles.bottomRight, styles.bottomLeft].map((place, index) => (
          <Picture key={index} source={corner} style={[styles.corner, place, { transform: [{ rotate: `${90 * index}deg` }] }]} />
        ))}
      </View>
      <View style={[styles.hint, { left: area.left - size(260), top: area.top + area.height - size(130) }]}>
        <View style={styles.bubble}>
          <Picture source={bubble} style={StyleSheet.absoluteFill} />
          <Text bold style={[styles.text, (isJa() || isKo()) && styles.longText]}>
            {t('lesson:guideTips')}
          </Text>
        </View>
        <Loop duration={1000} at={[0, 1, 2]} x={[0, 10, 0]} y={[0, -10, 0]} style={styles.hand}>
          <Picture source={finger} style={styles.finger} />
        </Loop>
      </View>
    </Touchable>
  )
}

/**
 * Shows a learner once what can be touched: the view that gets the answered reference, while `isVisible`. It comes back
 * until somebody has touched it.
 */
export const useGuide = (storageKey: string, isVisible: boolean) => {
  const anchor = useRef<View>(null)
  useEffect(() => {
    if (!isVisible) return
    let overlay: OverlayHandle | undefined
    let isGone = false
    const remove = () => {
      isGone = true
      overlay?.destroy()
    }
    const show = async () => {
      if ((await storage.has(storageKey)) || isGone) return
      anchor.current?.measureInWindow((left, top, width, height) => {
        if (isGone) return
        const close = () => {
          storage.note(storageKey)
          remove()
        }
        overlay = showOverlay(<Guide area={{ left, top, width, height }} onClose={close} />)
      })
    }
    // The page has to stand still first.
    const arriving = setTimeout(show, transitionTime)
    return () => {
      clearTimeout(arriving)
      remove()
    }
  }, [storageKey, isVisible])
  return anchor
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 20, overflow: 'hidden', cursor: 'auto' },
  window: { position: 'absolute', boxShadow: '0 0 0 3000px rgba(0, 0, 0, 0.7)' },
  corner: { position: 'absolute', width: size(12), height: size(12) },
  topLeft: { top: 0, left: 0 },
  topRight: { top: 0, right: 0 },
  bottomRight: { bottom: 0, right: 0 },
  bottomLeft: { bottom: 0, left: 0 },
  hint: { position: 'absolute', width: size(290), height: size(240) },
  hand: { position: 'absolute', top: size(40), right: size(20), width: size(92), height: size(92) },
  finger: { width: size(92), height: size(92), transform: [{ rotate: '45deg' }] },
  bubble: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: size(240),
    height: size(110),
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  text: {
    marginBottom: size(26),
    color: theme.text_color_inverse,
    fontSize: theme.font_size_xxl,
    lineHeight: size(34),
    textAlign: 'center',
  },
  // Two lines.
  longText: { marginBottom: size(15), paddingHorizontal: size(16), fontSize: theme.font_size_xl, lineHeight: size(28) },
})
