import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { BASE_COURSE_INFO } from '@/core/constants/courseInfo'
import { CourseSeriesId } from '@/core/constants/courses'
import { COURSE_LEVEL_LINK_RING } from '@/core/constants/pageColors'
import type { Course } from '@/core/models/courseModel'
import type { UserCourse } from '@/core/models/userCourseListModel'
import { getLevelName, getShortLevelName } from '@/core/utils/names'
import { getWholeUrl } from '@/core/utils/url'
import { formatField, i18n, isCn, isJa, isKo, useTexts } from '@/i18n'
import { CourseStatusTag } from '../../components/courseStatusTag'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'

/** A level's own colours, and a line for each thing that it teaches. */
export type LevelLook = { light: string; dark: string; lines: string[] }

export const getUsualLook = ({ id }: Course): LevelLook => {
  const [light, dark] = COURSE_LEVEL_LINK_RING[id] ?? ['#83DCFF', '#63D3FF']
  return { light, dark, lines: BASE_COURSE_INFO[id]?.map((key) => i18n.t(key)) ?? [] }
}

/** In these series a course is known by its level. */
const numbered = new Set([CourseSeriesId.Base, CourseSeriesId.Starter, CourseSeriesId.Art, CourseSeriesId.Speech])
export const getTileName = ({ seriesId, level, abbreviation }: Course) =>
  (!numbered.has(seriesId) && abbreviation) || getShortLevelName(level)
const getCardName = ({ seriesId, level, ...course }: Course) =>
  numbered.has(seriesId) ? getLevelName(level) : course[formatField('name', false)]

type Coloured = { look: LevelLook }
/** Holds the two halves of a card together. */
export const LevelLinkRing = ({ look: { light, dark } }: Coloured) => (
  <View style={styles.ring}>
    <View style={[styles.hole, { backgroundColor: dark }]} />
    <View style={[styles.bar, { backgroundColor: light }]} />
  </View>
)

/** A line of what a level teaches. */
export const LevelDotLabel = ({ look, text }: Coloured & { text: string }) => (
  <View style={styles.line}>
    <View style={[styles.dot, { backgroundColor: look.light }]} />
    <I18nText style={[styles.lineText, { lineHeight: size(hasShortWords() ? 24 : 20) }]}>{text}</I18nText>
  </View>
)

const hasShortWords = () => isCn() || isKo() || isJa()

type LevelCardProps = { course: Course; userCourse?: UserCourse; getLook?(course: Course): LevelLook }

/** Presents a level: what it is called, what it teaches, and whether the learner is there. */
export const LevelCard = memo(({ course, userCourse, getLook = getUsualLook }: LevelCardProps) => {
  useTexts()
  const look = getLook(course)
  const { logoUri } = course
  return (
    <View style={[styles.card, { marginTop: size(hasShortWords() ? 80 : 85) }]}>
      <View style={[styles.cover, { backgroundColor: look.light }]}>
        {!!logoUri && (
          <Picture source={{ uri: getWholeUrl(logoUri) }} resizeMode="cover" style={[StyleSheet.absoluteFill, styles.picture]} />
        )}
        <Text style={styles.title}>{getCardName(course)}</Text>
        <I18nText numberOfLines={2} style={styles.description}>
          {course[formatField('description', false)]}
        </I18nText>
      </View>
      {userCourse && <CourseStatusTag {...userCourse} style={styles.tag} />}
      <View style={[styles.lines, { width: size(hasShortWords() ? 382 : 405) }]}>
        {look.lines.map((line) => (
          <LevelDotLabel key={line} look={look} text={line} />
        ))}
      </View>
      <View style={styles.rings}>
        <LevelLinkRing look={look} />
        <LevelLinkRing look={look} />
      </View>
    </View>
  )
})

const ringTop = size(188)
const styles = StyleSheet.create({
  card: { width: size(448), alignItems: 'center' },
  cover: {
    width: size(448),
    height: size(200),
    justifyContent: 'center',
    paddingLeft: size(36),
    paddingRight: size(180),
    borderRadius: size(24),
  },
  picture: { borderRadius: size(24) },
  title: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: size(44) },
  description: {
    marginTop: size(4),
    color: theme.text_color_inverse,
    fontSize: theme.font_size_lg,
    lineHeight: size(24),
  },
  // Its end folds behind the card.
  tag: { position: 'absolute', top: size(18), right: size(-12) },
  lines: {
    minHeight: size(120),
    marginTop: size(12),
    paddingTop: size(36),
    paddingBottom: size(24),
    paddingHorizontal: size(28),
    gap: size(10),
    borderRadius: size(25),
    backgroundColor: theme.fill_base,
  },
  rings: {
    position: 'absolute',
    top: ringTop,
    left: size(140),
    right: size(140),
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  ring: { width: size(20), height: size(40), alignItems: 'center', justifyContent: 'flex-end' },
  hole: { width: size(16), height: size(16), borderRadius: size(8) },
  bar: {
    position: 'absolute',
    bottom: size(6),
    width: size(10),
    height: size(27),
    borderRadius: size(5),
  },
  line: { flexDirection: 'row', gap: size(10) },
  dot: {
    width: size(8),
    height: size(8),
    marginTop: size(7),
    borderRadius: size(4),
    opacity: 0.5,
  },
  lineText: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_md },
})
