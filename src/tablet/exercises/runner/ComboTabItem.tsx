/*
 * Draws one tab of a test and animates it between a narrow and a wide form. The narrow form has a
 * name and a mark for done or open; the wide one has the name, stars and one or two progress bars.
 * The content changes with the render in which `isCurrent` changes, while the width follows over
 * half a second, so a second animated value hides the wide content until there is room for it. The
 * current tab also reports its place in the row, which the page needs for the stars that fly to
 * it.
 */
import { useEffect, useRef } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isCn, isJa, isKo, type TextKey, useTexts } from '@/i18n'
import tabDone from '@/static/test/tab_done.svg'
import tabOpen from '@/static/test/tab_open.svg'
import { Picture } from '../../components/picture'
import { ProgressBar } from '../../components/progressBar'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { ComboTabStarSection } from './ComboTabStarSection'

/** Some languages need more room for the name of a part. */
const isWide = () => !isCn() && !isJa() && !isKo()
/**
 * `inset` is the space left free on both sides of the wide tab's content. With isCn the tab grows
 * from 82 to 244, and its content is 244 - 2 * 20 = 204 wide. The values are read at render, so
 * they follow the language.
 */
const getWidth = () => ({
  narrow: size(isJa() ? 78 : isKo() ? 86 : isWide() ? 124 : 82),
  wide: size(isWide() ? 267 : 244),
  inset: size(isJa() ? 14 : isWide() ? 8 : 20),
})

export type ComboTabItemProps = {
  title: TextKey
  starCount: number
  isComplete: boolean
  isCurrent: boolean
  /** How much is answered, and of a story how much has been seen: from 0 to 1. */
  progress?: number
  /**
   * Its presence decides the layout: undefined gives one full bar, while 0 already gives two
   * halves, the first of them empty.
   */
  storyProgress?: number
  hideStar?: boolean
  /**
   * Both star settings go on to the star section as they are; left undefined, they take the
   * defaults there.
   */
  starDelay?: number
  starAnimating?: boolean
  /**
   * Presses are ignored on any disabled tab, but the current one is not faded.
   */
  disabled?: boolean
  onPress?(): void
  /** Where the tab stands in its row, as soon as it is current. The row's page may still be sliding in. */
  onPlace?(x: number): void
  style?: StyleProp<ViewStyle>
}

/**
 * Two of these can stand side by side as one bar: the ends that face each other lose their round
 * corners. A bar that stands alone is both first and last and keeps them all.
 */
const Progress = ({
  width,
  progress = 0,
  isFirst,
  isLast,
}: {
  width: number
  progress?: number
  isFirst: boolean
  isLast: boolean
}) => (
  <ProgressBar
    animated
    progress={progress}
    width={width}
    height={size(10)}
    progressColor={theme.progress_color}
    unfilledColor={theme.line_color}
    showRightRadius={isLast}
    style={[!isFirst && styles.noLeftCorners, !isLast && styles.noRightCorners]}
  />
)

