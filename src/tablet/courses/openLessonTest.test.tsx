import { act, render, screen } from '@testing-library/react'
import { LessonStatus } from '@/core/constants/lessons'
import { TestType } from '@/core/constants/tests'
import { resultModel } from '@/core/models/resultModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { comeBack, navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../components/overlay'
import { Toast } from '../components/toast'
import { openLessonTest, useResultOnReturn } from './openLessonTest'

const { Done, Booked } = LessonStatus
const { Preview, Normal, UnitReview, Unit } = TestType
const summary = { overall: 80 }
const know = async (progress: object) => {
  answerWith({ '/s/progress/courses/4/lessons/9': { body: { status: Booked, ...progress } } })
  await userLessonModel.getLesson(4, 9, false)
}

beforeAll(() => setLanguage('cn'))
beforeEach(() => navigation.navigate.mockClear())

test.each([
  // test, the course is open, country, progress, what comes of it
  [Preview, true, 'CN', {}, 'TestPage'],
  [Preview, true, 'CN', { preTestProgress: 100, preTestSummary: summary }, '课前预习'],
  [Preview, true, 'CN', { preTestProgress: 100 }, 'TestPage'],
  [UnitReview, false, 'CN', { reviewTestProgress: 100, reviewTestSummary: summary }, '单元复习'],
  [Normal, true, 'CN', { testProgress: 99, testSummary: summary }, 'TestPage'],
  [Normal, false, 'CN', { testProgress: 99, testSummary: summary }, '该级别课程非当前在学级别，暂不能做题'],
  [Unit, false, 'CN', { testProgress: 100, testSummary: summary }, 'UnitTestResultPage'],
  [Unit, true, 'CN', { status: Done }, 'TestPage'],
  [Unit, true, 'CN', {}, '别心急，上完这节课再来做测试吧！'],
  [Unit, true, 'TR', {}, 'TestPage'],
])('test %i, open %p, in %s with %j: %s', async (testType, isOpen, country, progress, outcome) => {
  setCountryByStorage(country)
  await know(progress)
  const showToast = jest.spyOn(Toast, 'show').mockClear()
  render(<OverlayHost />)
  await act(async () => openLessonTest({ courseId: 4, lessonId: 9, testType, isOpen }, navigation))
  const [page] = navigation.navigate.mock.calls.flat()
  const [toast] = showToast.mock.calls.flat()
  expect(page ?? toast ?? screen.getAllByRole('heading').at(-1)?.textContent).toBe(outcome)
})

test('back from a practice its result shows, once, and only at its lesson', async () => {
  await know({ testProgress: 100, testSummary: summary })
  const Buttons = () => {
    useResultOnReturn(9, (testType) => ({ courseId: 4, lessonId: 9, testType }))
    return <OverlayHost />
  }
  render(<Buttons />)
  const countResults = async () => {
    await act(async () => comeBack())
    return screen.queryAllByRole('dialog').length
  }
  const before = await countResults()
  resultModel.showTestResult(Normal, 8)
  expect(await countResults()).toBe(before)
  resultModel.showTestResult(Normal, 9)
  expect([await countResults(), await countResults()]).toEqual([before + 1, before + 1])
})
