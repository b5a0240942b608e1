import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import { enterClassRetryModel } from '@/core/models/enterClassRetryModel'
import { userModel } from '@/core/models/userModel'
import { getStaticUrl, getWholeUrl, isAttendAppointment } from '@/core/utils'
import { formatField, useTexts } from '@/i18n'
import calendar from '@/static/icons/calendar.svg'
import report from '@/static/icons/report.svg'
import reportSeen from '@/static/icons/report_seen.svg'
import { Avatar } from '../../components/avatar'
import { Button } from '../../components/button'
import { DefaultImage } from '../../components/defaultImage'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import { cancelAppointment } from './cancelAppointment'
import { handleClickReportIcon, type PastAppointment } from './reports'

export const TrialTag = ({ visible }: { visible: boolean }) => {
  const t = useTexts()
  if (!visible) return null
  return (
    <LinearGradient colors={['#FDB525', '#FE8308']} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={styles.trial}>
      <Text bold style={styles.trialText}>
        {t('majorCourse:trial')}
      </Text>
    </LinearGradient>
  )
}

const Cover = ({ appointment, isLow }: { appointment: PastAppointment; isLow: boolean }) => {
  const { course, lessonDetail, teacher } = appointment
  const { coverUri, logoHDUri, trial } = lessonDetail
  return (
    <View style={[styles.cover, isLow && styles.lowCover]}>
      <DefaultImage
        url={getWholeUrl(course.seriesId === CourseSeriesId.AdvancedEnglish ? coverUri : logoHDUri)}
        style={[StyleSheet.absoluteFill, styles.coverPicture]}
      />
      <LinearGradient colors={['rgba(40, 43, 49, 0.2)', 'rgba(40, 43, 49, 0)']} style={styles.shade} />
      <View style={[styles.pill, styles.course]}>
        <I18nText isBold style={styles.courseName} numberOfLines={1}>
          {course[formatField('name', false)]}
        </I18nText>
      </View>
      {!!teacher?.id && (
        <View style={[styles.pill, styles.teacher]}>
          <Avatar uri={getStaticUrl(teacher.headerSmall)} size={size(24)} isTeacher />
          <I18nText style={styles.teacherName} numberOfLines={1}>
            {teacher.nickname}
          </I18nText>
        </View>
      )}
      <TrialTag visible={trial} />
    </View>
  )
}

type AdultAppointmentCardProps = {
  appointment: PastAppointment
  /** Called after the button has done its own work. */
  onPress?(): void
  style?: StyleProp<ViewStyle>
  cardStyle?: StyleProp<ViewStyle>
  /** The class cannot be cancelled from here. */
  hiddenCancelButton?: boolean
  /** The class is over, and has a report. */
  isHistory?: boolean
  showSmallCard?: boolean
  hideDate?: boolean
}

