import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TestQuestionType } from '@/core/constants/tests'
import type { Answer, TestQuestion } from '@/core/models/testModel'
import type { Exhibit } from '@/workbench/exhibits'
import { QuestionCard } from '../freeCombo/QuestionCard'
import { testTheme } from '../testTheme'

const words = '/app/words'
const picture = '/media/lesson/at_school.svg'
const sentence = 'The cat is sleeping on the mat.'

const questions: Record<string, TestQuestion> = {
  'Read aloud': { id: 1, type: TestQuestionType.Recognition, statement: sentence, soundUri: `${words}/cat.mp3` },
  'Read aloud, with a picture': {
    id: 2,
    type: TestQuestionType.Recognition,
    statement: sentence,
    soundUri: `${words}/cat.mp3`,
    logoUri: picture,
  },
  Dialogue: {
    id: 3,
    type: TestQuestionType.Dialogue,
    dialogues: [
      {
        id: 1,
        statement: 'Where is the cat?',
        answer: sentence,
        soundUri: `${words}/cat.mp3`,
        answerSoundUri: `${words}/bird.mp3`,
        logoUri: picture,
      },
    ],
  },
}

const Question = ({ question, isAdultStyle }: { question: TestQuestion; isAdultStyle: boolean }) => {
  const [answer, setAnswer] = useState<Answer>()
  return (
    <View style={styles.room}>
      <QuestionCard
        question={question}
        swiper={{ disabled: true }}
        answer={answer}
        mode="practice"
        onAnswer={setAnswer}
        autoPlayDelay={500}
        isAdultStyle={isAdultStyle}
      />
    </View>
  )
}

export const exhibits: Exhibit[] = Object.entries(questions).map(([name, question]) => ({
  name,
  show: (look) => <Question question={question} {...look} />,
}))

const styles = StyleSheet.create({ room: { width: testTheme.content_width } })
