import { useNavigation } from '@react-navigation/native'
import { Animated, StyleSheet, View } from 'react-native'
import type { LessonStatus } from '@/core/constants/lessons'
import { getWholeUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { Button } from '../../components/button'
import { LessonProgressStatusTag } from '../../components/lessonProgressStatusTag'
import { Picture } from '../../components/picture'
import { I18nText } from '../../components/text'
import { screenScale, theme } from '../../components/theme'
import { MixedText } from '../../courses/MixedText'
import type { ActivityLesson } from './activityCourses'
import { useFloating } from './useFloating'

type ActivityLessonCardProps = ActivityLesson & { courseId: number; status?: LessonStatus }

/** One place of a theme's journey. Every second one stands higher. */
export const ActivityLessonCard = ({ lesson, chapter, unitIndex, courseId, status }: ActivityLessonCardProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const floating = useFloating(unitIndex)
  return (
    <Animated.View style={[unitIndex % 2 === 0 && styles.high, floating]}>
      <View style={styles.card}>
        <MixedText numberOfLines={1} style={styles.name}>
          {chapter.name}
        </MixedText>
        <I18nText numberOfLines={2} style={styles.description}>
          {chapter.description}
        </I18nText>
        <Button
          title={t('themeCourse:detail')}
          titleStyle={styles.buttonTitle}
          backgroundColors={['#FFB764', '#FBC720']}
          style={styles.button}
          onPress={() => navigation.navigate('LessonDetailPage', { lessonId: lesson.id, courseId, unitIndex })}
        />
      </View>
      <View style={styles.head}>
        <Picture source={{ uri: getWholeUrl(lesson.logoUri) }} resizeMode="cover" style={styles.picture} />
        <LessonProgressStatusTag status={status} style={styles.status} />
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  high: { marginTop: -120 * screenScale },
  head: { position: 'absolute', top: 0, alignSelf: 'center', alignItems: 'center', pointerEvents: 'none' },
  picture: {
    width: 100 * screenScale,
    height: 100 * screenScale,
    borderRadius: 50 * screenScale,
    borderWidth: 5 * screenScale,
    borderColor: 'rgba(242, 241, 247, 0.6)',
  },
  status: { marginTop: -13 * screenScale },
  card: {
    width: 256 * screenScale,
    height: 248 * screenScale,
    marginTop: 50 * screenScale,
    paddingTop: 66 * screenScale,
    paddingHorizontal: 16 * screenScale,
    alignItems: 'center',
    borderRadius: 36 * screenScale,
    backgroundColor: theme.fill_base,
  },
  name: { color: theme.text_color_strong, fontSize: 26 * screenScale, textAlign: 'center' },
  description: {
    marginTop: 4 * screenScale,
    color: theme.text_color_weak,
    fontSize: theme.font_size_md,
    lineHeight: 20 * screenScale,
    textAlign: 'center',
  },
  button: { position: 'absolute', bottom: 22 * screenScale, width: 180 * screenScale, height: 52 * screenScale },
  buttonTitle: { fontSize: 22 * screenScale },
})
