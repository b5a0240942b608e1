import { useLayoutEffect, useRef, useState } from 'react'
import {
  Animated,
  type LayoutRectangle,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { FadingEdges } from '@/platform/fadingEdges'
import { CardRow } from '../../components/cardRow'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable, type TouchableProps } from '../../components/touchable'
import { type Day, type DayItem, getDayState } from './days'
import type { Days } from './useDays'

type DateMarks = {
  items?: DayItem[]
  /** How the bar shows on which days there is something: by a dot, or by greying the others. */
  look?: 'dot' | 'color'
}
type DateTabProps = DateMarks &
  Pick<TouchableProps, 'style' | 'onPress' | 'onLayout'> & {
    day: Day
    isChosen: boolean
    titleStyle?: StyleProp<TextStyle>
    dotStyle?: StyleProp<ViewStyle>
  }

export const DateTab = ({ day, isChosen, items = [], look, style, titleStyle, dotStyle, ...touches }: DateTabProps) => {
  const { hasItems, isOver } = getDayState(day, items)
  const isDim = day.isHistory || (look === 'color' && (!hasItems || isOver))
  return (
    <Touchable {...touches} style={[styles.tab, style]} accessibilityRole="tab" aria-selected={isChosen}>
      <Text style={[styles.title, isDim && styles.dimTitle, isChosen && styles.chosenTitle, titleStyle]}>{day.title}</Text>
      {look === 'dot' && hasItems && <View style={[styles.dot, isOver && !isChosen && styles.greyDot, dotStyle]} />}
    </Touchable>
  )
}

export type DateTabBarProps = DateMarks &
  Pick<Days, 'days' | 'date'> & {
    onChoose(date: string): void
    /** The distance from both sides, which the line below the days keeps, too. */
    paddingHorizontal?: number
    /** Of the bar, whose lower border is that line. */
    tabBarStyle?: StyleProp<ViewStyle>
    tabBarScrollViewStyle?: StyleProp<ViewStyle>
  }

/** A row of days, one of which is chosen. */
export const DateTabBar = (bar: DateTabBarProps) => {
  const { days, date, onChoose, items, look, paddingHorizontal = size(40), tabBarStyle, tabBarScrollViewStyle } = bar
  const scroll = useRef<ScrollView>(null)
  const tabs = useRef<Record<string, LayoutRectangle>>({}).current
  const view = useRef({ offset: 0, width: 0 }).current
  const [line] = useState(() => new Animated.Value(0))
  const isPlaced = useRef(false)

  const point = (tab: LayoutRectangle, animated: boolean) => {
    const toValue = tab.x + (tab.width - lineWidth) / 2
    if (animated) Animated.timing(line, { toValue, duration: 200, useNativeDriver: true }).start()
    else line.setValue(toValue)
    const isLeft = tab.x < view.offset
    const isRight = tab.x + tab.width > view.offset + view.width
    if (!animated || isLeft) scroll.current?.scrollTo({ x: tab.x - 50, animated })
    else if (isRight) scroll.current?.scrollTo({ x: Math.max(view.offset, tab.x - view.width) + tab.width + 10, animated })
  }
  const measure = (day: Day, tab: LayoutRectangle) => {
    tabs[day.date] = tab
    if (day.date !== date || isPlaced.current) return
    isPlaced.current = true
    // The row has its full length only when all have been measured.
    setTimeout(() => point(tab, false), 100)
  }
  const follow = () => {
    const tab = date && tabs[date]
    if (!tab) return
    point(tab, isPlaced.current)
    isPlaced.current = true
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another day moves the line
  useLayoutEffect(follow, [date])

  const drawDay = (day: Day) => {
    const isChosen = day.date === date
    return (
      <DateTab
        key={day.date}
        {...{ day, isChosen, items, look }}
        onLayout={({ nativeEvent }) => measure(day, nativeEvent.layout)}
        onPress={() => (isChosen ? follow() : onChoose(day.date))}
      />
    )
  }
  return (
    <View style={[styles.bar, { marginHorizontal: paddingHorizontal }, look === 'color' && styles.paneBar, tabBarStyle]}>
      <FadingEdges start={room} end={room} isHorizontal>
        <CardRow
          ref={scroll}
          step={size(100)}
          role="tablist"
          style={tabBarScrollViewStyle}
          onLayout={({ nativeEvent }) => {
            view.width = nativeEvent.layout.width
          }}
          onScroll={({ nativeEvent }) => {
            view.offset = nativeEvent.contentOffset.x
          }}
        >
          {days.map(drawDay)}
          {!!date && <Animated.View style={[styles.line, { transform: [{ translateX: line }] }]} />}
        </CardRow>
      </FadingEdges>
    </View>
  )
}

const lineWidth = size(45)
/** On each side of a day. */
const room = size(18)
const styles = StyleSheet.create({
  bar: { height: size(78), borderBottomWidth: size(1), borderBottomColor: theme.line_color },
  // On grey ground.
  paneBar: { borderBottomColor: '#EBEDF1' },
  tab: { justifyContent: 'center', paddingHorizontal: room },
  title: { color: theme.text_color_medium, fontSize: theme.font_size_md },
  dimTitle: { color: theme.text_color_disabled },
  chosenTitle: { color: theme.adultPrimary },
  dot: {
    position: 'absolute',
    top: size(24),
    right: size(10),
    width: size(6),
    height: size(6),
    borderRadius: size(3),
    backgroundColor: '#FF6685',
  },
  greyDot: { backgroundColor: '#CACED3' },
  line: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    width: lineWidth,
    height: size(2),
    borderRadius: size(1),
    backgroundColor: theme.adultPrimary,
  },
})
