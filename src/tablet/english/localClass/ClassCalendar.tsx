/*
 * Draws a card that shows one month of classes at a time, turned by arrows or by swiping. The
 * parent holds the month: arrows and the resting pager both only report an index through
 * onChangeMonth, and the monthIndex that comes back changes the heading and moves the pager. A
 * wish for a month outside the window is thus dropped simply by the parent keeping its index.
 */
import type { Dayjs } from 'dayjs'
import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import arrow from '@/static/icons/gray_arrow_right.svg'
import { Icon } from '../../components/icon'
import { Spin } from '../../components/page'
import { SnapScroll, type SnapScrollHandle } from '../../components/snapScroll'
import { I18nText, Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import type { Classes } from './calendarDays'
import { MonthGrid } from './MonthGrid'

/**
 * Shared by the row of weekdays, the visible part of the pager and its step. They have to agree,
 * or the days would not stand under their weekdays and a turn would not end on a whole month.
 */
const width = size(566)

/**
 * The sign of by picks the label and the direction of the picture, and goes back to onPress as the
 * distance to turn.
 */
type ArrowProps = { by: 1 | -1; isDimmed?: boolean; onPress(by: 1 | -1): void }
/**
 * One picture serves both directions, mirrored for going back. Dimming changes only the look: a
 * press on a dimmed arrow is still passed on.
 */
const Arrow = ({ by, isDimmed = false, onPress }: ArrowProps) => {
  const t = useTexts()
  return (
    <Icon
      source={arrow}
      label={t(by > 0 ? 'spoken:next' : 'spoken:previous')}
      style={[styles.arrow, by < 0 && styles.mirrored, isDimmed && styles.dimmed]}
      onPress={() => onPress(by)}
    />
  )
}

/** Tells the colours apart: every second piece of the text is in its colour. */
const Legend = () => {
  const t = useTexts()
  // The index is the piece's place after splitting at the underscores. Pieces 1 and 3 get amber
  // and green; pieces 0 and 2, and any beyond the list, fall back to the weak text colour.
  const colors = [undefined, '#FFC107', undefined, '#4FE18A']
  return (
    <I18nText style={styles.legend}>
      {t('class:scheduleTypeTips')
        .split('_')
        .map((piece, index) => (
          <I18nText key={index} style={{ color: colors[index] ?? theme.text_color_weak }}>
            {piece}
          </I18nText>
        ))}
    </I18nText>
  )
}

type ClassCalendarProps = {
  /**
   * One page of the pager for each entry, in this order. It must hold at least the month at
   * monthIndex.
   */
  months: Dayjs[]
  monthIndex: number
  /** A month outside the window changes nothing. */
  onChangeMonth(index: number): void
  classes: Classes
  now: number
  isLoading: boolean
  /**
   * Only then is the legend of colours shown beneath the months.
   */
  isOnsite: boolean
}

export const ClassCalendar = ({ months, monthIndex, onChangeMonth, classes, now, isLoading, isOnsite }: ClassCalendarProps) => {
  const t = useTexts()
  const pager = useRef<SnapScrollHandle>(null)
  // Kept in a ref so that the pager is given the same animated value on every render.
  const offset = useRef(new Animated.Value(0)).current
  // Tells the opening from later turns: the first goTo is passed false, those after it true.
  const hasOpened = useRef(false)
  useEffect(() => {
    // The timer puts the move off until the current work is done. The flag is set inside it, so a
    // move that was cancelled does not count as the opening.
    const turning = setTimeout(() => {
      pager.current?.goTo(monthIndex, hasOpened.current)
      hasOpened.current = true
    })
    // When the month changes again before the timer fires, only the latest move is made; after
    // unmounting none is.
    return () => clearTimeout(turning)
  }, [monthIndex])

  // The sum is not kept within bounds: at month 0 the back arrow reports -1, and the parent has to
  // ignore it.
  const turn = (by: 1 | -1) => onChangeMonth(monthIndex + by)
  // The heading is formatted from this entry, so monthIndex must always lie within months.
  const month = months[monthIndex]!
  return (
    <View style={styles.card}>
      <View style={styles.tab}>
        <I18nText isBold style={styles.tabText}>
          {t('class:schedule')}
        </I18nText>
      </View>
      <View style={styles.label}>
        <Arrow by={-1} onPress={turn} />
        <I18nText isBold style={styles.month}>
          <Text style={GothamFont.bold}>{month.format('YYYY')}</Text>年<Text style={GothamFont.bold}>{month.format('M')}</Text>月
        </I18nText>
        <Arrow by={1} onPress={turn} />
      </View>
      <View style={styles.weekdays}>
        {t('class:weekdays')
          .split('_')
          .map((weekday, index) => (
            <View key={weekday} style={[styles.weekday, index > 0 && styles.divided]}>
              <I18nText isBold style={styles.weekdayText}>
                {weekday}
              </I18nText>
            </View>
          ))}
      </View>
      <View style={styles.pager}>
        <Arrow by={-1} isDimmed={monthIndex === 0} onPress={turn} />
        <SnapScroll
          ref={pager}
          horizontal
          step={width}
          count={months.length}
          offset={offset}
          onRest={onChangeMonth}
          style={styles.months}
        >
          {months.map((each) => (
            <MonthGrid key={each.unix()} month={each} classes={classes} now={now} />
          ))}
        </SnapScroll>
        <Arrow by={1} isDimmed={monthIndex === months.length - 1} onPress={turn} />
        <Spin animating={isLoading} type="system" />
      </View>
      {isOnsite && <Legend />}
    </View>
  )
}

/**
 * The tab's left is its own width below zero, so it hangs wholly outside the card, and whoever
 * places the card must leave 48 units free there. An arrow is 44 wide with a padding of 10, which
 * leaves 24 for the picture and a larger area to press. Two arrows and the months take 44 + 566 +
 * 44 = 654 of the card's 694.
 */
const styles = StyleSheet.create({
  card: {
    width: size(694),
    alignItems: 'center',
    paddingBottom: size(12),
    borderRadius: size(24),
    backgroundColor: theme.fill_base,
  },
  tab: {
    position: 'absolute',
    top: size(32),
    left: size(-48),
    width: size(48),
    height: size(98),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: size(16),
    borderBottomLeftRadius: size(16),
    backgroundColor: '#53C3FC',
  },
  // One character stands over the other.
  tabText: {
    width: size(24),
    color: theme.text_color_inverse,
    fontSize: size(22),
    lineHeight: size(30),
    textAlign: 'center',
  },
  label: {
    height: size(52),
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    marginRight: size(52),
  },
  month: { minWidth: size(110), color: theme.text_color_strong, fontSize: theme.font_size_lg, textAlign: 'center' },
  arrow: { width: size(44), height: size(44), padding: size(10) },
  mirrored: { transform: [{ scaleX: -1 }] },
  dimmed: { opacity: 0.5 },
  weekdays: {
    width,
    height: size(34),
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: size(10),
    borderRadius: size(8),
    backgroundColor: theme.brandPrimary,
  },
  weekday: { flex: 1, height: size(16), justifyContent: 'center' },
  divided: { borderLeftWidth: theme.border_width_sm, borderColor: theme.fill_base },
  weekdayText: { color: theme.text_color_inverse, fontSize: theme.font_size_md, textAlign: 'center' },
  pager: { flexDirection: 'row', alignItems: 'center' },
  months: { width, height: size(365), flexGrow: 0 },
  legend: { marginTop: size(4), fontSize: theme.font_size_sm },
})
