/*
 * Draws the lessons of the selected unit as a set of rows. The unit's lessons come in as props,
 * the learner's records come from `userCourseModel`, and the two are joined by lesson id before
 * anything is drawn. Unpublished lessons drop out, `renderOther` may claim an entry for itself,
 * and what is left becomes a `CourseListItem`. The finished rows then go into one of two layouts,
 * which `hasCover` picks by series and level: two columns of five, or a single column with a
 * picture at its right.
 */
import { chunk, keyBy } from 'es-toolkit'
import { memo, type ReactNode, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import { COURSE_UNIT_COVERS } from '@/core/constants/unitCovers'
import type { LessonGroup, LessonSummary } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { userModel } from '@/core/models/userModel'
import { getPlaybackRoomId } from '@/core/utils/lessons'
import { countryIsCn, countryIsTh } from '@/i18n'
import listFoot from '@/static/home/list_foot.svg'
import { Picture } from '../picture'
import { size, theme } from '../theme'
import { CourseListItem, type ListedCourse } from './CourseListItem'

/**
 * Decides the layout from series and level alone, without looking whether a cover exists. Base at
 * level 12 gets the single column, Base at level 4 the two columns.
 */
const hasCover = ({ seriesId, level }: ListedCourse) => {
  const { Phonics, NationalPhonics, Base } = CourseSeriesId
  return ((seriesId === Phonics || seriesId === NationalPhonics) && level === 2) || (seriesId === Base && level === 12)
}

/** Shows once it has loaded. */
const UnitCover = ({ picture }: { picture: number }) => {
  // The ref keeps one animated value across renders. It starts at 0, so the picture stays
  // transparent until `onLoad` calls `show`, and remains so if it does not load.
  const opacity = useRef(new Animated.Value(0)).current
  const show = () => Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: true }).start()
  return (
    <Animated.View style={[styles.cover, { opacity }]}>
      <Picture source={picture} resizeMode="cover" style={StyleSheet.absoluteFill} onLoad={show} />
    </Animated.View>
  )
}

type CourseSectionListProps = {
  course: ListedCourse
  sectionData: LessonGroup[]
  /** The unit that shows, from 0. */
  activeIndex: number
  /** A short unit leaves room for a picture. */
  hasFoot: boolean
  /** Draws what stands among the lessons without being one. Its key is its own. */
  renderOther?(entry: LessonSummary, unitIndex: number, delay: number): ReactNode
}

/** So many lessons in a column leave room below them. */
const shortColumn = 3

/** The lessons of one unit: in two columns, or beside the unit's cover. */
export const CourseSectionList = memo(({ course, sectionData, activeIndex, hasFoot, renderOther }: CourseSectionListProps) => {
  // Picks out this course's records alone. They may be undefined, which is why the lookup below
  // falls back to an empty list and the rows then show without a status.
  const lessonsDone = userCourseModel.use((courses) => courses[course.id])
  const isVip = userModel.use(({ vip }) => !!vip)
  // Indexed by lesson id, so that each row finds its record without a search. Where two records
  // share a lesson, the later one wins.
  const progresses = keyBy(lessonsDone ?? [], ({ lessonId }) => lessonId)
  const hasReplays = countryIsCn() || countryIsTh() || isVip

  // A lesson that is not published leaves a gap in time, but none on the page.
  const lessons = (sectionData[activeIndex]?.lessons ?? []).map((lesson, number) => ({ ...lesson, delay: 80 + 60 * number }))
  // The delay was fixed before this filter, while `index` counts after it. With the second of
  // three lessons unpublished, the two rows left have delays 80 and 200 but indexes 0 and 1.
  const rows = lessons
    .filter(({ published }) => published)
    .map(({ delay, ...entry }, index) => {
      // The caller is asked first, and anything falsy it returns leads on to an ordinary row. An
      // entry drawn this way still uses up an `index` and a place in its column.
      const other = renderOther?.(entry, activeIndex, delay)
      if (other) return other
      // `published` is taken out so that it is not spread onto the row, and `review` because it
      // goes there under the name `isUnit`.
      const { published: _, review, ...lesson } = entry
      // A lesson without a record yields undefined for all four values.
      const { status, roomId, roomTypeId, testProgress } = progresses[lesson.id] ?? {}
      return (
        <CourseListItem
          key={lesson.id}
          {...lesson}
          index={index}
          status={status}
          roomId={hasReplays ? getPlaybackRoomId(roomId, roomTypeId) : 0}
          testProgress={testProgress}
          isUnit={review}
          unitIndex={activeIndex + 1}
          course={course}
          animatedDelay={delay}
        />
      )
    })

  if (!hasCover(course)) {
    // Seven rows split into five and two, and the defaults cover a unit too short to fill a chunk.
    // The foot picture depends on the second column: with seven rows it lies under that column
    // alone, with three rows in all it runs under both, and with nine the second column holds four
    // and there is none.
    const [first = [], second = []] = chunk(rows, 5)
    return (
      <View style={styles.lessons}>
        {hasFoot && second.length <= shortColumn && (
          <Picture
            source={listFoot}
            resizeMode="cover"
            contentPosition="right bottom"
            style={[styles.foot, first.length <= shortColumn && styles.wideFoot]}
          />
        )}
        <View style={[styles.column, styles.first]}>{first}</View>
        <View style={styles.divider} />
        <View style={[styles.column, styles.second]}>{second}</View>
      </View>
    )
  }
  const covers = COURSE_UNIT_COVERS[course.id]
  // A unit beyond the end of the list takes the last cover. A course without covers gets no
  // picture, and its rows keep their single column.
  const cover = covers?.[activeIndex] ?? covers?.at(-1)
  return (
    <View style={styles.lessons}>
      <View style={[styles.column, styles.first]}>{rows}</View>
      {!!cover && <UnitCover key={cover} picture={cover} />}
    </View>
  )
})

/**
 * `wideFoot` is twice the column's 508, to span both. The foot is absolute and drawn before the
 * columns, so the rows lie over it. The divider's negative margins take back its own width, half
 * on each side, so it does not push the columns apart.
 */
const styles = StyleSheet.create({
  lessons: { height: size(682), flexDirection: 'row', paddingHorizontal: size(18) },
  column: { width: size(508), height: size(620), marginTop: size(31) },
  first: { paddingLeft: size(42), paddingRight: size(40) },
  second: { paddingLeft: size(40), paddingRight: size(42) },
  foot: {
    position: 'absolute',
    right: size(18),
    bottom: 0,
    width: size(508),
    height: size(274),
    borderBottomRightRadius: size(36),
  },
  wideFoot: { width: size(1016), borderBottomLeftRadius: size(36) },
  divider: {
    width: theme.border_width_sm,
    height: size(608),
    marginTop: size(36),
    marginHorizontal: -theme.border_width_sm / 2,
    backgroundColor: '#F8FAF9',
  },
  cover: {
    width: size(508),
    height: size(682),
    overflow: 'hidden',
    borderTopRightRadius: size(36),
    borderBottomRightRadius: size(36),
  },
})
