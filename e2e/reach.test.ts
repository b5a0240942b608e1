import { failSchool, newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

test('the reach course opens at the next class; what was learned before can be gone over, and other units chosen', async () => {
  const { page, close } = await newTablet({ learner: 'Wenwen' })
  await press(page, /^进阶课/)
  const lesson = (name: string) => page.getByRole('radio', { name, exact: true })
  await page.getByText('Ask questions that nobody can answer yet.').waitFor()
  expect(await lesson('8').getAttribute('aria-checked')).toBe('true')
  await takePicture(page, 'reach-course')

  await lesson('4').click()
  await press(page, '课程资源')
  await page.getByRole('button', { name: '绘 本' }).waitFor()
  await takePicture(page, 'reach-materials')
  await press(page, '视 频')
  await page.getByTestId('video-player').getByRole('button', { name: '关闭' }).click()

  await press(page, 'Phonics')
  await page.getByRole('button', { name: 'leaf' }).waitFor()
  await takePicture(page, 'reach-phonics')
  await press(page, '返回')

  await press(page, 'Reach L2')
  await page.getByText('在学').waitFor()
  await takePicture(page, 'reach-units')
  await page.getByRole('tab', { name: 'L4' }).click()
  await page.getByText('敬请期待！').waitFor()
  await page.getByRole('tab', { name: 'L1' }).click()
  await press(page, 'Unit 2')
  await page.getByText('Follow a drop of water.').waitFor()
  // The page below was given back, not opened once more.
  await press(page, '返回')
  await page.getByRole('button', { name: /^进阶课/ }).waitFor()
  await close()
})

test('whatever of the course cannot be had at first is asked for again', async () => {
  await failSchool({ path: '/courses/221', status: 500 }, { path: '/courses/lessons/8208', status: 500 })
  const { page, close } = await newTablet({ learner: 'Wenwen', path: '/open/ReachCoursePage?seriesId=23' })
  await press(page, '刷新重试')
  await press(page, '刷新重试')
  await page.getByText('Ask questions that nobody can answer yet.').waitFor()
  await close()
})

test('a book that lacks a sound is asked for again, and then read page by page', async () => {
  await failSchool({ path: '/app/sentences/tuki_had_one_coin.mp3', status: 404 })
  const { page, close } = await newTablet({
    learner: 'Wenwen',
    path: '/open/ReachBookPage?lessonId=8204&activityId=9003',
  })
  await press(page, '重新下载')
  await page.getByTestId('book-loading').waitFor({ state: 'detached' })
  expect(await page.getByRole('button', { name: '上一页' }).count()).toBe(0)
  await takePicture(page, 'reach-book')
  await press(page, '下一页')
  await press(page, '下一页')
  await page.getByRole('button', { name: '上一页' }).waitFor()
  expect(await page.getByRole('button', { name: '下一页' }).count()).toBe(0)
  await takePicture(page, 'reach-book-end')
  await close()
})

test('a song has controls of its own, and a way out', async () => {
  const { page, close } = await newTablet({
    learner: 'Wenwen',
    path: '/open/ReachBookPage?lessonId=8204&activityId=9002',
  })
  await page.getByTestId('book-loading').waitFor({ state: 'detached' })
  await press(page, '暂停')
  await press(page, '播放')
  await takePicture(page, 'reach-song')
  await press(page, '关闭')
  await page.getByTestId('learner').waitFor()
  await close()
})
