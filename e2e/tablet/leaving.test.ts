import { openSchool, resetSchool } from '../app'
import { startApp } from './tablet'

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
