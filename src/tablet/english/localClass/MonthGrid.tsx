/*
 * Draws the days of one month as rows of seven, coloured by the class that each day holds.
 * getWeeks decides what a day is and which class stands for it; Day turns that into colours, a
 * time and a mark. A touch on a day with a class measures the cell on the screen and opens the
 * popover there. The cell keeps its border until the popover reports that it is hidden.
 */
import dayjs, { type Dayjs } from 'dayjs'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getViewPosition } from '@/core/utils/scenes'
import { useTexts } from '@/i18n'
import finished from '@/static/local-class/finished.svg'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { type CalendarDay, type Classes, getWeeks } from './calendarDays'
import { showClassOfDay } from './DayPopover'

const looks = {
  onsite: { ground: '#89E48E', border: '#46D570' },
  online: { ground: '#FFD24B', border: '#FFB200' },
  finished: { ground: theme.fill_past, border: theme.faint_color },
}

const Day = ({ day, isOfMonth, isToday, kind, entry, isFinished }: CalendarDay) => {
  const t = useTexts()
  const cell = useRef<View>(null)
  const [isSelected, setIsSelected] = useState(false)
  const number = day.date()
  // Days of the months on either side fill up the first and last rows as bare numbers. This return
  // has to stay below the hooks, which must run in the same order at each render.
  if (!isOfMonth) {
    return (
      <View style={styles.day}>
        <Text style={[styles.number, styles.otherMonth]}>{number}</Text>
      </View>
    )
  }
  // A day without a class looks the same as one that is finished. An onsite lesson still to come
  // is green, and turns to the finished look once isFinished is set.
  const look = looks[!kind || isFinished || kind === 'past' ? 'finished' : kind]
  const isBright = look !== looks.finished
  const show = async () => {
    if (!entry) return
    // Marked before the measuring, which is asynchronous, so the touch shows at once.
    setIsSelected(true)
    const { pageX, pageY, width } = await getViewPosition(cell.current)
    // The popover wants the middle of the cell's upper side: a cell at pageX 100 with a width of
    // 74 gives x = 137.
    showClassOfDay(entry, { x: pageX + width / 2, y: pageY }, () => setIsSelected(false))
  }
  return (
    <Touchable
      ref={cell}
      disabled={!entry}
      accessibilityRole={entry ? 'button' : 'none'}
      onPress={show}
      style={[
        styles.day,
        { backgroundColor: look.ground },
        isSelected && styles.selected,
        isSelected && { borderColor: look.border },
      ]}
    >
      <Text style={[styles.number, isToday && styles.today, isBright && styles.bright]}>
        {number}
        {isToday && <I18nText style={styles.todayMark}>{t('class:today')}</I18nText>}
      </Text>
      {entry && <Text style={[styles.time, isBright && styles.bright]}>{dayjs.unix(entry.beginAt).format('HH:mm')}</Text>}
      {isFinished && <Picture source={finished} style={styles.finished} />}
    </Touchable>
  )
}

type MonthGridProps = { month: Dayjs; classes: Classes; now: number }

/**
 * A week has seven days, so week[0] exists, and the start of its Monday serves as the key of the
 * row.
 */
export const MonthGrid = ({ month, classes, now }: MonthGridProps) => (
  <View style={styles.month}>
    {getWeeks(month, classes, now).map((week) => (
      <View key={week[0]!.day.unix()} style={styles.week}>
        {week.map((day) => (
          <Day key={day.day.unix()} {...day} />
        ))}
      </View>
    ))}
  </View>
)

/**
 * Seven days of 74 take 518 of the 566, and space-between spreads the other 48 over six gaps of 8,
 * the same as the gap between the weeks.
 */
const styles = StyleSheet.create({
  month: { width: size(566), gap: size(8) },
  week: { flexDirection: 'row', justifyContent: 'space-between' },
  day: {
    width: size(74),
    height: size(54),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: size(8),
  },
  selected: { borderWidth: size(3) },
  number: { ...GothamFont.normal, color: '#80848C', fontSize: theme.font_size_md, lineHeight: size(20) },
  otherMonth: { color: theme.faint_color },
  today: { ...GothamFont.bold, color: theme.text_color_strong },
  todayMark: { fontSize: size(12) },
  time: { ...GothamFont.normal, color: theme.text_color_weak, fontSize: theme.font_size_sm, lineHeight: size(18) },
  bright: { color: theme.text_color_inverse },
  finished: { position: 'absolute', top: 0, right: 0, width: size(16), height: size(16) },
})
