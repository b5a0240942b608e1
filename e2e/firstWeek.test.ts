import type { Page } from 'playwright-core'
import { newTablet, openApp, resetSchool, shiftClock, takePicture } from './app'
import { fill, learner, passFirstSteps, press, readCode } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const register = async (page: Page, phone: string) => {
  await passFirstSteps(page)
  await press(page, '同意')
  await page.getByRole('checkbox', { name: '登录即代表同意' }).click()
  await fill(page, '请输入手机号', phone)
  await page.getByRole('tab', { name: '验证码登录' }).locator('visible=true').click()
  await press(page, '获取验证码')
  await page.getByText('验证码已发送至您手机').waitFor()
  await fill(page, '请输入验证码', await readCode(page))
  await press(page, '登录')
  await learner(page)
    .getByText(/^Student/)
    .waitFor()
}
const chooseSubject = async (page: Page, name: string) => {
  await press(page, '英语')
  await page.getByRole('menuitem', { name }).click()
}
/** Time passes for the school, and the home asks what has become of it. */
const pass = async (page: Page, seconds: number) => {
  await shiftClock(seconds)
  await press(page, '刷新重试')
}

test('a new family finds its level in math, has a first class, is paid for it, and practises', async () => {
  const { page, close } = await newTablet()
  await register(page, '13911112222')
  await page.getByText('设备检测').waitFor()
  await takePicture(page, 'new-family')

  await chooseSubject(page, '数学')
  await page.getByRole('button', { name: /^课程/ }).click()
  await press(page, '确定')
  await fill(page, '请输入中文昵称', '花花')
  await fill(page, '请输入英文昵称', 'Flora')
  await press(page, /^请选择生日/)
  await press(page, '确定')
  await press(page, /^请选择在校年级/)
  await press(page, '确定')
  await page.getByRole('radio', { name: '女生' }).click()
  await press(page, '开始学习')
  await page.getByText('水平分级报告').waitFor()
  await takePicture(page, 'new-level')
  await press(page, '确定')
  await press(page, '返回')

  // The first class of the new subject is there at once, and calls within the hour.
  await page.getByText('开课前完成').waitFor()
  await takePicture(page, 'new-class')
  await pass(page, 15 * 60)
  await page.getByRole('alertdialog').getByRole('button', { name: '进教室' }).click()
  await press(page, '下课')
  await pass(page, 2 * 3600)
  await press(page, '领取')
  const coins = page.getByTestId('coins')
  await coins.getByText('20').waitFor()
  await takePicture(page, 'new-coins')

  await page.getByText('完成课后练习').locator('xpath=following::*[.="前往"][1]').click()
  await press(page, '100%')
  await press(page, '领取')
  await coins.getByText('40').waitFor()
  // A course that was looked at a minute ago is not asked for again.
  await page.reload()
  await press(page, '一年级上')
  await page.getByText('已完成').waitFor()
  await takePicture(page, 'new-course')
  await close()
})

test('a grown-up who is new books a first class with a tutor, and finds it in the timetable', async () => {
  const { page, close } = await newTablet()
  await register(page, '13911113333')
  await chooseSubject(page, '成人英语')
  await takePicture(page, 'new-adult')
  await press(page, '进阶课1v1')
  await takePicture(page, 'new-adult-course')
  await press(page, '立即预约')
  await press(page, 'Ruth')
  await page.getByRole('tab').nth(1).click()
  await takePicture(page, 'new-adult-times')
  await page.locator('[role=radio]:not([aria-disabled=true])').last().click()
  await press(page, '确认')
  await page.getByText('预约成功').waitFor()
  await press(page, '返回')
  await press(page, '课表')
  await page.getByRole('button', { name: '取消' }).waitFor()
  await page.getByText("Nice Weather, Isn't It?").last().waitFor()
  await takePicture(page, 'new-adult-booked')
  await close()
})
