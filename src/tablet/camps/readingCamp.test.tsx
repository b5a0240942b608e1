import { act, fireEvent, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { LessonStatus } from '@/core/constants/lessons'
import { AppId } from '@/core/constants/subjects'
import { TestType, UPGRADE_STATUS_DONE, UPGRADE_STATUS_INACTIVE } from '@/core/constants/tests'
import { eventEmitter } from '@/core/events'
import { membershipsModel } from '@/core/models/membershipsModel'
import { productSummaryModel } from '@/core/models/productSummaryModel'
import { upgradeModel } from '@/core/models/upgradeModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { setLanguage } from '@/i18n'
import { navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../components/overlay'
import { PurchasePopover } from '../components/purchasePopover'
import { Toast } from '../components/toast'
import { ReadingUpgradeButton } from './ReadingUpgradeButton'
import { offerPurchase, readingProductModel, showPurchaseCode } from './readingPurchase'
import { useReadingLeft } from './useReadingRight'

// It is over at once here.
const showToast = jest.spyOn(Toast, 'show')

beforeAll(() => setLanguage('cn'))
beforeEach(() => jest.clearAllMocks())
const rest = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)))

const Left = () => useReadingLeft() ?? 'nothing'
const day = 86_400

test.each([
  ['1.2 days', { expiredAt: 1.2 * day }, 0, 'VIP expires in\u00A02 days'],
  ['half a day, and a trial before', { expiredAt: day / 2, trialExpiredAt: 9 }, 0, 'VIP expires in\u00A01 day'],
  ['credits, and a membership that rests', { expiredAt: day, status: 1 }, 3, 'Classes Remained: 3'],
  ['a membership that rests', { expiredAt: day, status: 1 }, 0, 'VIP has been frozen'],
  ['none', {}, 0, 'nothing'],
])('what is left of %s', async (_, membership, left, text) => {
  setLanguage('en')
  answerWith({
    '/s/memberships': { body: { serverTime: 5, expiredAt: null, trialExpiredAt: null, status: 0, ...shift(membership) } },
    '/s/my/products/summary': { body: { left, frozen: 0, used: 0, trialLeft: 0 } },
  })
  await membershipsModel.getMembership(AppId.Reading)
  await productSummaryModel.getProductSummary({ appId: AppId.Reading })
  const { container } = render(<Left />)
  expect(container.textContent).toBe(text)
  setLanguage('cn')
})
const shift = ({ expiredAt, ...membership }: { expiredAt?: number; trialExpiredAt?: number; status?: number }) => ({
  ...membership,
  ...(expiredAt && { expiredAt: expiredAt + 5 }),
})

const level1 = 302
const lastLevel = 311
const read = [LessonStatus.Done, LessonStatus.Skipped, LessonStatus.Reset]
const test80 = { appId: AppId.Reading, testType: TestType.Upgrade }
test.each([
  ['79 books', level1, 79, true, 0, '建议本级别完成至少80本绘本再做升级测试'],
  ['80 books', level1, 80, true, 0, ['TestPage', { ...test80, courseId: level1 }]],
  [
    '80 books of the last level',
    lastLevel,
    80,
    true,
    0,
    ['TestPage', { ...test80, testType: TestType.Grade, courseId: lastLevel }],
  ],
  ['somebody else’s level', level1, 80, false, 0, '该级别课程非当前在学级别，暂不能做题'],
  [
    'a test that is done',
    level1,
    0,
    false,
    UPGRADE_STATUS_DONE,
    ['UpgradeTestResultPage', { courseId: level1, appId: AppId.Reading }],
  ],
  ['the last test, done', lastLevel, 0, false, UPGRADE_STATUS_DONE, ['GradeTestResultPage', { courseId: lastLevel }]],
])('the test of a level after %s', async (_, courseId, count, enabled, courseTestStatus, outcome) => {
  answerWith({
    [`/s/progress/courses/${courseId}`]: {
      body: Array.from({ length: count }, (_, index) => ({ status: read[index % read.length] })),
    },
    [`/s/progress/courses/${courseId}/courseTests/summary`]: { body: { courseId, courseTestStatus } },
    '/s/progress/courses': { body: [{ id: courseId, enabled }] },
  })
  await Promise.all([
    userCourseModel.course(courseId, false),
    upgradeModel.getUpgradeTestSummary(courseId),
    userCourseListModel.getCourseList(false),
  ])
  render(
    <>
      <ReadingUpgradeButton courseId={courseId} />
      <OverlayHost />
    </>,
  )
  fireEvent.click(screen.getByRole('button', { name: /测试/ }))
  if (typeof outcome === 'string') expect(screen.queryByText(outcome)?.textContent ?? showToast.mock.calls[0]?.[0]).toBe(outcome)
  else expect(navigation.navigate).toHaveBeenCalledWith(...outcome)
})

