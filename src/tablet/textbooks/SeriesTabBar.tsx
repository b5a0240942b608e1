import { useEffect, useRef } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { isChineseString } from '@/core/utils'
import { formatField } from '@/i18n'
import { FadingEdges } from '@/platform/fadingEdges'
import { CardRow } from '../components/cardRow'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { TextbookSeries } from './textbookCourseListModel'

/** Where the row ends, it fades. */
const room = size(24)
/** So many buttons at either end show together. */
const atEnd = 3

type SeriesTabBarProps = { series: TextbookSeries[]; active: number; onChoose(index: number): void }

/** The series of the library, across the bar of its page. */
export const SeriesTabBar = ({ series, active, onChoose }: SeriesTabBarProps) => {
  const row = useRef<ScrollView>(null)
  const places = useRef<number[]>([]).current
  const count = series.length
  useEffect(() => {
    if (active > count - 1 - atEnd) row.current?.scrollTo({ x: (places[active] ?? room) - room })
    else if (active < atEnd) row.current?.scrollTo({ x: 0 })
  }, [active, count, places])
  return (
    <View style={styles.bar} role="tablist">
      <FadingEdges start={room} end={room} isHorizontal>
        <CardRow ref={row} step={size(120)} contentContainerStyle={styles.row}>
          {series.map((section, index) => {
            const name = section[formatField('name', false)]
            const isActive = index === active
            return (
              <Touchable
                key={index}
                style={[styles.button, isActive && styles.activeButton]}
                onPress={() => onChoose(index)}
                onLayout={({ nativeEvent }) => {
                  places[index] = nativeEvent.layout.x
                }}
                accessibilityRole="tab"
                aria-selected={isActive}
              >
                <I18nText
                  isBold
                  style={[styles.name, isActive && styles.activeName, isChineseString(name) && styles.chineseName]}
                >
                  {name}
                </I18nText>
              </Touchable>
            )
          })}
        </CardRow>
      </FadingEdges>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: size(110) - room,
    right: size(110) - room,
    height: size(100),
    justifyContent: 'center',
  },
  row: { alignItems: 'center', gap: size(14), paddingHorizontal: room },
  button: {
    height: size(52),
    justifyContent: 'center',
    paddingHorizontal: size(22),
    borderRadius: size(26),
    backgroundColor: 'rgba(237, 122, 55, 1)',
  },
  activeButton: { backgroundColor: theme.fill_base },
  name: { color: theme.text_color_inverse, fontSize: theme.font_size_xxl },
  activeName: { color: 'rgba(237, 122, 55, 1)' },
  chineseName: { fontSize: size(26) },
})
