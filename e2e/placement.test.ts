import type { Page } from 'playwright-core'
import { placementSets } from '../school/demo/placement'
import { failSchool, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { fill, learner, press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click()

test('a family in China answers the survey, with a wrong name first, and goes on with the course that it gets', async () => {
  const { page, close } = await newTablet({ learner: 'Fafa', path: '/open/MajorCoursePage' })
  await press(page, '分级问卷')
  await fill(page, '请输入中文昵称', 'abc')
  await press(page, /^请选择生日/)
  await press(page, '确定')
  await press(page, /^请选择在校年级/)
  await press(page, '确定')
  await choose(page, '女生')
  await press(page, '下一步')
  await page.getByText('中文昵称').last().waitFor()
  await takePicture(page, 'survey-profile')
  await fill(page, '请输入中文昵称', '花花')
  await press(page, '下一步')

  await choose(page, '1-2年')
  await page.getByRole('checkbox', { name: '日常对话' }).click()
  await takePicture(page, 'survey-time')
  await press(page, '下一步')
  await press(page, /^剑桥少儿英语/)
  await takePicture(page, 'survey-book')
  await press(page, '2级')
  await press(page, /^剑桥少儿英语.*2级$/)
  await press(page, '3级')
  await press(page, '下一步')
  await page.getByText('水平分级报告').waitFor()
  // The home below may say it too.
  await page.getByText('英语 L3').last().waitFor()
  await takePicture(page, 'survey-result')
  await press(page, '确定')
  await page.getByRole('button', { name: 'Level 3' }).waitFor()
  await press(page, '返回')
  await learner(page).getByText('花花').waitFor()
  await close()
})

test('whoever answers well is praised and led on; a level that was not uploaded is uploaded at the next press', async () => {
  // The sets between ask for a microphone.
  await failSchool(
    { path: '/courses/international/survey/2', body: { next: placementSets.find(({ flag }) => flag === 'L7A') } },
    { path: '/s/placement', status: 500 },
  )
  const { page, close } = await newTablet({
    learner: 'Tess',
    path: '/open/PlacementTestPage',
    locale: 'en-US',
    // Nothing is mixed: the right answer comes first.
    prepare: () => {
      Math.random = () => 0.999
    },
  })
  await press(page, /^Birth date/)
  await press(page, 'Confirm')
  await choose(page, 'Girl')
  await takePicture(page, 'placement-profile')
  await press(page, 'Next')
  await choose(page, 'Take the placement test')
  await press(page, 'Next')
  await takePicture(page, 'placement-rules')
  await press(page, 'Start')
  await page.getByText('Warming up').waitFor()
  await takePicture(page, 'placement-warm-up')

  const answer = async (name: string) => {
    await choose(page, name)
    await press(page, 'Next')
  }
  await answer('apple')
  await takePicture(page, 'placement-ready')
  await press(page, 'Go!')
  await answer('A')
  // A slip can be corrected, and nothing tells that it was one.
  await choose(page, 'boat')
  await answer('bus')
  await answer('apple')
  await choose(page, 'True')
  await choose(page, 'False')
  await takePicture(page, 'placement-question')
  expect(await page.getByText('Tuki is sad.').count()).toBe(0)
  await press(page, 'Next')
  for (const letter of ['s', 'h']) await press(page, letter)
  await press(page, 'Next')
  await answer('dogs')
  await page.getByText('Amazing!').waitFor()
  await takePicture(page, 'placement-praise')

  await answer('will rain')
  await answer('True')
  for (const letter of ['t', 'a', 'i', 'n']) await press(page, letter)
  await page.getByRole('button', { name: 'n', exact: true }).nth(1).click()
  await press(page, 'Next')
  await page.getByText('Network error').first().waitFor()
  await press(page, 'Next')
  // The set was of the seventh level, but nobody begins above what is taught.
  await page.getByText('General English L5').waitFor()
  await takePicture(page, 'placement-result')
  const levels = (await listRequests()).filter(({ method, path }) => method === 'POST' && path === '/s/placement')
  expect(levels).toHaveLength(2)
  await close()
})
