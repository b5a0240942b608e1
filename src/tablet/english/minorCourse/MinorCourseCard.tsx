/*
 * Draws one minor course as a card with picture, name and description, plus a status tag if the
 * learner has the course. A press opens it on the page of the major course, which also shows
 * courses of other series.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { MINOR_COURSE_BG } from '@/core/constants/minorCourses'
import type { Course } from '@/core/models/courseModel'
import type { UserCourse } from '@/core/models/userCourseListModel'
import { getWholeUrl } from '@/core/utils/url'
import { formatField, isCn } from '@/i18n'
import { Animation } from '../../components/animation'
import { CourseStatusTag } from '../../components/courseStatusTag'
import { Picture } from '../../components/picture'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { MixedText } from '../MixedText'

type MinorCourseCardProps = { course: Course; userCourse?: UserCourse }

export const MinorCourseCard = ({ course, userCourse }: MinorCourseCardProps) => {
  const navigation = useNavigation()
  const { id: courseId, appLogoUri } = course
  // `formatField` yields the key of the field to read from the course, here and for the
  // description.
  const name = course[formatField('name', false)]
  // `fromPage` must stay the exact string that `MajorCoursePage` compares, or learners without a
  // level would meet its survey instead of the course. A missing or empty logo falls back to the
  // bundled picture for the course's id. The picture comes first so that the texts lie above it.
  return (
    <Animation.FadeIn duration={300}>
      <Touchable
        style={styles.card}
        onPress={() => navigation.navigate('MajorCoursePage', { courseId, fromPage: 'MinorCoursePage' })}
      >
        <Picture
          source={appLogoUri ? { uri: getWholeUrl(appLogoUri) } : MINOR_COURSE_BG[courseId]}
          style={StyleSheet.absoluteFill}
        />
        <MixedText style={styles.name}>{name}</MixedText>
        <I18nText numberOfLines={2} style={[styles.description, !isCn() && styles.wideDescription]}>
          {course[formatField('description', false)]}
        </I18nText>
        {userCourse && <CourseStatusTag {...userCourse} style={styles.tag} />}
      </Touchable>
    </Animation.FadeIn>
  )
}

/**
 * The texts gather at the bottom edge, while the tag is placed on its own and juts out 12 beyond
 * the right side.
 */
const styles = StyleSheet.create({
  card: {
    width: size(290),
    height: size(377),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: size(20),
  },
  name: { color: theme.text_color_inverse, fontSize: size(26), textAlign: 'center' },
  description: {
    width: size(226),
    marginTop: size(4),
    color: theme.text_color_inverse,
    fontSize: theme.font_size_md,
    textAlign: 'center',
  },
  wideDescription: { width: size(244) },
  tag: { position: 'absolute', top: size(20), right: size(-12) },
})
