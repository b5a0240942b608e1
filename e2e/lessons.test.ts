import type { Page } from 'playwright-core'
import { newTablet, openApp, resetSchool, shiftClock, takePicture } from './app'
import { learner, press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const openLesson = async (page: Page) => {
  await page.goto(new URL('/open/LessonDetailPage?lessonId=1407&courseId=4&unitIndex=1&seriesId=1', page.url()).href)
  await page.getByRole('tab', { name: '词汇' }).waitFor()
}

test('after 7 of 12 lessons a child goes on learning, after 8 it may skip the others and be tested', async () => {
  const bobo = await newTablet({ learner: 'Bobo' })
  await press(bobo.page, /^基础课/)
  await press(bobo.page, '升级测试')
  await bobo.page.getByText('建议本级别上够8节课再做升级测试').waitFor()
  await press(bobo.page, '确定')
  await takePicture(bobo.page, 'major-course')

  const cici = await newTablet({ learner: 'Cici' })
  await learner(cici.page).getByText('Cici').waitFor()
  await press(cici.page, /^基础课/)
  await press(cici.page, '升级测试')
  await cici.page.getByText('本级别还有4课未上').waitFor()
  await press(cici.page, '开始测试')
  await press(cici.page, '确定')
  await cici.page.getByRole('heading', { name: '升级测试' }).waitFor()
  await press(cici.page, '返回')
  await cici.page.getByRole('button', { name: 'A Big Party' }).waitFor()
  await cici.page.getByText('已完成').nth(4).waitFor()
  await Promise.all([bobo.close(), cici.close()])
})

test('the words that a child has seen stay there', async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  await press(page, /^基础课/)
  await press(page, 'My Busy Week')
  await press(page, '点击可播放音频哦')
  await press(page, '日历')
  await page.getByRole('button', { name: 'calendar' }).waitFor()
  await page.getByText('一键查看单词').waitFor()
  await takePicture(page, 'lesson')

  await openLesson(page)
  await page.getByRole('button', { name: 'calendar' }).waitFor()
  expect(await page.getByRole('button', { name: 'clock' }).count()).toBe(0)
  const all = page.getByRole('switch', { name: '一键查看单词' })
  await all.click()
  await page.getByRole('button', { name: 'clock' }).waitFor()
  await page.reload()
  await page.getByRole('button', { name: 'clock' }).waitFor()
  await all.click()
  await page.getByRole('button', { name: '日历' }).waitFor()

  // A finger that comes down beside the small lamp means it all the same.
  const lamp = (await page.getByRole('button', { name: '语法, 文化小常识' }).boundingBox())!
  await page.mouse.click(lamp.x - 8, lamp.y - 8)
  await page.getByRole('dialog', { name: '语法, 文化小常识' }).waitFor()
  await close()
})

test('a recorded class opens after the lesson, and is done once it was watched', async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  await learner(page).waitFor()
  const openRecording = async () => {
    await openLesson(page)
    const guide = page.getByRole('button', { name: '点击可播放音频哦' })
    await page.addLocatorHandler(guide, () => guide.dispatchEvent('click'), { times: 1 })
    await page.getByRole('tab', { name: '巩固' }).click()
    await press(page, /^智学课（外教）/)
  }
  await openRecording()
  await page.getByText(/智学课（外教）将于/).waitFor()
  await shiftClock(3700)
  await openRecording()
  await page.getByTestId('classroom').waitFor()
  expect(await page.getByTestId('setting-roomType').textContent()).toBe('recordPlay')
  await press(page, '下课')
  await page.getByText('已完成').waitFor()
  await takePicture(page, 'recorded-class')
  await close()
})
