/*
 * Shows the score of a finished exercise in an overlay, with a button to do it again and one to
 * its answers. The caller supplies the summaries and both ways on; the card picks summary and
 * texts by the type. Either button takes the card away before it calls on, so the overlay does not
 * stay above what opens next.
 */
import { StyleSheet, View } from 'react-native'
import { TestType } from '@/core/constants/tests'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { useTexts } from '@/i18n'
import picture from '@/static/math-course/test_result.svg'
import { Button } from '../components/button'
import { showOverlay } from '../components/overlay'
import { CorrectRate, ResultCard } from '../components/testResult/ResultCard'
import { size, theme } from '../components/theme'

/**
 * The keys of this table make up ExerciseKind, so a kind added here is at once accepted by the
 * popup and by openLessonExercise. It needs both texts, as the card reads title and redo for
 * whichever type it gets.
 */
const texts = {
  [TestType.Preview]: { title: 'lesson:previewResultTitle', redo: 'lesson:redoPreviewBtnText' },
  [TestType.Normal]: { title: 'lesson:exerciseResultTitle', redo: 'lesson:redoExerciseBtnText' },
  [TestType.Unit]: { title: 'lesson:unitTest', redo: 'lesson:redoExerciseBtnText' },
} as const
export type ExerciseKind = keyof typeof texts

type TestResultPopupProps = {
  type: ExerciseKind
  /**
   * Asks for no more than the two summaries, so that openUnitTest can pass the answer about a
   * chapter where openLessonExercise passes the progress of a lesson.
   */
  userLesson: Pick<LessonProgress, 'preTestSummary' | 'testSummary'>
  goToTest(): void
  /** Where the answers are explained. */
  goToResult(): void
}

const TestResultCard = ({
  type,
  userLesson: { preTestSummary, testSummary },
  goToTest,
  goToResult,
  onHide,
}: TestResultPopupProps & { onHide(): void }) => {
  const t = useTexts()
  // The preview has a summary of its own; practice and unit test share testSummary. If it is
  // absent, CorrectRate gets undefined as its rate.
  const summary = type === TestType.Preview ? preTestSummary : testSummary
  // Returns a handler instead of acting at once, so leaveTo(goToTest) can be given to onPress and
  // nothing runs while rendering.
  const leaveTo = (next: () => void) => () => {
    onHide()
    next()
  }
  return (
    <ResultCard title={t(texts[type].title)} onHide={onHide}>
      <View style={styles.body}>
        <CorrectRate picture={picture} overall={summary?.overall} />
      </View>
      <View style={styles.buttons}>
        <Button
          large
          title={t(texts[type].redo)}
          titleStyle={styles.redoTitle}
          style={[styles.button, styles.redo]}
          onPress={leaveTo(goToTest)}
        />
        <Button large title={t('lesson:goResult')} style={styles.button} onPress={leaveTo(goToResult)} />
      </View>
    </ResultCard>
  )
}

/** How a finished exercise went, with the ways to do it again and to its answers. */
export const TestResultPopup = {
  show: (result: TestResultPopupProps) => {
    // The arrow function names card before it has its value. This works because it runs at a later
    // press, when showOverlay has returned; called during showOverlay it would throw.
    const card = showOverlay(<TestResultCard {...result} onHide={() => card.destroy()} />)
  },
}

/**
 * Two buttons of 240 in a row of 546 leave 66 between them.
 */
const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: { width: size(546), marginBottom: size(8), flexDirection: 'row', justifyContent: 'space-between' },
  button: { width: size(240) },
  redo: { backgroundColor: theme.button_secondary_color },
  redoTitle: { color: theme.brandPrimary },
})
