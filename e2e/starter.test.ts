import type { Page } from 'playwright-core'
import { jumpPip } from '../school/demo/starter'
import { failSchool, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { saySentence } from './speech'
import { drag, press } from './steps'

openApp(saySentence('it_is_raining'))
beforeEach(() => resetSchool('family'))

/** Time runs five times as fast in the page, for its sounds and films too. What the school takes to answer stays as it is. */
const hurry = () => {
  const pace = 5
  const [clock, screen] = [Date.now(), performance.now()]
  const now = performance.now.bind(performance)
  const getPassed = () => pace * (now() - screen)
  Date.now = () => Math.round(clock + getPassed())
  performance.now = () => screen + getPassed()
  const { setTimeout: wait, setInterval: repeat, requestAnimationFrame: draw } = window
  Object.assign(window, {
    setTimeout: (run: TimerHandler, time = 0, ...rest: unknown[]) => wait(run, time < 10_000 ? time / pace : time, ...rest),
    setInterval: (run: TimerHandler, time = 0, ...rest: unknown[]) => repeat(run, time / pace, ...rest),
    requestAnimationFrame: (run: FrameRequestCallback) => draw(() => run(performance.now())),
  })
  const media = HTMLMediaElement.prototype
  const { get, set } = Object.getOwnPropertyDescriptor(media, 'playbackRate')!
  Object.defineProperty(media, 'playbackRate', {
    get,
    set(rate: number) {
      set!.call(this, pace * rate)
    },
  })
  const { play } = media
  media.play = function () {
    this.playbackRate = 1
    return play.call(this)
  }
}

const openTest = (testType: 0 | 1, lessonId = 23501) =>
  newTablet({
    learner: 'Doudou',
    path: `/open/StarterTestPage?courseId=235&lessonId=${lessonId}&testType=${testType}${lessonId === 23501 ? `&bookId=${jumpPip.id}` : ''}`,
    prepare: hurry,
  })
/** What can be touched by now. */
const touch = async (page: Page, ...names: string[]) => {
  for (const name of names) await page.locator(`[aria-label="${name}"]:not([aria-disabled=true])`).first().click()
}
const isSaved = async (path: string) =>
  (await listRequests()).filter((request) => request.method === 'POST' && request.path.endsWith(path)).length

test('a child finds the next lesson, turns its words over, and looks at another level', async () => {
  const { page, close } = await newTablet({ learner: 'Doudou' })
  // A task on the home page leads there.
  await press(page, '前往')
  await page.getByText('Unit 1: Rain and Sun').waitFor()
  await page.getByText('Under One Umbrella').waitFor()
  await takePicture(page, 'starter-course')
  await page.getByRole('tab', { name: '2' }).click()
  await page.getByText('Unit 2: Good Morning, Tummy').waitFor()
  await page.getByRole('tab', { name: '1' }).click()
  await page.getByRole('button', { name: '详情' }).first().click()
  await page.getByText('Unit 1 - Lesson 1').waitFor()
  await takePicture(page, 'starter-lesson')
  await press(page, 'duck')
  await page.getByText('鸭子', { exact: true }).waitFor()
  await press(page, '返回')
  await press(page, 'Starter L2')
  await page.getByText('花园里的朋友').click()
  await page.getByText('Unit 1: In the Garden').waitFor()
  await close()
})

test('a child does all that comes before the class alone, with wrong taps on the way', async () => {
  const { page, close } = await openTest(1)
  await takePicture(page, 'starter-menu')
  // The second part is closed until the first one is done.
  await press(page, '听一听')
  await page.getByText('先完成前一模块再来解锁噢~').waitFor()
  await press(page, '看一看')
  await page.getByTestId('part-result').waitFor()
  await takePicture(page, 'starter-film-over')

  // From here on it goes on by itself.
  await page.getByText('1/3').waitFor()
  await takePicture(page, 'starter-word')
  for (const sentence of ['It is raining.', 'Put on your boots.', 'I can jump!']) {
    await page.getByText(sentence).waitFor()
    await press(page, '录音')
    await page.getByRole('img', { name: /^\d\/3$/ }).waitFor()
  }
  await takePicture(page, 'starter-speaking')

  await page.getByText('1/7').waitFor()
  await touch(page, 'cat', 'ball', 'cat', 'lamp')
  await takePicture(page, 'starter-part')
  await page.getByText('2/7').waitFor()
  await touch(page, 'rabbit', 'fish')
  await takePicture(page, 'starter-single')
  await page.getByText('3/7').waitFor()
  await touch(page, 'egg', 'hat')
  await takePicture(page, 'starter-interaction')
  await page.getByText('4/7').waitFor()
  // The boots are not for eating, and the apple does not belong on the floor.
  await touch(page, 'boots')
  const apple = page.getByRole('button', { name: 'apple' }).first()
  await drag(page, apple, 0, 160)
  await page.waitForTimeout(500)
  await drag(page, apple, -364, 92)
  await touch(page, 'banana')
  await takePicture(page, 'starter-drag')
  await page.getByText('5/7').waitFor()
  await touch(page, 'apple', 'banana', 'egg')
  await takePicture(page, 'starter-table')
  await page.getByText('6/7').waitFor()
  await touch(page, 'frog', 'fish', 'duck')
  await takePicture(page, 'starter-pond')
  await page.getByText('7/7').waitFor()
  // The order is free.
  await touch(page, 'two', 'three', 'one')
  await takePicture(page, 'starter-count')
  await page.getByTestId('part-result').waitFor()
  await takePicture(page, 'starter-result')
  await press(page, '练一练')
  // The film is saved at half-time too.
  expect(await isSaved('/preTests')).toBe(5)
  await close()
}, 170_000)

test('after the class there is one try for each word; a pause and a school that does not answer lose nothing', async () => {
  await failSchool({ path: '/s/progress/courses/235/lessons/23501/tests', method: 'POST', times: 1, status: 500 })
  const { page, close } = await openTest(0)
  // The book comes first.
  await press(page, '读一读')
  await page.getByText('Will Pip jump in?').click()
  await page.getByTestId('book-loading').waitFor({ state: 'detached' })
  for (let turn = 0; turn < 5; turn += 1) {
    await press(page, '下一页')
    await page.waitForTimeout(300)
  }
  await page.getByText('1/3').waitFor()
  await touch(page, 'dog')
  await takePicture(page, 'starter-once')
  await page.getByText('2/3').waitFor()
  await press(page, '返回')
  await takePicture(page, 'starter-exit')
  await press(page, 'Continue')
  await touch(page, 'hat')
  await page.getByText('3/3').waitFor()
  await touch(page, 'ball')
  await page.getByText('提交结果失败，请重新提交！').waitFor()
  await takePicture(page, 'starter-save-failed')
  await press(page, '提交')
  await page.getByTestId('part-result').getByRole('img', { name: '2/3' }).waitFor()
  await press(page, '下一步')

  await page.getByText('Mum jumps in.').waitFor()
  await press(page, '返回')
  await press(page, 'Exit')
  await press(page, '练一练')
  await page.getByText('1/3').waitFor()
  expect(await isSaved('/tests')).toBe(2)
  await close()
}, 170_000)

test('a film that has not been made yet holds nothing back', async () => {
  await failSchool({ path: '/s/progress/courses/235/lessons/23502', body: { lessonId: 23502, status: 'done' } })
  const { page, close } = await openTest(1, 23502)
  await press(page, '看一看')
  await page.getByText('敬请期待').waitFor()
  await press(page, '听一听')
  await page.getByText('1/3').waitFor()
  await page.getByTestId('part-result').waitFor()
  await close()
})

test('a film that the school has no more leads on to the next part', async () => {
  await failSchool({ path: '/ryv/video/duck_weather.mp4', status: 404, times: 9 })
  const { page, close } = await openTest(1)
  await press(page, '看一看')
  await page.getByText('敬请期待！').waitFor()
  await page.getByText('1/3').waitFor()
  expect(await page.getByRole('alertdialog').count()).toBe(0)
  expect(await isSaved('/preTests')).toBe(1)
  await close()
})

test('what goes with a film of a textbook is done in any order', async () => {
  const { page, close } = await newTablet({
    learner: 'Doudou',
    path: '/open/TextbookPage?courseId=352&type=4&pageTitle=Songs',
  })
  await press(page, '课后练习')
  await page.getByText('duck', { exact: true }).waitFor()
  await press(page, '目录')
  await page.getByRole('tab', { name: 'Quiz Time' }).click()
  await touch(page, 'fish')
  await takePicture(page, 'starter-textbook')
  await press(page, '返回')
  await press(page, 'Exit')
  await page.getByText('Quack, Quack, Croak!').first().waitFor()
  await close()
})
