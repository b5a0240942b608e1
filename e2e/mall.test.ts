import { newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

test('the home of the mall shows what can be had, and for how much', async () => {
  const { page, errors, close } = await newTablet({ learner: 'Mango' })
  await page.getByTestId('coins').getByText('1234').click()
  await page.getByText('大鱼风筝').waitFor()
  await page.getByText('617').waitFor()
  expect(await page.getByTestId('balance').textContent()).toBe('1234')
  await takePicture(page, 'mall')
  await press(page, '返回')
  await page.getByTestId('coins').getByText('1234').waitFor()
  expect(errors).toEqual([])
  await close()
})
