import { keyBy } from 'es-toolkit'
import { ScrollView, StyleSheet } from 'react-native'
import { courseModel } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { useFetch } from '@/core/useFetch'
import { BasePage } from '../../components/page'
import { size } from '../../components/theme'
import { ActivityLessonCard } from './ActivityLessonCard'
import { listActivityLessons } from './activityCourses'

/** The lessons of a theme, each floating in its place. Another course needs another key. */
export const ActivityLessonList = ({ courseId }: { courseId: number }) => {
  const load = useFetch(() => Promise.all([courseModel.getCourse(courseId), userCourseModel.course(courseId)]))
  const course = courseModel.use((courses) => courses[courseId])
  const progress = keyBy(userCourseModel.use((courses) => courses[courseId]) ?? [], ({ lessonId }) => lessonId)
  return (
    <BasePage isChildComponent load={load}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {listActivityLessons(course?.chapters ?? []).map((entry) => (
          <ActivityLessonCard key={entry.lesson.id} {...entry} courseId={courseId} status={progress[entry.lesson.id]?.status} />
        ))}
      </ScrollView>
    </BasePage>
  )
}

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(40),
    paddingHorizontal: size(48),
  },
})
