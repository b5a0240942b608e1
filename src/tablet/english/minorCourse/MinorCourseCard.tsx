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
import { screenScale, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { MixedText } from '../../courses/MixedText'

type MinorCourseCardProps = { course: Course; userCourse?: UserCourse }

export const MinorCourseCard = ({ course, userCourse }: MinorCourseCardProps) => {
  const navigation = useNavigation()
  const { id: courseId, appLogoUri } = course
  const name = course[formatField('name', false)]
  return (
    <Animation.FadeIn duration={300}>
      <Touchable
        style={styles.card}
        accessibilityLabel={name}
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

const styles = StyleSheet.create({
  card: {
    width: 290 * screenScale,
    height: 377 * screenScale,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 20 * screenScale,
  },
  name: { color: theme.text_color_inverse, fontSize: 26 * screenScale, textAlign: 'center' },
  description: {
    width: 226 * screenScale,
    marginTop: 4 * screenScale,
    color: theme.text_color_inverse,
    fontSize: theme.font_size_md,
    textAlign: 'center',
  },
  wideDescription: { width: 244 * screenScale },
  tag: { position: 'absolute', top: 20 * screenScale, right: -12 * screenScale },
})
