/*
 * Draws the lessons of a unit as a radio list down the left edge and reports the id of a pressed
 * row through onChoose. It keeps no state: the chosen row follows from currentId, and the done
 * marks come from matching progress entries to lessons by id. One row height is worked out for the
 * whole list and handed down to the buttons and the arrow behind the chosen row, so the drawn
 * shapes fit whichever height applies.
 */
import { StyleSheet, View } from 'react-native'
import { isFinishedLesson } from '@/core/constants/lessons'
import type { LessonSummary } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import done from '@/static/reach/done.svg'
import doneSelected from '@/static/reach/done_selected.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, screenHeight, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

/**
 * Sizes the header and is also taken off screenHeight before the rows share the rest. A header
 * drawn at another height would leave a gap below a full list or push its last rows off the page.
 */
const headerHeight = size(115)
const standardHeight = size(46)
/** From so many lessons on they share the height of the page. */
const manyLessons = 12

/** The two halves of a unit. */
const parts = [
  { color: '#ED7700', fill: '#FFD700' },
  { color: '#00A04A', fill: '#EDF2C5' },
] as const

/**
 * The height is that of the row, already scaled by size(), so it must not be scaled again here.
 */
type Arrow = { height: number; color: string; fill: string }
/** Points from the chosen lesson to the page. */
const ArrowGround = ({ height, color, fill }: Arrow) => {
  // The transparent top and bottom borders are each half the height, so the coloured left border
  // narrows to a point at the middle. A height of 46 gives two borders of 23.
  const tip = (height: number, color: string) => ({
    borderLeftColor: color,
    borderTopWidth: height / 2,
    borderBottomWidth: height / 2,
  })
  // The order matters, as later views cover earlier ones: the body, a tip in the border colour,
  // then a smaller tip in the fill colour that leaves an outline. The inner tip is size(6)
  // shorter, which is the body's size(3) border at the top and at the bottom. Neither tip sets a
  // top; the row's justifyContent centres them.
  return (
    <>
      <View style={[styles.arrow, { borderColor: color, backgroundColor: fill }]} />
      <View style={[styles.tip, tip(height, color)]} />
      <View style={[styles.tip, styles.innerTip, tip(height - size(6), fill)]} />
    </>
  )
}

type ReachLessonButtonProps = {
  lesson: LessonSummary
  height: number
  isSelected: boolean
  isDone: boolean
  hasSeparator: boolean
  onPress(): void
}
const ReachLessonButton = ({ lesson, height, isSelected, isDone, hasSeparator, onPress }: ReachLessonButtonProps) => {
  // A lesson without a part counts as part 1, and a part other than 1 takes the second pair of
  // colours.
  const { color, fill } = (lesson.part ?? 1) === 1 ? parts[0] : parts[1]
  // The arrow is drawn before the stripe and the name so that it lies behind both.
  return (
    <Touchable style={[styles.row, { height }]} onPress={onPress} accessibilityRole="radio" aria-checked={isSelected}>
      {isSelected && <ArrowGround height={height} color={color} fill={fill} />}
      <View style={[styles.part, { backgroundColor: color }]} />
      <Text style={[styles.name, isSelected && styles.selectedName]}>{lesson.name}</Text>
      {isDone && <Picture source={isSelected ? doneSelected : done} style={styles.done} />}
      {hasSeparator && <View style={styles.separator} />}
    </Touchable>
  )
}

type ReachLessonListProps = {
  lessons: LessonSummary[]
  progress: LessonProgress[]
  currentId: number
  onChoose(lessonId: number): void
}

/** The lessons of a unit, along the edge of the page. */
export const ReachLessonList = ({ lessons, progress, currentId, onChoose }: ReachLessonListProps) => {
  // Twelve lessons already count as full, eleven do not.
  const isFull = lessons.length >= manyLessons
  // A full list divides the space below the header evenly, so it ends at the bottom of the page
  // however many lessons there are. The division runs with twelve lessons or more, so an empty
  // list can't divide by zero.
  const height = isFull ? (screenHeight - headerHeight) / lessons.length : standardHeight
  // This is -1 when currentId is not in the list; then no row is checked and no separator is
  // dropped for the arrow's sake. Otherwise the chosen row and the one above it lose their
  // separators: with index 2 chosen, rows 1 and 2 have none, so no line touches the arrow. The
  // last row of a full list has none either, as it ends at the page's edge.
  const selected = lessons.findIndex(({ id }) => id === currentId)
  return (
    <View style={styles.column}>
      <View style={styles.strip} />
      <View style={styles.header}>
        <Text style={styles.title}>Lesson</Text>
      </View>
      <View role="radiogroup" aria-label="Lesson">
        {lessons.map((lesson, index) => (
          <ReachLessonButton
            key={lesson.id}
            lesson={lesson}
            height={height}
            isSelected={index === selected}
            isDone={isFinishedLesson(progress.find(({ lessonId }) => lessonId === lesson.id)?.status)}
            hasSeparator={index !== selected && index !== selected - 1 && !(isFull && index === lessons.length - 1)}
            onPress={() => onChoose(lesson.id)}
          />
        ))}
      </View>
    </View>
  )
}

/**
 * The column and its rows are size(124) wide, 12 more than the dark strip, to give the arrow room
 * to stick out. Its tip starts at 105.5 and is 18 wide, so it ends at 123.5; a narrower row would
 * cut it off through overflow.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', top: 0, left: 0, bottom: 0, width: size(124) },
  strip: { position: 'absolute', top: 0, left: 0, bottom: 0, width: size(112), backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  header: { width: size(112), height: headerHeight, paddingTop: size(80), backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  title: {
    ...GothamFont.bold,
    color: theme.text_color_inverse,
    fontSize: size(22),
    lineHeight: size(28),
    textAlign: 'center',
  },
  row: { width: size(124), justifyContent: 'center', overflow: 'hidden' },
  part: { position: 'absolute', top: 0, left: 0, bottom: 0, width: size(6) },
  name: {
    ...GothamFont.bold,
    width: size(112),
    color: theme.text_color_inverse,
    fontSize: size(22),
    lineHeight: size(27),
    textAlign: 'center',
  },
  selectedName: { color: '#000000', fontSize: size(26), lineHeight: size(32) },
  done: { position: 'absolute', right: size(28), width: size(22), height: size(22) },
  separator: {
    position: 'absolute',
    left: size(18),
    bottom: 0,
    width: size(71),
    height: theme.border_width_md,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  arrow: {
    position: 'absolute',
    top: 0,
    left: 0,
    bottom: 0,
    width: size(106),
    borderTopWidth: size(3),
    borderBottomWidth: size(3),
  },
  // A box without a size shows its borders as triangles.
  tip: {
    position: 'absolute',
    left: size(105.5),
    borderLeftWidth: size(18),
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  innerTip: { borderLeftWidth: size(15.6) },
})
