import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { courseModel } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { formatField } from '@/i18n'
import { NavBar } from '../../components/page'
import { size, theme } from '../../components/theme'
import { useFreshCourse } from '../../courses/useFreshProgress'
import { SyllabusSection } from '../course/SyllabusSection'
import { LessonPane } from './LessonPane'

type SyllabusPaneProps = { courseId: number; currentLessonId: number; onLessonIdChange(lessonId: number): void }

const LessonSyllabusPane = ({ courseId, currentLessonId, onLessonIdChange }: SyllabusPaneProps) => {
  const scroll = useRef<ScrollView>(null)
  const isPlaced = useRef(false)
  const title = courseModel.use((courses) => courses[courseId]?.[formatField('name', false)])
  /** The lesson that the page was opened with is in view at once; the later ones were in view to be pressed. */
  const place = (y: number) => {
    if (isPlaced.current) return
    isPlaced.current = y > 0
    requestAnimationFrame(() => scroll.current?.scrollTo({ y, animated: false }))
  }
  return (
    <View style={styles.syllabus}>
      <NavBar isAdultStyle fixed={false} title={title} />
      <ScrollView ref={scroll} showsVerticalScrollIndicator={false}>
        <SyllabusSection
          courseId={courseId}
          lessonId={currentLessonId}
          itemStyle={styles.item}
          onPress={onLessonIdChange}
          onActiveItemLayout={place}
        />
      </ScrollView>
    </View>
  )
}

/** A lesson for grown-ups, beside the others of its course. */
const AdultEnglishLessonDetailPage = ({ courseId = 0, lessonId: firstId }: { courseId?: number; lessonId: number }) => {
  const isLoggedIn = useIsLoggedIn()
  const [lessonId, setLessonId] = useState(firstId)
  useEffect(() => {
    if (isLoggedIn) userCourseModel.course(courseId)
  }, [isLoggedIn, courseId])
  useFreshCourse(courseId)
  return (
    <View style={styles.page}>
      <LessonSyllabusPane courseId={courseId} currentLessonId={lessonId} onLessonIdChange={setLessonId} />
      <LessonPane courseId={courseId} lessonId={lessonId} onStay={setLessonId} />
    </View>
  )
}
export default AdultEnglishLessonDetailPage

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', backgroundColor: theme.fill_base },
  syllabus: { width: size(388), borderRightWidth: size(1), borderRightColor: theme.line_color },
  item: { paddingHorizontal: size(20) },
})
