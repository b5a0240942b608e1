/*
 * Picks the earliest booked class that passes the filters and shows it on a card with its time,
 * lesson, teacher and a button into the classroom. The bookings are only read from
 * `appointmentModel`; loading them and trying again is up to the caller, which tells how it went
 * through `isLoading` and `hasFailed`. Without a class the same card holds a spinner, an error
 * with a retry button, or a note that nothing is booked. Which classes are valid or open is judged
 * with the user's `timestampDiff`.
 */
import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { APPOINTMENT_CARD_BG, APPOINTMENT_CARD_COLOR } from '@/core/constants/roomTypes'
import { appointmentModel, type IncomingAppointment } from '@/core/models/appointmentModel'
import { userModel } from '@/core/models/userModel'
import { filterOnlineAppointments, getLessonName, isAttendAppointment, isValidAppointment } from '@/core/utils'
import { formatField, i18n, useTexts } from '@/i18n'
import emptyPicture from '@/static/states/empty.svg'
import emptyPictureAdult from '@/static/states/empty_adult.svg'
import { canEnterClassroom } from '../classroom'
import { Button } from '../components/button'
import { Spin } from '../components/page'
import { Picture } from '../components/picture'
import { I18nText, Text } from '../components/text'
import { screenScale, theme } from '../components/theme'

/** "Today 18:30", else "03-05 18:30". */
const getClassTime = (beginAt: number) => {
  // `beginAt` counts seconds, not the milliseconds that `dayjs()` would expect.
  const begin = dayjs.unix(beginAt)
  // Both ends are cut to midnight, so this counts calendar days, not spans of 24 hours: at 23:00 a
  // class at 01:00 is two hours off, yet `days` is 1 and it reads as tomorrow.
  const days = begin.startOf('day').diff(dayjs().startOf('day'), 'day')
  // A day that has passed gives a negative number and is shown as a date, as is a class two or
  // more days ahead.
  const day = days === 0 ? i18n.t('date:today') : days === 1 ? i18n.t('date:tomorrow') : begin.format('MM-DD')
  return `${day} ${begin.format('HH:mm')}`
}

const ClassFacts = ({ appointment, isAdultStyle }: { appointment: IncomingAppointment; isAdultStyle: boolean }) => {
  const t = useTexts()
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const { appId, course, lesson, teacher, beginAt } = appointment
  // Changes only the look of the button. It can be pressed early as well, and `canEnterClassroom`
  // gets the appointment either way.
  const isOpen = isAttendAppointment(appointment, timestampDiff)
  const look = isAdultStyle ? adult : kid
  // Adults see one colour for all subjects; otherwise it goes by `appId`, with a default for an id
  // that is not in the table. The picture on top goes by `appId` in both looks.
  const color = isAdultStyle ? '#5C7DFE' : (APPOINTMENT_CARD_COLOR[appId] ?? APPOINTMENT_CARD_COLOR.default)
  return (
    <>
      <View style={[styles.top, { backgroundColor: color }]}>
        <Picture
          source={APPOINTMENT_CARD_BG[appId] ?? APPOINTMENT_CARD_BG.default}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.time}>
          <Text bold style={styles.timeText}>
            {getClassTime(beginAt)}
          </Text>
        </View>
      </View>
      <View style={styles.facts}>
        <I18nText isBold style={styles.lesson} numberOfLines={1}>
          {getLessonName(lesson[formatField('name', false)])}
        </I18nText>
        <I18nText style={styles.course} numberOfLines={1}>
          {`${course[formatField('name', false)]} · ${teacher.nickname}`}
        </I18nText>
      </View>
      <Button
        title={t('home:enterClassroom')}
        style={[styles.enter, look.enter, !isOpen && styles.early]}
        {...(isOpen && !isAdultStyle && { backgroundColors: ['#FFB764', '#FBC720'] })}
        onPress={() => canEnterClassroom(appointment)}
      />
    </>
  )
}

