import type { Page } from 'playwright-core'
import { failSchool, newTablet, openApp, resetSchool, takePicture } from './app'
import { learner, logOut, passFirstSteps } from './steps'

openApp()
beforeEach(() => resetSchool('class-soon'))

const logIn = async (page: Page, phone: string) => {
  await page.getByPlaceholder('请输入手机号').first().fill(phone)
  await page.getByPlaceholder('请输入密码').first().fill('panda123')
  await page.getByRole('button', { name: '登录', exact: true }).first().click()
}

test('a new family agrees, signs in, takes a class, leaves, and nothing of it stays for the next one', async () => {
  const { page, close } = await newTablet()
  await page.getByText('不同意并退出').waitFor()
  await takePicture(page, 'consent')
  await page.getByRole('button', { name: '同意', exact: true }).click()

  await logIn(page, '13800000001')
  await page.getByText('请先同意协议').waitFor()
  await takePicture(page, 'login')
  await page.getByRole('checkbox', { name: '登录即代表同意' }).click()
  await page.getByRole('button', { name: '登录', exact: true }).first().click()

  await learner(page).getByText('莫莫').waitFor()
  await takePicture(page, 'home')
  // The class is so near that it calls.
  await page.getByRole('alertdialog').getByRole('button', { name: '进教室' }).click()
  await page.getByTestId('classroom').waitFor()
  expect(await page.getByTestId('setting-token').textContent()).toMatch(/^•+$/)
  await takePicture(page, 'classroom')
  await page.getByRole('button', { name: '下课' }).click()
  await learner(page).getByText('莫莫').waitFor()

  await failSchool({ path: '/s/user/logout', drop: true })
  await passFirstSteps(page)
  await logOut(page)
  await page.getByRole('button', { name: '登录', exact: true }).first().click()
  await logIn(page, '13800000002')
  await learner(page).getByText('Elena').waitFor()
  expect(await page.getByText('莫莫').count()).toBe(0)
  await takePicture(page, 'home-adult')
  await close()
})

test('whoever reads the documents first is asked again, and may leave', async () => {
  const { page, close } = await newTablet()
  for (const document of ['《用户协议》', '《隐私政策》']) {
    await page.getByRole('link', { name: document }).click()
    await page.frameLocator('iframe').locator('p').first().waitFor()
    await page.keyboard.press('Escape')
  }
  await page.getByText('不同意并退出').click()
  await page.getByText('应用已退出').waitFor()
  await close()
})

test('an English tablet outside China asks for no consent and speaks English', async () => {
  const { page, close } = await newTablet({ locale: 'en-US' })
  await page.getByRole('button', { name: 'Log in' }).first().click()
  await page.getByPlaceholder('Email or phone number').fill('mina@example.com')
  await page.getByPlaceholder('Password').last().fill('panda123')
  await takePicture(page, 'login-english')
  await page.getByRole('button', { name: 'Log in' }).last().click()
  await page.getByRole('button', { name: 'Enter Classroom' }).waitFor()
  await takePicture(page, 'home-english')
  await close()
})

test('a screen that a bad line holds up can be asked for again', async () => {
  const { page, close } = await newTablet({ locale: 'en-US' })
  await page.route('**/LoginPage*', (route) => route.abort())
  await page.getByRole('button', { name: 'Log in' }).first().click()
  await page.getByText('Network abnormal').waitFor()
  await page.unroute('**/LoginPage*')
  await page.getByText('Network abnormal').click()
  await page.getByPlaceholder('Email or phone number').waitFor()
  await close()
})