/** The tab of a part: the one that is open is wide and tells how it goes. */
export const ComboTabItem = ({
  title,
  starCount,
  isComplete,
  isCurrent,
  progress,
  storyProgress,
  hideStar = false,
  starDelay,
  starAnimating,
  disabled = false,
  onPress,
  onPlace,
  style,
}: ComboTabItemProps) => {
  const t = useTexts()
  const { narrow, wide, inset } = getWidth()
  // Openness runs from 0, narrow, to 1, wide, and begins where the tab already is, so a tab that
  // mounts as current is wide from the start.
  const openness = useRef(new Animated.Value(Number(isCurrent))).current
  const shown = useRef(new Animated.Value(1)).current
  const isFirst = useRef(true)

  // The first run is skipped because both values already fit the first render. Without that, the
  // current tab would mount wide but with its content hidden for half a second.
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false
      return
    }
    // An opening tab hides its content at once, since the wide layout would not fit the narrow box
    // yet. A closing tab keeps its content visible, and its later fade runs from 1 to 1.
    shown.setValue(isCurrent ? 0 : 1)
    // Width is a layout property, which the native driver cannot animate; opacity it can. The two
    // values therefore sit on different views, the tab and its content, and must not be joined on
    // one.
    const opening = Animated.timing(openness, { toValue: Number(isCurrent), duration: 500, useNativeDriver: false })
    const appearing = Animated.timing(shown, { toValue: 1, duration: 200, useNativeDriver: true })
    const both = Animated.sequence([opening, appearing])
    both.start()
    // When the learner changes tabs again before the end, the old sequence stops and the next one
    // starts from the width reached so far.
    return () => both.stop()
  }, [isCurrent, openness, shown])

  const width = openness.interpolate({ inputRange: [0, 1], outputRange: [narrow, wide] })
  const inner = wide - 2 * inset
  // Each half gives up 2 units, which leaves 4 between the bars: with an inner width of 204 they
  // are 100 each.
  const half = inner / 2 - size(2)
  // While the row's tabs change width their places shift too, so `onPlace` can be called several
  // times during an opening. The last call has the place where the tab comes to rest.
  return (
    <Animated.View
      style={[styles.tab, { width }, style]}
      onLayout={({ nativeEvent }) => isCurrent && onPlace?.(nativeEvent.layout.x)}
    >
      <View style={styles.shadow} />
      <Touchable
        style={[styles.face, disabled && !isCurrent && styles.disabled]}
        activeOpacity={1}
        disabled={disabled}
        onPress={onPress}
        accessibilityRole="tab"
        accessibilityLabel={t(title)}
        aria-selected={isCurrent}
      >
        <Animated.View style={[styles.content, { opacity: shown }]}>
          {isCurrent ? (
            <View style={{ width: inner }}>
              <View style={styles.header}>
                <Text numberOfLines={1} style={[styles.title, isWide() && styles.wideTitle, isJa() && styles.smallTitle]}>
                  {t(title)}
                </Text>
                {!hideStar && (
                  <ComboTabStarSection starCount={starCount} size={size(28)} delay={starDelay} animating={starAnimating} />
                )}
              </View>
              <View style={styles.bars}>
                {storyProgress === undefined ? (
                  <Progress width={inner} progress={progress} isFirst isLast />
                ) : (
                  <>
                    <Progress width={half} progress={storyProgress} isFirst isLast={false} />
                    <Progress width={half} progress={progress} isFirst={false} isLast />
                  </>
                )}
              </View>
            </View>
          ) : (
            <>
              <Text
                numberOfLines={1}
                style={[styles.title, styles.weak, (isWide() || isJa()) && styles.smallTitle, disabled && styles.disabledTitle]}
              >
                {t(title)}
              </Text>
              <Picture source={isComplete ? tabDone : tabOpen} style={styles.mark} />
            </>
          )}
        </Animated.View>
      </Touchable>
    </Animated.View>
  )
}

/**
 * The shadow and the face share these corners, so that the shadow, moved by 3 units, keeps the
 * outline of the tab.
 */
const corners = { borderBottomLeftRadius: size(16), borderBottomRightRadius: size(16) }
const styles = StyleSheet.create({
  tab: { height: size(66), marginHorizontal: size(4) },
  shadow: {
    position: 'absolute',
    top: size(3),
    left: size(3),
    width: '100%',
    height: '100%',
    backgroundColor: 'rgba(0, 0, 0, 0.04)',
    ...corners,
  },
  face: { flex: 1, overflow: 'hidden', backgroundColor: theme.fill_base, ...corners },
  disabled: { opacity: 0.7 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, color: theme.text_color_medium, fontSize: theme.font_size_xl },
  wideTitle: { width: size(115), fontSize: theme.font_size_md, letterSpacing: size(-0.5) },
  smallTitle: { fontSize: theme.font_size_md, textAlign: 'center' },
  weak: { color: theme.text_color_weak },
  disabledTitle: { color: theme.faint_color },
  bars: { flexDirection: 'row', justifyContent: 'space-between', marginTop: size(8) },
  noLeftCorners: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  noRightCorners: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  mark: { width: size(24), height: size(24) },
})
