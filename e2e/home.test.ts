import { newTablet, openApp, openExhibit, resetSchool, takePicture } from './app'
import { learner, openUserCenter, press } from './steps'

openApp()

test("a child's day: take coins, go to class, and choose another subject", async () => {
  await resetSchool('class-soon')
  const { page, close } = await newTablet({ learner: 'Momo' })
  /** The class is so near that it calls whoever opens the home. */
  const putOff = () => page.getByRole('alertdialog').getByRole('button', { name: '取消' }).click()
  await putOff()
  const coins = page.getByTestId('coins')
  await coins.getByText('1234').waitFor()
  await takePicture(page, 'child-home')

  await page.getByRole('button', { name: '领取' }).first().click()
  await coins.getByText('1274').waitFor()
  expect(await page.getByText('完成单元测试').count()).toBe(0)
  await page.reload()
  await coins.getByText('1274').waitFor()

  await putOff()
  await page.getByRole('button', { name: '进教室' }).first().click()
  await page.getByTestId('classroom').waitFor()
  expect(await page.getByTestId('setting-lessonId').textContent()).toBe('1407')
  await press(page, '下课')

  await press(page, '英语')
  await page.getByRole('menuitem', { name: '数学' }).click()
  const mathCourse = page.getByRole('button', { name: '二年级上' })
  await mathCourse.waitFor()
  await page.reload()
  await mathCourse.waitFor()
  await learner(page).getByText('莫莫').waitFor()
  await takePicture(page, 'child-home-math')
  await close()
})

test("an adult's classes: the one of tomorrow can be cancelled, one that is nearer cannot", async () => {
  await resetSchool('class-soon')
  const { page, close } = await newTablet({ learner: 'Elena' })
  await page.getByText('Whose Turn to Cook?').first().waitFor()
  const classes = await openExhibit(page, 'AdultAppointmentCard')
  const cancel = classes.getByRole('button', { name: 'Cancel' })
  await cancel.first().waitFor()
  await takePicture(page, 'adult-classes')
  const count = await cancel.count()

  const cancelClass = (name: string) => classes.getByText(name).locator('xpath=following::*[.="Cancel"][1]').click()
  const question = page.getByRole('alertdialog')
  // In 23 hours.
  await cancelClass('Where I Come From')
  await question.getByText('within 24 hours').waitFor()
  await question.getByRole('button').click()
  // In 25 hours.
  await cancelClass('Pencil Me In')
  await question.getByRole('button', { name: 'Confirm' }).click()
  await page.getByText('Success').waitFor()
  await page.reload()
  await cancel.first().waitFor()
  expect(await cancel.count()).toBe(count - 1)
  await close()
})

test('what moves on the home rests below another screen, and goes on afterwards', async () => {
  await resetSchool('family')
  const { page, close } = await newTablet({ learner: 'Momo' })
  const waitUntil = (state: AnimationPlayState) =>
    page.waitForFunction((wanted) => {
      const loops = document.getAnimations()
      return loops.length > 0 && loops.every(({ playState }) => playState === wanted)
    }, state)
  await openUserCenter(page)
  await waitUntil('paused')
  await press(page, '返回')
  await waitUntil('running')
  await close()
})
