/*
 * Lays out one question at a time in a place of fixed width, with the footer button and, outside
 * the adult look, the pet after it. The state comes from useFreeCombo, which gets the same props,
 * and is passed on to the card, the button and the pet. While the learner listens again, the
 * fluency result stands where the card would be.
 */
import { StyleSheet, View } from 'react-native'
import { TEST_AUTO_PLAY_DELAY_FIRST, TEST_AUTO_PLAY_DELAY_SWITCH_COMBO_TABLET } from '@/core/constants/tests'
import { FooterButton } from '../question/FooterButton'
import { Pet } from '../question/Pet'
import type { ComboProps } from '../runner/types'
import { FluencyResult } from '../speech/FluencyResult'
import { testTheme } from '../testTheme'
import { QuestionCard } from './QuestionCard'
import { useFreeCombo } from './useFreeCombo'

/** Questions of all kinds, one card after the other. */
export const FreeCombo = (props: ComboProps) => {
  const { combo, mode, isComplete, isSwitchCombo, isListeningAgain, isAdultStyle, autoRecord, courseId, lessonId } = props
  const { question, answer, receive, setIsRecognizing, swiper, pet, button } = useFreeCombo(props)
  // No side is set before the first move, so this holds just for the opening card. Coming back to
  // it later sets 'left', and the delay for a switched combo is not chosen again.
  const isFirst = !swiper.from
  return (
    <>
      <View style={styles.place}>
        {isListeningAgain && <FluencyResult tests={combo.tests} />}
        {question && !isListeningAgain && (
          <QuestionCard
            key={question.id}
            question={question}
            combo={combo}
            swiper={swiper}
            answer={answer}
            mode={mode}
            isComplete={isComplete}
            onAnswer={receive}
            autoPlayDelay={isFirst && isSwitchCombo ? TEST_AUTO_PLAY_DELAY_SWITCH_COMBO_TABLET : TEST_AUTO_PLAY_DELAY_FIRST}
            {...{ isAdultStyle, courseId, lessonId, autoRecord, setIsRecognizing }}
          />
        )}
      </View>
      <FooterButton {...button} isAdultStyle={isAdultStyle} />
      {!isAdultStyle && <Pet {...pet} />}
    </>
  )
}

const styles = StyleSheet.create({
  // A question that nobody can show leaves its room empty.
  place: { width: testTheme.content_width, minHeight: testTheme.content_Height },
})
