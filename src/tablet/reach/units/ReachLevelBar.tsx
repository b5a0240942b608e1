/*
 * Draws the levels of one series as a row of tabs, coloured after the level on show. The levels
 * come from the shared course list, and the learner's own course list tells which of them is
 * active. The bar keeps no selection itself: a press on a published level reports its id, and the
 * parent hands the choice back as `shownId`.
 */
import { StyleSheet, View } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import { REACH_COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import { courseListModel } from '@/core/models/courseListModel'
import type { Course } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { getShortLevelName } from '@/core/utils'
import { i18n } from '@/i18n'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { getLevels } from '../../courses/levelList/levels'

/**
 * `isShown` is the level whose units are on view, `isActive` one that the learner's own list marks
 * as active. They are separate, since a learner may look at another level than the one being
 * studied.
 */
type LevelProps = { course: Course; color: string; isShown: boolean; isActive: boolean; onPress(): void }

/**
 * Reach courses carry their own abbreviation; other series get a short name made from the level
 * number. In the title's style list later entries win, so the shown level's size replaces the base
 * size.
 */
const ReachLevelBarButton = ({ course, color, isShown, isActive, onPress }: LevelProps) => (
  <Touchable style={styles.reach} onPress={onPress} accessibilityRole="tab" aria-selected={isShown}>
    <View style={[styles.level, !isShown && styles.other]}>
      <Text style={[styles.title, isShown && styles.shownTitle, { color }]}>
        {course.seriesId === CourseSeriesId.Reach ? course.abbreviation : getShortLevelName(course.level)}
      </Text>
      {isActive && <View style={[styles.mark, { borderBottomColor: color }]} />}
    </View>
  </Touchable>
)

type ReachLevelBarProps = { seriesId: CourseSeriesId; shownId: number; onChoose(courseId: number): void }

/** The levels of a series; a mark says where the learner is. */
export const ReachLevelBar = ({ seriesId, shownId, onChoose }: ReachLevelBarProps) => {
  const levels = getLevels(courseListModel.useCourses(), seriesId)
  const own = userCourseListModel.use()
  // Looked up by the shown course, so the bar, the titles and the mark change colour together. A
  // course without an entry gets the orange.
  const color = REACH_COURSE_PAGE_THEME[shownId] ?? '#FE9F2E'
  return (
    <View style={[styles.bar, { backgroundColor: color }]} role="tablist">
      {levels.map((course) => (
        <ReachLevelBarButton
          key={course.id}
          course={course}
          color={color}
          isShown={course.id === shownId}
          isActive={own.some(({ id, active }) => id === course.id && active)}
          onPress={() => (course.published ? onChoose(course.id) : Toast.show(i18n.t('reach:comingSoon')))}
        />
      ))}
    </View>
  )
}

/**
 * The mark is a box without size whose side borders are transparent. What remains of its bottom
 * border is a triangle, 16 wide and 8 high before scaling.
 */
const styles = StyleSheet.create({
  bar: { height: size(120), flexDirection: 'row', justifyContent: 'center', gap: size(24) },
  reach: { height: size(66) },
  level: {
    width: size(70),
    height: size(66),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: size(12),
    borderBottomRightRadius: size(12),
    backgroundColor: theme.fill_base,
  },
  other: { opacity: 0.4 },
  title: { ...GothamFont.bold, fontSize: theme.font_size_xxl },
  shownTitle: { fontSize: size(28) },
  mark: {
    position: 'absolute',
    bottom: 0,
    borderLeftWidth: size(8),
    borderRightWidth: size(8),
    borderBottomWidth: size(8),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    opacity: 0.7,
  },
})
