import { act, fireEvent, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { userModel } from '@/core/models/userModel'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { UserStatus } from '.'

beforeAll(() => setLanguage('en'))
beforeEach(() => navigation.navigate.mockClear())

const show = async (country: string, profile: object) => {
  setCountryByStorage(country)
  answerWith({ '/s/user': { body: profile } })
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  await userModel.getUserInfo()
  render(<UserStatus />)
}
const press = (name: string) => act(async () => fireEvent.click(screen.getByText(name)))

test.each([
  ['HK', [['ExchangeMallPage'], ['UserCenterPage']]],
  ['KR', [['UserCenterPage']]],
])('in %s the coins and the name lead to %j', async (country, pages) => {
  await show(country, { id: 1, appVersion: '1', nickname: 'Momo' })
  await press('0')
  await press('Momo')
  expect(navigation.navigate.mock.calls).toEqual(pages)
})

test('a learner of one subject has no coins, a visitor is asked in', async () => {
  await show('CN', { id: 2, appVersion: '', nickname: 'Elena' })
  expect(screen.queryByTestId('coins')).toBeNull()
  act(() => tokenModel.clear())
  await press('Log in')
  expect(navigation.navigate).toHaveBeenCalledWith('LoginPage')
})
