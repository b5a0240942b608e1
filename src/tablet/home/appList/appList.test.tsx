import { act, fireEvent, render, screen } from '@testing-library/react'
import { AppId } from '@/core/constants/subjects'
import { appIdModel } from '@/core/models/appIdModel'
import { userModel } from '@/core/models/userModel'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { AppList } from '.'

beforeAll(() => setLanguage('en'))
beforeEach(() => {
  jest.useFakeTimers()
  localStorage.clear()
  setCountryByStorage('CN')
})
afterEach(() => jest.useRealTimers())

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const meet = async (id: number, profile: object = {}) => {
  const ofMany = { id, areaCode: 86, appVersion: '1', userApps: { 2: {}, 16: {} }, ...profile }
  answerWith({ '/s/user': { body: ofMany } })
  await act(() => userModel.getUserInfo())
  await wait(1)
}
const getSubject = () => appIdModel.get().appId
const choose = async (name: string) => {
  // Right after another press it would be the second half of a double tap.
  await wait(400)
  fireEvent.click(screen.getByRole('button'))
  await wait(50)
  fireEvent.click(screen.getByText(name))
}

test('a learner begins with the first of their own subjects, and comes back to the one chosen last', async () => {
  render(<AppList />)
  await meet(1)
  expect(getSubject()).toBe(AppId.Art)

  await choose('Math')
  await wait(49)
  expect(getSubject()).toBe(AppId.Art)
  await wait(1)
  expect(getSubject()).toBe(AppId.Math)

  await meet(2)
  expect(getSubject()).toBe(AppId.Art)
  await choose('English')
  await wait(50)
  await meet(1)
  expect(getSubject()).toBe(AppId.Math)
  await meet(2)
  expect(getSubject()).toBe(AppId.English)

  // Turkey has no such subject.
  await meet(1, { areaCode: 90 })
  expect(getSubject()).toBe(AppId.AdultEnglish)
})

test('whoever follows one subject has nothing to choose', async () => {
  const { container } = render(<AppList />)
  await meet(3, { appVersion: '' })
  await wait(1000)
  expect(container.textContent).toBe('')
  expect(appIdModel.get().isMultiSubjectUser).toBe(false)
})

test('the list is pointed at once on each device', async () => {
  const { unmount } = render(<AppList />)
  await meet(1)
  await wait(990)
  expect(screen.queryByTestId('subject-guide')).toBeNull()
  await wait(10)
  fireEvent.click(screen.getByLabelText('Close'))
  expect(screen.queryByTestId('subject-guide')).toBeNull()
  unmount()

  render(<AppList />)
  await wait(1001)
  expect(screen.queryByTestId('subject-guide')).toBeNull()
})
