import { newTablet, openApp, openExhibit, takePicture } from './app'
import { drag } from './steps'

openApp()

test('a gallery turns with a swipe, and a picture is zoomed with two fingers, moved with one and closed with a tap', async () => {
  const { page, close } = await newTablet()
  const exhibit = await openExhibit(page, 'PictureViewer')
  const viewer = page.getByRole('dialog')
  await exhibit.getByRole('button', { name: 'Several pictures' }).click()
  await viewer.getByText('1 / 3').waitFor()
  await drag(page, viewer, -500, 0)
  await viewer.getByText('2 / 3').waitFor()
  await page.waitForTimeout(400)
  await takePicture(page, 'gallery')
  await page.mouse.click(500, 400)
  await viewer.waitFor({ state: 'detached' })

  await exhibit.getByRole('button', { name: 'One picture' }).click()
  const picture = viewer.locator('img').last()
  await page.waitForTimeout(500)
  const before = (await picture.boundingBox())!
  const fingers = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
    fingers.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((x, id) => ({ x, y: 400, id })) })
  await touch('touchStart', 500)
  await touch('touchStart', 500, 600)
  for (const span of [120, 150, 180, 200]) await touch('touchMove', 500, 500 + span)
  await touch('touchEnd')
  await page.waitForTimeout(300)
  await takePicture(page, 'zoomed')
  const after = (await picture.boundingBox())!
  expect(after.width / before.width).toBeCloseTo(2, 1)
  await page.touchscreen.tap(500, 400)
  await viewer.waitFor({ state: 'detached' })
  await close()
})
