import type { Route } from 'playwright-core'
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

test('a page that the school has replaced offers the newer one, and makes way for it when its screens are gone', async () => {
  const { page, close } = await newTablet({ path: '/closed.html' })
  const makeOld = async (route: Route) => {
    const html = await (await route.fetch()).text()
    await route.fulfill({ contentType: 'text/html', body: html.replace(/__common-\w+/, '__common-old') })
  }
  const home = new URL('/', page.url()).href
  await page.route(home, makeOld, { times: 1 })
  await page.goto(home)
  await press(page, '同意')
  await press(page, '稍后更新')
  await press(page, /刷新重试$/)
  await press(page, '登录')
  await page.getByPlaceholder('请输入手机号').first().waitFor()
  await close()
})

test('the home comes although half of its code gets lost on the way', async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  await learner(page).getByText('莫莫').waitFor()
  await page.route('**/home-*.js', (route) => route.abort(), { times: 1 })
  await Promise.all([page.waitForEvent('requestfailed'), page.reload()])
  await learner(page).getByText('莫莫').waitFor()
  await close()
})

test('screens open although the school says null where it has nothing', async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  for (const [screen, path, text] of [
    ['ReachCoursePage?seriesId=23', '/s/progress/courses/193', '学习目标'],
    ['TextbookSeriesPage', '/s/textbooks', '综合英语'],
    ['StarterTestPage?courseId=235&lessonId=23501', '/courses/lessons/23501/tests', '敬请期待！'],
  ] as const) {
    await failSchool({ path, body: null, times: 9 })
    await page.goto(new URL(`/open/${screen}`, page.url()).href)
    await page.getByText(text).first().waitFor()
  }
  await close()
})

test('a quiz that has been opened needs no line, and pictures that were lost with it come back with it', async () => {
  const { page, close } = await newTablet({
    learner: 'Doudou',
    path: '/open/StarterTestPage?courseId=235&lessonId=23502&testType=1',
  })
  const lost = new Set<string>()
  page.on('requestfailed', (request) => request.resourceType() === 'image' && lost.add(request.url()))
  page.on('requestfinished', (request) => lost.delete(request.url()))
  await page.getByRole('button', { name: '练一练' }).waitFor()
  // They are asked for once the line is free.
  await page.locator('link[href*="shine"]').waitFor({ state: 'attached' })
  await page.waitForTimeout(1000)
  await page.context().setOffline(true)
  await press(page, '练一练')
  await page.getByText('1/2').waitFor()
  await page.waitForTimeout(500)
  expect([...lost]).toEqual([])

  await page.context().setOffline(false)
  await page.goto(new URL('/open/ChildrenSongsPage', page.url()).href)
  await page.getByRole('button', { name: 'More, Please!' }).waitFor()
  await page.waitForLoadState('networkidle')
  await page.context().setOffline(true)
  await press(page, '儿歌')
  await page.getByRole('radio', { name: '自然拼读L1' }).click()
  await page.getByRole('button', { name: 'The Flat Hat' }).waitFor()
  await page.waitForTimeout(500)
  expect(lost.size).toBeGreaterThan(0)
  await page.context().setOffline(false)
  await page.waitForTimeout(1000)
  expect([...lost]).toEqual([])
  await close()
})

test('letters that were lost with the line come back with it', async () => {
  const { page, close } = await newTablet()
  await page.route('**/comic-neue*.woff2', (route) => route.abort(), { times: 1 })
  await page.reload()
  await page.waitForFunction(() => [...document.fonts].some(({ status }) => status === 'error'))
  await page.context().setOffline(true)
  await page.context().setOffline(false)
  await page.evaluate(() => {
    document.body.style.fontFamily = 'Comic Sans MS'
    document.body.append('Hello')
  })
  await page.waitForFunction(() =>
    [...document.fonts].some(({ family, status }) => family.includes('Comic Sans') && status === 'loaded'),
  )
  await close()
})
