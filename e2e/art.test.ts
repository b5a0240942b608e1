import { newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

test('a learner goes through the units of a level, and another learner finds the first level', async () => {
  const { page, errors, close } = await newTablet({ learner: 'Doudou', path: '/open/ArtCoursePage' })
  await page.getByText('大象穿新衣').waitFor()
  await takePicture(page, 'course')
  await page.getByRole('tab', { name: '体验' }).click()
  await takePicture(page, 'course-trial')
  await page.getByRole('tab', { name: '6' }).click()
  await page.getByText('敬请期待').waitFor()
  await press(page, 'Level 2')
  await takePicture(page, 'levels')
  expect(errors).toEqual([])
  await close()

  const other = await newTablet({ learner: 'Miaomiao', path: '/open/ArtCoursePage' })
  await other.page.getByText('请完善小朋友的美术学习基础信息').waitFor()
  await takePicture(other.page, 'gate')
  await other.close()
})
