import { failSchool, newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

test('a learner who failed the test of a level looks at the levels, and begins the next one all the same', async () => {
  const { page, close } = await newTablet({ learner: 'Gigi', path: '/open/MajorCoursePage' })
  await press(page, 'Level 4')
  await page.getByRole('tab', { name: 'L11' }).click()
  await page.getByRole('button', { name: /^Level 11/ }).click()
  await page.getByText('敬请期待！').waitFor()
  await page.getByRole('tab', { name: 'L2', exact: true }).click()
  await page.getByRole('button', { name: /^Level 2/ }).click()
  await press(page, 'Level 2')
  await page.getByRole('tab', { name: 'L4' }).click()
  await page.getByRole('button', { name: /^Level 4/ }).click()

  await page.getByRole('tab', { name: '2', exact: true }).click()
  await press(page, '升级测试')
  await page.getByText('暂不升级').first().waitFor()
  await takePicture(page, 'level-test-failed')
  await press(page, '开启下一级别学习')
  await press(page, '确定')
  await page.getByRole('button', { name: 'Level 5', exact: true }).waitFor()
  await close()
})

test('the lessons of a class that answers late do not show in another class', async () => {
  const { page, close } = await newTablet({ learner: 'Nono', path: '/open/WebPage' })
  await failSchool({ path: '/s/localSchool/klasses/4101/klassProgresses', times: 1, delay: 1500 })
  await page.goto(new URL('/open/ClassPage', page.url()).href)
  await press(page, '小海豚班')
  await page.getByRole('radio', { name: '周末海龟班' }).click()
  await page.getByRole('button', { name: /10:00/ }).first().waitFor()
  await page.waitForTimeout(2000)
  expect(await page.getByText('17:00').count()).toBe(0)
  await takePicture(page, 'local-class')
  await close()
})
