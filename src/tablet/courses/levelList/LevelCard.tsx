import { StyleSheet, View } from 'react-native'
import { BASE_COURSE_INFO } from '@/core/constants/courseInfo'
import { CourseSeriesId } from '@/core/constants/courses'
import { COURSE_LEVEL_LINK_RING } from '@/core/constants/pageColors'
import type { Course } from '@/core/models/courseModel'
import type { UserCourse } from '@/core/models/userCourseListModel'
import { getLevelName, getShortLevelName } from '@/core/utils/names'
import { getWholeUrl } from '@/core/utils/url'
import { formatField, isCn, isJa, isKo, useTexts } from '@/i18n'
import { CourseStatusTag } from '../../components/courseStatusTag'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { GothamFont, screenScale, theme } from '../../components/theme'

/** A level's own colours, light and dark. */
export const getLevelColors = (courseId: number): [light: string, dark: string] =>
  COURSE_LEVEL_LINK_RING[courseId] ?? ['#83DCFF', '#63D3FF']

/** In these series a course is known by its level. */
const numbered = new Set([CourseSeriesId.Base, CourseSeriesId.Starter, CourseSeriesId.Art, CourseSeriesId.Speech])
export const getTileName = ({ seriesId, level, abbreviation }: Course) =>
  numbered.has(seriesId) ? getShortLevelName(level) : abbreviation
const getCardName = ({ seriesId, level, ...course }: Course) =>
  numbered.has(seriesId) ? getLevelName(level) : course[formatField('name', false)]

type Coloured = { courseId: number }
/** Holds the two halves of a card together. */
export const LevelLinkRing = ({ courseId }: Coloured) => {
  const [light, dark] = getLevelColors(courseId)
  return (
    <View style={styles.ring}>
      <View style={[styles.hole, { backgroundColor: dark }]} />
      <View style={[styles.bar, { backgroundColor: light }]} />
    </View>
  )
}

/** A line of what a level teaches. */
export const LevelDotLabel = ({ courseId, text }: Coloured & { text: string }) => (
  <View style={styles.line}>
    <View style={[styles.dot, { backgroundColor: getLevelColors(courseId)[0] }]} />
    <I18nText style={[styles.lineText, { lineHeight: (hasShortWords() ? 24 : 20) * screenScale }]}>{text}</I18nText>
  </View>
)

const hasShortWords = () => isCn() || isKo() || isJa()

type LevelCardProps = { course: Course; userCourse?: UserCourse }

/** Presents a level: what it is called, what it teaches, and whether the learner is there. */
export const LevelCard = ({ course, userCourse }: LevelCardProps) => {
  const t = useTexts()
  const { id: courseId, logoUri } = course
  return (
    <View style={[styles.card, { marginTop: (hasShortWords() ? 80 : 85) * screenScale }]}>
      <View style={[styles.cover, { backgroundColor: getLevelColors(courseId)[0] }]}>
        {!!logoUri && (
          <Picture source={{ uri: getWholeUrl(logoUri) }} resizeMode="cover" style={[StyleSheet.absoluteFill, styles.picture]} />
        )}
        <Text style={styles.title}>{getCardName(course)}</Text>
        <I18nText numberOfLines={2} style={styles.description}>
          {course[formatField('description', false)]}
        </I18nText>
      </View>
      {userCourse && <CourseStatusTag {...userCourse} style={styles.tag} />}
      <View style={[styles.lines, { width: (hasShortWords() ? 382 : 405) * screenScale }]}>
        {BASE_COURSE_INFO[courseId]?.map((key) => (
          <LevelDotLabel key={key} courseId={courseId} text={t(key)} />
        ))}
      </View>
      <View style={styles.rings}>
        <LevelLinkRing courseId={courseId} />
        <LevelLinkRing courseId={courseId} />
      </View>
    </View>
  )
}

const ringTop = 188 * screenScale
const styles = StyleSheet.create({
  card: { width: 448 * screenScale, alignItems: 'center' },
  cover: {
    width: 448 * screenScale,
    height: 200 * screenScale,
    justifyContent: 'center',
    paddingLeft: 36 * screenScale,
    paddingRight: 180 * screenScale,
    borderRadius: 24 * screenScale,
  },
  picture: { borderRadius: 24 * screenScale },
  title: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: 44 * screenScale },
  description: {
    marginTop: 4 * screenScale,
    color: theme.text_color_inverse,
    fontSize: theme.font_size_lg,
    lineHeight: 24 * screenScale,
  },
  // Its end folds behind the card.
  tag: { position: 'absolute', top: 18 * screenScale, right: -12 * screenScale },
  lines: {
    minHeight: 120 * screenScale,
    marginTop: 12 * screenScale,
    paddingTop: 36 * screenScale,
    paddingBottom: 24 * screenScale,
    paddingHorizontal: 28 * screenScale,
    gap: 10 * screenScale,
    borderRadius: 25 * screenScale,
    backgroundColor: theme.fill_base,
  },
  rings: {
    position: 'absolute',
    top: ringTop,
    left: 140 * screenScale,
    right: 140 * screenScale,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  ring: { width: 20 * screenScale, height: 40 * screenScale, alignItems: 'center', justifyContent: 'flex-end' },
  hole: { width: 16 * screenScale, height: 16 * screenScale, borderRadius: 8 * screenScale },
  bar: {
    position: 'absolute',
    bottom: 6 * screenScale,
    width: 10 * screenScale,
    height: 27 * screenScale,
    borderRadius: 5 * screenScale,
  },
  line: { flexDirection: 'row', gap: 10 * screenScale },
  dot: {
    width: 8 * screenScale,
    height: 8 * screenScale,
    marginTop: 7 * screenScale,
    borderRadius: 4 * screenScale,
    opacity: 0.5,
  },
  lineText: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_md },
})
