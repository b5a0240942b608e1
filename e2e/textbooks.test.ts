import { demoPassword } from '../school/demo/scenarios'
import { getSchoolAddress, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { drag, press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

/** A parent scans the code with a phone, and pays. */
const pay = async (courseId: number) => {
  const query = new URLSearchParams({ mobile: '8613800000012', password: demoPassword, subAccountId: '102101' })
  const login = await fetch(`${getSchoolAddress()}/s/user/login?${query}`, { method: 'POST' })
  const { access_token: token } = await login.json()
  const body = new URLSearchParams({ token })
  expect((await fetch(`${getSchoolAddress()}/shop/textbooks/${courseId}`, { method: 'POST', body })).status).toBe(200)
}

test('a hand moves the shelf, and the names of the series follow', async () => {
  const { page, close } = await newTablet({ learner: 'Wenwen', path: '/open/TextbookSeriesPage' })
  const selected = (name: string) => page.getByRole('tab', { name, selected: true }).waitFor()
  // It opens at the first series of which she has a textbook.
  await selected('综合英语')
  await page.waitForFunction(() => document.querySelector('[aria-label="综合英语 L1"]')!.getBoundingClientRect().x < 90)
  await drag(page, page.getByRole('button', { name: '综合英语 L4' }), 500, 0, 100)
  await selected('拼读')
  await close()
})

test('a locked textbook is paid for with a phone, and opens', async () => {
  const { page, close } = await newTablet({ learner: 'Wenwen', path: '/open/TextbookSeriesPage' })
  await page.getByRole('tab', { name: '考试' }).click()
  await press(page, '口语考试')
  await page.getByText('未购买').waitFor()

  await page.getByRole('tab', { name: '歌谣' }).click()
  await press(page, '一路唱歌')
  await page.getByText('解锁歌谣').waitFor()
  await takePicture(page, 'textbook-offer')
  await pay(601)
  await page.getByRole('button', { name: '完成购买' }).click({ timeout: 15_000 })
  // It has come forward.
  await page.getByRole('tab').nth(4).filter({ hasText: '歌谣' }).waitFor()
  await takePicture(page, 'textbook-bought')
  await press(page, '一路唱歌')
  await page.getByText('1. Up and Down').waitFor()
  await takePicture(page, 'textbook-songs')
  await close()
})

test('a film goes on where it was left', async () => {
  const { page, close } = await newTablet({
    learner: 'Wenwen',
    path: '/open/TextbookPage?courseId=602&type=6&pageTitle=Films',
  })
  const player = page.getByTestId('video-player')
  const waitForTime = (from: number) => page.waitForFunction((from) => document.querySelector('video')!.currentTime >= from, from)
  const leave = () => player.getByRole('button', { name: '关闭' }).click()
  await press(page, 'Duck Weather')
  await waitForTime(0.1)
  const bar = player.getByRole('slider', { name: '播放进度' })
  const { width, height } = (await bar.boundingBox())!
  await bar.click({ position: { x: 0.4 * width, y: height / 2 } })
  await waitForTime(7)
  await leave()
  await player.waitFor({ state: 'detached' })

  await press(page, 'Duck Weather')
  await waitForTime(7)
  await takePicture(page, 'textbook-film')
  await leave()
  expect((await listRequests()).filter(({ path }) => path.endsWith('/video'))).toHaveLength(2)
  await close()
})
