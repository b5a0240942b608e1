import { failSchool, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

// Speech, math, and reading and thinking.

openApp()
beforeEach(() => resetSchool('family'))

const toLesson = (seriesId: number, courseId: number, lessonId: number) =>
  `/open/LessonDetailPage?seriesId=${seriesId}&courseId=${courseId}&lessonId=${lessonId}`

test('a failed load is not taken for a child without a level; the survey finds one, and others can be looked at', async () => {
  await failSchool({ path: '/s/user', status: 500, times: 9 })
  const { page, close } = await newTablet({ learner: 'Pipi', path: '/open/SpeechCoursePage' })
  await page.getByText('主修课').waitFor()
  await failSchool()
  await press(page, '刷新重试')
  await page.getByText('为了给小朋友量身定制学习计划').waitFor()
  await takePicture(page, 'speech-survey')
  await press(page, '确定')
  await press(page, /^请选择在校年级/)
  await press(page, '确定')
  await press(page, '开始学习')
  await page.getByText('水平分级报告').waitFor()
  await takePicture(page, 'speech-survey-result')
  await press(page, '确定')
  await page.getByRole('button', { name: '第一次上台' }).waitFor()

  await press(page, 'Level 2')
  await takePicture(page, 'speech-levels')
  await page.getByRole('tab', { name: 'L6' }).click()
  await page.getByText('当主持，带讨论').click()
  await page.getByText('敬请期待！').waitFor()
  await page.getByRole('tab', { name: 'L3' }).click()
  await page.getByText('听得懂，接得上').click()
  await page.getByText('他其实想说什么').waitFor()
  await takePicture(page, 'speech-course')
  await close()
})

test('a math exercise is done in the classroom, and shows its result from then on', async () => {
  const { page, close } = await newTablet({ learner: 'Youyou', path: '/open/MathCoursePage' })
  await page.getByText('11.几百加几百').waitFor()
  await takePicture(page, 'math-course')
  await press(page, '第2单元测试')
  expect(await page.getByTestId('setting-cocosProd').textContent()).toBe('primaryMath')
  await press(page, '80%')
  await press(page, '第2单元测试')
  await page.getByText('总正确率').waitFor()
  await takePicture(page, 'math-result')
  await press(page, '查看解析')
  await page.getByText('答案解析').waitFor()
  await press(page, '退出')

  await press(page, '11.几百加几百')
  await press(page, '课前预习')
  await press(page, '100%')
  await press(page, '课前预习')
  await page.getByText('100%').waitFor()
  await close()
})

test('what a lesson was about waits for its class, as the homework does', async () => {
  await failSchool({ path: '/courses/lessons/3202/homework', status: 500 })
  const { page, close } = await newTablet({ learner: 'Youyou', path: toLesson(33, 263, 3202) })
  await page.getByRole('button', { name: '刷新重试' }).waitFor()
  expect((await listRequests()).map(({ path }) => path)).not.toContain('/s/appointments/history')
  await press(page, '刷新重试')
  await page.getByRole('heading', { name: '要点回顾' }).waitFor()
  await page.getByText('课后思考').waitFor()

  await page.goto(new URL(toLesson(33, 263, 3222), page.url()).href)
  await press(page, '课后练习')
  await page.getByText('上完课再来做课后作业噢').waitFor()
  expect(await page.getByRole('heading', { name: '要点回顾' }).count()).toBe(0)

  await page.goto(new URL(toLesson(40, 287, 5206), page.url()).href)
  await press(page, '拍案人曰')
  await page.getByText('上完课再来做课后作业噢').waitFor()
  await close()
})

test('whoever comes for the key points of a lesson has done that task', async () => {
  const { page, close } = await newTablet({ learner: 'Momo', path: `${toLesson(33, 242, 3101)}&fromTask=true` })
  await page.getByRole('heading', { name: '要点回顾' }).waitFor()
  const marked = (await listRequests()).filter(({ path }) => path === '/s/tasks/keyPointReviewed')
  expect(marked).toHaveLength(1)
  await close()
})