test.each([
  ['a closed test', { courseId: 302, courseTestStatus: UPGRADE_STATUS_INACTIVE }],
  ['the test of a level that the learner does not have', {}],
])('%s has no button', async (_, body) => {
  answerWith({ '/s/progress/courses/302/courseTests/summary': { body } })
  await upgradeModel.getUpgradeTestSummary(302)
  render(<ReadingUpgradeButton courseId={302} />)
  expect(screen.queryByRole('button')).toBeNull()
})

describe('buying', () => {
  const product = '/app/student/reading_product.json'
  const privilege = '/s/my/products/51/privilege'
  const noRights = { '/s/memberships': { body: { serverTime: 5 } }, '/s/my/products/summary': { body: { left: 0, frozen: 0 } } }
  const show = jest.spyOn(PurchasePopover, 'show')
  beforeEach(() => {
    readingProductModel.clear()
    tokenModel.sync({ access_token: 'abc', refresh_token: 'r', expires_in: 0 })
  })

  test.each([
    ['https://shop.example/vip', '?'],
    ['https://shop.example/vip?from=pad', '&'],
  ])('the code of %s knows the learner, who may have the privilege already', async (url, symbol) => {
    show.mockReturnValueOnce({ destroy: () => {} })
    answerWith({
      ...noRights,
      [product]: { body: { url, productId: 51 } },
      [privilege]: { status: 400, body: { code: 'privilege.created' } },
    })
    await act(() => showPurchaseCode(() => true))
    expect(show.mock.calls[0]?.[0].code).toBe(`${url}${symbol}accessToken={"access_token":"abc"}`)
  })

  test('it is not offered again once a parent has paid, with the code long closed', async () => {
    const refresh = jest.fn()
    const stop = eventEmitter.on('EVENT_READING_VIP_REFRESH', refresh)
    answerWith({ ...noRights, '/s/memberships': { body: { serverTime: 5, expiredAt: 9 } } })
    await act(() => showPurchaseCode(() => true))
    expect(show).not.toHaveBeenCalled()
    expect(refresh).toHaveBeenCalled()
    stop()
  })

  test('it is offered three times on a tablet, and never to a learner who has left', async () => {
    show.mockReturnValue({ destroy: () => {} })
    answerWith({ [product]: { body: { url: 'https://shop.example/vip', productId: '' } } })
    await offerPurchase(() => false)
    expect(show).not.toHaveBeenCalled()
    for (let visit = 0; visit < 4; visit += 1) await offerPurchase(() => true)
    expect(show).toHaveBeenCalledTimes(3)
    show.mockRestore()
  })

  test('only whoever had the time to pay has their rights looked up again', async () => {
    jest.useFakeTimers()
    answerWith({ ...noRights, [product]: { body: { url: 'https://shop.example/vip', productId: '' } } })
    const refresh = jest.fn()
    eventEmitter.on('EVENT_READING_VIP_REFRESH', refresh)
    render(<OverlayHost />)
    for (const seconds of [9, 11]) {
      await act(() => showPurchaseCode(() => true))
      await act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
      fireEvent.click(screen.getByText('解锁英语绘本伴读'))
      expect(refresh).not.toHaveBeenCalled()
      fireEvent.keyDown(document, { key: 'Escape' })
      await act(() => jest.advanceTimersByTimeAsync(1000))
      expect(refresh).toHaveBeenCalledTimes(seconds > 10 ? 1 : 0)
    }
    jest.useRealTimers()
    await rest()
  })
})
