import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { CourseSeriesId } from '@/core/constants/courses'
import { getLevelName } from '@/core/utils'
import { useTexts } from '@/i18n'
import arrowDark from '@/static/icons/arrow_right_dark.svg'
import arrow from '@/static/icons/arrow_right_white.svg'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { ShownCourse } from './chooseCourse'

type LevelPillProps = { title: string; isWhite?: boolean }
export const LevelPill = ({ title, isWhite = false }: LevelPillProps) => (
  <View style={[styles.pill, isWhite && styles.whitePill]}>
    <Text style={[styles.title, isWhite && styles.darkTitle]}>{title}</Text>
    <Picture source={isWhite ? arrowDark : arrow} style={styles.arrow} />
  </View>
)

type LevelButtonProps = {
  /** Without one, the button only offers the levels. */
  course?: ShownCourse
  /** What the level is called, where it is more than a number. */
  title?: string
  onLevel?(courseId: number): void
  seriesId?: CourseSeriesId
  style?: StyleProp<ViewStyle>
}

/** Says at which level a course is, and leads to the others. */
export const LevelButton = ({ course, title, onLevel, seriesId, style }: LevelButtonProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const openLevels = () => navigation.navigate('LevelListPage', { levelSelectCallback: onLevel, id: course?.id, seriesId })
  return (
    <Touchable style={[styles.button, style]} onPress={openLevels}>
      <LevelPill title={title ?? (course ? getLevelName(course.level) : t('majorCourse:levelBtnText'))} />
    </Touchable>
  )
}

/** Where the level stands on every course page. */
export const levelPlace = StyleSheet.create({
  corner: { position: 'absolute', zIndex: 11, top: size(28), right: size(32) },
}).corner

const styles = StyleSheet.create({
  button: { borderRadius: size(16) },
  pill: {
    minWidth: size(134),
    height: size(50),
    paddingHorizontal: size(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(6),
    borderRadius: size(16),
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  whitePill: { backgroundColor: theme.fill_base },
  title: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: size(22) },
  darkTitle: { color: theme.text_color_strong },
  arrow: { width: size(16), height: size(16) },
})
