import { act, fireEvent, render, screen } from '@testing-library/react'
import { passportModel } from '@/core/account/passportModel'
import { tokenModel } from '@/core/account/tokenModel'
import { userModel } from '@/core/models/userModel'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { permissions } from '@/platform/permissions'
import { answerWith } from '@/testing/school'
import { Toast } from '../components/toast'
import SystemPermissionPage from './SystemPermissionPage'
import { switchToChild } from './switchToChild'

jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn(), openSettings: jest.fn() },
}))
const { check, request, openSettings } = jest.mocked(permissions)
const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {})
beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  setCountryByStorage('CN')
  await setLanguage('cn')
})

test.each([
  ['denied', 'granted', '开启', 0],
  ['denied', 'blocked', '关闭', 0],
  ['granted', 'granted', '开启', 1],
  ['blocked', 'blocked', '关闭', 1],
] as const)('a permission that is %s and answered %s reads %s', async (before, answer, shown, visits) => {
  check.mockImplementation(async (permission) => (permission === 'camera' ? before : 'unavailable'))
  request.mockResolvedValue(answer)
  openSettings.mockClear()
  await act(async () => render(<SystemPermissionPage />))
  await act(async () => fireEvent.click(screen.getByText('相机')))
  expect(screen.getAllByText(/^(开启|关闭)$/)[0]?.textContent).toBe(shown)
  expect(openSettings).toHaveBeenCalledTimes(visits)
})

const login = (access_token: string) => ({ access_token, refresh_token: 'r', expires_in: 9000 })
const signIn = async () => {
  tokenModel.setToken(login('parent'))
  await userModel.getUserInfo()
}

test('the next child takes over, also when the last one cannot be logged out', async () => {
  const school = answerWith({
    '/s/user': [{ body: { id: 1, mobile: '13800000001' } }, { body: { id: 2 } }],
    '/s/user/sub/switch': { body: login('child') },
    '/s/user/logout': { isLost: true },
    '/s/zcoins/conis': { body: {} },
    '/s/diamonds': { body: {} },
    '/s/user/sub/list': { body: [] },
  })
  await signIn()
  const onLoading = jest.fn()
  await switchToChild(2, onLoading)
  expect(school.asked.slice(1).map(({ path }) => path)).toEqual([
    '/s/user/sub/switch',
    '/s/user/logout',
    '/s/user',
    '/s/zcoins/conis',
    '/s/diamonds',
    '/s/user/sub/list',
  ])
  expect([tokenModel.get().access_token, userModel.get().id, onLoading.mock.calls]).toEqual(['child', 2, [[true], [false]]])
})

test('a switch that the school refuses leaves everything as it was', async () => {
  answerWith({ '/s/user': { body: { id: 1 } }, '/s/user/sub/switch': { status: 404, body: {} } })
  await signIn()
  await switchToChild(2, () => {})
  expect([tokenModel.get().access_token, userModel.get().id]).toEqual(['parent', 1])
  expect(toast).toHaveBeenLastCalledWith('网络异常')
  await passportModel.logout().catch(() => {})
})
