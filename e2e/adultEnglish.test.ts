import { newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const english = { learner: 'Vera', locale: 'en-US' }

test('the page of a course shows how far the learner is', async () => {
  const { page, errors, close } = await newTablet(english)
  await takePicture(page, 'home')
  await press(page, 'General')
  await page.getByText('Where Is My Suitcase?').waitFor()
  await takePicture(page, 'course')
  await page.mouse.move(500, 600)
  await page.mouse.wheel(0, 400)
  await takePicture(page, 'course-down')
  expect(errors).toEqual([])
  await close()
})