/** A class in the adult look: booked, open to enter, or over. */
export const AdultAppointmentCard = ({
  appointment,
  onPress,
  style,
  cardStyle,
  hiddenCancelButton = false,
  isHistory = false,
  showSmallCard = false,
  hideDate = false,
}: AdultAppointmentCardProps) => {
  const t = useTexts()
  const navigation = useNavigation<Navigation>()
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const { id, beginAt, course, lessonDetail, hasWatchedReport } = appointment
  const isOpen = isAttendAppointment(appointment, timestampDiff)
  const lesson = `${t('adultEnglishCourse:lessonCapital')} ${lessonDetail.name ?? ''}`

  const act = () => {
    if (isOpen) enterClassRetryModel.setVisible({ visible: true, appointmentId: id })
    else cancelAppointment(appointment)
    onPress?.()
  }
  const renderButton = () => {
    if (isHistory) {
      return (
        <Touchable
          style={styles.report}
          onPress={() => handleClickReportIcon({ navigation, appointment, lessonId: lessonDetail.id })}
        >
          <Picture source={hasWatchedReport ? reportSeen : report} style={styles.reportIcon} />
          <Text style={[styles.reportText, hasWatchedReport && styles.watchedText]}>{t('report:title')}</Text>
        </Touchable>
      )
    }
    if (!isOpen && hiddenCancelButton) return null
    return (
      <Button
        title={t(isOpen ? 'appointment:enterClassroom' : 'common:cancel')}
        titleStyle={[styles.actText, !isOpen && styles.cancelText]}
        style={[styles.act, !isOpen && styles.cancel]}
        onPress={act}
      />
    )
  }
  return (
    <View style={style}>
      {!hideDate && (
        <View style={styles.date}>
          <Picture source={calendar} style={styles.calendar} />
          <Text bold style={styles.dateText}>
            {dayjs.unix(beginAt).format('MM-DD HH:mm ddd')}
          </Text>
        </View>
      )}
      <View style={[styles.card, showSmallCard && styles.smallCard, cardStyle]}>
        <Touchable
          style={StyleSheet.absoluteFill}
          accessibilityLabel={`${lesson} ${lessonDetail.nameEn ?? ''}`}
          onPress={() => navigation.navigate('AdultEnglishLessonDetailPage', { lessonId: lessonDetail.id, courseId: course.id })}
        />
        <Cover appointment={appointment} isLow={showSmallCard} />
        <View style={styles.body}>
          <View style={styles.texts}>
            <View style={styles.lesson}>
              <Text bold style={styles.title} numberOfLines={1}>
                {lesson}
              </Text>
              {isHistory && <Text style={styles.finished}>{t('appointment:finished')}</Text>}
            </View>
            {!!lessonDetail.nameEn && (
              <I18nText style={styles.name} numberOfLines={1}>
                {lessonDetail.nameEn}
              </I18nText>
            )}
          </View>
          {renderButton()}
        </View>
      </View>
    </View>
  )
}

const accent = theme.adultPrimary
const styles = StyleSheet.create({
  date: { flexDirection: 'row', alignItems: 'center', gap: size(6), marginBottom: size(8) },
  calendar: { width: size(18), height: size(18) },
  dateText: { color: theme.text_color_medium, fontSize: size(15) },

  card: {
    width: size(335),
    overflow: 'hidden',
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
    boxShadow: `0 ${size(3)}px ${size(10)}px rgba(92, 125, 254, 0.12)`,
  },
  smallCard: { width: size(315) },
  cover: { height: size(179), pointerEvents: 'none' },
  lowCover: { height: size(168) },
  coverPicture: { width: '100%', height: '100%' },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: size(30) },
  pill: { position: 'absolute', borderRadius: size(15), backgroundColor: 'rgba(40, 43, 49, 0.6)' },
  course: { top: size(12), left: size(12), maxWidth: size(240), paddingVertical: size(4), paddingHorizontal: size(10) },
  courseName: { color: theme.text_color_inverse, fontSize: size(15) },
  teacher: {
    right: size(10),
    bottom: size(10),
    maxWidth: size(200),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(6),
    padding: size(3),
    paddingRight: size(12),
  },
  teacherName: { flexShrink: 1, color: theme.text_color_inverse, fontSize: theme.font_size_sm },
  trial: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: size(39),
    height: size(19),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: size(12),
  },
  trialText: { color: theme.text_color_inverse, fontSize: size(11) },

  body: {
    height: size(74),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10),
    paddingHorizontal: size(16),
    pointerEvents: 'box-none',
  },
  texts: { flex: 1, gap: size(3), pointerEvents: 'none' },
  lesson: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
  title: { flexShrink: 1, color: theme.text_color_strong, fontSize: theme.font_size_lg },
  finished: {
    paddingHorizontal: size(6),
    paddingVertical: size(2),
    borderRadius: size(4),
    backgroundColor: theme.line_color,
    color: theme.text_color_weak,
    fontSize: size(11),
  },
  name: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  act: { minWidth: size(84), height: size(36), paddingHorizontal: size(16), borderRadius: size(12), backgroundColor: accent },
  actText: { fontSize: size(15) },
  cancel: { backgroundColor: theme.line_color },
  cancelText: { color: theme.text_color_medium },
  report: { alignItems: 'center', gap: size(2) },
  reportIcon: { width: size(22), height: size(22) },
  reportText: { color: accent, fontSize: size(13) },
  watchedText: { color: theme.text_color_disabled },
})
