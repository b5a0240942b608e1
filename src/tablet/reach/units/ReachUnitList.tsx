/*
 * Lays out the units of one level as a horizontal strip of books. Course and progress together
 * decide which unit is current, and that index sets both the opening scroll position and the
 * studying tag. A press leads to the course page at that unit, unless the unit has no lessons yet.
 * Fixed widths let the list work out positions without measuring, so the layout numbers at the end
 * belong with the scrolling.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import type { Course, CourseChapter } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { getWholeUrl } from '@/core/utils'
import { i18n, useTexts } from '@/i18n'
import { CardList } from '../../components/cardRow/CardList'
import { StatusTag } from '../../components/courseStatusTag'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { I18nText, Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { getCurrentChapterIndex, hasLessons, isFinishedUnit } from '../../courses/currentLesson'

/**
 * `index` counts from 0 and is shown from 1. `isCurrent` and `isFinished` may both be true; being
 * current then wins in the label and the tag.
 */
type ReachUnitItemProps = { unit: CourseChapter; index: number; isCurrent: boolean; isFinished: boolean; onPress(): void }

/** A unit is a book; a tag says whether it is being read. */
const ReachUnitItem = ({ unit, index, isCurrent, isFinished, onPress }: ReachUnitItemProps) => {
  const t = useTexts()
  const title = `Unit ${index + 1}`
  // False when the unit is neither current nor finished, and the spoken label is then the title
  // alone, such as "Unit 3".
  const state = isCurrent ? t('levelList:statusStudying') : isFinished && t('levelList:statusStudied')
  // Book and names are two touchables with the same press. The second has no role and a `tabIndex`
  // of -1, so that keyboard focus stops once for each unit instead of twice.
  return (
    <View style={styles.item}>
      <Touchable style={styles.book} onPress={onPress} accessibilityLabel={state ? `${title} ${state}` : title}>
        <View style={styles.shadow} />
        <ImagePlaceholder source={{ uri: getWholeUrl(unit.logoUri) }} resizeMode="stretch" style={styles.cover}>
          <LinearGradient
            colors={['rgba(0, 0, 0, 0.01)', 'rgba(0, 0, 0, 0.07)']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.spine}
          />
        </ImagePlaceholder>
        {(isCurrent || isFinished) && <StatusTag isStudying={isCurrent} style={styles.tag} />}
      </Touchable>
      <Touchable style={styles.names} onPress={onPress} accessibilityRole="none" tabIndex={-1}>
        <View style={styles.numberRow}>
          <View style={styles.bar} />
          <Text style={styles.number}>{title}</Text>
        </View>
        <I18nText numberOfLines={1} style={styles.name}>
          {unit.name}
        </I18nText>
      </Touchable>
    </View>
  )
}

/**
 * `progress` may be undefined, as it comes from another model than the course and can arrive
 * later.
 */
type ReachUnitListProps = { course: Course; progress?: LessonProgress[]; seriesId: CourseSeriesId }

/** The units of a level. It opens where the learner is, with the unit before in sight. */
export const ReachUnitList = ({ course, progress, seriesId }: ReachUnitListProps) => {
  const navigation = useNavigation()
  const { id: courseId, chapters } = course
  const current = getCurrentChapterIndex(course, progress)
  // In other series no unit gets a tag, yet the list still opens near the current one.
  const hasTags = seriesId === CourseSeriesId.Reach
  // `chapterIndex` comes from the rendered list, so the chapter exists. `popTo` returns to a
  // course page already in the stack and gives it the new parameters, rather than putting a second
  // one on top; without such a page it takes the place of this screen.
  const open = (chapterIndex: number) => {
    if (!hasLessons(chapters[chapterIndex]!)) return Toast.show(i18n.t('reach:comingSoon'))
    navigation.dispatch(StackActions.popTo('ReachCoursePage', { courseId, chapterIndex, seriesId }))
  }
  // The key builds the list anew when the current unit changes, for instance once progress
  // arrives, so that the initial index is applied again. With `current` at 3 the list opens at 2,
  // and with 0 it stays at 0. The offsets leave out the strip's left padding, so the unit it opens
  // at keeps that margin beside it.
  return (
    <CardList
      key={current}
      step={pitch}
      data={chapters}
      keyExtractor={({ id }) => String(id)}
      getItemLayout={(_, index) => ({ length: pitch, offset: pitch * index, index })}
      initialScrollIndex={Math.max(0, current - 1)}
      contentContainerStyle={styles.list}
      style={styles.strip}
      renderItem={({ item, index }) => (
        <ReachUnitItem
          unit={item}
          index={index}
          isCurrent={hasTags && index === current}
          isFinished={hasTags && isFinishedUnit(item, progress)}
          onPress={() => open(index)}
        />
      )}
    />
  )
}

/**
 * One step of the strip is a cover of 360 and the gap of 48 to the next. `getItemLayout` relies on
 * each item being exactly `pitch` wide, so a change of the cover's width must be made here too.
 */
const [margin, pitch] = [size(48), size(408)]
/**
 * Shared by cover and shadow, which keeps their outlines equal. The shadow is only moved by 6 and
 * 4, so it shows along the right and bottom edges. The small left corners are those of the spine.
 */
const shape = {
  width: size(360),
  height: size(470),
  borderTopLeftRadius: size(12),
  borderBottomLeftRadius: size(12),
  borderTopRightRadius: size(24),
  borderBottomRightRadius: size(24),
}
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  list: { paddingHorizontal: margin },
  item: { width: pitch, height: size(600), justifyContent: 'center' },
  shadow: { ...shape, position: 'absolute', top: size(4), left: size(6), backgroundColor: 'rgba(0, 0, 0, 0.08)' },
  cover: shape,
  spine: { position: 'absolute', top: 0, left: 0, bottom: 0, width: size(20) },
  book: { width: shape.width },
  tag: { position: 'absolute', top: 0, right: size(24) },
  names: { width: shape.width, paddingTop: size(18) },
  numberRow: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  bar: { width: size(10), height: size(20), backgroundColor: '#FFD701' },
  number: { ...GothamFont.bold, color: theme.text_color_strong, fontSize: size(28), lineHeight: size(36) },
  name: { color: theme.text_color_normal, fontSize: size(22), lineHeight: size(30) },
})
