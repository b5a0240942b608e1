/*
 * Runs the hook on two questions of the same kind and checks when a card leaves, when the button
 * is locked and when the answers are handed in. A small harness stores answers in state, so that
 * each one comes back to the hook as a prop. Time is faked: a test gives an answer, moves the
 * clock and reads what the hook returns after the last render.
 */
import { act, renderHook } from '@testing-library/react'
import { useState } from 'react'
import { TestComboType, TestQuestionType } from '@/core/constants/tests'
import { eventEmitter } from '@/core/events'
import type { Answer, TestQuestion } from '@/core/models/testModel'
import type { ComboProps } from '../runner/types'
import type { Answers } from '../submission'
import { useFreeCombo } from './useFreeCombo'

// Judging an answer plays a sound; the mock keeps the real sounds out of the test.
jest.mock('@/core/sound/soundEffects')
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const { TextOptions, TrueFalse, Recognition, SentenceScramble } = TestQuestionType

/** Two questions of a kind, with the answers kept as the runner keeps them. */
const open = (type: TestQuestionType, props: Partial<ComboProps> = {}) => {
  const onSubmit = jest.fn()
  const tests: TestQuestion[] = [1, 2].map((id) => ({ id, type }))
  const combo = { id: 9, type: TestComboType.FreeCombo, category: 'grammar', tests }
  const { result } = renderHook(() => {
    const [answers, setAnswers] = useState<Answers>({})
    const onAnswer = (id: number, answer?: Answer) => setAnswers((last) => ({ ...last, [id]: answer }))
    return useFreeCombo({ combo, answers, onAnswer, onSubmit, mode: 'practice', autoNext: true, ...props } as ComboProps)
  })
  const answer = (given: Answer | undefined, extraDelay?: number) => act(() => result.current.receive(given, extraDelay))
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  return {
    answer,
    wait,
    onSubmit,
    press: () => act(() => result.current.button.onPress()),
    see: () => result.current,
    /** The swiper does this when the card has slid out. */
    goOn: () => act(() => result.current.swiper.onNext?.()),
  }
}
const right = { correct: true }
const wrong = { correct: false }

// The last two numbers are the extra delay given with the answer and the whole wait that is
// expected. A choice waits 2000; the explained judgement adds its own 2000 and so waits 4000. The
// card must still stand one millisecond before the end.
test.each([
  ['a choice', TextOptions, {}, wrong, 0, 2000],
  ['a judgement that is explained', TrueFalse, {}, right, 2000, 4000],
  ['a choice in an exam', TextOptions, { mode: 'exam' as const }, right, 0, 1000],
  ['a good reading', Recognition, {}, right, 0, 3200],
])('%s makes room for the next question', (_, type, props, given, extraDelay, delay) => {
  const { answer, wait, see } = open(type, props)
  answer(given, extraDelay)
  wait(delay - 1)
  expect(see().swiper.isLeaving).toBe(false)
  wait(1)
  expect(see().swiper.isLeaving).toBe(true)
})

test.each([
  ['a weak reading', Recognition, {}, wrong],
  ['a choice, where the learner goes on by hand', TextOptions, { autoNext: false }, right],
])('%s stays', (_, type, props, given) => {
  const { answer, wait, see } = open(type, props)
  answer(given)
  wait(9000)
  expect([see().swiper.isLeaving, see().button.disabled]).toEqual([false, false])
})

test('the explanation of the colours leads on when it is closed, unless the learner reads once more', () => {
  const { wait, see } = open(Recognition)
  const close = () => act(() => eventEmitter.emit('EVENT_TEST_AUTO_NEXT'))
  // The first closing comes during a recording and must start no timer. Only the second, after the
  // recording has ended, may slide the card out.
  act(() => see().setIsRecognizing(true))
  close()
  wait(500)
  expect(see().swiper.isLeaving).toBe(false)
  act(() => see().setIsRecognizing(false))
  close()
  wait(500)
  expect(see().swiper.isLeaving).toBe(true)
})

test.each([
  ['by itself after a second', true, 1000, 1],
  ['with the button, where the learner goes on by hand', false, 9000, 0],
])('the last answer is handed in %s', (_, autoNext, delay, times) => {
  const { answer, wait, press, goOn, onSubmit } = open(TextOptions, { autoNext })
  answer(right)
  // Moves to the second question at once, as the swiper would, so the wait that follows belongs to
  // the last answer alone.
  goOn()
  answer(wrong)
  wait(delay - 1)
  expect(onSubmit).not.toHaveBeenCalled()
  wait(1)
  expect(onSubmit).toHaveBeenCalledTimes(times)
  if (!times) press()
  expect(onSubmit).toHaveBeenCalledTimes(1)
})

test('a scramble counts when it is confirmed, and not after a piece was taken back', () => {
  const { answer, press, see } = open(SentenceScramble)
  answer(right)
  // Giving undefined empties the draft, which locks the button again. The next piece fills it, yet
  // the stored answer stays undefined until the press.
  answer(undefined)
  expect(see().button.disabled).toBe(true)
  answer(right)
  expect(see().answer).toBeUndefined()
  press()
  expect(see().answer).toBe(right)
})
