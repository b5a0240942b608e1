import type { Page } from 'playwright-core'
import { failSchool, listRequests, newTablet, openApp, resetSchool } from './app'
import { findMiddle, learner, openUserCenter, press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

test("a browser's Back leads one screen back, closes what lies above it first, and leaves the app at its second press", async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  await openUserCenter(page)
  await press(page, '切换孩子')
  const sheet = page.getByRole('dialog', { name: '选择孩子' })
  await sheet.waitFor()
  await page.goBack()
  await sheet.waitFor({ state: 'detached' })
  await page.getByRole('button', { name: '退出登录' }).waitFor()
  await page.goBack()
  await page.getByRole('button', { name: '退出登录' }).waitFor({ state: 'detached' })
  await page.goBack()
  await page.getByText('再点击一次退出应用').waitFor()
  await page.goBack()
  await page.waitForURL(/closed/)
  await close()
})

test('a key that is held closes one thing, and a double press switches children once', async () => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  const sheet = page.getByRole('dialog', { name: '选择孩子' })
  await openUserCenter(page)
  await press(page, '切换孩子')
  await sheet.waitFor()
  for (let i = 0; i < 3; i += 1) await page.keyboard.down('Escape')
  await page.keyboard.up('Escape')
  await sheet.waitFor({ state: 'detached' })

  await press(page, '切换孩子')
  await sheet.getByRole('radio', { name: '乐乐' }).click()
  await sheet.getByRole('button', { name: '确定' }).dblclick()
  await page.getByRole('button', { name: '编辑资料: 乐乐' }).waitFor()
  expect((await listRequests()).filter(({ path }) => path === '/s/user/sub/switch')).toHaveLength(1)
  await close()
})

const chooseSibling = async (page: Page) => {
  await press(page, '切换孩子')
  await page.getByRole('radio', { name: '乐乐' }).click()
  await press(page, '确定')
}
const logOut = async (page: Page) => {
  await press(page, '退出登录')
  await press(page, '确定')
}
test.each([
  { what: 'a sibling takes over', begin: chooseSibling, path: '/s/user/sub/switch', status: undefined, next: '乐乐' },
  { what: 'a sibling cannot take over', begin: chooseSibling, path: '/s/user/sub/switch', status: 500, next: '莫莫' },
  { what: 'a learner logs out', begin: logOut, path: '/s/user/logout', status: undefined, next: '登录' },
])('while $what, no way leads to a task that the next one would hand in', async ({ begin, path, status, next }) => {
  const { page, close } = await newTablet({ learner: 'Momo' })
  await openUserCenter(page)
  const arrow = page.getByRole('button', { name: '返回' })
  await failSchool({ path, status, delay: 2000 })
  const isAsked = page.waitForRequest((request) => request.url().includes(path))
  await begin(page)
  await isAsked
  await page.touchscreen.tap(...(await findMiddle(arrow)))
  await page.keyboard.press('Escape')
  await page.goBack()
  await page.waitForTimeout(600)
  expect(await arrow.count()).toBe(1)

  // The cover goes in any case.
  if (begin === chooseSibling) await arrow.click()
  await arrow.waitFor({ state: 'detached' })
  await learner(page).getByText(next).waitFor()
  await close()
})
