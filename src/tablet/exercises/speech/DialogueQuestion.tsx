import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import answers from '@/static/read-aloud/answers.svg'
import answersAdult from '@/static/read-aloud/answers_adult.svg'
import asks from '@/static/read-aloud/asks.svg'
import asksAdult from '@/static/read-aloud/asks_adult.svg'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { QuestionPicture } from '../question/statements'
import type { QuestionProps } from '../question/types'
import { DialogueAnswerBubble, DialogueAnswerWaiting, DialogueQuestionBubble } from './dialogueBubbles'
import type { RecognitionAnswer } from './judging'
import { RecognitionControl } from './RecognitionControl'
import { RecognitionGuide } from './RecognitionGuide'
import { getSpoken } from './spoken'

/** Somebody says a line, and the learner answers aloud. What was to be said shows only after the first attempt. */
export const DialogueQuestion = ({ question, answer, mode, isComplete = false, onAnswer, ...control }: QuestionProps) => {
  const {
    id: dialogueId = 0,
    statement = '',
    answer: sentence = '',
    soundUri,
    answerSoundUri,
    logoUri,
  } = question.dialogues?.[0] ?? {}
  const [reading, setReading] = useState(answer?.resultArray?.[0] as RecognitionAnswer | undefined)
  const isExam = mode === 'exam'
  const full = !logoUri
  const take = (result?: RecognitionAnswer) => {
    setReading(result)
    if (result) onAnswer({ resultArray: [{ dialogueId, ...result }] })
  }
  return (
    <View style={styles.question}>
      {!!logoUri && <QuestionPicture image={logoUri} big style={styles.picture} />}
      <View style={[styles.dialogue, !full && styles.besidePicture]}>
        <View style={styles.asks}>
          <Picture source={control.isAdultStyle ? asksAdult : asks} style={styles.avatar} />
          <DialogueQuestionBubble sentence={statement} full={full} />
        </View>
        <View style={styles.answers}>
          {reading || mode === 'review' ? (
            <DialogueAnswerBubble
              sentence={sentence}
              soundUri={answerSoundUri}
              results={isExam ? [] : reading?.results}
              full={full}
            />
          ) : (
            <DialogueAnswerWaiting />
          )}
          <Picture source={control.isAdultStyle ? answersAdult : answers} style={styles.avatar} />
        </View>
        <RecognitionControl
          {...control}
          recordName={getSpoken(question).recordName}
          sentence={sentence}
          soundUri={soundUri}
          answerSoundUri={answerSoundUri}
          result={reading}
          onResult={take}
          isComplete={isComplete || mode === 'review'}
          hideStar={isExam}
          isDialogue
          style={styles.control}
        />
      </View>
      <RecognitionGuide isMarginLeft={!full} />
    </View>
  )
}

const styles = StyleSheet.create({
  question: { flex: 1, flexDirection: 'row' },
  picture: { marginTop: size(61) },
  dialogue: { flex: 1, paddingTop: size(52) },
  besidePicture: { paddingLeft: size(53), paddingRight: size(13), paddingTop: size(65) },
  asks: { flexDirection: 'row', alignItems: 'flex-start', marginTop: size(-10) },
  answers: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: size(14) },
  avatar: { width: size(90), height: size(90) },
  control: { flex: 1 },
})
