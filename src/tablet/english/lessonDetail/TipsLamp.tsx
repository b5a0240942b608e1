/*
 * Shows a lamp that opens a panel of tips under it. A press measures where the lamp stands in the
 * window and passes that point to an overlay, which dims the page, draws a second lamp exactly
 * over the first so that it stays bright, and lets the panel grow out of it. Hiding the popover
 * destroys the overlay.
 */
import { useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { isCn, type TextKey, useTexts } from '@/i18n'
import lamp from '@/static/lesson-page/lamp.svg'
import { showOverlay } from '../../components/overlay'
import { Picture, type PictureSource } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { Popover } from '../Popover'

/**
 * The title is a text key that is translated when drawn and also serves as the React key, so it
 * must be unique within a list.
 */
export type Tip = { title: TextKey; content: string; icon: PictureSource }
/**
 * The lamp's upper left corner, in window coordinates.
 */
type Position = { x: number; y: number }

const TipsPopover = ({ tips, x, y, onHide }: Position & { tips: Tip[]; onHide(): void }) => {
  const t = useTexts()
  // The popover is told it is ready only after the scroll box has its layout, so that the panel is
  // not shown before it has its size.
  const [isMeasured, setIsMeasured] = useState(false)
  // The panel begins at the left edge of the window, so x can serve directly as the margin of the
  // triangle. Its scale starts from the middle of the lamp, half of 24 to the right of x, at the
  // panel's upper edge, which is the tip of the triangle: if x is 100 and size(12) is 12, the
  // origin is "112px 0px". The top lies 28 below y, 4 under the lamp.
  return (
    <Popover onHide={onHide} dim={0.5} isReady={isMeasured}>
      {(shown) => (
        <>
          <Animated.View
            style={[
              styles.panel,
              {
                top: y + size(28),
                transformOrigin: `${Math.round(x + size(12))}px 0px`,
                opacity: shown,
                transform: [{ scale: shown }],
              },
            ]}
          >
            <View style={[styles.triangle, { marginLeft: x }]} />
            <ScrollView
              bounces={false}
              showsVerticalScrollIndicator={false}
              style={styles.box}
              contentContainerStyle={styles.content}
              onLayout={() => setIsMeasured(true)}
            >
              {tips.map(({ title, content, icon }, index) => (
                <View key={title}>
                  <View style={[styles.head, index > 0 && styles.nextHead]}>
                    <Picture source={icon} style={styles.icon} />
                    <Text bold style={styles.title}>
                      {t(title)}
                    </Text>
                  </View>
                  <I18nText style={[styles.text, isCn() && styles.chineseText]}>{content}</I18nText>
                </View>
              ))}
            </ScrollView>
          </Animated.View>
          <View style={[styles.copy, { left: x, top: y }]}>
            <Picture source={lamp} style={styles.lamp} />
          </View>
        </>
      )}
    </Popover>
  )
}

/** Beside a lesson's aim: what is worth knowing about its grammar and about the countries where it plays. */
export const TipsLamp = ({ tips }: { tips: Tip[] }) => {
  const t = useTexts()
  // Measuring needs a real native view, hence collapsable={false} below; Android may otherwise
  // drop a view that only wraps others.
  const anchor = useRef<View>(null)
  // Measured at each press, not once at mount, because the lamp may have moved since.
  const press = () =>
    anchor.current?.measureInWindow((x, y) => {
      // onHide uses popover before the assignment is complete, which works as it is called later,
      // once showOverlay has returned.
      const popover = showOverlay(<TipsPopover tips={tips} x={x} y={y} onHide={() => popover.destroy()} />)
    })
  // The lamp is small, so hitSlop widens the area that can be touched. A screen reader hears the
  // titles of the tips in place of the picture.
  return (
    <View ref={anchor} collapsable={false}>
      <Touchable onPress={press} hitSlop={size(12)} accessibilityLabel={tips.map(({ title }) => t(title)).join(', ')}>
        <Picture source={lamp} style={styles.lamp} />
      </Touchable>
    </View>
  )
}

/**
 * The triangle is a box of no size whose borders are transparent except the lower one, so it
 * points up. The box grows with its tips up to maxHeight and scrolls beyond that. The copied lamp
 * takes no touches, so they reach what lies under it.
 */
const styles = StyleSheet.create({
  lamp: { width: size(24), height: size(24) },
  copy: { position: 'absolute', pointerEvents: 'none' },
  panel: { position: 'absolute', left: 0, width: size(498), paddingBottom: size(20) },
  triangle: {
    width: 0,
    height: 0,
    borderWidth: size(12),
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: theme.fill_base,
  },
  box: {
    width: size(482),
    maxHeight: size(471),
    marginLeft: size(16),
    borderRadius: size(20),
    backgroundColor: theme.fill_base,
  },
  content: { paddingTop: size(42), paddingBottom: size(52), paddingHorizontal: size(36) },
  head: { flexDirection: 'row', alignItems: 'center', gap: size(12), marginBottom: size(12) },
  nextHead: { marginTop: size(36) },
  icon: { width: size(32), height: size(32) },
  title: { color: theme.text_color_strong, fontSize: size(22) },
  text: { color: '#676C75', fontSize: theme.font_size_lg, lineHeight: size(24) },
  chineseText: { lineHeight: size(28) },
})
