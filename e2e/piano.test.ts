import { failSchool, newTablet, openApp, resetSchool, takePicture } from './app'
import { fill, press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

test('a score is searched, opened full screen, and found in the history after a reload', async () => {
  const { page, close } = await newTablet({ learner: 'Mimi', path: '/open/TeachingMaterialPage?seriesId=2' })
  await page.getByRole('button', { name: '小手找朋友' }).waitFor()
  await takePicture(page, 'piano-library')
  await press(page, '搜索教材或曲谱')
  await fill(page, '搜索教材或曲谱', '欢乐颂')
  await page.keyboard.press('Enter')
  await page.getByRole('button', { name: '欢乐颂，左手来唱' }).waitFor()
  await takePicture(page, 'piano-found-scores')
  await press(page, '全屏')
  await page.getByRole('dialog').waitFor()
  // It grows until its button is where it stays.
  await page.waitForTimeout(400)
  await takePicture(page, 'piano-full-screen')
  await press(page, '关闭')

  await page.getByRole('tab', { name: '教材' }).click()
  await takePicture(page, 'piano-found-books')
  await press(page, '欢乐颂和它的朋友')
  await page.getByText('共2首曲目').waitFor()
  await takePicture(page, 'piano-book')

  await page.goto(new URL('/open/PianoSearchPage', page.url()).href)
  await page.getByText('历史搜索').waitFor()
  await takePicture(page, 'piano-history')
  expect(await page.getByRole('button', { name: '欢乐颂', exact: true }).count()).toBe(2)

  // Pages that take their time keep nobody from typing on.
  await press(page, '欢乐颂')
  await page.getByRole('button', { name: '欢乐颂，左手来唱' }).waitFor()
  await failSchool({ path: '/courses/piano/books/11/scores/1100', delay: 1000 })
  const field = page.getByPlaceholder('搜索教材或曲谱')
  await field.press('End')
  await Promise.all([page.waitForRequest(/scores.1100/), page.keyboard.press('Backspace')])
  await page.getByRole('progressbar').first().waitFor()
  await page.keyboard.type('颂')
  expect(await field.inputValue()).toBe('欢乐颂')
  await close()
})

test('a collection that fails comes with the next try; one without books says so', async () => {
  const { page, close } = await newTablet({ learner: 'Mimi', path: '/open/TeachingMaterialPage?seriesId=2' })
  await page.getByRole('button', { name: '小手找朋友' }).waitFor()
  await failSchool({ path: '/courses/piano/2/23/books', status: 500 })
  await page.getByRole('tab', { name: '名曲' }).click()
  await press(page, '刷新重试')
  await page.getByRole('button', { name: '天鹅和糖果' }).waitFor()
  await takePicture(page, 'piano-collection')
  await press(page, '立即预约钢琴陪练课吧！')
  await takePicture(page, 'piano-practice')
  await page.keyboard.press('Escape')
  await page.getByRole('tab', { name: '即将上新' }).click()
  await page.getByText('暂无教材噢').waitFor()
  await takePicture(page, 'piano-empty')
  await close()
})

test('whoever does not play the piano yet takes it up first', async () => {
  const { page, close } = await newTablet({ learner: 'Toni', path: '/open/TeachingMaterialPage?seriesId=2' })
  await page.getByText('请确认小朋友的基础信息').waitFor()
  await takePicture(page, 'piano-survey')
  await press(page, '确定')
  await press(page, /^请选择在校年级/)
  await press(page, '确定')
  await press(page, '开始学习')
  await page.getByRole('button', { name: '小手找朋友' }).waitFor()
  await close()
})
