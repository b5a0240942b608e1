import { useNavigation } from '@react-navigation/native'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { LessonStatus } from '@/core/constants/lessons'
import { type AppointmentHistoryRecord, appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { courseModel, type LessonSummary } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { handleClickReportIcon } from '../../home/timetableSection'
import type { Navigation } from '../../routes'
import { handleClickCommentIcon } from './comments'
import { SyllabusItem } from './SyllabusItem'
import { useWatchedRooms } from './useWatchedRooms'

type SyllabusSectionProps = {
  courseId: number
  /** The lesson that is shown beside the list. */
  lessonId?: number
  /** The kind of classes whose report and comment are offered. */
  roomType?: number
  /** Shows a lesson in place of opening its page. */
  onPress?(lessonId: number): void
  /** Hears how far down the shown lesson stands. */
  onActiveItemLayout?(offset: number): void
  style?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
}

/** The lessons of a course, with what the learner has done in them. */
export const SyllabusSection = ({
  courseId,
  lessonId,
  roomType,
  onPress,
  onActiveItemLayout,
  style,
  itemStyle,
}: SyllabusSectionProps) => {
  const navigation = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  const course = courseModel.use((courses) => courses[courseId])
  const progress = userCourseModel.use((courses) => courses[courseId])
  const history = appointmentHistoryModel.use()
  const reportRooms = useWatchedRooms('REPORT_WATCH_EVENT')
  const commentRooms = useWatchedRooms('COMMENT_WATCH_EVENT')
  const lessons = course?.chapters.flatMap((chapter) => chapter.lessons.filter(({ published }) => published)) ?? []

  const open = ({ id, trial }: LessonSummary) => {
    if (!isLoggedIn && !trial) return navigation.navigate('LoginPage')
    if (onPress) return onPress(id)
    navigation.navigate('AdultEnglishLessonDetailPage', { lessonId: id, courseId })
  }
  const draw = (lesson: LessonSummary, index: number) => {
    const status = progress?.find((entry) => entry.lessonId === lesson.id)?.status
    const isTaken = (record: AppointmentHistoryRecord) => record.lesson.id === lesson.id && record.roomTypeV2?.id === roomType
    const past = roomType && status === LessonStatus.Done ? history.find(isTaken) : undefined
    const room = String(past?.roomId)
    return (
      <SyllabusItem
        key={lesson.id}
        lesson={lesson}
        number={index + 1}
        status={status}
        isActive={lesson.id === lessonId}
        style={itemStyle}
        onPress={() => open(lesson)}
        pastClass={
          past && {
            beginAt: past.beginAt,
            hasWatchedReport: reportRooms.includes(room),
            hasWatchedComment: commentRooms.includes(room),
            onReport: () => handleClickReportIcon({ navigation, appointment: past, lessonId: lesson.id }),
            onComment: () => handleClickCommentIcon({ navigation, appointment: past }),
          }
        }
      />
    )
  }
  const activeIndex = Math.max(
    0,
    lessons.findIndex(({ id }) => id === lessonId),
  )
  return (
    <View
      style={style}
      onLayout={({ nativeEvent }) => onActiveItemLayout?.((nativeEvent.layout.height / (lessons.length || 1)) * activeIndex)}
    >
      {lessons.map(draw)}
    </View>
  )
}
