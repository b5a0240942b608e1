import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { size } from '../../components/theme'
import { QuestionPicture } from '../question/statements'
import type { QuestionProps } from '../question/types'
import { testTheme } from '../testTheme'
import type { RecognitionAnswer } from './judging'
import { RecognitionControl } from './RecognitionControl'
import { RecognitionGuide } from './RecognitionGuide'
import { RecognitionSentence } from './RecognitionSentence'
import { getSpoken } from './spoken'

/** A sentence to listen to and to read aloud. */
export const RecognitionQuestion = ({ question, answer, mode, isComplete = false, onAnswer, ...control }: QuestionProps) => {
  const { recordName, sentence, soundUri, logoUri } = getSpoken(question)
  const [reading, setReading] = useState(answer as RecognitionAnswer | undefined)
  const isExam = mode === 'exam'
  const take = (result?: RecognitionAnswer) => {
    setReading(result)
    if (result) onAnswer(result)
  }
  return (
    <View style={styles.question}>
      {!!logoUri && <QuestionPicture image={logoUri} big style={styles.picture} />}
      <View style={[styles.reading, !!logoUri && styles.besidePicture]}>
        <RecognitionSentence sentence={sentence} results={isExam ? [] : reading?.results} style={styles.sentence} />
        <RecognitionControl
          {...control}
          recordName={recordName}
          sentence={sentence}
          soundUri={soundUri}
          result={reading}
          onResult={take}
          isComplete={isComplete || mode === 'review'}
          hideStar={isExam}
          style={styles.control}
        />
      </View>
      <RecognitionGuide isMarginLeft={!!logoUri} />
    </View>
  )
}

const styles = StyleSheet.create({
  question: { flex: 1, flexDirection: 'row' },
  picture: { marginTop: size(61) },
  reading: { flex: 1, paddingTop: size(12) },
  besidePicture: { paddingLeft: size(64), paddingRight: size(24), paddingTop: size(160) },
  sentence: { color: testTheme.text_color_strong, textAlign: 'center' },
  control: { flex: 1 },
})
