import { act, fireEvent, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { verifyCodeModel } from '@/core/account/verifyCodeModel'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../components/overlay'
import { Toast } from '../components/toast'
import EmailVerificationPage from './EmailVerificationPage'
import { PhoneInput } from './inputs'
import { VerificationType } from './loginTypes'
import { SmsLoginForm } from './SmsLoginForm'

const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {})
beforeAll(() => setLanguage('cn'))
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  jest.useFakeTimers()
  toast.mockClear()
})
afterEach(() => jest.useRealTimers())

/** What was asked of the accounts; that a page was opened is reported too. */
const listAsked = ({ asked }: ReturnType<typeof answerWith>) => asked.filter(({ path }) => path.startsWith('/s/user'))
const type = (placeholder: string, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(placeholder), { target: { value } })
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
const press = (name: string | RegExp) => {
  fireEvent.click(screen.getByRole('button', { name }))
  return wait(0)
}

test.each([
  ['61234567', '1234', 'bam boo', '密码长度为6-30位，且只能包含字母、数字、“-”和“_”'],
  ['61234567', '123456', 'bamboo-1', '验证码为四位数字'],
  ['a@b.com', '1234', 'bamboo-1', '验证码为六位数字'],
  ['612345678', '1234', 'bamboo-1', '手机号格式不正确'],
  ['a@b', '123456', 'bamboo-1', '邮箱格式不正确'],
])('%s with the code %s and the password %s: %s', async (account, code, password, error) => {
  setCountryByStorage('HK')
  const school = answerWith({})
  render(<EmailVerificationPage account="" type={VerificationType.Register} />)
  type('请输入邮箱或手机号', account)
  type('请输入验证码', code)
  type('请设置密码', password)
  await press('注册')
  expect(toast.mock.calls).toEqual([[error]])
  expect(listAsked(school)).toEqual([])
})

test('what stands in the field decides which kind of code is sent', async () => {
  const [sms, mail] = ['/s/user/sms/login', '/s/user/registerByEmail']
  const school = answerWith({ [sms]: { body: {} }, [mail]: { body: {} } })
  render(<EmailVerificationPage account="" type={VerificationType.Register} />)
  type('请输入邮箱或手机号', '61234567')
  await press('获取验证码')
  await wait(60)
  type('请输入邮箱或手机号', 'a@b.com')
  await press('获取验证码')
  expect(listAsked(school).map(({ path }) => path)).toEqual([sms, mail])
})

test('the wait for a code outlives the page; in its second half a call is offered, which is locked for a while', async () => {
  setCountryByStorage('CN')
  const [sms, voice] = ['/s/user/sms/login', '/s/user/voice/login']
  const school = answerWith({ [sms]: { body: {} }, [voice]: { body: {} } })
  const form = { isAgreed: true, onChangeAccount: () => {}, onSelectType: () => {}, onSuccess: () => {} }
  const open = () => render(<SmsLoginForm {...form} account="13800000001" />)
  const first = open()
  await press('获取验证码')
  first.unmount()
  await wait(20)
  open()
  screen.getByText('剩余 40 秒')
  await wait(9)
  expect(screen.queryByText(/收不到短信/)).toBeNull()
  await wait(1)
  await press(/收不到短信/)
  await press(/收不到短信/)
  expect(toast).toHaveBeenLastCalledWith('电话已拨打，请留意接听电话')
  await wait(10)
  await press(/收不到短信/)
  expect(listAsked(school).map(({ path, body }) => [path, body])).toEqual([
    [sms, { mobile: '8613800000001', clientType: expect.any(Number), countryId: 0 }],
    [voice, { mobile: '13800000001' }],
    [voice, { mobile: '13800000001' }],
  ])
  act(() => verifyCodeModel.clear())
})

test.each([
  ['139 1234 5678', '13912345678'],
  ['+86 139-1234-5678', '13912345678'],
  ['139123456789', '13912345678'],
])('the number %s is taken as %s', (text, phone) => {
  setCountryByStorage('CN')
  const change = jest.fn()
  render(<PhoneInput value="" onChangeText={change} />)
  type('请输入手机号', text)
  expect(change).toHaveBeenCalledWith(phone)
})

test('a new password of which nobody has heard is not refused for the code that it has used up', async () => {
  setCountryByStorage('HK')
  const [reset, login] = ['/s/user/password/email/reset', '/s/user/loginByEmail']
  const school = answerWith({
    [reset]: [{ status: 400, body: { code: 'sms.code.error' } }, { isLost: true }],
    [login]: [{ isLost: true }, { body: { access_token: 'a' } }],
  })
  render(
    <>
      <EmailVerificationPage account="a@b.com" type={VerificationType.ResetPassword} />
      <OverlayHost />
    </>,
  )
  type('请输入验证码', '123456')
  type('请输入新密码', 'bamboo-1')
  await press('完成')
  await press('确定')
  // A wrong code is wrong, and costs no login.
  expect(school.count(login)).toBe(0)
  await press('完成')
  await press('确定')
  await press('完成')
  screen.getByText('重置密码成功')
  expect(school.count(reset)).toBe(2)
  expect(tokenModel.isLogin()).toBe(false)
})
