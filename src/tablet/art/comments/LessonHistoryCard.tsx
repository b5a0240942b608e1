import { useNavigation } from '@react-navigation/native'
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { APPOINTMENT_CARD_BG, APPOINTMENT_CARD_COLOR } from '@/core/constants/appointmentCards'
import { CourseSeriesId } from '@/core/constants/courses'
import type { WORKS_STATUS } from '@/core/constants/lessons'
import { PageColor } from '@/core/constants/pageColors'
import { getRoomTypeName } from '@/core/constants/roomTypes'
import { AppId } from '@/core/constants/subjects'
import type { AppointmentHistoryRecord } from '@/core/models/appointmentHistoryModel'
import { isCn, isEn, useTexts } from '@/i18n'
import shadow from '@/static/art-course/history_shadow.svg'
import warnButton from '@/static/art-course/warn_button.svg'
import { Button } from '../../components/button'
import { CardFrame, CardHead, fullCard, LessonName, LessonPicture, Pocket, RoomLine } from '../../components/classCard'
import { Picture } from '../../components/picture'
import { SlideIn } from '../../components/slideIn'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { BUTTON_TYPE } from '../lesson/SideTabs'
import { getButton } from './artHistory'

type Look = { style?: ViewStyle; titleStyle?: TextStyle; background?: number }
const looks: Record<ReturnType<typeof getButton>, Look> = {
  wait: { style: { backgroundColor: '#D4F1FA' }, titleStyle: { color: '#0B84C4' } },
  watch: { style: { backgroundColor: theme.brandPrimary } },
  submit: { background: warnButton },
  resubmit: { background: warnButton },
}

type LessonHistoryCardProps = {
  appointment: AppointmentHistoryRecord
  /** How far its work is. */
  status?: WORKS_STATUS | null
}

/** A class of the past, and the work that belongs to it. */
export const LessonHistoryCard = ({ appointment, status }: LessonHistoryCardProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const { beginAt, course, lesson, roomId, teacherId, isAbsent } = appointment
  const button = getButton(status)
  const open = (defaultTabKey?: BUTTON_TYPE) =>
    navigation.navigate('LessonDetailPage', {
      lessonId: lesson.id,
      seriesId: CourseSeriesId.Art,
      levelColor: PageColor.ArtHistoryLesson,
      creationStatusData: { lessonId: lesson.id, roomId, status: status ?? undefined, teacherId, isAbsent },
      ...(defaultTabKey !== undefined && { defaultTabKey }),
    })
  return (
    <SlideIn x={100} style={styles.place}>
      <CardFrame
        color={APPOINTMENT_CARD_COLOR[AppId.Art] ?? APPOINTMENT_CARD_COLOR.default}
        picture={APPOINTMENT_CARD_BG[AppId.Art] ?? APPOINTMENT_CARD_BG.default}
        style={fullCard}
      >
        <Pocket />
        <Touchable style={styles.lesson} onPress={() => open()} accessibilityLabel={lesson.name} />
        <CardHead title={isCn() ? course.name : course.nameEn} beginAt={beginAt}>
          <RoomLine before={lesson.chapterName} roomName={getRoomTypeName(appointment)} isShort={!isEn()} isPast />
        </CardHead>
        <View style={styles.body}>
          <Picture source={shadow} style={styles.shadow} />
          <LessonPicture uri={lesson.logoUri} side={size(130)} />
          <LessonName name={lesson.name} style={styles.name} />
        </View>
        <Button
          {...looks[button]}
          title={t(`comments:${button}`)}
          style={[styles.button, looks[button].style]}
          onPress={() => open(BUTTON_TYPE.COMMENTS)}
        />
      </CardFrame>
    </SlideIn>
  )
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center', marginHorizontal: size(14) },
  lesson: { position: 'absolute', top: 0, left: 0, right: 0, height: size(340) },
  body: {
    position: 'absolute',
    top: size(122),
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: size(24),
    pointerEvents: 'none',
  },
  shadow: { position: 'absolute', top: size(122), width: size(150), height: size(24) },
  name: { marginTop: size(20), fontSize: theme.font_size_xxl },
  button: {
    position: 'absolute',
    bottom: size(30),
    alignSelf: 'center',
    width: size(242),
    height: size(54),
    borderRadius: size(28),
  },
})
