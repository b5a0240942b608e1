import { newTablet, openApp, takePicture } from './app'
import { press } from './steps'

openApp(undefined, { hasDevices: true })

test('a child chooses a book, and reads it to its end', async () => {
  const { page, close } = await newTablet({ learner: 'Momo', path: '/open/PictureBookPage' })
  await page.getByRole('button', { name: 'Tuki Hides' }).waitFor()
  await takePicture(page, 'library')
  // For members only.
  await press(page, 'Go, Little Boat!')
  await page.getByRole('dialog', { name: '解锁VIP绘本' }).waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('tab', { name: 'Level 1' }).click()
  await page.getByRole('button', { name: 'Jump, Pip!' }).click()
  await page.getByText('Will Pip jump in?').waitFor()
  await takePicture(page, 'book-cover')
  await page.getByText('Will Pip jump in?').click()
  await page.getByText('Mum', { exact: true }).first().waitFor()
  await page.getByTestId('book-loading').waitFor({ state: 'detached' })
  await takePicture(page, 'book-page')
  for (let turn = 0; turn < 5; turn += 1) {
    await press(page, '下一页')
    // A turn takes its time, and ignores who is in a hurry.
    await page.waitForTimeout(1000)
  }
  await press(page, '完成')
  await page.getByRole('button', { name: 'Jump, Pip!' }).waitFor()
  await takePicture(page, 'book-finished')
  await close()
})

test('songs follow one another', async () => {
  const { page, close } = await newTablet({ learner: 'Momo', path: '/open/StudyResourcePage' })
  await page.getByRole('tab', { name: '卓沃之声' }).click()
  await page.getByRole('button', { name: 'Drip, Drop, Splash' }).waitFor()
  await takePicture(page, 'songs')
  await page.getByRole('button', { name: 'More, Please!' }).click()
  const film = page.locator('video')
  await film.evaluate((video: HTMLVideoElement) => new Promise((resolve) => video.addEventListener('timeupdate', resolve)))
  await page.touchscreen.tap(500, 400)
  await page.waitForTimeout(800)
  await takePicture(page, 'song')
  await film.evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 0.2
  })
  await page.locator('video[src*="winking_star"]').waitFor()
  await close()
})

test('a long book takes no more memory with each page', async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  await page.route('**/zarvo/books/40001*', async (route) => {
    const reply = await route.fetch()
    const book = await reply.json()
    await route.fulfill({ json: { ...book, tabletPages: Array.from({ length: 20 }, () => book.tabletPages).flat() } })
  })
  await page.goto(new URL('/open/PictureBookCoverPage?id=40001', page.url()).href)
  await page.getByText('Will Pip jump in?').click()
  await page.getByTestId('book-loading').waitFor({ state: 'detached' })
  const devTools = await page.context().newCDPSession(page)
  const turn = async (times: number) => {
    for (let count = 0; count < times; count += 1) {
      await press(page, '下一页')
      await page.waitForTimeout(850)
    }
    await devTools.send('HeapProfiler.collectGarbage')
    const { usedSize } = await devTools.send('Runtime.getHeapUsage')
    return usedSize / 1024 / 1024
  }
  const before = await turn(8)
  expect((await turn(15)) - before).toBeLessThan(3)
  await close()
})
