import type { Page } from 'playwright-core'
import { newTablet, openApp, resetSchool } from './app'
import { createHand, findMiddle, learner } from './steps'

// Small hands touch longer than a tap, slip, rest on the glass and tap twice.

openApp(undefined, { hasDevices: true })
beforeEach(() => resetSchool('family'))

test('two fingers enlarge nothing, and a button answers beside a resting palm to one that stays long and slips', async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  // A visitor's capsule stands there until the app knows who has come.
  await learner(page).getByText('莫莫').waitFor()
  const [x, y] = await findMiddle(learner(page))
  const hand = await createHand(page)
  for (const span of [100, 200, 300, 400]) await hand([556 - span, 600], [556 + span, 600])
  await hand()
  expect(await page.evaluate(() => [window.visualViewport?.scale, document.documentElement.scrollWidth])).toEqual([1, 1112])

  // It lies on the button of the picture books.
  const palm: [number, number] = [1000, 760]
  await hand(palm)
  await hand(palm, [x, y])
  await page.waitForTimeout(700)
  await hand(palm, [x + 20, y + 5])
  await hand()
  await page.getByRole('button', { name: '退出登录' }).waitFor()
  await close()
})

test('two fingers on two buttons open one screen', async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  const tiles = page.getByTestId('tabs').getByRole('button')
  const hand = await createHand(page)
  await hand(await findMiddle(tiles.nth(0)), await findMiddle(tiles.nth(1)))
  await page.waitForTimeout(80)
  await hand()
  const back = page.getByRole('button', { name: '返回' })
  await back.click()
  await back.waitFor({ state: 'detached' })
  await close()
})

test('both hands are heard when one taps right after the other has slipped on its button', async () => {
  const { page, close } = await newTablet({ learner: 'Momo', path: '/open/UserCenterPage' })
  const shield = page.getByRole('switch', { name: '护眼模式' })
  await shield.waitFor()
  await page.waitForTimeout(500)
  const [x, y] = await findMiddle(shield)
  const other = await findMiddle(page.getByRole('button', { name: '退出登录' }))
  const hand = await createHand(page)
  await hand([x, y])
  await page.waitForTimeout(100)
  await hand([x - 22, y])
  await hand()
  await hand(other)
  await page.waitForTimeout(100)
  await hand()
  await page.getByRole('alertdialog').waitFor()
  await page.getByTestId('eye-shield').waitFor()
  await close()
})

test('the second of two quick taps does not close what the first one has opened', async () => {
  const speech = '/open/TestPageV2?courseId=242&lessonId=3105&appId=6&pageColor=%2398D46C'
  const { page, close } = await newTablet({ learner: 'Tongtong', path: speech })
  const upload = page.getByRole('button', { name: '上传作业' })
  await upload.waitFor()
  const [x, y] = await findMiddle(upload)
  await page.touchscreen.tap(x, y)
  await page.waitForTimeout(150)
  await page.touchscreen.tap(x + 5, y + 5)
  await page.waitForTimeout(600)
  expect(await page.getByRole('dialog').count()).toBe(1)
  await close()
})

/** A microphone that hears nothing: the word that is waited for stays the first one. */
const silence = () => {
  navigator.mediaDevices.getUserMedia = async () => new AudioContext().createMediaStreamDestination().stream
}
test('a finger that sweeps from the word that is waited for has the words read', async () => {
  const path = '/open/PictureBookContentPage?bookId=40001'
  const { page, close } = await newTablet({ learner: 'Momo', path, prepare: silence })
  await page.getByTestId('listening').waitFor()
  const [x, y] = await findMiddle(page.getByRole('button', { name: 'Mum' }))
  const [end] = await findMiddle(page.getByRole('button', { name: 'in.' }))
  const hand = await createHand(page)
  for (let at = x; at <= end; at += 20) await hand([at, y])
  const marked = page.getByTestId('marked-word')
  await marked.nth(2).waitFor()
  await hand()
  await marked.first().waitFor({ state: 'detached' })
  await close()
})

const button = (name: string) => (page: Page) => page.getByRole('button', { name })
const openTab = (name: string) => (page: Page) => page.getByRole('tab', { name, selected: true })
test.each([
  ['to the next page', 'Wenwen', 'ReachBookPage?lessonId=8204&activityId=9003', button('下一页'), button('上一页')],
  ['to the next level', 'Momo', 'LevelListPage?id=4', openTab('L4'), openTab('L5')],
])('a calm swipe turns %s', async (_, learner, screen, before, after) => {
  const { page, close } = await newTablet({ learner, path: `/open/${screen}` })
  await before(page).waitFor()
  const hand = await createHand(page)
  // The other hand holds the tablet, with its thumb on the glass.
  const thumb: [number, number] = [30, 700]
  await hand(thumb)
  for (let way = 0; way <= 200; way += 20) {
    await page.waitForTimeout(30)
    await hand(thumb, [700 - way, 400])
  }
  await hand()
  await after(page).waitFor()
  await close()
})
