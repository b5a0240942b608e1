import { mkdtempSync, truncateSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { failSchool, getSchoolAddress, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp(undefined, { hasDevices: true })
beforeEach(() => resetSchool('family'))

const thinking = '/open/TestPageV2?courseId=286&lessonId=5102&appId=18&pageColor=%23C0D5FF'
const speech = '/open/TestPageV2?courseId=242&lessonId=3105&appId=6&pageColor=%2398D46C'
const saving = { path: '/s/progress/courses/286/lessons/5102/tests', method: 'POST' }
const records = { path: '/s/progress/courses/286/lessons/5102/tests/last' }
const photo = 'school/media/app/homework/new_rules.jpg'

const choose = async (page: Page, button: string | RegExp, file: string) => {
  const chooser = page.waitForEvent('filechooser')
  await press(page, button)
  await (await chooser).setFiles(file)
}
/** The second half of a double press counts for nothing. */
const doublePress = 450
const record = async (page: Page, milliseconds: number) => {
  await page.waitForTimeout(doublePress)
  await press(page, '录音')
  await page.getByText('点击结束录音').waitFor()
  await page.waitForTimeout(milliseconds)
  await press(page, '停止')
}
/** Stops from within the page, at once: from here that could take a second. */
const recordBriefly = async (page: Page) => {
  const stopped = page.evaluate(async (wait) => {
    const find = () => document.querySelector<HTMLElement>('[aria-label="停止"]')
    while (!find()) await new Promise((resolve) => setTimeout(resolve, 10))
    await new Promise((resolve) => setTimeout(resolve, wait))
    find()?.click()
  }, doublePress)
  await press(page, '录音')
  await stopped
}
const countSaves = async () =>
  (await listRequests()).filter(({ method, path }) => method === 'POST' && path === saving.path).length

test('a photo, a voice and another photo are handed in, and the teacher answers', async () => {
  const { page, close } = await newTablet({ learner: 'Tongtong', path: thinking })
  await page.getByText('画一画').waitFor()
  await takePicture(page, 'open')
  const download = page.waitForEvent('download')
  await press(page, '下载作业')
  expect((await download).suggestedFilename()).toBe('画一画.png')
  await choose(page, '上传作业', photo)

  await page.getByText('说一说').waitFor()
  await takePicture(page, 'open-voice')
  await recordBriefly(page)
  await page.getByText('录音时长不够哦！').waitFor()
  await record(page, 1500)
  await page.getByText('写一写').waitFor()
  expect(await page.getByRole('button', { name: '提交' }).isDisabled()).toBe(true)
  await takePicture(page, 'open-last')
  await choose(page, '上传作业', photo)
  await page.getByText('等待老师点评').waitFor()
  await takePicture(page, 'waiting')
  await press(page, '提交')
  await page.getByTestId('homework-complete').waitFor()
  await page.waitForTimeout(900)
  await takePicture(page, 'complete')
  await page.getByTestId('homework-complete').waitFor({ state: 'detached' })
  expect(await countSaves()).toBe(4)

  await page.goto(`${getSchoolAddress()}/teacher`)
  const handedIn = page.getByRole('article').filter({ hasText: '彤彤' })
  await handedIn.getByRole('button', { name: '写点评' }).click()
  await handedIn.waitFor({ state: 'detached' })
  await page.goto(getSchoolAddress() + thinking)
  await page.getByText('老师点评').waitFor()
  await page.getByText('18"').waitFor()
  await takePicture(page, 'reviewed')
  await press(page, '1 / 3')
  await takePicture(page, 'selector')
  await page.getByRole('button', { name: '2', exact: true }).click()
  await page.getByText('说一说').waitFor()
  await takePicture(page, 'reviewed-voice')
  await close()
})

test('what the school did not take is sent again or taken back, and a lost reply after it worries nobody', async () => {
  await failSchool({ ...saving, status: 500, times: 2 })
  const { page, close } = await newTablet({ learner: 'Tongtong', path: thinking })
  await choose(page, '上传作业', photo)
  await page.getByText('提交失败，是否重新提交？').waitFor()
  await takePicture(page, 'save-failed')
  await press(page, '取消')
  await page.getByRole('button', { name: '上传作业' }).waitFor()

  await choose(page, '上传作业', photo)
  await page.getByText('提交失败，是否重新提交？').waitFor()
  // The app looks first whether the school has it after all, and again afterwards.
  await failSchool(records, { ...records, status: 500 })
  await press(page, '重新提交')
  await page.getByText('说一说').waitFor()
  expect(await page.getByRole('alertdialog').count()).toBe(0)

  await failSchool({ path: '/upload', status: 500 }, { ...saving, status: 500 })
  await record(page, 1200)
  await page.getByText('上传录音失败，是否重新上传？').waitFor()
  await press(page, '取消')
  await page.getByText('上传录音失败，是否重新上传？').waitFor({ state: 'detached' })
  // Whoever leaves now finds it again.
  await page.reload()
  await press(page, '1 / 3')
  await page.getByRole('button', { name: '2', exact: true }).click()
  await page.getByRole('button', { name: /^播放/ }).waitFor()
  await takePicture(page, 'voice-not-stored')
  await press(page, '重新上传')
  await page.getByText('提交失败，是否重新提交？').waitFor()
  await press(page, '取消')
  await page.getByText('提交失败，是否重新提交？').waitFor({ state: 'detached' })
  await takePicture(page, 'voice-not-saved')
  await press(page, '重新提交')
  await page.getByText('写一写').waitFor()
  await close()
})

test('in a browser that is full a book opens all the same, and a voice is handed in', async () => {
  const book = '/open/PictureBookCoverPage?id=40001'
  const { page, close } = await newTablet({ learner: 'Tongtong', path: book, room: 100_000 })
  await page.getByText('Will Pip jump in?').click()
  await page.getByText('Mum', { exact: true }).first().waitFor()
  await page.getByTestId('book-loading').waitFor({ state: 'detached' })
  await page.goto(getSchoolAddress() + thinking)
  await choose(page, '上传作业', photo)
  await page.getByText('说一说').waitFor()
  await record(page, 1500)
  await page.getByText('写一写').waitFor()
  await close()
})

test('after a lesson a story is filmed, looked at and handed in; another one comes from the album', async () => {
  const lesson = '/open/LessonDetailPage?courseId=242&lessonId=3105&seriesId=33'
  const { page, close } = await newTablet({ learner: 'Tongtong', path: lesson })
  await press(page, '课后练习')
  await press(page, '上传作业')
  await takePicture(page, 'choices')
  await press(page, '我要拍视频')
  await press(page, '拍摄')
  await page.waitForTimeout(1500)
  await takePicture(page, 'filming')
  await press(page, '停止')
  await takePicture(page, 'filmed')
  await press(page, '使用')
  await page.getByText('等待老师点评').waitFor()
  await takePicture(page, 'video-waiting')

  await press(page, '重新提交')
  await choose(page, '上传视频', 'school/media/ryv/video/count_1.mp4')
  await page.getByText('等待老师点评').waitFor()
  await press(page, '播放')
  await page.locator('video').waitFor()
  await page.keyboard.press('Escape')
  await page.locator('video').waitFor({ state: 'detached' })
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: '等待点评' }).waitFor()
  await close()
})

