import type { Page } from 'playwright-core'
import { failSchool, getSchoolAddress, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { drag, learner, press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const lesson = '/s/progress/courses/4/lessons/1402'
const ask = async (method: string, path: string) =>
  (await listRequests()).filter((request) => request.method === method && request.path === path).length

/** The home of a test, as the child's lesson opens it. */
const openTest = (query: string, learner = 'Momo') => newTablet({ learner, path: `/open/TestPage?${query}` })
const option = (page: Page, name: string) => page.getByRole('radio', { name, exact: true })
const choose = (page: Page, name: string) => option(page, name).click()
const openPart = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click()

test('a practice opens when all its files are there, and ends with stars', async () => {
  await failSchool({ path: '/media/word/book.svg', status: 404, times: 1 })
  const { page, close } = await openTest('courseId=4&lessonId=1402')
  await page.getByText('重新下载').waitFor()
  expect(await page.getByRole('button', { name: '听力' }).count()).toBe(0)
  await page.getByText('重新下载').click()
  await openPart(page, '听力')
  expect([await ask('GET', '/media/word/book.svg'), await ask('GET', '/media/word/clock.svg')]).toEqual([2, 1])

  await choose(page, 'book')
  await option(page, 'B').waitFor()
  // The card can be dragged by its options, which chooses none of them.
  await drag(page, option(page, 'B'), 100, 0)
  await page.waitForTimeout(400)
  expect(await page.getByRole('radio', { checked: true }).count()).toBe(0)
  // A finger that slips a little still chooses.
  await drag(page, option(page, 'B'), 8, 4)
  await choose(page, 'ruler')

  // The school has the answers, but does not tell what is left: they are not sent again.
  await failSchool({ path: lesson, status: 500, times: 1 })
  await page.getByText('提交结果失败，请重新提交！').waitFor()
  // The dialog wants an answer before anybody leaves.
  await page.keyboard.press('Escape')
  await press(page, '确定')
  await page.getByTestId('stars').waitFor()
  // The stars fly to the tab, which shines above the veil.
  const tabs = await page.getByRole('tab', { name: '听力' }).all()
  const [tab, shining] = await Promise.all(tabs.map((found) => found.boundingBox()))
  expect(shining).toEqual(tab)
  await takePicture(page, 'test-stars')
  expect(await ask('POST', `${lesson}/tests`)).toBe(1)
  await press(page, '进入语法题')
  await page.getByText('Grammar', { exact: true }).waitFor()

  await page.reload()
  await openPart(page, '听力')
  expect(await ask('GET', '/media/word/clock.svg')).toBe(1)
  await close()
})

test('closing right after the last answer saves it, and a text is never lost without a word', async () => {
  const { page, close } = await openTest('courseId=4&lessonId=1407')
  await openPart(page, '写作')
  await page.getByRole('textbox').last().fill('On Sunday I sleep.')
  await press(page, '返回')
  await press(page, '继续做题')
  await press(page, '提交')
  await press(page, '确定')
  await page.getByText('请耐心等待老师批改').waitFor()
  await page.getByTestId('stars').waitFor({ state: 'detached' })
  // A second press does not close the page below.
  await page.getByRole('button', { name: '返回' }).last().dblclick()

  await openPart(page, '语法')
  for (const word of ['week', 'is', 'football', 'sing', 'favourite']) await press(page, word)
  await press(page, '返回')
  await page.getByRole('button', { name: '提交', exact: true }).waitFor({ state: 'detached' })
  expect(await ask('POST', '/s/progress/courses/4/lessons/1407/tests')).toBe(2)
  await close()
})

test('the last part of an exam asks before it is handed in, and leads to the result', async () => {
  const exam = 'courseId=4&lessonId=1410&testType=2'
  const { page, close } = await openTest(exam, 'Bobo')
  await openPart(page, '词汇')
  for (const word of ['flower', 'pencil', 'dad', 'dog']) await choose(page, word)
  await press(page, '提交')
  await page.getByText('确定要提交测试结果吗？').waitFor()
  await press(page, '确定')
  await page.getByTestId('stars').waitFor({ state: 'attached' })
  await page.getByTestId('stars').waitFor({ state: 'detached' })
  await press(page, '关闭')
  await page.getByText('回看测试题').waitFor()
  await press(page, '返回')
  await learner(page).waitFor()
  // Whoever did not hear that it is over finds the result, too.
  await page.goto(new URL(`/open/TestPage?${exam}`, page.url()).href)
  await page.getByText('回看测试题').waitFor()
  await close()
})

test('an exam with questions that nobody can answer, and a part without any, ends all the same', async () => {
  const path = '/courses/lessons/1410/tests'
  const exam = await (await fetch(getSchoolAddress() + path)).json()
  const words = exam.tests.find(({ category }: { category: string }) => category.toLowerCase() === 'vocabulary')
  const [flower, pencil] = words.tests
  const tests = [{ ...pencil, options: null }, flower, { ...pencil, id: 1, type: 'riddle' }]
  await failSchool({
    path,
    body: {
      ...exam,
      tests: [
        { ...words, tests },
        { ...words, id: 2, category: 'grammar', tests: [] },
      ],
    },
    times: 9,
  })
  const { page, close } = await openTest('courseId=4&lessonId=1410&testType=2')
  await openPart(page, '词汇')
  await page.getByRole('tab').first().waitFor()
  expect(await page.getByRole('tab').count()).toBe(1)
  await choose(page, 'flower')
  await press(page, '提交')
  await press(page, '确定')
  await page.getByTestId('stars').waitFor({ state: 'attached' })
  await page.getByTestId('stars').waitFor({ state: 'detached' })
  await press(page, '关闭')
  await page.getByText('回看测试题').waitFor()
  await page.getByText('100').first().waitFor()
  await takePicture(page, 'exam-with-gaps')
  await close()
})
