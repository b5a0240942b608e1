import { readFileSync } from 'node:fs'
import { failSchool, openSchool, resetSchool } from '../app'
import { createBelongings } from './belongings'
import { documentFolder } from './modules/files'
import { view } from './modules/photos'
import { signIn, startApp } from './tablet'

openSchool()
beforeEach(() => resetSchool('family'))

test('an iPad, which lets no app close itself, ends on a last page for whoever disagrees, and begins anew from there', async () => {
  const tablet = startApp('ios')
  await tablet.press('不同意并退出')
  await tablet.waitForText('应用已退出，下次见！\nThe app is closed. See you soon!')
  await tablet.press('重新打开 · Open again')
  await tablet.waitFor('the new start', tablet.isOff)
  expect(tablet.problems).toEqual([])
})

test.each(['android', 'ios'] as const)(
  "a child's photo and voice stay out of the cloud, and leave with the child: %s",
  async (system) => {
    const tablet = startApp(system)
    const { files } = tablet.belongings
    await signIn(tablet)
    tablet.getNavigation().navigate('UserInfoEditPage')
    await tablet.press('从相册选择')
    await tablet.press('拍照')
    await tablet.waitForText('头像上传成功')
    tablet.getNavigation().navigate('TestPageV2', { courseId: 242, lessonId: 3101, appId: 6 })
    await tablet.press('上传作业')
    await tablet.press('我要录音')
    await tablet.press('录音')
    await new Promise((resolve) => setTimeout(resolve, 1200))
    await tablet.press('停止')
    await tablet.press(/^播放/)

    const photo = readFileSync(view)
    const voice = Buffer.from([...files].find(([uri]) => uri.includes('/recordings/sound-'))![1])
    const listOwn = () =>
      [...files.keys()].filter((uri) => [photo, voice].some((own) => Buffer.from(files.get(uri)!).includes(own)))
    expect(listOwn()).not.toHaveLength(0)
    if (system === 'ios') expect(listOwn().filter((uri) => uri.startsWith(documentFolder))).toEqual([])
    tablet.getNavigation().goBack()
    tablet.getNavigation().navigate('UserCenterPage')
    await tablet.press('退出登录')
    await tablet.press('确定')
    await tablet.waitForText('登录')
    await tablet.waitFor('the end of all that the child has made', () => !listOwn().length)
    expect(tablet.problems).toEqual([])
  },
)

test.each(['android', 'ios'] as const)('whoever takes back their consent leaves nothing behind: %s', async (system) => {
  const tablet = startApp(system)
  const { files, secrets, settings } = tablet.belongings
  await signIn(tablet)
  await failSchool({ path: '/upload', status: 500 })
  tablet.getNavigation().navigate('TestPageV2', { courseId: 242, lessonId: 3101, appId: 6 })
  await tablet.press('上传作业')
  await tablet.press('我要录音')
  await tablet.press('录音')
  await tablet.waitForText('点击结束录音')
  await new Promise((resolve) => setTimeout(resolve, 1200))
  await tablet.press('停止')
  await tablet.press('取消')
  const isVoice = (uri: string) => uri.includes('/recordings/')
  expect([[...files.keys()].some(isVoice), secrets.size]).toEqual([true, 2])

  tablet.getNavigation().navigate('SystemPermissionPage')
  await tablet.press(/《隐私政策》授权/)
  await tablet.press('同意')
  await tablet.waitForText('重新打开 · Open again')
  expect([[...files.keys()], [...secrets.keys()]]).toEqual([[], []])
  expect([...settings.keys()].filter((name) => !/^(country|language)Storage_$/.test(name))).toEqual([])
  expect(tablet.problems).toEqual([])
})

test('an iPad on which the app was deleted, which leaves its secrets, knows nobody when it is installed again', async () => {
  const before = startApp('ios')
  await signIn(before)
  const tablet = startApp('ios', { ...createBelongings(), secrets: before.belongings.secrets })
  await signIn(tablet)
  expect([...before.problems, ...tablet.problems]).toEqual([])
})
