import { StyleSheet, View } from 'react-native'
import { BUSINESS_ENTITY_IDS } from '@/core/constants/app'
import { appointmentModel } from '@/core/models/appointmentModel'
import { useAsyncLoad } from '@/core/useFetch'
import { getStaticUrl } from '@/core/utils'
import { Avatar } from '../../components/avatar'
import { useAskAnew } from '../../components/page'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { teacherModel } from '../models/tutorModels'
import { teacherSlotsModel } from '../models/tutorSearch'
import { BookingPane } from './BookingPane'
import type { Days } from './useDays'

type TutorTimePageProps = { courseId: number; lessonId: number; teacherId: number; days: Days }

/** Books an hour with one tutor. */
export const TutorTimePage = ({ courseId, lessonId, teacherId, days }: TutorTimePageProps) => {
  const ask = () =>
    Promise.all([teacherSlotsModel.fetchTeacherSlots(teacherId, lessonId), teacherModel.fetchTeacherInfo(teacherId)])
  const load = useAsyncLoad([teacherId, lessonId], ask)
  useAskAnew(ask, load)
  const slots = teacherSlotsModel.useSlots(teacherId)
  const tutor = teacherModel.useTeacher(teacherId)
  const businessEntityId = BUSINESS_ENTITY_IDS.z_arvo
  return (
    <BookingPane
      key={days.today}
      isPane
      courseId={courseId}
      lessonId={lessonId}
      chip="1v1"
      teacherId={teacherId}
      tutor={
        tutor && (
          <View style={styles.tutor}>
            <Avatar uri={getStaticUrl(tutor.headerSmall)} size={size(38)} isTeacher />
            <I18nText numberOfLines={1} style={styles.name}>
              {tutor.nickname}
            </I18nText>
          </View>
        )
      }
      days={days}
      times={slots?.map(({ beginAt, status }) => ({ beginAt, isFull: String(status) === '0' }))}
      load={load}
      book={({ beginAt }) =>
        appointmentModel.createAppointmentWithTeacher(teacherId, { courseId, lessonId, beginAt, businessEntityId })
      }
    />
  )
}

const styles = StyleSheet.create({
  tutor: { maxWidth: size(200), alignItems: 'center', gap: size(6) },
  name: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
})
