import { act, fireEvent, render, screen } from '@testing-library/react'
import { TestQuestionType } from '@/core/constants/tests'
import { eventEmitter } from '@/core/events'
import { type Judgement, recognitionModel } from '@/core/models/recognitionModel'
import { setLanguage } from '@/i18n'
import { permissions } from '@/platform/permissions'
import { startRecording } from '@/platform/recorder'
import { RecognitionGuide } from './RecognitionGuide'
import { RecognitionQuestion } from './RecognitionQuestion'

jest.mock('@/platform/recorder', () => ({ startRecording: jest.fn() }))

const question = { id: 7, type: TestQuestionType.Recognition, statement: 'Hello world' }
const halfRight = { result: { word_ratio: { hello: 0, world: 1 }, avgRatio: 0.5 }, time: 80 } as unknown as Judgement

beforeAll(() => setLanguage('en'))
const judge = jest.spyOn(recognitionModel, 'judge')
const report = jest.spyOn(recognitionModel, 'report').mockImplementation()
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  report.mockClear()
})

/** The microphone hears so many loud moments before the learner is done. */
const hear = (loudMoments: number) =>
  jest.mocked(startRecording).mockImplementation(({ onStart, onLevel }) => {
    const finished = Promise.resolve().then(() => {
      onStart?.()
      for (let i = 0; i < 5; i += 1) onLevel?.(i < loudMoments ? 800 : 700)
      return 1
    })
    return { stop: () => {}, finished }
  })
const read = async () => {
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Record' })))
  // A press that follows at once is the second half of a double tap.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)))
}

test('only a voice earns the allowance of a further attempt', async () => {
  const onAnswer = jest.fn()
  judge.mockResolvedValue(halfRight)
  render(<RecognitionQuestion question={question} mode="practice" onAnswer={onAnswer} />)
  for (const loudMoments of [3, 2, 3]) {
    hear(loudMoments)
    await read()
  }
  expect(onAnswer.mock.calls.map(([{ score }]) => score)).toEqual([50, 50, 90])
  expect(report.mock.calls.map(([, , star]) => star)).toEqual([3, 3, 5])
  expect(screen.getByRole('img', { name: '5/5' })).toBeTruthy()
})

test('a reading that nobody judged has no stars, and is no attempt', async () => {
  const onAnswer = jest.fn()
  hear(5)
  judge.mockResolvedValue({ httpStatus: 500, time: 80 })
  render(<RecognitionQuestion question={question} mode="practice" onAnswer={onAnswer} />)
  await read()
  expect(onAnswer).not.toHaveBeenCalled()
  expect(report).toHaveBeenCalledWith('Hello world', { httpStatus: 500, time: 80 }, undefined)
  expect(screen.queryByRole('img', { name: /\/5/ })).toBeNull()
  judge.mockResolvedValue(halfRight)
  await read()
  expect(onAnswer.mock.calls.map(([{ score }]) => score)).toEqual([50])
})

test('an exam takes the reading, and does not tell how it was', async () => {
  hear(5)
  judge.mockResolvedValue(halfRight)
  const onAnswer = jest.fn()
  render(<RecognitionQuestion question={question} mode="exam" onAnswer={onAnswer} />)
  await read()
  expect(onAnswer).toHaveBeenCalledWith(expect.objectContaining({ score: 50, correct: false }))
  expect(screen.queryByRole('img', { name: /\/5/ })).toBeNull()
  expect(getComputedStyle(screen.getByText(/Hello/)).color).toBe('rgb(40, 43, 49)')
})

test('the question stays while the colours are explained, also for whoever reads once more meanwhile', async () => {
  jest.useFakeTimers()
  const stay = jest.fn()
  const stopHearing = eventEmitter.on('EVENT_TEST_STOP_AUTO_NEXT', stay)
  const readWell = async () => {
    eventEmitter.emit('EVENT_RECOGNITION_CHECK_GUIDE', true)
    await act(() => jest.advanceTimersByTimeAsync(3000))
  }
  render(<RecognitionGuide isMarginLeft={false} />)
  await readWell()
  await readWell()
  expect(stay).toHaveBeenCalledTimes(2)
  fireEvent.click(screen.getByRole('button', { name: 'Got it!' }))
  await readWell()
  expect(stay).toHaveBeenCalledTimes(2)
  stopHearing()
  jest.useRealTimers()
})
