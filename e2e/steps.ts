import type { Locator, Page } from 'playwright-core'

// What many journeys begin or end with.

/** The last button of that name: whatever lies on top comes last. */
export const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click()

/** Types into the field that can be seen; hidden forms have fields of the same name. */
export const fill = (page: Page, placeholder: string, text: string) =>
  page.getByPlaceholder(placeholder).locator('visible=true').last().fill(text)

/** On a new device the home first asks who is learning, and shows where the subjects are. Journeys go past both. */
export const passFirstSteps = async (page: Page, child?: string) => {
  const sheet = page.getByRole('dialog', { name: '选择孩子' })
  const choose = async () => {
    if (child) await sheet.getByRole('radio', { name: child }).dispatchEvent('click')
    await sheet.getByRole('button', { name: '确定' }).dispatchEvent('click')
  }
  await page.addLocatorHandler(sheet, choose, { times: 1 })
  const guide = page.getByTestId('subject-guide')
  // A class may call above it, and a page that was opened quickly may cover it. It goes by itself when the question comes
  // late, and is back after it: whoever waits for its button then waits in vain.
  const closeGuide = () =>
    guide.getByRole('button', { name: '关闭', includeHidden: true }).evaluateAll(([button]) => (button as HTMLElement)?.click())
  await page.addLocatorHandler(guide, closeGuide)
}

/** A family in mainland China agrees to the terms and signs in. */
export const signIn = async (page: Page, phone = '13800000001', password = 'panda123', child?: string) => {
  await passFirstSteps(page, child)
  await press(page, '同意')
  await page.getByRole('checkbox', { name: '登录即代表同意' }).click()
  await fill(page, '请输入手机号', phone)
  await fill(page, '请输入密码', password)
  await press(page, '登录')
}

/** The home's capsule, which says who is learning and leads to the learner's own page. */
export const learner = (page: Page) => page.getByTestId('learner').last()
export const openUserCenter = (page: Page) => learner(page).click()

export const logOut = async (page: Page) => {
  await openUserCenter(page)
  await press(page, '退出登录')
  await press(page, '确定')
}

/** The code that the school sent last. */
export const readCode = async (page: Page) => {
  const outbox = await page.context().newPage()
  await outbox.goto(new URL('/outbox', page.url()).href)
  const code = await outbox.locator('strong').first().textContent()
  await outbox.close()
  return code ?? ''
}

/** Real fingers on the glass: each call says where they lie now. Without any, they are lifted one after the other. */
export const createHand = async (page: Page) => {
  const glass = await page.context().newCDPSession(page)
  let count = 0
  return async (...fingers: [x: number, y: number][]) => {
    const type = !fingers.length ? 'touchEnd' : fingers.length > count ? 'touchStart' : 'touchMove'
    count = fingers.length
    await glass.send('Input.dispatchTouchEvent', { type, touchPoints: fingers.map(([x, y], id) => ({ x, y, id })) })
  }
}

export const findMiddle = async (target: Locator): Promise<[x: number, y: number]> => {
  const { x, y, width, height } = (await target.boundingBox())!
  return [x + width / 2, y + height / 2]
}

/** Pulls with a finger, and lets go at once or when the hand has come to rest. */
export const drag = async (page: Page, target: Locator, x: number, y: number, rest = 0) => {
  const [left, top] = await findMiddle(target)
  const hand = await createHand(page)
  await hand([left, top])
  for (const part of [0.25, 0.5, 0.75, 1]) {
    await page.waitForTimeout(16)
    await hand([left + x * part, top + y * part])
  }
  await page.waitForTimeout(rest)
  await hand()
}
