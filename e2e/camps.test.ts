import type { Page } from 'playwright-core'
import { failSchool, newTablet, openApp, resetSchool, shiftClock, takePicture } from './app'
import { press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const camp = '/open/ReadingCampPage'

/** What a parent does on a phone after scanning the code, which holds the learner's login. */
const buy = async (page: Page, authorization: string) => {
  const token = JSON.stringify({ access_token: authorization.replace('Bearer ', '') })
  const phone = await page.context().newPage()
  await phone.goto(new URL(`/pages/reading-camp?accessToken=${token}`, page.url()).href)
  await phone.getByRole('button', { name: /^为.*购买$/ }).click()
  await phone.getByText('购买成功').waitFor()
  await phone.close()
}

test('a new reader is offered the camp, buys it, and is let into a class', async () => {
  const { page, close } = await newTablet({ learner: 'Xixi', path: camp })
  const asked = await page.waitForRequest(/memberships/)
  const offer = page.getByRole('dialog', { name: '解锁英语绘本伴读' })
  await offer.waitFor()
  await takePicture(page, 'reading-offer')
  await buy(page, asked.headers().authorization ?? '')
  await failSchool({ path: '/s/memberships', status: 503 })
  await offer.getByRole('button', { name: '完成购买' }).click({ timeout: 15_000 })
  await press(page, '刷新重试')
  await page.getByText('VIP剩余天数').waitFor()
  await takePicture(page, 'reading-member')
  await press(page, '进教室')
  await takePicture(page, 'reading-confirm')
  await press(page, '进教室')
  await page.getByText('老师马上就来').waitFor()
  await takePicture(page, 'reading-enter')
  await close()
})

test('a lesson opens the book that is on its cover', async () => {
  const { page, close } = await newTablet({ learner: 'Fifi', path: camp })
  await press(page, 'Where Is My Cat?')
  await page.getByText('Then the hat says miaow.').waitFor()
  await takePicture(page, 'reading-book')
  await close()
})

test('a member whose lessons do not come asks again, and looks at other levels', async () => {
  await failSchool({ path: '/s/receptions/v2/timelines', status: 500 })
  const { page, close } = await newTablet({ learner: 'Fifi', path: camp })
  await press(page, '刷新重试')
  await page.getByRole('button', { name: 'Hello, Sun' }).waitFor()
  await takePicture(page, 'reading-weeks')
  await page.mouse.move(700, 450)
  await page.mouse.wheel(2000, 0)
  await press(page, 'Level 1')
  await takePicture(page, 'reading-levels')
  await page.getByRole('radio', { name: 'Level 2' }).click()
  const firstBook = page.getByRole('button', { name: 'Do Not Touch the Cake' })
  await firstBook.waitFor()
  await takePicture(page, 'reading-level-2')
  expect((await firstBook.boundingBox())?.x).toBeGreaterThan(0)
  expect(await page.getByText('今日推荐').count()).toBe(0)

  // A slow reply for a level that is no longer wanted changes nothing.
  await failSchool({ path: '/s/receptions/v2/timelines', delay: 1500 })
  await press(page, 'Level 2')
  await page.getByRole('radio', { name: 'Level 1' }).click()
  await press(page, 'Level 1')
  await page.getByRole('radio', { name: 'Level 2' }).click()
  await page.waitForTimeout(2000)
  expect(await page.getByRole('button', { name: 'Hello, Sun' }).count()).toBe(0)
  await close()
})

/** So many days from now, at this hour, for the school as for the tablet. */
const moveClocks = async (days: number, hour: number) => {
  const time = new Date()
  time.setDate(time.getDate() + days)
  time.setHours(hour, 52, 0, 0)
  await shiftClock(Math.round((time.getTime() - Date.now()) / 1000))
  return time
}
const turnScreen = (page: Page, value: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, value)

test('a camp that stays open overnight has a class for today, and no other level gets it from a slow home', async () => {
  const evening = await moveClocks(1, 19)
  const { page, close } = await newTablet({ learner: 'Fifi' })
  await page.clock.install({ time: evening })
  await failSchool({ path: '/s/memberships', delay: 2500 })
  const late = page.waitForResponse(/memberships/)
  await page.reload()
  await page.waitForRequest(/memberships/)
  await press(page, '伴读课')
  const todaysClass = page.getByText('今日推荐')
  await todaysClass.waitFor()
  await press(page, 'Level 1')
  await page.getByRole('radio', { name: 'Level 2' }).click()
  const otherBook = page.getByRole('button', { name: 'Do Not Touch the Cake' })
  await otherBook.waitFor()
  await late
  await page.waitForTimeout(1000)
  expect([await otherBook.count(), await todaysClass.count()]).toEqual([1, 0])

  await press(page, 'Level 2')
  await page.getByRole('radio', { name: 'Level 1' }).click()
  await page.getByRole('button', { name: '19:55-20:25' }).waitFor()
  await turnScreen(page, 'hidden')
  await page.context().setOffline(true)
  await page.clock.setSystemTime(await moveClocks(2, 6))
  await turnScreen(page, 'visible')
  // The Wi-Fi takes its time.
  await todaysClass.waitFor({ state: 'detached' })
  expect(await page.getByRole('button', { name: 'Hello, Sun' }).count()).toBe(1)
  await page.context().setOffline(false)
  await page.getByRole('button', { name: '06:55-07:25' }).waitFor()
  await close()
})

test('the spelling camp shows its days, and opens one', async () => {
  const { page, close } = await newTablet({ learner: 'Fifi', path: '/open/SpellingCampPage' })
  await page.getByText('剩余天数').waitFor()
  await takePicture(page, 'spelling-weeks')
  await page.getByRole('button', { name: 'ten, pen, hen' }).click()
  await page.getByText('ten, pen, hen').last().waitFor()
  await takePicture(page, 'spelling-lesson')
  await close()
})
