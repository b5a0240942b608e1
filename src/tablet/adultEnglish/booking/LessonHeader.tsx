import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CourseId } from '@/core/constants/courses'
import { courseModel } from '@/core/models/courseModel'
import { getLessonName } from '@/core/utils'
import { formatField, useTexts } from '@/i18n'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'

type LessonHeaderProps = {
  courseId: number
  lessonId: number
  chip: string
  isLined?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The lesson that is booked, and how many will learn together. */
export const LessonHeader = ({ courseId, lessonId, chip, isLined = false, style, children }: LessonHeaderProps) => {
  const t = useTexts()
  const course = courseModel.use((courses) => courses[courseId])
  const lessons = course?.chapters.flatMap((chapter) => chapter.lessons) ?? []
  const index = lessons.findIndex(({ id }) => id === lessonId)
  const lesson = lessons[index]
  const number =
    courseId === CourseId.Starter ? getLessonName(lesson?.name) : `${t('adultEnglishCourse:lessonCapital')} ${index + 1}`
  return (
    <View style={[styles.header, isLined && styles.lined, style]}>
      <View style={styles.texts}>
        <I18nText isBold numberOfLines={1} style={styles.name}>
          {lesson?.nameEn || lesson?.lessonNameEn}
        </I18nText>
        <View style={styles.line}>
          <I18nText numberOfLines={1} style={styles.course}>
            {lesson && `${course?.[formatField('name', false)]} · ${number}`}
          </I18nText>
          <Text style={styles.chip}>{chip}</Text>
        </View>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(20),
    minHeight: size(104),
    marginHorizontal: size(40),
  },
  lined: { borderBottomWidth: size(1), borderBottomColor: '#EBEDF1' },
  texts: { flex: 1, gap: size(10) },
  name: { color: theme.text_color_strong, fontSize: size(22) },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  course: { flexShrink: 1, color: theme.text_color_normal, fontSize: size(15) },
  chip: {
    paddingHorizontal: size(10),
    paddingVertical: size(3),
    borderRadius: size(6),
    backgroundColor: 'rgba(92, 125, 254, 0.12)',
    color: theme.adultPrimary,
    fontSize: size(13),
  },
})
