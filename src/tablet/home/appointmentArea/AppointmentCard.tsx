import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { APPOINTMENT_CARD_BG, APPOINTMENT_CARD_COLOR } from '@/core/constants/appointmentCards'
import { CourseId, CourseSeriesId } from '@/core/constants/courses'
import { getRoomTypeName, ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import { AppId } from '@/core/constants/subjects'
import type { IncomingAppointment } from '@/core/models/appointmentModel'
import { userModel } from '@/core/models/userModel'
import { getStaticUrl, isAttendAppointment } from '@/core/utils'
import { countryIsOthers, i18n, useTexts } from '@/i18n'
import { canEnterClassroom } from '../../classroom'
import { offerLesson, tellTooEarly } from '../../classroom/tooEarly'
import { Avatar } from '../../components/avatar'
import {
  CardFrame,
  CardHead,
  EnterButton,
  fullCard,
  halfCard,
  LessonName,
  LessonPicture,
  Pocket,
  Ring,
  RoomLine,
} from '../../components/classCard'
import { getCourseTitle, getOwnLessonName, getUnit } from '../../components/classCard/classTexts'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import { openLesson } from './openLesson'

const enter = (appointment: IncomingAppointment, navigation: Navigation) =>
  canEnterClassroom(appointment, () => {
    if (appointment.appId !== AppId.Piano) return offerLesson({ openLesson: () => openLesson(appointment, navigation) })
    tellTooEarly({ text: 'home:canEnterRoom2', buttons: [{ text: i18n.t('other:gotIt') }] })
  })

/** With one teacher alone it matters who that is, more than what the lesson shows. */
const isAboutTeacher = ({ course, roomTypeV2, roomType }: IncomingAppointment) =>
  course.id === CourseId.VipReadingMidLevel || (roomTypeV2 ?? roomType)?.id === ROOM_TYPE_ID_ONE_NEW

/** What stands below the picture. Piano lessons have no name of their own. */
const getNames = (appointment: IncomingAppointment) => [
  ...(appointment.appId === AppId.Piano ? [] : [getOwnLessonName(appointment)]),
  ...(isAboutTeacher(appointment) ? [appointment.teacher?.nickname || 'Teacher'] : []),
]

const Head = ({ appointment, isHalf }: { appointment: IncomingAppointment; isHalf: boolean }) => (
  <CardHead title={getCourseTitle(appointment)} beginAt={appointment.beginAt} isHalf={isHalf}>
    {!countryIsOthers() && <RoomLine before={getUnit(appointment)} roomName={getRoomTypeName(appointment)} />}
  </CardHead>
)

const ClassPicture = ({ appointment, side, ring }: { appointment: IncomingAppointment; side: number; ring: number }) => (
  <Ring side={size(ring)}>
    {isAboutTeacher(appointment) ? (
      <Avatar uri={getStaticUrl(appointment.teacher?.headerSmall)} size={size(side)} isTeacher />
    ) : (
      <LessonPicture uri={appointment.lesson.logoUri} side={size(side)} />
    )}
  </Ring>
)

const MoreButton = ({ style }: { style: ViewStyle }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  return (
    <Touchable style={[styles.more, style]} onPress={() => navigate('AppointmentPage')}>
      <Text style={styles.moreText}>{t('home:appointmentMore')}</Text>
      <Picture source={icons.ic_arrow_right} style={styles.arrow} />
    </Touchable>
  )
}

type AppointmentCardProps = {
  appointment: IncomingAppointment
  /** The lower form, which leaves room for other cards. */
  isHalf?: boolean
  /** Leads to all booked classes. */
  showMore?: boolean
  style?: StyleProp<ViewStyle>
}

/** A booked class, with the way in and the way to its lesson. */
export const AppointmentCard = ({ appointment, isHalf = false, showMore = false, style }: AppointmentCardProps) => {
  const navigation = useNavigation<Navigation>()
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const { appId } = appointment
  const [name, second] = getNames(appointment)
  const enterProps = { isOpen: isAttendAppointment(appointment, timestampDiff), onPress: () => enter(appointment, navigation) }
  const hasLesson = appId !== AppId.Piano && appointment.course.seriesId !== CourseSeriesId.Piano
  return (
    <CardFrame
      color={APPOINTMENT_CARD_COLOR[appId] ?? APPOINTMENT_CARD_COLOR.default}
      picture={APPOINTMENT_CARD_BG[appId] ?? APPOINTMENT_CARD_BG.default}
      {...(isHalf && { pocketTop: 106, pictureHeight: 88 })}
      style={[isHalf ? halfCard : fullCard, style]}
    >
      <Pocket isHalf={isHalf} />
      {/* What lies on it lets touches through, except for the buttons. */}
      <Touchable
        style={isHalf ? StyleSheet.absoluteFill : styles.lesson}
        disabled={!hasLesson}
        onPress={() => openLesson(appointment, navigation)}
        accessibilityLabel={[getCourseTitle(appointment), name].join(' ')}
      />
      <Head appointment={appointment} isHalf={isHalf} />
      {isHalf ? (
        <View style={[styles.halfBody, showMore && styles.halfAboveMore]}>
          <ClassPicture appointment={appointment} side={66} ring={66} />
          <View style={styles.halfNames}>
            {!!name && <LessonName name={name} style={styles.halfName} />}
            {!!second && <Text style={styles.teacher}>{`(${second})`}</Text>}
          </View>
          <EnterButton title="home:enterClass" {...enterProps} />
        </View>
      ) : (
        <View style={[styles.body, showMore && styles.aboveMore]}>
          <View style={styles.names}>
            <ClassPicture appointment={appointment} side={130} ring={146} />
            {!!name && <LessonName name={name} style={styles.name} />}
            {!!second && <Text style={styles.teacher}>{second}</Text>}
          </View>
          <EnterButton title="home:enterClassroom" style={styles.enter} {...enterProps} />
        </View>
      )}
      {showMore && <MoreButton style={isHalf ? styles.halfMore : styles.fullMore} />}
    </CardFrame>
  )
}

const styles = StyleSheet.create({
  lesson: { position: 'absolute', top: 0, left: 0, right: 0, height: size(330) },
  body: {
    position: 'absolute',
    top: size(116),
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: size(30),
    pointerEvents: 'box-none',
  },
  names: { maxWidth: '100%', alignItems: 'center', paddingHorizontal: size(24), pointerEvents: 'none' },
  name: { marginTop: size(8), fontSize: size(26) },
  teacher: { color: theme.text_color_normal, fontSize: size(15) },
  enter: { width: size(302), height: size(56), borderRadius: size(28) },
  halfBody: {
    position: 'absolute',
    top: size(96),
    left: size(16),
    right: size(20),
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(10),
    pointerEvents: 'box-none',
  },
  halfNames: { flex: 1, pointerEvents: 'none' },
  halfName: { fontSize: size(19) },
  aboveMore: { paddingBottom: size(40) },
  halfAboveMore: { bottom: size(28) },
  more: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
  },
  fullMore: { height: size(40) },
  halfMore: { height: size(28) },
  moreText: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  arrow: { width: size(14), height: size(14) },
})
