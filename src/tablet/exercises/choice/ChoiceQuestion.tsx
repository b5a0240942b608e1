import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { OptionDirection, TEST_AUTO_NEXT_TEST_NORMAL_DELAY } from '@/core/constants/tests'
import { screenScale, size } from '../../components/theme'
import { BlankSentence, QuestionPicture, SoundSentence } from '../question/statements'
import type { QuestionProps } from '../question/types'
import { ChoiceOptions } from './ChoiceOptions'
import { isTrueFalse } from './choices'

/** Long options push the sentence up: from so many design units on it moves closer. */
const getSpacing = (height: number) => (height > 535 ? 'tight' : height > 380 ? 'medium' : 'loose')

/** A sentence, a sound or a picture, and options to read, to hear, or true and false. */
export const ChoiceQuestion = ({ autoPlayDelay, onAnswer, ...state }: QuestionProps) => {
  const { question, answer, mode } = state
  const { logoUri, soundUri, statement, explanation } = question
  // Once options have been found long, they are: closer sentences make them no shorter.
  const [spacing, setSpacing] = useState<ReturnType<typeof getSpacing>>('loose')

  const isUnderSentence = !!statement && !!logoUri && !soundUri
  const options = (
    <ChoiceOptions
      {...state}
      style={isUnderSentence && styles.under}
      direction={logoUri ? OptionDirection.Column : OptionDirection.Row}
      onAnswer={(given) => onAnswer(given, isTrueFalse(question) && explanation ? TEST_AUTO_NEXT_TEST_NORMAL_DELAY : 0)}
      onLayout={({ nativeEvent }) =>
        setSpacing((last) => (last === 'loose' ? getSpacing(nativeEvent.layout.height / screenScale) : last))
      }
    />
  )

  if (isUnderSentence) {
    return (
      <View style={styles.beside}>
        <QuestionPicture image={logoUri} big />
        <View style={styles.right}>
          <BlankSentence sentence={statement} style={[styles.above, spacings[spacing]]} />
          {options}
        </View>
      </View>
    )
  }
  const hasCard = !!statement || !!soundUri
  return (
    <>
      {hasCard && (
        <SoundSentence
          sentence={statement}
          soundUri={soundUri}
          big={!logoUri}
          autoPlay={mode !== 'review' && !answer}
          autoPlayDelay={autoPlayDelay}
          style={logoUri ? styles.cardOverPicture : styles.card}
        />
      )}
      <View style={[styles.below, !hasCard && styles.alone]}>
        {!!logoUri && <QuestionPicture image={logoUri} big={!hasCard} style={hasCard && styles.picture} />}
        {options}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  beside: { flexDirection: 'row', marginTop: size(56), paddingLeft: size(22) },
  right: { flex: 1, justifyContent: 'center' },
  under: { flexGrow: 0, flexBasis: 'auto' },
  above: { marginLeft: size(64) },
  cardOverPicture: { marginTop: size(19) },
  card: { marginTop: size(31) },
  below: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: size(36) },
  alone: { marginTop: size(56) },
  picture: { marginLeft: size(22) },
})
const spacings = StyleSheet.create({
  loose: { marginBottom: size(80) },
  medium: { marginBottom: size(40) },
  tight: { marginBottom: size(16) },
})
