import { useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { isCn, type TextKey, useTexts } from '@/i18n'
import lamp from '@/static/lesson-page/lamp.svg'
import { showOverlay } from '../../components/overlay'
import { Picture, type PictureSource } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { screenScale, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { Popover } from '../../courses/Popover'

export type Tip = { title: TextKey; content: string; icon: PictureSource }
type Position = { x: number; y: number }

const TipsPopover = ({ tips, x, y, onHide }: Position & { tips: Tip[]; onHide(): void }) => {
  const t = useTexts()
  const [isMeasured, setIsMeasured] = useState(false)
  return (
    <Popover onHide={onHide} dim={0.5} isReady={isMeasured}>
      {(shown) => (
        <>
          <Animated.View
            style={[
              styles.panel,
              { top: y + 28 * screenScale, transformOrigin: `${x}px 0px`, opacity: shown, transform: [{ scale: shown }] },
            ]}
          >
            <View style={[styles.triangle, { marginLeft: x - 16 * screenScale }]} />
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
  const anchor = useRef<View>(null)
  const press = () =>
    anchor.current?.measureInWindow((x, y) => {
      const popover = showOverlay(<TipsPopover tips={tips} x={x} y={y} onHide={() => popover.destroy()} />)
    })
  return (
    <View ref={anchor} collapsable={false}>
      <Touchable onPress={press} hitSlop={12 * screenScale} accessibilityLabel={tips.map(({ title }) => t(title)).join(', ')}>
        <Picture source={lamp} style={styles.lamp} />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  lamp: { width: 24 * screenScale, height: 24 * screenScale },
  copy: { position: 'absolute', pointerEvents: 'none' },
  panel: { position: 'absolute', left: 0, width: 498 * screenScale, paddingBottom: 20 * screenScale },
  triangle: {
    width: 0,
    height: 0,
    borderWidth: 12 * screenScale,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: theme.fill_base,
  },
  box: {
    width: 482 * screenScale,
    maxHeight: 471 * screenScale,
    marginLeft: 16 * screenScale,
    borderRadius: 20 * screenScale,
    backgroundColor: theme.fill_base,
  },
  content: { paddingTop: 42 * screenScale, paddingBottom: 52 * screenScale, paddingHorizontal: 36 * screenScale },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 * screenScale, marginBottom: 12 * screenScale },
  nextHead: { marginTop: 36 * screenScale },
  icon: { width: 32 * screenScale, height: 32 * screenScale },
  title: { color: theme.text_color_strong, fontSize: 22 * screenScale },
  text: { color: '#676C75', fontSize: 18 * screenScale, lineHeight: 24 * screenScale },
  chineseText: { lineHeight: 28 * screenScale },
})
