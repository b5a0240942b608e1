import { act, renderHook } from '@testing-library/react'
import { TestQuestionType } from '@/core/constants/tests'
import { classroomModel } from '@/core/models/classroomModel'
import { testModel } from '@/core/models/testModel'
import { answerWith } from '@/testing/school'
import { useStarterRun } from './useStarterRun'

const lesson = '/s/progress/courses/1/lessons/2'

test('a class that begins in the middle of a part keeps its answers', async () => {
  const tests = [7, 8].map((id) => ({ id, type: TestQuestionType.PictureOptions, options: [{}] }))
  const { asked } = answerWith({
    '/courses/lessons/2/tests': { body: { tests: [{ id: 3, category: 'Vocabulary', tests }] } },
    [`${lesson}/tests`]: { body: {} },
    [lesson]: { body: {} },
  })
  await testModel.getTests(2)
  const { result } = renderHook(() => useStarterRun({ courseId: 1, lessonId: 2, category: 'vocabulary' }))
  act(() => result.current.goNextQuestion({ testId: 7, correct: true }))

  act(() => void classroomModel.enter(true))
  expect(result.current.isPaused).toBe(true)
  // The last tap was on its way.
  act(() => result.current.goNextQuestion({ testId: 8, correct: false }))
  act(() => void classroomModel.enter(false))
  expect([result.current.isPaused, result.current.currentIndex]).toEqual([true, 1])
  await act(async () => result.current.goOn())
  expect(asked[1]).toMatchObject({ body: { tests: { testId: 3, subTests: [{ testId: 7 }, { testId: 8 }] } } })
})
