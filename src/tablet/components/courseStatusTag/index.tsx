/*
 * Draws a small corner tag with a picture and a word for "being learned" or "learned".
 * `CourseStatusTag` decides whether a course gets one and which, with `isLearned` judging the
 * lesson counts, and leaves the drawing to `StatusTag`, which can also be used alone. The language
 * settles the picture, the size of the tag and the style of the word.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isCn, isJa, isKo, useTexts } from '@/i18n'
import studied from '@/static/levels/studied.svg'
import studiedEn from '@/static/levels/studied_en.svg'
import studying from '@/static/levels/studying.svg'
import studyingEn from '@/static/levels/studying_en.svg'
import { Picture } from '../picture'
import { Text } from '../text'
import { size, theme } from '../theme'

/**
 * `active` outranks the counts: a course being learned shows that tag even when enough lessons are
 * finished. Counts left out are taken as 0, so without `active` there is no tag.
 */
type CourseStatusTagProps = { active?: boolean; totalLessons?: number; finishedLessons?: number; style?: StyleProp<ViewStyle> }

/** Two thirds of its lessons make a course a learned one. */
export const isLearned = (totalLessons = 0, finishedLessons = 0) =>
  finishedLessons > 0 && totalLessons > 0 && finishedLessons >= Math.floor((2 * totalLessons) / 3)

type StatusTagProps = { isStudying: boolean; style?: StyleProp<ViewStyle> }

/** Says in a corner that something is being learned, or has been. */
export const StatusTag = ({ isStudying, style }: StatusTagProps) => {
  const t = useTexts()
  // There are two sets of pictures, and every language but Chinese takes the English one. `tag`
  // and `tagEn` below follow the same split, so picture and box stay matched.
  const picture = isStudying ? (isCn() ? studying : studyingEn) : isCn() ? studied : studiedEn
  // Korean and Japanese share the English picture but need a text style of their own, so the
  // styles split three ways where the pictures split two.
  const textStyle = isCn() ? styles.chinese : isKo() || isJa() ? styles.eastAsian : styles.latin
  return (
    <View style={[isCn() ? styles.tag : styles.tagEn, style]}>
      <Picture source={picture} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Text bold style={[styles.text, textStyle]}>
        {t(isStudying ? 'levelList:statusStudying' : 'levelList:statusStudied')}
      </Text>
    </View>
  )
}

/** The tag of a course card. */
export const CourseStatusTag = ({ active = false, totalLessons, finishedLessons, style }: CourseStatusTagProps) =>
  (active || isLearned(totalLessons, finishedLessons)) && <StatusTag isStudying={active} style={style} />

/**
 * The boxes align their text to the right, and the margins place it from the upper right corner.
 * The East Asian style instead takes 85% of the width and centres the word in it.
 */
const styles = StyleSheet.create({
  tag: { width: size(74), height: size(55), alignItems: 'flex-end' },
  tagEn: { width: size(104), height: size(53), alignItems: 'flex-end' },
  text: { color: theme.text_color_inverse },
  chinese: {
    marginTop: size(8),
    marginRight: size(10),
    fontSize: size(22),
    lineHeight: size(32),
  },
  latin: { marginTop: size(6), marginRight: size(8), fontSize: theme.font_size_lg },
  eastAsian: {
    width: '85%',
    marginTop: size(8),
    marginRight: size(4),
    fontSize: theme.font_size_xl,
    textAlign: 'center',
  },
})
