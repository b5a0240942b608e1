import type { Page } from 'playwright-core'
import { failSchool, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { findMiddle, learner, openUserCenter, press } from './steps'

openApp(undefined, { hasDevices: true })

/** Momo's home. */
const openHome = async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  await learner(page).getByText('莫莫').waitFor()
  return { page, close }
}

const findCall = (page: Page) => page.getByRole('alertdialog').filter({ hasText: '快进入课堂吧' })
const putOff = async (page: Page) => {
  await press(page, '取消')
  await findCall(page).waitFor({ state: 'detached' })
}

/** The learner looks at something else and comes back: the app asks for the classes anew. */
const comeBack = async (page: Page) => {
  const reply = page.waitForResponse(/graphql/)
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
  await reply
  await page.waitForTimeout(300)
}
const passTime = (page: Page, seconds: number) =>
  page.evaluate((ms) => {
    const { now } = Date
    Date.now = () => now() + ms
  }, seconds * 1000)

test('a class calls, and is quiet for a minute after an answer', async () => {
  await resetSchool('class-in-100-seconds')
  const { page, close } = await openHome()
  await findCall(page).waitFor()
  await takePicture(page, 'class-calls')
  await putOff(page)
  await passTime(page, 50)
  await comeBack(page)
  expect(await findCall(page).count()).toBe(0)
  await passTime(page, 11)
  await comeBack(page)
  await findCall(page).waitFor()
  await press(page, '进教室')
  await page.getByTestId('classroom').waitFor()
  await close()
})

test('a book is silent and hears nobody while its reader is in class, and reads the page once more after it', async () => {
  await resetSchool('class-in-100-seconds')
  const { page, close } = await newTablet({ learner: 'Momo', path: '/open/PictureBookCoverPage?id=40001' })
  await findCall(page).waitFor()
  await putOff(page)
  await page.getByText('Will Pip jump in?').click()
  const invitation = page.getByText('这里可以直接录音噢')
  await invitation.waitFor()
  await passTime(page, 61)
  await comeBack(page)
  await press(page, '进教室')
  await page.getByTestId('classroom').waitFor()
  await invitation.waitFor({ state: 'detached' })
  await page.waitForTimeout(2000)
  expect(await invitation.count()).toBe(0)
  await press(page, '下课')
  await invitation.waitFor()
  await close()
})

test('nobody goes to class while a sibling takes over', async () => {
  await resetSchool('class-in-100-seconds')
  const { page, close } = await openHome()
  await putOff(page)
  await openUserCenter(page)
  await press(page, '切换孩子')
  await page.getByRole('radio', { name: '乐乐' }).click()
  await failSchool({ path: '/s/user/sub/switch', delay: 4000 })
  await press(page, '确定')
  await passTime(page, 61)
  await comeBack(page)
  await findCall(page).waitFor()
  // It has grown to its size.
  await page.waitForTimeout(400)
  await page.touchscreen.tap(...(await findMiddle(page.getByRole('button', { name: '进教室' }).last())))
  await page.getByRole('button', { name: '编辑资料: 乐乐' }).waitFor()
  expect([await findCall(page).count(), await page.getByTestId('classroom').count()]).toEqual([0, 0])
  await close()
})

test('the app waits at the door of a class until the school can be reached', async () => {
  await resetSchool('class-in-5-minutes')
  const { page, close } = await openHome()
  await putOff(page)
  // The shortest waits there are.
  await page.evaluate(() => {
    Math.random = () => 0
  })
  await failSchool({ path: '/s/graphql', status: 503, times: 3 })
  await page.getByRole('button', { name: '进教室' }).first().click()
  await page.getByText('正在进入教室').waitFor()
  await takePicture(page, 'class-waiting')
  await page.getByText('进入失败，努力连接重试中').waitFor()
  await takePicture(page, 'class-retrying')
  await page.getByText('啊噢，连接失败啦，请重试～').waitFor()
  await takePicture(page, 'class-failed')
  await press(page, '重试')
  await page.getByTestId('classroom').waitFor()
  expect(await page.getByTestId('setting-lessonId').textContent()).toBe('1407')
  await close()
})

test('whoever stays at the home asks for the classes every five minutes, and for nothing else', async () => {
  await resetSchool('family')
  const { page, close } = await openHome()
  await page.clock.install()
  await page.reload()
  await learner(page).getByText('莫莫').waitFor()
  await page.waitForLoadState('networkidle')
  const listAll = async () => (await listRequests()).map(({ path }) => path).filter((path) => path.startsWith('/s/'))
  const { length } = await listAll()
  const listAsked = async () => (await listAll()).slice(length)
  await page.clock.runFor(60_000)
  expect(await listAsked()).toEqual([])
  const reply = page.waitForResponse(/graphql/)
  await page.clock.runFor(240_000)
  await reply
  expect(await listAsked()).toEqual(['/s/graphql'])
  await close()
})
