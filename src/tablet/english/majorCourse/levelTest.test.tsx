/*
 * Runs `openLevelTest` against faked answers of the school and checks where it leads: to a test,
 * to a result, or to a toast or dialog that holds the learner back. `open` loads the summary,
 * renders the overlay host and makes the call; the cases then read the calls of `navigate` or
 * press buttons in the dialogs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { CourseId, CourseSeriesId } from '@/core/constants/courses'
import { TestType } from '@/core/constants/tests'
import { upgradeModel } from '@/core/models/upgradeModel'
import type { UserCourse } from '@/core/models/userCourseListModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../../components/overlay'
import { Toast } from '../../components/toast'
import { openLevelTest } from './levelTest'

// The cases look for texts and buttons by their Chinese wording.
beforeAll(() => setLanguage('cn'))
beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

/**
 * An enabled Base level unless `facts` say otherwise. The cast stands in for the fields that are
 * left out.
 */
const level = (finishedLessons: number, totalLessons = 12, facts = {}) =>
  ({ id: 5, seriesId: CourseSeriesId.Base, active: true, enabled: true, totalLessons, finishedLessons, ...facts }) as UserCourse

/**
 * The summary has to be in `upgradeModel` before the call, because `openLevelTest` reads it there
 * without waiting. The first skip is answered with 500 and the second succeeds, which the last
 * case depends on.
 */
const open = async (course: UserCourse, courseTestStatus = 0) => {
  const skip = `/s/progress/courses/${course.id}/skip`
  const school = answerWith({
    [`/s/progress/courses/${course.id}/courseTests/summary`]: { body: { courseId: course.id, courseTestStatus } },
    [skip]: [{ status: 500, body: {} }, { body: {} }],
  })
  await upgradeModel.getUpgradeTestSummary(course.id)
  const navigate = jest.fn()
  render(<OverlayHost />)
  await act(async () => openLevelTest(course, { navigate }))
  /** Dialogs of earlier cases lie below. */
  const press = (name: string) => act(async () => void fireEvent.click(screen.getAllByRole('button', { name }).at(-1)!))
  return { navigate, press, countSkips: () => school.count(skip) }
}

// With 3 of 3 lessons, or 0 of 0, no rest remains and the test opens without a dialog. A tested
// level at 7 of 12 still shows its result, since the status is checked before the limit.
test.each([
  ['a finished level', level(12), 0, 'TestPage', { testType: TestType.Upgrade, isActiveCourse: true }],
  ['the last level', level(3, 3, { id: CourseId.BaseLevel12 }), 0, 'TestPage', { testType: TestType.Grade }],
  ['a level without lessons', level(0, 0), 0, 'TestPage', {}],
  ['a tested level', level(7), 1, 'UpgradeTestResultPage', { courseId: 5 }],
  ['the last level, tested', level(3, 3, { id: CourseId.BaseLevel12 }), 1, 'GradeTestResultPage', { courseId: 12 }],
])('%s opens its page', async (_, course, status, page, params) => {
  const { navigate } = await open(course, status)
  expect(navigate).toHaveBeenCalledWith(page, expect.objectContaining(params))
})

// Two thirds of 12 is 8, so 7 is one short. The closed level is turned away although all 12
// lessons are finished.
test('a level is not tested before its turn, nor after 7 of 12 lessons', async () => {
  const showToast = jest.spyOn(Toast, 'show')
  const later = await open(level(12, 12, { enabled: false }))
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('非当前在学级别'))
  const early = await open(level(7))
  expect(screen.getAllByText(/上够8节课/)).not.toHaveLength(0)
  expect([...later.navigate.mock.calls, ...early.navigate.mock.calls]).toEqual([])
})

// 12 - 8 leaves 4 lessons. Agreeing to start sends nothing yet; the second dialog does.
test('after 8 of 12 lessons the others can be skipped, which has to be meant and to succeed', async () => {
  const { navigate, press, countSkips } = await open(level(8))
  expect(screen.getByText(/还有4课未上/)).toBeTruthy()
  await press('开始测试')
  expect(countSkips()).toBe(0)
  await press('确定')
  // The failed skip was sent, but must not open the test.
  expect([countSkips(), navigate.mock.calls.length]).toEqual([1, 0])
  await act(async () => openLevelTest(level(8), { navigate }))
  await press('开始测试')
  await press('确定')
  expect(navigate).toHaveBeenCalledWith('TestPage', expect.objectContaining({ courseId: 5 }))
})
