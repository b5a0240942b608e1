import { join } from 'node:path'
import type { Page } from 'playwright-core'
import { failSchool, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { drag, press } from './steps'

openApp(undefined, { hasDevices: true })
beforeEach(() => resetSchool('family'))

const open = (name: string, params: object = {}) =>
  `/open/${name}?${new URLSearchParams(Object.entries(params).map(([key, value]) => [key, String(value)]))}`
/** Whatever swings or floats never stands still for a click. */
const touch = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().dispatchEvent('click')

test('a learner goes through the units of a level and chooses another; a new learner is asked for the survey first', async () => {
  const { page, close } = await newTablet({ learner: 'Caicai', path: open('ArtCoursePage') })
  await page.getByText('大象穿新衣').waitFor()
  await takePicture(page, 'art-course')
  await page.getByRole('tab', { name: '体验' }).click()
  await page.getByText('坐好，别动！').first().waitFor()
  await takePicture(page, 'art-course-trial')
  await page.getByRole('tab', { name: '6' }).click()
  await page.getByText('敬请期待').waitFor()
  await press(page, 'Level 2')
  await takePicture(page, 'art-levels')
  await page.getByRole('tab', { name: 'L1' }).click()
  await page.getByText('认识8位艺术大师').first().click()
  await page.getByRole('button', { name: 'Level 1' }).waitFor()
  await close()

  // To be asked for the survey, nobody needs the courses.
  await failSchool({ path: '/courses', status: 500 })
  const other = await newTablet({ learner: 'Miaomiao', path: open('ArtCoursePage') })
  await other.page.getByText('请完善小朋友的美术学习基础信息').waitFor()
  await takePicture(other.page, 'art-survey')
  await press(other.page, '主修级别')
  await other.page.getByText('体验50种创作材料').click()
  await other.page.getByText('请先完成分级问卷').waitFor()
  await other.close()
})

test('a lesson shows its materials, and how the painting is made', async () => {
  const lesson = open('LessonDetailPage', { lessonId: 2309, seriesId: 17, levelColor: '#74D6BA' })
  const { page, close } = await newTablet({ learner: 'Caicai', path: lesson })
  await page.getByText('水彩笔').waitFor()
  await takePicture(page, 'art-materials')
  await press(page, '彩色铅笔')
  await page.getByTestId('video-player').waitFor()
  await page.keyboard.press('Escape')
  await page.getByTestId('zoom-video').waitFor({ state: 'detached' })

  await page.getByRole('tab', { name: '创作示范' }).click()
  await takePicture(page, 'art-steps')
  await press(page, '创作示范')
  await page.getByTestId('video-player').waitFor()
  await page.getByRole('button', { name: '视频', exact: true }).click()
  await page.getByRole('button', { name: /^画眼睛/ }).click()
  await page.getByRole('heading', { name: /^画眼睛/ }).waitFor()
  await takePicture(page, 'art-step-videos')
  await close()
})

const photo = join(__dirname, '../school/media/ryv/videoPoster/default.jpg')
const countSent = async (path: string) =>
  (await listRequests()).filter((request) => request.method === 'POST' && request.path === path).length

test('a work is photographed, cut and spoken about, waits behind another tab, arrives once though the answer is lost, and is sent again', async () => {
  const { page, close } = await newTablet({ learner: 'Caicai', path: open('CommentsPage') })
  await page.getByRole('button', { name: '提交作品' }).first().click()
  await page.getByText('作品上传').waitFor()
  const chooser = page.waitForEvent('filechooser')
  await press(page, '作品上传')
  await (await chooser).setFiles(photo)
  const corner = page.getByTestId('corner-bottom-right')
  await corner.waitFor()
  await press(page, '旋转')
  await corner.waitFor({ state: 'detached' })
  await corner.waitFor()
  await drag(page, corner, -60, -100)
  await takePicture(page, 'art-photo')
  await press(page, '确定')

  await press(page, '录音')
  await page.getByText('录音中2s').waitFor()
  await takePicture(page, 'art-recording')
  // The recording that still runs is kept.
  await page.getByRole('tab', { name: '创作示范' }).click()
  await page.getByRole('tab', { name: '作品点评' }).click()
  await page.getByRole('button', { name: '播放' }).waitFor()

  // What could not be handed in is still there for whoever comes back.
  await failSchool({ path: '/upload', status: 500 })
  await press(page, '提交')
  await page.getByText('提交失败').waitFor()
  await page.goBack()
  await page.getByRole('button', { name: '提交作品' }).first().click()
  await page.getByRole('button', { name: '播放' }).waitFor()
  await takePicture(page, 'art-unsent')

  const work = '/s/progress/paintings/room/822425'
  await failSchool(
    { path: work, method: 'POST', drop: true },
    { path: work, method: 'GET', status: 500, times: 2 },
    { path: '/s/tasks/studentTasks', status: 500 },
  )
  await press(page, '提交')
  await page.getByText('提交失败').waitFor()
  await press(page, '提交')
  await page.getByText('提交成功').waitFor()
  await takePicture(page, 'art-submitted')
  expect(await countSent(work)).toBe(1)
  expect(await countSent('/upload')).toBe(3)

  // The teacher has it now, but may get another one.
  await press(page, '重新提交作品')
  await press(page, '确认重提')
  const update = page.waitForResponse(/paintings\/rooms\/822425/)
  await press(page, '提交')
  await update
  // Nothing has changed, so nothing is stored anew.
  expect(await countSent('/upload')).toBe(3)
  await page.goBack()
  await page.getByRole('button', { name: '等待点评' }).first().waitFor()
  await close()
})

test('a returned work says what is to be mended, and can be sent again', async () => {
  const lesson = open('LessonDetailPage', { lessonId: 2326, seriesId: 17, defaultTabKey: 2 })
  const { page, close } = await newTablet({ learner: 'Caicai', path: lesson })
  await page.getByText('2.提交的作品不完整，老师看不到全部画面。').waitFor()
  await takePicture(page, 'art-returned')
  await press(page, '重新提交作品')
  await press(page, '确认重提')
  await press(page, '提交')
  await press(page, '提交')
  await page.getByText('提交成功').waitFor()
  expect(await countSent('/s/progress/paintings/rooms/822426')).toBe(1)
  expect(await countSent('/upload')).toBe(0)
  await close()
})

test('a review is heard, and counts as read once it shows', async () => {
  const lesson = open('LessonDetailPage', { lessonId: 2309, seriesId: 17 })
  const { page, close } = await newTablet({ learner: 'Caicai', path: lesson })
  await page.getByText('水彩笔').waitFor()
  const read = '/s/progress/paintings/room/822409/read'
  expect(await countSent(read)).toBe(0)
  await page.getByRole('tab', { name: '作品点评' }).click()
  await page.getByText('主题理解').waitFor()
  await page.getByRole('button', { name: '播放' }).nth(1).click()
  await page.getByText('参考图片').waitFor()
  await page.getByRole('button', { name: '停止' }).waitFor()
  await takePicture(page, 'art-review')
  await page.keyboard.press('Escape')
  await page.getByText('参考图片').waitFor({ state: 'detached' })
  expect(await countSent(read)).toBe(1)
  await close()
})

test('a frame is hung around a painting, and still there after a reload; the map leads back to a painting', async () => {
  const { page, close } = await newTablet({ learner: 'Caicai', path: open('GalleryPage') })
  await touch(page, /^(白天|夜晚)$/)
  await takePicture(page, 'art-gallery')
  await touch(page, '美术馆')
  const painting = page.getByRole('button', { name: '我们一家' })
  await painting.waitFor()
  await press(page, '画框')
  const frame = page.getByTestId('frame-1')
  // The drawer has come up.
  await frame.hover()
  // A frame that cannot be saved comes off again.
  await failSchool({ path: '/s/gallery/paintings/70000', method: 'PUT', status: 500 })
  await drag(page, frame, -40, -420, 400)
  await page.getByText('更换画框失败，请重试').waitFor()
  await drag(page, frame, -40, -420, 400)
  await takePicture(page, 'art-framed')
  await page.reload()
  await touch(page, '美术馆')
  await painting.waitFor()
  await takePicture(page, 'art-wall')
  await press(page, '地图')
  await takePicture(page, 'art-map')
  await press(page, '我和我的恐龙')
  await page.waitForFunction((name) => {
    const places = [...document.querySelectorAll(`[aria-label="${name}"]`)].map((painting) => painting.getBoundingClientRect())
    return places.some(({ left, right }) => Math.abs(left + right - innerWidth) < 8)
  }, '我和我的恐龙')
  await takePicture(page, 'art-wall-dinosaur')
  await close()
})

test('a kind of material opens its theatre once it has been met', async () => {
  const { page, close } = await newTablet({ learner: 'Caicai', path: open('MaterialPage') })
  await touch(page, '旧东西变的朋友')
  await page.getByText('这个剧场还没有装点好哦').waitFor()
  await takePicture(page, 'art-house')
  await touch(page, '会画线的朋友')
  await press(page, '下一页')
  await page.getByRole('button', { name: '上一页' }).waitFor()
  await takePicture(page, 'art-theatre')
  await close()
})
