/*
 * Draws the units of a level as a row of numbered tabs, with a mark on those whose lessons are
 * finished, and the name of the active unit below. It holds no state: the parent passes the active
 * index and gets the tapped one back through onChange. What is finished is worked out on each
 * render from the progress list.
 */
import { StyleSheet, View } from 'react-native'
import { isFinishedLesson } from '@/core/constants/lessons'
import type { CourseChapter } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import finished from '@/static/icons/finished.svg'
import { Picture } from '../components/picture'
import { I18nText, Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'

/**
 * The index counts from 0 and goes back to onPress unchanged; just the number on the button and
 * its spoken label add 1.
 */
type StarterUnitButtonProps = { index: number; done: boolean; active: boolean; onPress(index: number): void }

const StarterUnitButton = ({ index, done, active, onPress }: StarterUnitButtonProps) => (
  <Touchable
    style={styles.reach}
    givesWay
    onPress={() => onPress(index)}
    accessibilityRole="tab"
    accessibilityLabel={String(index + 1)}
    aria-selected={active}
  >
    <View style={[styles.button, active && styles.active]}>
      <Text style={[styles.number, active && styles.activeNumber]}>{index + 1}</Text>
      {done && <Picture source={finished} style={styles.mark} />}
    </View>
  </Touchable>
)

type StarterUnitListProps = {
  units: CourseChapter[]
  progress: LessonProgress[]
  activeIndex: number
  onChange(index: number): void
}

/** The units of a level by their numbers, and the name of the one that shows. */
export const StarterUnitList = ({ units, progress, activeIndex, onChange }: StarterUnitListProps) => {
  // flatMap filters and maps in one pass, as an unfinished lesson adds an empty list. With lesson
  // 4 finished and lesson 5 booked the set holds 4, so a unit with both lessons gets no mark.
  const learned = new Set(progress.flatMap(({ lessonId, status }) => (isFinishedLesson(status) ? [lessonId] : [])))
  // An index outside the list gives undefined, and the line with the name is then left out.
  const unit = units[activeIndex]
  return (
    <View style={styles.bar}>
      <View style={styles.row} role="tablist">
        {units.map(({ id, lessons }, index) => (
          <StarterUnitButton
            key={id}
            index={index}
            done={lessons.every((lesson) => learned.has(lesson.id))}
            active={index === activeIndex}
            onPress={onChange}
          />
        ))}
      </View>
      {unit && <I18nText isBold style={styles.name}>{`Unit ${activeIndex + 1}: ${unit.name}`}</I18nText>}
    </View>
  )
}

/**
 * The padding around a button belongs to the touch area: 36 + 2 * 12 makes it 60 high, and 55 + 2
 * * 5 at least 65 wide. The button's radius is half its height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: size(26), left: size(200), right: size(200), alignItems: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  // A finger needs more room than a button takes.
  reach: { paddingVertical: size(12), paddingHorizontal: size(5) },
  button: {
    minWidth: size(55),
    height: size(36),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(4),
    borderRadius: size(18),
    backgroundColor: 'rgba(0, 0, 0, 0.12)',
  },
  active: { backgroundColor: theme.fill_base },
  number: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: theme.font_size_xl },
  activeNumber: { color: theme.text_color_strong },
  mark: { width: size(18), height: size(18) },
  name: { marginTop: size(14), color: theme.text_color_strong, fontSize: size(28), textAlign: 'center' },
})
