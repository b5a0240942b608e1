import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { LessonStatus } from '@/core/constants/lessons'
import { getWholeUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { Button } from '../../components/button'
import { LessonProgressStatusTag } from '../../components/lessonProgressStatusTag'
import { Picture } from '../../components/picture'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { MixedText } from '../MixedText'
import type { ActivityLesson } from './activityCourses'
import { Floating } from './Floating'

type ActivityLessonCardProps = ActivityLesson & { courseId: number; status?: LessonStatus }

/** One place of a theme's journey. Every second one stands higher. */
export const ActivityLessonCard = ({ lesson, chapter, unitIndex, courseId, status }: ActivityLessonCardProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  return (
    <Floating index={unitIndex} style={unitIndex % 2 === 0 && styles.high}>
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
          backgroundColors={theme.golden}
          style={styles.button}
          onPress={() => navigation.navigate('LessonDetailPage', { lessonId: lesson.id, courseId, unitIndex })}
        />
      </View>
      <View style={styles.head}>
        <Picture source={{ uri: getWholeUrl(lesson.logoUri) }} resizeMode="cover" style={styles.picture} />
        <LessonProgressStatusTag status={status} style={styles.status} />
      </View>
    </Floating>
  )
}

const styles = StyleSheet.create({
  high: { marginTop: size(-120) },
  head: { position: 'absolute', top: 0, alignSelf: 'center', alignItems: 'center', pointerEvents: 'none' },
  picture: {
    width: size(100),
    height: size(100),
    borderRadius: size(50),
    borderWidth: size(5),
    borderColor: 'rgba(242, 241, 247, 0.6)',
  },
  status: { marginTop: size(-13) },
  card: {
    width: size(256),
    height: size(248),
    marginTop: size(50),
    paddingTop: size(66),
    paddingHorizontal: size(16),
    alignItems: 'center',
    ...theme.panel,
  },
  name: { color: theme.text_color_strong, fontSize: size(26), textAlign: 'center' },
  description: {
    marginTop: size(4),
    color: theme.text_color_weak,
    fontSize: theme.font_size_md,
    lineHeight: size(20),
    textAlign: 'center',
  },
  button: { position: 'absolute', bottom: size(22), width: size(180), height: size(52) },
  buttonTitle: { fontSize: size(22) },
})
