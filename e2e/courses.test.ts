import { failSchool, newTablet, openApp, openExhibit, resetSchool, takePicture } from './app'

openApp()
beforeEach(() => resetSchool('family'))

test('a course lists what is published, and leads to its lessons and their replays', async () => {
  const { page, close } = await newTablet()
  await failSchool({ path: '/s/progress/courses/4', times: 1, status: 500, body: {} })
  const book = await openExhibit(page, 'CourseList')
  await book.getByRole('button', { name: 'Refresh' }).click()

  const lessons = book.getByRole('button', { name: /^(?!\d|Playback)/ })
  await lessons.nth(9).waitFor()
  expect(await lessons.count()).toBe(10)
  const getAmount = (text: string) => book.getByText(text, { exact: true }).count()
  expect(await Promise.all(['Finished', 'Please Relearn', 'Booked', 'Trial'].map(getAmount))).toEqual([4, 1, 1, 1])
  // The lesson that was held at the school's own place has no replay.
  expect(await book.getByRole('button', { name: 'Playback' }).count()).toBe(3)
  await takePicture(page, 'course')

  await book.getByRole('button', { name: '2', exact: true }).click()
  await book.getByRole('button', { name: 'Eight Planets' }).focus()
  await page.keyboard.press('Enter')
  await page.getByText(/LessonDetailPage .*"lessonId":1412.*"unitIndex":2.*"testLimit":true/).waitFor()

  await book.getByRole('button', { name: '1', exact: true }).click()
  await book.getByRole('button', { name: 'Playback' }).first().click()
  await page.getByRole('button', { name: 'Got it!' }).click()
  await page.getByTestId('setting-roomType').getByText('playback').waitFor()
  await close()
})
