/*
 * Checks when questions give away their result, report an answer and play their sound. The
 * questions are rendered for real, while the sound effects and, for the story, the shared player
 * are replaced, so the tests watch what is on the screen, what reaches onAnswer and which sounds
 * are asked for.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { TestQuestionType } from '@/core/constants/tests'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { ChoiceQuestion } from '../choice/ChoiceQuestion'
import { ScrambleQuestion } from '../scramble/ScrambleQuestion'
import { StoryQuestion } from '../story/questions/StoryQuestion'
import type { TestMode } from './types'

jest.mock('@/core/sound/soundEffects')

// The number is how many times the explanation may be found: 1 for shown, 0 for withheld. The
// answer is wrong in each row, so only the mode and isComplete make the difference.
test.each<[string, TestMode, boolean, number]>([
  ['a practice tells it', 'practice', false, 1],
  ['an exam keeps it while the choice can change', 'exam', false, 0],
  ['an exam tells it when it is handed in', 'exam', true, 1],
])('why something is false: %s', (_, mode, isComplete, amount) => {
  const question = { id: 1, type: TestQuestionType.TrueFalse, trueFalseDisplay: 'True/False', explanation: 'Dad cooks.' }
  const answer = { value: 'True', correct: false }
  render(<ChoiceQuestion {...{ question, answer, mode, isComplete }} onAnswer={() => {}} />)
  expect(screen.queryAllByText(/Dad cooks/)).toHaveLength(amount)
})

test('a sentence of last time stands until there is a new one, which goes when a piece is taken back', () => {
  const onAnswer = jest.fn()
  const question = {
    id: 1,
    type: TestQuestionType.SentenceScramble,
    statement: '__ __',
    scrambleWords: ['sings', 'Tuki'],
    scrambleAnswer: 'Tuki sings',
  }
  // Last time's sentence reads "sings Tuki", the wrong way round, and fills both blanks.
  const words = ['sings', 'Tuki'].map((word, id) => ({ id, word, index: id }))
  render(<ScrambleQuestion question={question} answer={{ words }} mode="exam" onAnswer={onAnswer} />)
  /** On the pile below the board. */
  const touch = (word: string) =>
    fireEvent.click(screen.getAllByRole('button', { name: word }).find((button) => button.hasAttribute('aria-pressed'))!)
  touch('sings')
  touch('Tuki')
  // Both old pieces have been taken back by now, and emptying the board of an old sentence must
  // not count as an answer.
  expect(onAnswer).not.toHaveBeenCalled()
  touch('Tuki')
  touch('sings')
  expect(onAnswer).toHaveBeenLastCalledWith({ correct: true, words: expect.anything() })
  touch('sings')
  // Called with no argument at all, which withdraws the answer just given.
  expect(onAnswer).toHaveBeenLastCalledWith()
})

test('a question about a story says what it asks, when its turn has come', async () => {
  const play = jest.spyOn(sharedAudioPlayer, 'play').mockImplementation()
  const ask = (id: number) => ({ id, type: TestQuestionType.PictureOptions, soundUri: `/${id}.mp3`, options: [] })
  const props = { mode: 'exam', onAnswer: () => {} } as const
  render(
    <>
      <StoryQuestion {...props} question={ask(1)} />
      <StoryQuestion {...props} question={ask(2)} isCurrent />
    </>,
  )
  await waitFor(() => expect(play).toHaveBeenCalled())
  // The whole list is compared, so a sound from the first question, which is not current, would
  // fail the test.
  expect(play.mock.calls.map(([uri]) => uri)).toEqual(['/2.mp3'])
})
