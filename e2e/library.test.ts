import { newTablet, openApp, takePicture } from './app'
import { press } from './steps'

openApp(undefined, { hasDevices: true })

test('a child chooses a book, and reads it to its end', async () => {
  const { page, errors, close } = await newTablet({ learner: 'Momo', path: '/open/PictureBookPage' })
  await page.getByRole('button', { name: 'Tuki Hides' }).waitFor()
  await takePicture(page, 'library')
  await page.getByRole('tab', { name: 'Level 1' }).click()
  await page.getByRole('button', { name: 'Jump, Pip!' }).click()
  await page.getByText('Will Pip jump in?').waitFor()
  await takePicture(page, 'book-cover')
  await page.getByText('Will Pip jump in?').click()
  await page.getByText('Mum', { exact: true }).first().waitFor()
  await page.getByTestId('book-loading').waitFor({ state: 'detached' })
  await takePicture(page, 'book-page')
  for (let turn = 0; turn < 5; turn += 1) {
    await press(page, 'Next page')
    // A turn takes its time, and ignores who is in a hurry.
    await page.waitForTimeout(1000)
  }
  await press(page, '完成')
  await page.getByRole('button', { name: 'Jump, Pip!' }).waitFor()
  await takePicture(page, 'book-finished')
  expect(errors).toEqual([])
  await close()
})

test('songs follow one another', async () => {
  const { page, errors, close } = await newTablet({ learner: 'Momo', path: '/open/StudyResourcePage' })
  await page.getByRole('tab', { name: '卓沃之声' }).click()
  await page.getByRole('button', { name: 'Drip, Drop, Splash' }).waitFor()
  await takePicture(page, 'songs')
  await page.getByRole('button', { name: 'More, Please!' }).click()
  const film = page.locator('video')
  await film.evaluate((video: HTMLVideoElement) => new Promise((resolve) => video.addEventListener('timeupdate', resolve)))
  await page.mouse.click(500, 400)
  await page.waitForTimeout(800)
  await takePicture(page, 'song')
  await film.evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 0.2
  })
  await page.locator('video[src*="winking_star"]').waitFor()
  expect(errors).toEqual([])
  await close()
})
