/*
 * Offers the exercises of a lesson as buttons that slide in at the lower left. A button knows no
 * more than its type, title and icon; a press hands the type to openLessonExercise, which decides
 * whether the exercise begins, its result is shown or the learner is told why not.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { TestType } from '@/core/constants/tests'
import { useTexts } from '@/i18n'
import after from '@/static/lesson-page/after_test.svg'
import before from '@/static/lesson-page/before_test.svg'
import { Button } from '../components/button'
import { SlideIn } from '../components/slideIn'
import { size } from '../components/theme'
import { openLessonExercise } from './exercises'

/**
 * as const keeps the exact type and text key, where a plain object would widen them to the whole
 * enum and to string.
 */
const preview = { type: TestType.Preview, name: 'lesson:preTest', icon: before } as const
const practice = { type: TestType.Normal, name: 'lesson:test', icon: after } as const
/**
 * Runs like the practice, as openLessonExercise sets apart only the preview: it enters Review and
 * goes by testProgress. The type shows again in the title of the result.
 */
const unitTest = { type: TestType.Unit, name: 'lesson:unitTest', icon: after } as const

type MathTestButtonGroupProps = { courseId: number; lessonId: number; isUnit: boolean }

/** The exercises before and after a lesson; one that repeats its chapter has the chapter's test. */
export const MathTestButtonGroup = ({ courseId, lessonId, isUnit }: MathTestButtonGroupProps) => {
  const t = useTexts()
  // Handed on uncalled, so that it is asked after the loading. A learner who has moved to another
  // page by then is not pulled into the exercise.
  const { isFocused } = useNavigation()
  // A rejection ends in the log here; without the catch it would go unhandled, since nobody waits
  // for the press.
  return (
    <SlideIn y={100} delay={100} style={styles.row}>
      {(isUnit ? [unitTest] : [preview, practice]).map(({ type, name, icon }) => (
        <Button
          key={type}
          title={t(name)}
          icon={icon}
          iconStyle={styles.icon}
          style={styles.button}
          onPress={() =>
            openLessonExercise({ courseId, lessonId, type }, isFocused).catch((reason) =>
              console.log('fetch test loading error', reason),
            )
          }
        />
      ))}
    </SlideIn>
  )
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: size(16), bottom: size(30), flexDirection: 'row', gap: size(16) },
  button: {
    height: size(54),
    paddingHorizontal: size(22),
    borderRadius: size(27),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  icon: { width: size(25), height: size(25) },
})
