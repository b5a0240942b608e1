import type { Page } from 'playwright-core'
import { newTablet, openApp, resetSchool, takePicture } from './app'
import { learner, logOut, passFirstSteps, readCode } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const openLogin = async (page: Page) => {
  await passFirstSteps(page)
  await page.getByRole('button', { name: '同意', exact: true }).click()
  await page.getByRole('checkbox', { name: '登录即代表同意' }).click()
}
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first().click()
const fill = (page: Page, placeholder: string, text: string) =>
  page.getByPlaceholder(placeholder).locator('visible=true').fill(text)

test('the country decides how a learner signs in, and stays only once somebody has', async () => {
  const { page, close } = await newTablet()
  await openLogin(page)
  const choose = async (name: string) => {
    await page.getByTestId('country').click()
    await page.getByRole('button', { name, exact: true }).click()
  }
  await choose('土耳其')
  await page.getByPlaceholder('请输入账号').waitFor()
  await takePicture(page, 'login-turkey')
  await page.getByRole('button', { name: '返回' }).click()
  // It slides away first.
  await page.getByTestId('country').waitFor({ state: 'detached' })
  await press(page, '登录')
  await page.getByPlaceholder('请输入手机号').first().waitFor()

  await choose('土耳其')
  await fill(page, '请输入账号', 'ayse')
  await fill(page, '请输入密码', 'panda123')
  await press(page, '登录')
  await learner(page).getByText('Ayse').waitFor()
  await logOut(page)
  await page.getByText('登录', { exact: true }).waitFor()
  await page.reload()
  await press(page, '登录')
  await page.waitForFunction(() => {
    const typed = [...document.querySelectorAll('input')].map(({ value }) => value)
    return typed.includes('ayse') && typed.includes('panda123')
  })
  await close()
})

test('a frozen account comes back when the family says so, a banned one does not', async () => {
  const { page, close } = await newTablet()
  await openLogin(page)
  const attempt = async (phone: string) => {
    await fill(page, '请输入手机号', phone)
    await fill(page, '请输入密码', 'panda123')
    await press(page, '登录')
  }
  await attempt('13800000004')
  await page.getByText('账号已被封禁，请联系客服处理').waitFor()
  await takePicture(page, 'login-banned')
  await press(page, '确定')
  await attempt('13800000003')
  await page.getByText('确定解除冻结恢复账号？').waitFor()
  await press(page, '确定')
  await learner(page).getByText('妮妮').waitFor()
  await close()
})

test('a code by SMS signs in, and registers who is new', async () => {
  const { page, close } = await newTablet()
  await openLogin(page)
  await fill(page, '请输入手机号', '13900000009')
  await page.getByRole('tab', { name: '验证码登录' }).locator('visible=true').click()
  await press(page, '获取验证码')
  await page.getByText('验证码已发送至您手机').waitFor()
  await takePicture(page, 'login-sms')
  await fill(page, '请输入验证码', await readCode(page))
  await press(page, '登录')
  await learner(page)
    .getByText(/^Student/)
    .waitFor()
  await close()
})
