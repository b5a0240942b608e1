import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AppId } from '@/core/constants/subjects'
import { appointmentModel } from '@/core/models/appointmentModel'
import { courseModel } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { i18n } from '@/i18n'
import levelTag1 from '@/static/art-course/level_tag_1.svg'
import levelTag2 from '@/static/art-course/level_tag_2.svg'
import levelTag3 from '@/static/art-course/level_tag_3.svg'
import levelTag4 from '@/static/art-course/level_tag_4.svg'
import levelTag5 from '@/static/art-course/level_tag_5.svg'
import { bookTop, CourseBook } from '../../components/courseList'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import type { ShownCourse } from '../../courses/chooseCourse'
import { useFreshCourse } from '../../courses/useFreshProgress'
import { artRecommendModel, TRIAL_PACK } from './artRecommendModel'
import { type ArtUnit, buildArtUnits } from './artUnits'
import { CourseCell, TrialCourseCell } from './CourseCell'
import { UnitButtons } from './UnitButtons'

const levelTags = [levelTag1, levelTag2, levelTag3, levelTag4, levelTag5]
const none = { units: [], lastOpen: 0, opening: 0 }

const buildUnits = (courseId: number) => {
  const course = courseModel.get()[courseId]
  if (!course) return none
  return buildArtUnits(course, {
    progress: userCourseModel.get()[courseId] ?? [],
    bookedLessons: appointmentModel.get().map(({ lesson }) => lesson.id),
    hasTrialPack: artRecommendModel.get().total > 0,
    version: userModel.get().userApps?.[AppId.Art]?.version,
  })
}

/** Lessons to try lie one below the other, each as large as the page; all others in two columns of four. */
const UnitLessons = ({ unit: { lessons }, isTrial, course }: { unit: ArtUnit; isTrial: boolean; course: ShownCourse }) =>
  isTrial ? (
    <ScrollView style={styles.page} contentContainerStyle={styles.trials} showsVerticalScrollIndicator={false}>
      {lessons.map((lesson, index) => (
        <TrialCourseCell key={lesson.id} lesson={lesson} index={index} course={course} isLast={index === lessons.length - 1} />
      ))}
    </ScrollView>
  ) : (
    <View style={[styles.page, styles.columns]}>
      {lessons.map((lesson, index) => (
        <CourseCell key={lesson.id} lesson={lesson} index={index} course={course} />
      ))}
      <View style={styles.divider} />
    </View>
  )

/** An art course's book, open at the unit where the learner goes on. Another course needs another key. */
export const ArtUnits = ({ course }: { course: ShownCourse }) => {
  const { id, level } = course
  const [activeUnit, setActiveUnit] = useState(0)
  courseModel.use((courses) => courses[id])
  userCourseModel.use((courses) => courses[id])
  appointmentModel.use()
  const load = useFetch(
    () =>
      Promise.all([
        courseModel.getCourse(id),
        userCourseModel.course(id),
        appointmentModel.getAppointment(),
        artRecommendModel.getRecommendStatus(TRIAL_PACK),
      ]),
    () => setActiveUnit(buildUnits(id).opening),
  )
  useFreshCourse(id)
  const { units, lastOpen } = buildUnits(id)
  const unit = units[activeUnit]

  const choose = (index: number) => {
    if (index > 1 && !units[index]) return Toast.show(i18n.t('course:unitComing'))
    if (index > 1 && index > lastOpen) return Toast.show(i18n.t('course:unitLocked'))
    setActiveUnit(index)
  }
  return (
    <CourseBook decoration={levelTags[level - 1]}>
      <BasePage isChildComponent onlyChild showContent load={load}>
        {load.ready && (
          <>
            <View style={styles.tabs}>
              <UnitButtons units={units} activeUnit={activeUnit} onPress={choose} />
            </View>
            {unit && <UnitLessons key={unit.id} unit={unit} isTrial={activeUnit === 0} course={course} />}
          </>
        )}
      </BasePage>
    </CourseBook>
  )
}

const styles = StyleSheet.create({
  tabs: { height: bookTop },
  page: {
    flexGrow: 0,
    width: size(1016),
    height: size(682),
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: theme.radius_xl,
  },
  trials: { gap: size(12) },
  columns: { flexWrap: 'wrap', alignContent: 'flex-start', paddingVertical: size(60) },
  divider: {
    position: 'absolute',
    top: size(37),
    left: size(508),
    width: theme.border_width_sm,
    height: size(608),
    backgroundColor: theme.divider_color,
  },
})
