/*
 * Runs the test hook against made-up replies from the school and checks what the learner ends up
 * with. The first test hands in a text and looks at whether it is sent; the second changes the
 * school's reply between two loads and expects the newer one to show.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { TestComboType, TestType } from '@/core/constants/tests'
import type { TestInfo } from '@/core/models/testModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../../components/overlay'
import { reloadRecords } from '../loadTest'
import { useTestRun } from './useTestRun'

const lesson = '/s/progress/courses/1/lessons/2'
const testInfo = { tests: [{ id: 3, type: TestComboType.WritingCombo, category: 'Writing' }] } as TestInfo

// The dialog's button is found by its Chinese text below, so the language must be fixed first.
beforeAll(() => setLanguage('cn'))

test.each([
  ['is handed in', [], 1, 'My cat'],
  // The page did not know of it when it opened.
  ['leaves the one alone that a teacher has read', [{ testId: 3, subTests: [{ testId: 3, result: 'My dog' }] }], 0, 'My dog'],
])('a text %s', async (_, records, sent, shown) => {
  // The hook's view of what is already handed in comes from `tests/last`; posts to `tests` are
  // counted.
  const { count } = answerWith({
    [`${lesson}/tests/last`]: { body: records },
    [`${lesson}/tests`]: { body: {} },
    [lesson]: { body: {} },
  })
  // The hook draws nothing itself, and the question before handing in needs a host to appear in.
  render(<OverlayHost />)
  const { result } = renderHook(() => useTestRun({ testType: TestType.Normal, testInfo, comboId: 3, courseId: 1, lessonId: 2 }))
  // Answering and submitting are separate steps, so that `submit` comes from a render that already
  // has the answer.
  act(() => result.current.answer(3, { result: 'My cat' }))
  act(() => result.current.submit())
  await act(async () => void fireEvent.click(screen.getAllByText('确定').at(-1)!))
  expect(count(`${lesson}/tests`)).toBe(sent)
  expect(result.current.answers[3]).toMatchObject({ result: shown })
  // Both cases end as complete, but stars appear just for the text that was sent.
  expect([result.current.isComplete, result.current.layer]).toEqual([true, sent ? 'stars' : undefined])
})

test('a text that waits shows what the teacher has answered overnight', async () => {
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  const record = { testId: 3, subTests: [{ testId: 3, result: 'My cat' }] }
  // The two replies are used in order: the first by `reloadRecords`, the second after the new
  // visit begins.
  answerWith({ [`${lesson}/tests/last`]: [{ body: [record] }, { body: [{ ...record, reviewText: 'Well done' }] }] })
  const test = { testType: TestType.Normal, courseId: 1, lessonId: 2 }
  await reloadRecords(test)
  const { result } = renderHook(() => useTestRun({ ...test, testInfo, comboId: 3 }))
  // The record is there from the first render, still without the teacher's words.
  expect([result.current.isComplete, result.current.record?.reviewText]).toEqual([true, undefined])
  await act(async () => tokenModel.beginVisit())
  expect(result.current.record?.reviewText).toBe('Well done')
})
