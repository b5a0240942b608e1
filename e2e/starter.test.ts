import { newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

test('a child finds the next lesson, turns its words over, and looks at another level', async () => {
  const { page, errors, close } = await newTablet({ learner: 'Doudou', path: '/open/StarterCoursePage' })
  await page.getByText('Unit 1: Rain and Sun').waitFor()
  await page.getByText('Under One Umbrella').waitFor()
  await page.waitForTimeout(1200)
  await takePicture(page, 'starter-course')
  await page.getByRole('tab', { name: '2' }).click()
  await page.getByText('Unit 2: Good Morning, Tummy').waitFor()
  await page.waitForTimeout(1200)
  await takePicture(page, 'starter-course-2')
  await page.getByRole('tab', { name: '1' }).click()
  await page.getByRole('button', { name: '详情' }).first().click()
  await page.getByText('Unit 1 - Lesson 1').waitFor()
  await takePicture(page, 'starter-lesson')
  await press(page, '返回')
  await press(page, 'Starter L2')
  await page.getByText('花园里的朋友').waitFor()
  await takePicture(page, 'starter-levels')
  expect(errors).toEqual([])
  await close()
})
