/*
 * Draws a small card about one class and places it above a point of the screen, as an overlay. The
 * caller gives the entry, the point and a callback; showClassOfDay works out the position, and
 * Popover hands over the animated value that fades, lifts and scales the card. When the popover
 * hides, the overlay is destroyed first and then the caller is told, so that it can undo its own
 * marking of the day.
 */
import dayjs from 'dayjs'
import { Animated, StyleSheet, View } from 'react-native'
import { getLessonName } from '@/core/utils/names'
import { formatField, isCn } from '@/i18n'
import { CardView } from '../../components/cardView'
import { getWeek } from '../../components/classCard/classTexts'
import { DefaultImage } from '../../components/defaultImage'
import { showOverlay } from '../../components/overlay'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Popover } from '../Popover'
import type { CalendarDay } from './calendarDays'

type Entry = NonNullable<CalendarDay['entry']>

/** A lesson of a local school may name its course itself. */
const getCourseName = ({ lesson, course }: Entry) => {
  // Entries come from three sources, and courseName is not in all of their lesson types, hence the
  // check with in. The field for the language goes first, then the plain one; without either, the
  // course of the entry names it.
  if ('courseName' in lesson && lesson.courseName) return lesson[formatField('courseName', false)] || lesson.courseName
  return course?.[formatField('name', false)]
}

const ClassCard = ({ entry }: { entry: Entry }) => {
  const { beginAt, lesson } = entry
  const day = dayjs.unix(beginAt)
  const isPast = day.isBefore(dayjs())
  return (
    <CardView border={size(16)} shadowRadius={size(16)}>
      <View style={styles.card}>
        <DefaultImage url={lesson.logoUri} style={styles.picture} />
        <View style={styles.texts}>
          <I18nText isBold numberOfLines={2} style={styles.name}>
            {getLessonName(lesson.name)}
          </I18nText>
          <I18nText numberOfLines={1} style={styles.course}>
            {getCourseName(entry)}
          </I18nText>
          <I18nText numberOfLines={1} style={[styles.date, isPast && styles.pastDate]}>
            {`${day.format(isCn() ? 'M月D日' : 'MM-DD')} ${getWeek(day)}`}
          </I18nText>
        </View>
      </View>
    </CardView>
  )
}

/** Tells about the class of a day, over the day itself. */
export const showClassOfDay = (entry: Entry, { x, y }: { x: number; y: number }, onHide: () => void) => {
  // The point is the middle of the card's lower side, less the gap. If size() gave back its
  // argument, x 137 and y 300 would lead to left 137 - 116 = 21 and top 300 - 132 - 10 = 158.
  const place = { left: x - width / 2, top: y - height - gap }
  // onHide uses popover, which has a value only after showOverlay has returned, so it must not be
  // called during that call.
  const popover = showOverlay(
    <Popover
      duration={200}
      onHide={() => {
        popover.destroy()
        onHide()
      }}
    >
      {(shown) => (
        <Animated.View
          style={[
            styles.box,
            place,
            {
              opacity: shown,
              transform: [
                { translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [size(70), 0] }) },
                { scale: shown },
              ],
            },
          ]}
        >
          <View style={styles.arrow} />
          <ClassCard entry={entry} />
        </Animated.View>
      )}
    </Popover>,
  )
}

/**
 * These must stand above the styles, which read width and height as soon as the module loads.
 * showClassOfDay reads them later, when it is called.
 */
const [width, height, gap] = [size(232), size(132), size(10)]
/**
 * The arrow is a square turned by 45 degrees, its centre about on the lower edge of the box. The
 * card is drawn after it and covers the upper half, which leaves a tip pointing at the day.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', width, height, pointerEvents: 'none' },
  arrow: {
    position: 'absolute',
    bottom: size(-10),
    alignSelf: 'center',
    width: size(22),
    height: size(22),
    borderRadius: size(3),
    backgroundColor: theme.fill_base,
    transform: [{ rotate: '45deg' }],
  },
  card: {
    height,
    flexDirection: 'row',
    gap: size(8),
    padding: size(6),
    borderRadius: size(16),
    backgroundColor: theme.fill_base,
  },
  picture: { width: size(102), height: size(120), borderRadius: size(12) },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: size(6) },
  name: { color: theme.text_color_strong, fontSize: theme.font_size_md, lineHeight: size(20) },
  course: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  date: {
    overflow: 'hidden',
    paddingVertical: size(4),
    borderRadius: size(6),
    backgroundColor: '#EAFAFF',
    color: theme.brandPrimary,
    fontSize: theme.font_size_sm,
    textAlign: 'center',
  },
  pastDate: { backgroundColor: theme.fill_past, color: theme.text_color_weak },
})