test('a film of 100 MB goes through without filling the page, and a larger one does not', async () => {
  const { page, close } = await newTablet({ learner: 'Tongtong', path: speech })
  const session = await page.context().newCDPSession(page)
  /** In megabytes, with what is read into buffers. */
  const measure = async () => {
    const { usedSize, backingStorageSize } = (await session.send('Runtime.getHeapUsage')) as Record<string, number>
    return (usedSize! + backingStorageSize!) / 1024 / 1024
  }
  const folder = mkdtempSync(join(tmpdir(), 'films-'))
  const film = (megabytes: number) => {
    const path = join(folder, `${megabytes}.mp4`)
    writeFileSync(path, '')
    truncateSync(path, Math.trunc(megabytes * 1024 * 1024))
    return path
  }
  await press(page, '上传作业')
  await choose(page, '上传视频', film(100.06))
  await page.getByText('文件大于100MB，请重新上传！').waitFor()

  const before = await measure()
  let most = before
  const watch = setInterval(async () => {
    most = Math.max(most, await measure())
  }, 50)
  await press(page, '上传作业')
  await choose(page, '上传视频', film(100.04))
  await page.getByText('等待老师点评').waitFor({ timeout: 30_000 })
  clearInterval(watch)
  expect(most - before).toBeLessThan(50)
  await close()
})

test('what cannot be had at first is asked for again', async () => {
  await failSchool({ path: '/courses/lessons/5102/tests', status: 500 }, { path: '/app/homework/race_map.png', status: 500 })
  const { page, close } = await newTablet({ learner: 'Tongtong', path: thinking })
  await press(page, '刷新重试')
  await page.getByText('重新下载').waitFor()
  await takePicture(page, 'download-failed')
  await press(page, '重新下载')
  await page.getByText('画一画').waitFor()
  await close()
})
