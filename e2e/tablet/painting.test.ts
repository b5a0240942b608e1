import { openSchool, resetSchool } from '../app'
import { signIn, startApp } from './tablet'

openSchool()
beforeEach(() => resetSchool('family'))

test.each(['android', 'ios'] as const)('a painting is photographed, cut and handed in on %s', async (system) => {
  const tablet = startApp(system)
  await signIn(tablet)
  tablet.getNavigation().navigate('LessonDetailPage', { lessonId: 2302, seriesId: 17, defaultTabKey: 2 })
  await tablet.press('作品上传')
  await tablet.press('拍照')
  await tablet.waitForText('画面调整')
  await tablet.settle()
  await tablet.press('确定')
  await tablet.waitForEndOf('画面调整')
  await tablet.press('录音')
  await tablet.waitForText('录音中1s')
  await tablet.press('提交')
  await tablet.waitForText('提交成功')
  expect(tablet.problems).toEqual([])
})
