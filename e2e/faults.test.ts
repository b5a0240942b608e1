import { failSchool, newTablet, openApp, resetSchool, takePicture } from './app'
import { learner, press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

test('a screen that cannot be drawn offers to try again, and the rest of the app lives on', async () => {
  await failSchool({ path: '/s/progress/courses/4', body: { broken: true }, times: 9 })
  const { page, close } = await newTablet({ learner: 'Momo' })
  await press(page, /^基础课/)
  await press(page, '刷新重试')
  await page.getByRole('button', { name: '刷新重试' }).waitFor()
  await takePicture(page, 'screen-with-a-fault')
  await failSchool()
  await press(page, '返回')
  await learner(page).getByText('莫莫').waitFor()
  await close()
})
