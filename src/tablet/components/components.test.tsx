/*
 * Checks dialogs and overlays, the page's choice of what to show, the delay of the spinner and the
 * scale of the window. Dialogs and overlays are opened by plain function calls, so those tests
 * render an `OverlayHost` first, in which they appear. Each test runs on a fake clock that moves
 * only when a test advances it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { learnerLeft } from '@/core/account/tokenModel'
import { appIdModel } from '@/core/models/appIdModel'
import { setLanguage } from '@/i18n'
import { getScreenScale } from '@/platform/screen'
import { Alert, type AlertReturn, AlertType } from './alert'
import { OverlayHost, showOverlay } from './overlay'
import { BasePage } from './page'
import { Spin } from './page/Spin'
import { Text } from './text'

// The tests look for Chinese texts, among them default ones that no test passes in.
beforeAll(() => setLanguage('cn'))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async `act` also lets pending promises and the renders they cause finish before the test
 * goes on.
 */
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms))

test('a dialog runs what its button asks for once it has closed', async () => {
  let dialog: AlertReturn | undefined
  // Checked inside the handler, because afterwards it could not be told whether closing came
  // before the action.
  const onPress = jest.fn(() => expect(dialog?.isDestroy).toBe(true))
  render(<OverlayHost />)
  await act(async () => {
    // Neither button has a text, so the one pressed below is found by its default label.
    dialog = Alert.show({ content: '离开？', type: AlertType.Despair, buttons: [{}, { onPress }] })
  })
  fireEvent.click(screen.getByText('确定'))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('离开？')).toBeNull()
})

test('only the children of several subjects see a picture; a dialog that may not close runs its action at every press', async () => {
  const onPress = jest.fn()
  const { container } = render(<OverlayHost />)
  const plain = await act(async () => Alert.show({ content: '更新', noHidden: true, buttons: [{ text: '去', onPress }] }))
  expect(container.querySelectorAll('img')).toHaveLength(0)
  fireEvent.click(screen.getByText('去'))
  fireEvent.click(screen.getByText('去'))
  expect(onPress).toHaveBeenCalledTimes(2)
  // Presses leave a `noHidden` dialog open, so it is taken down through `sibling`, which does not
  // mark the dialog itself as destroyed.
  await act(async () => plain.sibling.destroy())
  expect(plain.isDestroy).toBe(false)
  // Must come after the first dialog was counted, since that one has to be without a picture.
  appIdModel.setMultiSubject(true)
  const child = await act(async () => Alert.show({ content: '你好' }))
  expect(container.querySelectorAll('img')).toHaveLength(1)
  await act(async () => child.sibling.destroy())
})

test('what lies above the screens goes with the learner, except what belongs to the app', async () => {
  const { container } = render(<OverlayHost />)
  await act(async () => {
    showOverlay(<Text>莫莫和乐乐</Text>)
    Alert.show({ content: '更新', isOfApp: true })
  })
  act(() => learnerLeft.emit())
  // The anchor makes this fail if the overlay's text still stands in front of the dialog's.
  expect(container.textContent).toMatch(/^更新/)
})

test('an error comes before emptiness, emptiness before content', () => {
  // `showContent` stays on in each case, so the flags have to win over content that is ready.
  const show = (flags: object) => {
    const { container, unmount } = render(
      <BasePage showContent {...flags}>
        <Text>内容</Text>
      </BasePage>,
    )
    const text = container.textContent
    unmount()
    return text
  }
  expect(show({ showNetError: true, showEmpty: true })).toContain('网络异常')
  expect(show({ showEmpty: true })).toBe('当前数据为空')
  expect(show({})).toBe('内容')
})

test('a short wait shows no spinner', async () => {
  const { container } = render(<Spin animating />)
  // Together the two waits pin the limit at exactly 350 ms.
  await wait(349)
  expect(container.querySelector('img')).toBeNull()
  await wait(1)
  expect(container.querySelector('img')).not.toBeNull()
})

test.each([
  [1112, 834, 1],
  [834, 1112, 1],
  [1194, 834, 1],
  [1280, 800, 0.9592],
  [800, 800, 0.7194],
])('a window of %i × %i scales by %f', (width, height, scale) => {
  expect(getScreenScale(width, height)).toBeCloseTo(scale, 4)
})
