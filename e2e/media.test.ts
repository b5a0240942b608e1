import { failSchool, newTablet, openApp, openExhibit, resetSchool, takePicture } from './app'

openApp()
beforeEach(() => resetSchool('family'))

test('a playlist plays to its end, faster when told to', async () => {
  const { page, close } = await newTablet()
  const exhibit = await openExhibit(page, 'VideoPage with a playlist')
  await exhibit.getByRole('button', { name: 'Playlist' }).click()
  await page.getByText('speed').click()
  await page.getByRole('radio', { name: '2.0X' }).click()
  await page.getByText('00:02').waitFor()
  await takePicture(page, 'video')
  const player = page.getByTestId('video-player')
  await player.getByRole('button', { name: 'Play', exact: true }).waitFor({ timeout: 20_000 })
  expect(await page.getByTestId('finished').textContent()).toMatch(/^count_2.mp4 \d+\/10, count_3.mp4 \d+\/10$/)
  await page.keyboard.press('Escape')
  await player.waitFor({ state: 'detached' })
  await close()
})

test('a broken video plays once it is repaired', async () => {
  const { page, close } = await newTablet()
  const exhibit = await openExhibit(page, 'VideoPage')
  await failSchool({ path: '/ryv/video/day_on_the_hill.mp4', status: 404, times: 9 })
  await exhibit.getByRole('button', { name: 'Film' }).click()
  await page.getByText('Playback Error').waitFor()
  await takePicture(page, 'video-broken')
  await failSchool()
  await page.getByRole('button', { name: 'Replay' }).click()
  await page.getByText('00:01').waitFor()
  // A tap on the bar's middle.
  await page.getByRole('slider').click()
  await page.getByText(/00:4[5-8]/).waitFor()
  await close()
})

test('a word is fetched once, and is heard again after a new start, through either way of playing', async () => {
  const { page, close } = await newTablet()
  const asked: string[] = []
  page.on('request', (request) => asked.push(new URL(request.url()).pathname))
  const hear = async (...buttons: string[]) => {
    const exhibit = await openExhibit(page, 'Sounds of the school')
    for (const name of buttons) await exhibit.getByRole('button', { name }).click()
    await page.getByText('cat, cat ends').waitFor()
  }
  await hear('cat')
  await hear('cat')
  await hear('playback', 'cat')
  expect(asked.filter((path) => path.endsWith('cat.mp3'))).toHaveLength(1)
  await close()
})
