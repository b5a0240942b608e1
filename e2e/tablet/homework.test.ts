import { readFileSync } from 'node:fs'
import { openSchool, resetSchool } from '../app'
import type { System } from './device'
import { film } from './modules/photos'
import { signIn, startApp, type Tablet } from './tablet'

openSchool()
beforeEach(() => resetSchool('family'))

const openHomework = async (system: System) => {
  const tablet = startApp(system)
  await signIn(tablet)
  tablet.getNavigation().navigate('TestPageV2', { courseId: 242, lessonId: 3101, appId: 6 })
  await tablet.press('上传作业')
  return tablet
}
const findUpload = async (tablet: Tablet, folder: string) => {
  const address = await tablet.waitForPicture(`/upload/${folder}/`)
  return address.replace(/\?.*/, '')
}

test.each(['android', 'ios'] as const)('a video from the album is handed in on %s', async (system) => {
  const tablet = await openHomework(system)
  await tablet.press('上传视频')
  await tablet.waitForText('等待老师点评')
  const address = await findUpload(tablet, 'homework-video')
  expect(address).toMatch(/\.mp4$/)
  const handedIn = await (await fetch(address)).arrayBuffer()
  expect(Buffer.from(handedIn).equals(readFileSync(film))).toBe(true)
  expect(tablet.problems).toEqual([])
})

test.each(['android', 'ios'] as const)(
  'an answer goes on while nobody touches the screen, ends when the learner looks at something else, and is not lost unheard: %s',
  async (system) => {
    const tablet = await openHomework(system)
    await tablet.press('我要录音')
    tablet.belongings.isFull = true
    await tablet.press('Record')
    await tablet.press('Stop')
    await tablet.waitForText('录音没有保存成功，设备空间可能不足。请清理后再录一次！')
    tablet.belongings.isFull = false
    await tablet.press('Record')
    await tablet.waitForText('点击结束录音')
    await new Promise((resolve) => setTimeout(resolve, 1200))
    await tablet.rest()
    await tablet.settle()
    await tablet.waitForText('点击结束录音')
    await tablet.lookAway()
    await tablet.waitForText('等待老师点评')
    expect(tablet.problems).toEqual([])
  },
)
