import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TestQuestionType } from '@/core/constants/tests'
import type { Answer, TestQuestion } from '@/core/models/testModel'
import type { Exhibit } from '@/workbench/exhibits'
import { size } from '../../components/theme'
import type { TestMode } from '../question/types'
import { ChoiceOptions } from './ChoiceOptions'

const { TextOptions, AudioOptions, PictureOptions, TrueFalse } = TestQuestionType
const options = ['apple', 'boat', 'cat'].map((name, id) => ({
  id,
  name,
  correct: id === 0,
  soundUri: `/app/words/${name}.mp3`,
  logoUri: `/media/word/${name}.svg`,
}))

const Example = ({ mode, ...facts }: Partial<TestQuestion> & { type: TestQuestionType; mode: TestMode }) => {
  const [answer, setAnswer] = useState<Answer>()
  const question = { id: 1, options, ...facts }
  return (
    <View style={styles.card}>
      <ChoiceOptions question={question} answer={answer} mode={mode} onAnswer={setAnswer} />
    </View>
  )
}

export const exhibits: Exhibit[] = [
  { name: 'ChoiceOptions, text', show: () => <Example type={TextOptions} mode="practice" /> },
  { name: 'ChoiceOptions, sounds', show: () => <Example type={AudioOptions} mode="practice" /> },
  { name: 'ChoiceOptions, pictures', show: () => <Example type={PictureOptions} mode="practice" /> },
  { name: 'ChoiceOptions, exam', show: () => <Example type={TextOptions} mode="exam" /> },
  {
    name: 'ChoiceOptions, true or false',
    show: () => <Example type={TrueFalse} mode="practice" trueFalseDisplay="True/False" explanation="Fish cannot climb trees." />,
  },
]

const styles = StyleSheet.create({
  card: { width: size(960), padding: size(24), backgroundColor: '#FFFFFF' },
})
