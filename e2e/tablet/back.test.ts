import { openSchool, resetSchool } from '../app'
import { signIn, startApp } from './tablet'

openSchool()
beforeEach(() => resetSchool('family'))

test("Android's back key closes what lies above a screen, then leaves the screen, and asks before it leaves the app", async () => {
  const tablet = startApp('android')
  await signIn(tablet)
  await tablet.press('确定')
  await tablet.waitForEndOf('选择孩子')
  tablet.getNavigation().navigate('UserCenterPage')
  await tablet.press('切换孩子')
  await tablet.waitForText('选择孩子')
  tablet.pressBack()
  await tablet.waitForEndOf('选择孩子')
  await tablet.waitForText('退出登录')
  tablet.pressBack()
  await tablet.waitForEndOf('退出登录')
  tablet.pressBack()
  await tablet.waitForText('再点击一次退出应用')
  expect(tablet.problems).toEqual([])
})
