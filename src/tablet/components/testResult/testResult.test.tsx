import { act, fireEvent, render, screen } from '@testing-library/react'
import { TestType } from '@/core/constants/tests'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../overlay'
import { Toast } from '../toast'
import { TestResult } from '.'

beforeAll(() => setLanguage('cn'))

const show = (isAdultStyle: boolean, testType: TestType, overall?: number) => {
  const calls: unknown[] = []
  render(
    <>
      <TestResult
        summary={{ overall }}
        testType={testType}
        courseId={4}
        lessonId={9}
        isAdultStyle={isAdultStyle}
        navigation={{ navigate: (...page: unknown[]) => void calls.push(page) }}
        onHide={() => calls.push('gone')}
      />
      <OverlayHost />
    </>,
  )
  const press = (text: RegExp) => act(async () => void fireEvent.click(screen.getByText(text)))
  return { calls, press }
}

test.each([
  ['an adult who passed a unit looks through it', true, TestType.Unit, 60, true],
  ['a result without a score counts as passed', true, TestType.Unit, undefined, true],
  ['a child does a unit again', false, TestType.Unit, 20, false],
  ['an adult does a practice again', true, TestType.Normal, 20, false],
])('%s', async (_, isAdultStyle, testType, overall, isReviewTest) => {
  const { calls, press } = show(isAdultStyle, testType, overall)
  await press(/^重新做/)
  const params = { courseId: 4, lessonId: 9, testType, isAdultStyle, isReviewTest }
  expect(calls).toEqual(['gone', ['TestPage', expect.objectContaining(params)]])
})

test('a failed unit of an adult starts anew only after the school has forgotten the old answers', async () => {
  const path = '/s/progress/courses/4/lessons/9/retests'
  const school = answerWith({ [path]: [{ status: 500, body: {} }, { body: {} }] })
  jest.spyOn(console, 'log').mockImplementation()
  const showToast = jest.spyOn(Toast, 'show')
  const { calls, press } = show(true, TestType.Unit, 59)
  await press(/^重新做/)
  await press(/^取消$/)
  expect(school.count(path)).toBe(0)

  await press(/^重新做/)
  await press(/^确定$/)
  expect(showToast).toHaveBeenCalledWith('网络异常，请点击重试')
  expect(calls).toEqual([])

  await press(/^重新做/)
  await press(/^确定$/)
  expect(calls).toEqual(['gone', ['TestPage', expect.not.objectContaining({ isReviewTest: expect.anything() })]])
})
