/*
 * Draws a titled row of lessons, as buttons when onPress is given and as plain names otherwise.
 * The lessons are sorted by the number their name starts with, so "2" comes before "10", which a
 * comparison of text would turn round. The sorting makes a new array and leaves the caller's as it
 * was.
 */
import { sortBy } from 'es-toolkit'
import { StyleSheet, View } from 'react-native'
import { getLessonName } from '@/core/utils/names'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

/** A lesson as a test's result names it. */
export type NamedLesson = { id: number; name: string }

type LessonButtonsProps = {
  title: string
  /**
   * When missing or empty, no text is drawn for it.
   */
  hint?: string
  /** Of the bar before the title. */
  color: string
  /**
   * May come in any order, but the ids must differ, as they serve as keys.
   */
  lessons: NamedLesson[]
  /** Without it, the lessons are only named. */
  onPress?(lessonId: number): void
}

/** The lessons that a test's result points back to, by their numbers. */
export const LessonButtons = ({ title, hint, color, lessons, onPress }: LessonButtonsProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <View style={[styles.bar, { backgroundColor: color }]} />
      <Text bold style={styles.title}>
        {title}
      </Text>
      {!!hint && <Text style={styles.hint}>{hint}</Text>}
    </View>
    <View style={styles.lessons}>
      {sortBy(lessons, [({ name }) => Number.parseFloat(name)]).map(({ id, name }) => {
        // The key is needed here for the case in which the label itself is the list's item.
        const label = (
          <I18nText key={id} numberOfLines={1} style={[styles.name, !onPress && styles.plain]}>
            {getLessonName(name)}
          </I18nText>
        )
        // Without an action there is no Touchable, so a plain name does not react to a press.
        if (!onPress) return label
        return (
          <Touchable key={id} style={styles.lesson} onPress={() => onPress(id)}>
            {label}
          </Touchable>
        )
      })}
    </View>
  </View>
)

/**
 * Plain names lack the padding of a button, so an extra margin of 16 on top of the gap of 16 sets
 * them 32 apart. A button's radius of 23 is half its height, which makes its ends round.
 */
const styles = StyleSheet.create({
  section: { alignSelf: 'stretch' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  bar: { width: size(6), height: size(20), borderRadius: size(3) },
  title: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
  hint: { color: theme.text_color_normal, fontSize: theme.font_size_md },
  lessons: { flexDirection: 'row', flexWrap: 'wrap', gap: size(16), marginTop: size(20) },
  lesson: {
    minWidth: size(140),
    height: size(46),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(16),
    borderRadius: size(23),
    backgroundColor: theme.fill_quiet,
  },
  plain: { marginRight: size(16) },
  name: { color: theme.text_color_medium, fontSize: theme.font_size_lg },
})
