import { StyleSheet, View } from 'react-native'
import { COURSE_OVERVIEW } from '@/core/constants/courseInfo'
import { CourseSeriesId } from '@/core/constants/courses'
import { CLASS_TYPE_INFO, ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import type { Course } from '@/core/models/courseModel'
import { formatField, type TextKey, useTexts } from '@/i18n'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'

/** All there will be, also those that the school has not published yet. */
const countLessons = (course?: Course) => course?.chapters.flatMap(({ lessons }) => lessons).length ?? 0

/** What the level is called and what it is for. */
export const CourseHeaderSection = ({ course, roomType }: { course?: Course; roomType: number }) => {
  const t = useTexts()
  const facts: [TextKey, string | number][] = [
    ['common:classType', CLASS_TYPE_INFO[roomType] ?? ''],
    ['adultEnglishCourse:lessonCapital', countLessons(course)],
  ]
  return (
    <>
      <I18nText isBold style={styles.name}>
        {course?.[formatField('name', false)]}
      </I18nText>
      <I18nText style={styles.description} numberOfLines={2}>
        {course?.[formatField('description', false)]}
      </I18nText>
      <View style={styles.facts}>
        {facts.map(([title, value]) => (
          <View key={title} style={styles.fact}>
            <Text style={styles.factTitle}>{t(title)}</Text>
            <Text bold style={styles.factValue}>
              {value}
            </Text>
          </View>
        ))}
      </View>
    </>
  )
}

type OverviewProps = { course?: Course; seriesId?: CourseSeriesId; roomType: number }

export const CourseOverviewSection = ({ course, seriesId, roomType }: OverviewProps) => {
  const t = useTexts()
  const isBase = seriesId === CourseSeriesId.Base
  const minutes = isBase && roomType === ROOM_TYPE_ID_ONE_NEW ? 25 : 30
  const content = isBase ? COURSE_OVERVIEW[course?.id ?? 0] : course?.descriptionEn
  const rows: [TextKey, string | undefined][] = [
    ['adultEnglishCourse:content', content],
    ['adultEnglishCourse:time', `Total ${countLessons(course)} lessons, ${minutes} minutes per lesson.`],
  ]
  return (
    <View style={styles.overview}>
      {rows.map(([title, text]) => (
        <View key={title} style={styles.row}>
          <View style={styles.dot} />
          <View style={styles.texts}>
            <Text bold style={styles.rowTitle}>
              {t(title)}
            </Text>
            <I18nText style={styles.text}>{text}</I18nText>
          </View>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  name: { color: theme.text_color_strong, fontSize: size(26) },
  description: { marginTop: size(8), color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(24) },
  facts: {
    flexDirection: 'row',
    marginTop: size(20),
    paddingVertical: size(16),
    borderRadius: size(12),
    backgroundColor: theme.fill_quiet,
  },
  fact: { flex: 1, alignItems: 'center', gap: size(6) },
  factTitle: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  factValue: { color: theme.text_color_strong, fontSize: theme.font_size_xl },
  overview: {
    gap: size(20),
    padding: size(20),
    borderWidth: size(1),
    borderColor: theme.border_color,
    borderRadius: size(12),
  },
  row: { flexDirection: 'row', gap: size(12) },
  dot: { width: size(8), height: size(8), marginTop: size(7), borderRadius: size(4), backgroundColor: theme.adultPrimary },
  texts: { flex: 1, gap: size(6) },
  rowTitle: { color: theme.text_color_strong, fontSize: theme.font_size_md },
  text: { color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(24) },
})
