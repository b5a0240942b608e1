/*
 * Runs both ways of opening an exercise against prepared answers and checks what the learner
 * meets: a toast, an exercise that is entered, or a card with the score. The opener for lessons
 * reads course list and progress from the models, so its test fills these first; the one for
 * chapters fetches the summary itself. The overlay host is rendered before each test, as the card
 * would otherwise have no place to appear.
 */
import { act, render, screen } from '@testing-library/react'
import { learnerLeft } from '@/core/account/tokenModel'
import { ExerciseType } from '@/core/constants/classroom'
import { TestType } from '@/core/constants/tests'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../components/overlay'
import { Toast } from '../components/toast'
import { openLessonExercise, openUnitTest } from './exercises'

const mockEntered: (ExerciseType | undefined)[] = []
// The real testLoader is kept, so loading a test and turning down an empty one are run as they
// are. Just entering the classroom is replaced, by a note of the exercise type.
jest.mock('../classroom', () => ({
  ...jest.requireActual('../classroom/testLoader'),
  enterExercise: ({ exerciseType }: { exerciseType?: ExerciseType }) => mockEntered.push(exerciseType),
}))
const tell = jest.spyOn(Toast, 'show')

beforeAll(() => setLanguage('cn'))
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation()
  mockEntered.length = 0
  tell.mockClear()
  render(<OverlayHost />)
})
afterEach(() => act(() => learnerLeft.emit()))

/**
 * The card is expected to show 87%, so the rate is cut down to a whole number; rounding would give
 * 88%.
 */
const summary = { overall: 87.9 }
const empty = '练习题暂未上线，敬请期待'
const closed = '该级别课程非当前在学级别，暂不能做题'

// A row names just what differs from the ordinary case. The progress is the same for all of them,
// 99 for the practice and 100 for the preview, which is why the practice goes on and the preview
// shows its score.
test.each([
  ['without exercises nothing opens', TestType.Normal, { testv2: [] }, { told: [empty] }],
  ['a level that is not studied stays closed', TestType.Normal, { enabled: false }, { told: [closed] }],
  ['a practice that is not finished goes on', TestType.Normal, {}, { entered: [ExerciseType.Review] }],
  ['a finished preview shows how it went', TestType.Preview, {}, { score: '87%' }],
  ['whoever has left is not called back', TestType.Normal, { isHere: false }, {}],
] as const)('%s', async (_, type, situation, expected) => {
  const { testv2, enabled, isHere } = { testv2: [{}], enabled: true, isHere: true, ...situation }
  // What a row does not expect must not happen: by default no toast, nothing entered and no score.
  const { told, entered, score } = { told: [], entered: [], score: undefined, ...expected }
  answerWith({
    '/s/progress/courses': { body: [{ id: 278, enabled }] },
    '/s/progress/courses/278/lessons/4506': { body: { testProgress: 99, preTestProgress: 100, preTestSummary: summary } },
    '/courses/lessons/4506/tests': { body: { testv2 } },
  })
  await userCourseListModel.getCourseList(false)
  await userLessonModel.getLesson(278, 4506, false)
  // The opener rejects where a lesson has no exercises. The catch lets the test go on to check the
  // toast.
  await act(async () => openLessonExercise({ courseId: 278, lessonId: 4506, type }, () => isHere).catch(() => {}))
  expect(tell.mock.calls.flat()).toEqual(told)
  expect(mockEntered).toEqual(entered)
  // Without a card the query gives null, and the optional chaining makes that the undefined which
  // rows without a score expect.
  expect(screen.queryByText(/%$/)?.textContent).toBe(score)
})

// Only a full 100 counts as finished: at 99 the answer carries a summary too, yet the test begins
// and no score is shown.
test.each([
  [100, '87%', []],
  [99, undefined, [ExerciseType.Unit]],
])('the test of a chapter at %i percent', async (testProgress, score, entered) => {
  answerWith({
    '/s/progress/courses/278/chapters/27800/testSummary': { body: { testProgress, testSummary: summary } },
    '/courses/chapters/27800/tests': { body: { testv2: [{}] } },
  })
  await act(() => openUnitTest({ courseId: 278, chapterId: 27800 }, () => true))
  expect(screen.queryByText(/%$/)?.textContent).toBe(score)
  expect(mockEntered).toEqual(entered)
})
