import type { Page } from 'playwright-core'
import { newTablet, openApp, openExhibit, takePicture } from './app'

openApp()

/** Pulls with the mouse, and lets go at once or when the hand has come to rest. */
const drag = async (page: Page, target: ReturnType<Page['locator']>, x: number, y: number, rest = 0) => {
  const box = (await target.boundingBox())!
  const [left, top] = [box.x + box.width / 2, box.y + box.height / 2]
  await page.mouse.move(left, top)
  await page.mouse.down()
  await page.mouse.move(left + x, top + y, { steps: 3 })
  await page.waitForTimeout(rest)
  await page.mouse.up()
}

test('the 31st turned to June becomes the 1st, by mouse and by keyboard', async () => {
  const { page, errors, close } = await newTablet()
  const exhibit = await openExhibit(page, 'Picker of a day in 2014')
  const field = exhibit.getByRole('button')
  await field.click()
  const dialog = page.getByRole('dialog')
  const [month, day] = [page.getByRole('slider').first(), page.getByRole('slider').last()]
  await page.waitForTimeout(1000)
  await takePicture(page, 'picker')
  await drag(page, month, 0, -50, 100)
  await page.getByRole('slider').and(page.locator('[aria-valuetext="6"]')).waitFor()
  expect(await day.getAttribute('aria-valuetext')).toBe('1')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await dialog.waitFor({ state: 'detached' })
  await exhibit.getByText('6-1').waitFor()

  await page.keyboard.press('Enter')
  await page.waitForTimeout(1000)
  await day.press('ArrowDown')
  await day.press('ArrowDown')
  await page.locator('[aria-valuetext="3"]').waitFor()
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await dialog.waitFor({ state: 'detached' })
  await exhibit.getByText('6-3').waitFor()
  await page.keyboard.press('Enter')
  await page.keyboard.press('Escape')
  await dialog.waitFor({ state: 'detached' })
  expect(errors).toEqual([])
  await close()
})

test('the parent check has one outcome, however often the right number is tapped', async () => {
  const { page, close } = await newTablet()
  const exhibit = await openExhibit(page, 'ParentVerify')
  await exhibit.getByRole('button', { name: 'Exchange' }).click()
  const dialog = page.getByRole('dialog')
  const question = await dialog.innerText()
  const [a = 0, b = 0] = [...question.matchAll(/[一二三四五六七八九]/g)].map(([word]) => '零一二三四五六七八九'.indexOf(word))
  await takePicture(page, 'parent-check')
  await dialog.getByRole('button', { name: String(a * b), exact: true }).dblclick()
  await dialog.waitFor({ state: 'detached' })
  expect(await page.getByTestId('outcomes').textContent()).toBe('passed')
  await close()
})

test('a locked option leaves the list open, another closes it', async () => {
  const { page, close } = await newTablet()
  const exhibit = await openExhibit(page, 'DropdownSelect')
  await exhibit.getByRole('button', { name: 'Level 2' }).press('Enter')
  await exhibit.getByRole('radio', { name: 'Level 4' }).click()
  await exhibit.getByText('4 is locked').waitFor()
  await exhibit.getByRole('radio', { name: 'Level 3' }).press('Enter')
  await exhibit.getByText('3 chosen').waitFor()
  expect(await exhibit.getByRole('radio').count()).toBe(0)
  await close()
})

test('a flick turns the carousel to the first slide, which comes to rest in the middle', async () => {
  const { page, close } = await newTablet()
  const exhibit = await openExhibit(page, 'AlienSwitchSwiper')
  await exhibit.getByText('2 of 5').waitFor()
  await drag(page, exhibit.getByText('Level 2'), 260, 0)
  await exhibit.getByText('1 of 5').waitFor()
  await page.waitForTimeout(1000)
  await takePicture(page, 'carousel')
  const { x, width } = (await exhibit.getByText('Level 1').boundingBox())!
  expect(Math.abs(x + width / 2 - 1112 / 2)).toBeLessThan(2)
  await close()
})

test("a tab's page comes with its first choice and stays", async () => {
  const { page, close } = await newTablet()
  const exhibit = await openExhibit(page, 'TabViews')
  await exhibit.getByText('All Words').waitFor()
  expect(await exhibit.getByText('All Sentences').count()).toBe(0)
  await exhibit.getByRole('tab', { name: 'Sentences' }).click()
  await exhibit.getByText('All Sentences').waitFor()
  await takePicture(page, 'tabs')
  await exhibit.getByRole('tab', { name: 'Words' }).click()
  expect(await exhibit.getByText('All Sentences').count()).toBe(1)
  await close()
})
