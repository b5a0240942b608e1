import type { Page } from 'playwright-core'
import { failSchool, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const vera = { learner: 'Vera', locale: 'en-US' }
const isIn = (page: Page, text: string) => page.getByText(text).last().waitFor()

/** The first free time on one of the next days. Returns what the school replies. */
const bookTime = async (page: Page, day: number) => {
  await page.getByRole('tab').nth(day).click()
  await page.locator('[role=radio]:not([aria-disabled=true])').last().click()
  await takePicture(page, 'adult-time')
  const [reply] = await Promise.all([
    page.waitForResponse((other) => other.request().method() === 'POST' && other.url().includes('/appointments')),
    page.getByRole('button', { name: 'OK', exact: true }).dblclick(),
  ])
  await isIn(page, 'Success')
  return reply
}

test('a lesson is booked by time, the next one by tutor, and the first cancelled in the timetable', async () => {
  const { page, close } = await newTablet(vera)
  await press(page, 'General')
  await isIn(page, 'Describe an ordinary day')
  await takePicture(page, 'adult-course')
  await press(page, 'Book')
  await isIn(page, 'A Room for Two Nights')
  // What the school does after it has taken the booking must not look as if it had not.
  await page.getByRole('tab').nth(2).click()
  await failSchool({ method: 'GET', path: '/s/graphql', status: 500 })
  const { id } = await (await bookTime(page, 2)).json()
  await press(page, 'Back')

  await press(page, 'General 1v1')
  await press(page, 'Book')
  await isIn(page, 'When Does It Open?')
  // Late in the day she has no time left, and another day is chosen.
  await press(page, 'Ruth')
  await failSchool({ path: '/s/schedules/teachers/39/appointments', drop: true })
  await bookTime(page, 1)
  const bookings = (await listRequests()).filter(({ method, path }) => method === 'POST' && path.endsWith('/appointments'))
  expect(bookings.map(({ path }) => path.split('/')[3])).toEqual([expect.stringMatching(/^6036/), 'teachers'])

  await press(page, 'Back')
  await press(page, 'Timetable')
  await page
    .getByRole('tab')
    .nth(14 + 2)
    .click()
  await isIn(page, 'A Room for Two Nights')
  await takePicture(page, 'adult-timetable')
  // The class is gone by then, and the learner has to hear of it all the same.
  await failSchool({ method: 'DELETE', path: `/s/appointments/${id}`, drop: true })
  await press(page, 'Cancel')
  await press(page, 'Confirm')
  await isIn(page, 'Success')
  await page.getByText('A Room for Two Nights').locator('visible=true').waitFor({ state: 'detached' })
  await close()
})

test('a class is rated once, and not after three days', async () => {
  const { page, close } = await newTablet(vera)
  await press(page, 'General')
  const comments = page.getByRole('button', { name: 'Comment' })
  await comments.last().click()
  await page.getByRole('radio', { name: '4/5' }).click()
  await page.getByPlaceholder('Type something here…').fill('Now I can describe any suitcase.')
  await failSchool({ method: 'POST', path: '/s/appointments/95002/feedback', drop: true })
  await press(page, 'Submit')
  await isIn(page, 'Your Comment')
  await takePicture(page, 'adult-comment')
  await press(page, 'Back')
  await comments.last().click()
  await isIn(page, 'Now I can describe any suitcase.')
  expect(await page.getByRole('button', { name: 'Submit' }).count()).toBe(0)
  await page.goBack()
  await comments.first().click()
  await isIn(page, 'Evaluation is only available within 3 days after class.')
  await close()
})

test('thirteen spent credits come in three pages', async () => {
  const { page, close } = await newTablet({ ...vera, path: '/open/AdultEnglishCreditPage' })
  const spent = page.getByText('Credit', { exact: true })
  await page.getByText('Pencil Me In').hover()
  for (const count of [6, 12, 13, 13]) {
    await spent.nth(count - 1).waitFor()
    await page.mouse.wheel(0, 2000)
  }
  await press(page, 'Back')
  const pages = (await listRequests()).filter(({ query }) => query.query?.includes('consumptions'))
  expect(pages.map(({ query }) => JSON.parse(query.variables ?? '').page)).toEqual([1, 2, 3])
  await close()
})

test('the purchases stay in view when the window changes its size', async () => {
  const { page, close } = await newTablet({ ...vera, path: '/open/AdultEnglishCreditPage' })
  const tab = page.getByRole('tab', { name: 'Purchases' })
  await tab.click()
  const offer = page.getByText('51/60')
  await offer.waitFor()
  await page.waitForTimeout(700)
  await page.setViewportSize({ width: 1901, height: 834 })
  await page.waitForTimeout(500)
  expect(await tab.getAttribute('aria-selected')).toBe('true')
  expect((await offer.boundingBox())!.x).toBeGreaterThan(1400)
  await close()
})

test('a tap closes the photos of a tutor, and opens nothing that lies below', async () => {
  const { page, close } = await newTablet({
    ...vera,
    path: '/open/AdultEnglishTeacherDetailPage?teacherId=36',
  })
  const photo = page.getByRole('button', { name: 'View picture' }).first()
  const { x, y } = (await photo.boundingBox())!
  await photo.tap()
  await isIn(page, '1 / 3')
  // Sooner, it would be the second half of a double tap.
  await page.waitForTimeout(450)
  await page.touchscreen.tap(x + 50, y + 50)
  await page.getByText('1 / 3').waitFor({ state: 'detached' })
  await page.waitForTimeout(300)
  expect(await page.getByText('1 / 3').count()).toBe(0)
  await close()
})
