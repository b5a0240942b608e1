/*
 * Joins the level bar and the unit strip through one piece of state, the id of the shown level.
 * Choosing a level changes that id, which selects another course and progress from the models and
 * is what the load depends on.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CourseSeriesId } from '@/core/constants/courses'
import { PageColor } from '@/core/constants/pageColors'
import { courseModel } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { useAsyncLoad } from '@/core/useFetch'
import { BasePage } from '../../components/page'
import { ReachLevelBar } from './ReachLevelBar'
import { ReachUnitList } from './ReachUnitList'

/** All levels of a series, and the units of one of them as a shelf of books. */
const ReachUnitListPage = ({ courseId, seriesId }: { courseId: number; seriesId: CourseSeriesId }) => {
  // The route's course is just the starting value; later choices live here and leave the route's
  // parameters alone.
  const [shownId, setShownId] = useState(courseId)
  const course = courseModel.use((courses) => courses[shownId])
  const progress = userCourseModel.use((courses) => courses[shownId])
  // The progress is asked for after the course has arrived, and not at all if that request fails.
  const load = useAsyncLoad([shownId], async () => {
    await courseModel.getCourse(shownId)
    await userCourseModel.course(shownId)
  })
  return (
    <BasePage backgroundProps={{ color: PageColor.ReachLevelPage }} navBarProps={{ onlyLeftButton: true }} load={load}>
      <ReachLevelBar seriesId={seriesId} shownId={shownId} onChoose={setShownId} />
      <View style={styles.units}>
        {course && <ReachUnitList key={shownId} course={course} progress={progress} seriesId={seriesId} />}
      </View>
    </BasePage>
  )
}

export default ReachUnitListPage

const styles = StyleSheet.create({ units: { flex: 1, justifyContent: 'center' } })
