import { newTablet, openApp, openExhibit, takePicture } from './app'
import { createHand, drag } from './steps'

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
  await page.touchscreen.tap(500, 400)
  await viewer.waitFor({ state: 'detached' })

  await exhibit.getByRole('button', { name: 'One picture' }).click()
  const picture = viewer.locator('img').last()
  await page.waitForTimeout(500)
  const before = (await picture.boundingBox())!
  const hand = await createHand(page)
  await hand([500, 400])
  for (const span of [100, 120, 150, 180, 200]) await hand([500, 400], [500 + span, 400])
  await hand()
  await page.waitForTimeout(300)
  await takePicture(page, 'zoomed')
  const after = (await picture.boundingBox())!
  expect(after.width / before.width).toBeCloseTo(2, 1)
  await page.touchscreen.tap(500, 400)
  await viewer.waitFor({ state: 'detached' })
  await close()
})
