import { act, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { LastLoginType, saveLastLoginAccount, saveLastLoginType } from '@/core/account/rememberedLogin'
import { tokenModel } from '@/core/account/tokenModel'
import { switchChildModel } from '@/core/models/switchChildModel'
import { userModel } from '@/core/models/userModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { ChildCheck } from './ChildCheck'

const Home = () => {
  const [isAsking, setIsAsking] = useState(false)
  return <ChildCheck isAsking={isAsking} onAsk={setIsAsking} onLoading={() => {}} />
}

const family = [1, 2, 3].map((id) => ({ id, nickname: `Child ${id}` }))

beforeEach(() => tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 }))

const logIn = async (account: string, child: object, children: object[]) => {
  answerWith({ '/s/user': { body: { appVersion: '1', ...child } }, '/s/user/sub/list': { body: children } })
  saveLastLoginType(account ? LastLoginType.Account : LastLoginType.QrCode)
  saveLastLoginAccount(account)
  userModel.clear()
  switchChildModel.clear()
  const { unmount } = render(<Home />)
  await act(async () => {
    await userModel.getUserInfo()
    await new Promise((resolve) => setTimeout(resolve, 20))
  })
  const isAsked = !!screen.queryByText('Choose a Child')
  unmount()
  return isAsked
}

test('a family is asked once for each child on which a login lands', async () => {
  await setLanguage('en')
  expect(await logIn('family', { id: 1 }, family)).toBe(true)
  expect(await logIn('family', { id: 1 }, family)).toBe(false)
  expect(await logIn('family', { id: 2 }, family)).toBe(true)
  expect(await logIn('friends', { id: 2 }, family)).toBe(true)

  expect(await logIn('family of one', { id: 4 }, [{ id: 4 }])).toBe(false)
  expect(await logIn('adult', { id: 5, appVersion: '' }, family)).toBe(false)
  expect(await logIn('', { id: 3 }, family)).toBe(false)
})

test('the question goes when the login ends, before another family signs in', async () => {
  answerWith({
    '/s/user': { body: { id: 9, appVersion: '1' } },
    '/s/user/sub/list': { body: family },
    '/s/user/refresh': { status: 401 },
  })
  saveLastLoginType(LastLoginType.Account)
  saveLastLoginAccount('neighbours')
  render(<Home />)
  await act(() => userModel.getUserInfo())
  await screen.findByText('Choose a Child')
  await act(() => tokenModel.refreshToken('old').catch(() => {}))
  expect(screen.queryByText('Choose a Child')).toBeNull()
})
