import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_LESSON_DETAIL } from '@/core/analytics'
import { IS_DEV } from '@/core/config'
import { AppId } from '@/core/constants/subjects'
import { appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { lessonModel } from '@/core/models/lessonModel'
import { testModel } from '@/core/models/testModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useFetch } from '@/core/useFetch'
import { compareVersion, getWholeUrl } from '@/core/utils'
import { device } from '@/platform/device'
import { Button } from '../components/button'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { size } from '../components/theme'
import { useFreshHomework, useReviewedHomework } from '../courses/useReviewedHomework'

type Lesson = { courseId: number; lessonId: number }

/** Older app shells cannot record the answers. */
const hasHomework = () => compareVersion(device.shellVersion, IS_DEV ? '4.0.1' : '4.0.2') > 0

const SpeculativeHomeworkButton = (lesson: Lesson) => {
  const { title, icon, open } = useReviewedHomework('speculativeLesson:practice', {
    ...lesson,
    appId: AppId.Speculative,
    pageColor: '#C0D5FF',
  })
  return <Button title={title} icon={icon} iconStyle={styles.icon} activeOpacity={0.9} style={styles.button} onPress={open} />
}

/** One lesson in reading and thinking: its cover, and the homework that a teacher reviews. */
export default function SpeculativeLessonDetailPage({ courseId, lessonId }: Lesson) {
  const load = useFetch(() =>
    Promise.all([
      lessonModel.getLesson(lessonId),
      userLessonModel.getLesson(courseId, lessonId),
      testModel.getTestRecord(courseId, lessonId),
      appointmentHistoryModel.getAppointmentHistoryByLessonId(lessonId, AppId.Speculative),
    ]),
  )
  useFreshHomework({ courseId, lessonId, appId: AppId.Speculative })
  const cover = lessonModel.useLesson(lessonId)?.coverUri
  return (
    <BasePage backgroundProps={{ color: '#BFD5FF' }} load={load} firebaseScreen={FIREBASE_SCREEN_LESSON_DETAIL}>
      <View style={styles.cover}>
        {!!cover && <Picture source={{ uri: getWholeUrl(cover) }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      </View>
      {hasHomework() && <SpeculativeHomeworkButton courseId={courseId} lessonId={lessonId} />}
    </BasePage>
  )
}

const styles = StyleSheet.create({
  cover: { flex: 1, marginVertical: size(90) },
  button: {
    position: 'absolute',
    left: size(32),
    bottom: size(32),
    width: size(168),
    height: size(54),
    borderRadius: size(27),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  icon: { width: size(32), height: size(32) },
})
