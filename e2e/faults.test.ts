import { failSchool, newTablet, openApp, resetSchool, takePicture } from './app'
import { learner, press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

test('a screen that cannot be drawn offers to try again, and the rest of the app lives on', async () => {
  await failSchool({ path: '/s/progress/courses/4', body: { broken: true }, times: 9 })
  const { page, close } = await newTablet({ learner: 'Momo' })
  await press(page, /^基础课/)
  await press(page, '刷新重试')
  await page.getByRole('button', { name: '刷新重试' }).waitFor()
  await takePicture(page, 'screen-with-a-fault')
  await failSchool()
  await press(page, '返回')
  await learner(page).getByText('莫莫').waitFor()
  await close()
})

test('screens open although the school says null where it has nothing', async () => {
  const { page, errors, close } = await newTablet({ learner: 'Momo' })
  for (const [screen, path, text] of [
    ['ReachCoursePage?seriesId=23', '/s/progress/courses/193', '学习目标'],
    ['TextbookSeriesPage', '/s/textbooks', '综合英语'],
    ['StarterTestPage?courseId=235&lessonId=23501', '/courses/lessons/23501/tests', '敬请期待！'],
  ] as const) {
    await failSchool({ path, body: null, times: 9 })
    await page.goto(new URL(`/open/${screen}`, page.url()).href)
    await page.getByText(text).first().waitFor()
  }
  expect(errors).toEqual([])
  await close()
})
