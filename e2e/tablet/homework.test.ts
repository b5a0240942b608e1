import { readFileSync } from 'node:fs'
import { openSchool, resetSchool } from '../app'
import type { System } from './device'
import { film, filmed } from './modules/photos'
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

test.each([
  { system: 'android', buttons: ['上传视频'], video: film },
  { system: 'ios', buttons: ['上传视频'], video: film },
  { system: 'android', buttons: ['我要拍视频', '切换镜头', '拍摄', '停止', '使用'], video: filmed },
  // Its own camera leads through the rest.
  { system: 'ios', buttons: ['我要拍视频'], video: filmed },
] as const)('a video is handed in on $system: $buttons', async ({ system, buttons, video }) => {
  const tablet = await openHomework(system)
  for (const button of buttons) {
    await tablet.press(button)
    await tablet.settle()
  }
  await tablet.waitForText('等待老师点评')
  const address = (await tablet.waitForPicture('/upload/homework-video/')).replace(/\?.*/, '')
  expect(address).toMatch(/\.(mp4|mov)$/)
  const handedIn = await (await fetch(address)).arrayBuffer()
  expect(Buffer.from(handedIn).equals(readFileSync(video))).toBe(true)
  expect(tablet.problems).toEqual([])
})

test('a film for which Android has no room is not lost without a word', async () => {
  const tablet = await openHomework('android')
  await tablet.press('我要拍视频')
  await tablet.settle()
  tablet.belongings.isFull = true
  await tablet.press('拍摄')
  await tablet.waitForText('视频没有保存成功，设备空间可能不足。请清理后再拍一次！')
  expect(tablet.problems).toEqual([])
})

/** The second half of a double press counts for nothing. */
const pause = (milliseconds = 450) => new Promise((resolve) => setTimeout(resolve, milliseconds))
const lookAway = (tablet: Tablet) => tablet.lookAway()
/** It takes the microphone from an iPad's app. */
const hearAlarm = (tablet: Tablet) => tablet.speaker.stopAll()

test.each([
  { system: 'android', interrupt: lookAway },
  { system: 'ios', interrupt: lookAway },
  { system: 'ios', interrupt: hearAlarm },
] as const)(
  'an answer goes on while nobody touches the screen, ends when the tablet hears no more, and is not lost unheard: %o',
  async ({ system, interrupt }) => {
    const tablet = await openHomework(system)
    await tablet.press('我要录音')
    tablet.belongings.isFull = true
    await tablet.press('录音')
    await pause()
    await tablet.press('停止')
    await tablet.waitForText('录音没有保存成功，设备空间可能不足。请清理后再录一次！')
    tablet.belongings.isFull = false
    await pause()
    await tablet.press('录音')
    await tablet.waitForText('点击结束录音')
    await pause(1200)
    await tablet.rest()
    await tablet.settle()
    await tablet.waitForText('点击结束录音')
    await interrupt(tablet)
    await tablet.waitForText('等待老师点评')
    expect(tablet.problems).toEqual([])
  },
)