/**
 * `isLoading` and `hasFailed` matter only while there is no class to show: one that is already
 * known stays on the card during a reload and after a failed one.
 */
type NextClassProps = { isAdultStyle: boolean; isLoading: boolean; hasFailed: boolean; onRetry(): void }

/** The next booked class, or why there is none to see. */
export const NextClass = ({ isAdultStyle, isLoading, hasFailed, onRetry }: NextClassProps) => {
  const t = useTexts()
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const appointments = appointmentModel.use()
  // The filter may give nothing, hence the empty list. `sort` changes its array in place, but here
  // that is the new one made by `filter`, so the model's list keeps its order. Of classes
  // beginning at 300, 100 and 200 the one at 100 is taken; with none left, `next` is undefined.
  const [next] = (filterOnlineAppointments(appointments) ?? [])
    .filter((appointment) => isValidAppointment(appointment, timestampDiff))
    .sort((a, b) => a.beginAt - b.beginAt)
  const look = isAdultStyle ? adult : kid

  const renderWithoutClass = () => {
    // Loading is asked about first, so a retry shows the spinner even while `hasFailed` still
    // stands from the last attempt.
    if (isLoading) return <Spin animating inside type="system" />
    return (
      <View style={styles.empty}>
        <Picture source={isAdultStyle ? emptyPictureAdult : emptyPicture} style={styles.emptyPicture} />
        <Text style={styles.emptyText}>{t(hasFailed ? 'common:netError3' : 'home:appointmentEmpty')}</Text>
        {hasFailed && <Button title={t('common:refresh')} style={[styles.enter, look.enter]} onPress={onRetry} />}
      </View>
    )
  }
  return (
    <View style={[styles.card, look.card]} testID="next-class">
      {next ? <ClassFacts appointment={next} isAdultStyle={isAdultStyle} /> : renderWithoutClass()}
    </View>
  )
}

/**
 * This card scales by `screenScale` alone and does not use the theme's own `size`. The style
 * sheets below call it while the module loads, so it has to stand above them.
 */
const size = (design: number) => design * screenScale
/**
 * `kid` and `adult` need the same keys, as `look` is one or the other. Their `enter` gives the
 * button its colour, and `early` follows it in the style list so that the disabled colour wins.
 */
const kid = StyleSheet.create({
  card: { borderRadius: size(36) },
  enter: { borderRadius: size(30), backgroundColor: theme.brandPrimary },
})
const adult = StyleSheet.create({
  card: { borderRadius: size(12) },
  enter: { borderRadius: size(12), backgroundColor: '#5C7DFE' },
})
/**
 * Of the card's 432 the top takes 206 and the button 60 with 28 below it, which leaves 138 for
 * `facts`. Hiding the overflow cuts the coloured top to the card's round corners.
 */
const styles = StyleSheet.create({
  card: {
    width: size(400),
    height: size(432),
    overflow: 'hidden',
    backgroundColor: theme.fill_base,
    boxShadow: '0 8px 24px rgba(11, 110, 147, 0.14)',
  },
  top: { height: size(206), justifyContent: 'flex-end', padding: size(20) },
  time: {
    alignSelf: 'flex-start',
    paddingHorizontal: size(16),
    paddingVertical: size(8),
    borderRadius: size(20),
    backgroundColor: theme.fill_base,
  },
  timeText: { color: theme.text_color_medium, fontSize: theme.font_size_lg },
  facts: { flex: 1, justifyContent: 'center', paddingHorizontal: size(28), gap: size(6) },
  lesson: { color: theme.text_color_strong, fontSize: size(28), textAlign: 'center' },
  course: { color: theme.text_color_weak, fontSize: theme.font_size_md, textAlign: 'center' },
  enter: { alignSelf: 'center', width: size(302), height: size(60), marginBottom: size(28) },
  early: { backgroundColor: theme.disabledColor },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: size(20) },
  emptyPicture: { width: size(260), height: size(180) },
  emptyText: { color: theme.text_color_weak, fontSize: theme.font_size_lg },
})
