import type { Page } from 'playwright-core'
import { listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const numbers = [...'零一二三四五六七八九十']
/** What a parent does. */
const answerQuestion = async (page: Page) => {
  const question = page.getByRole('dialog', { name: '家长验证' })
  const [, a = '', b = ''] = (await question.textContent())?.match(/(.) x (.) =/) ?? []
  await question.getByRole('button', { name: String(numbers.indexOf(a) * numbers.indexOf(b)), exact: true }).click()
}
const countExchanges = async () => (await listRequests()).filter(({ path }) => path === '/s/zcoins/exchange').length

test('coins become a kite: once, and with a parent who agrees', async () => {
  const { page, errors, close } = await newTablet({ learner: 'Mango' })
  await page.getByTestId('coins').getByText('1234').click()
  await page.getByText('617').waitFor()
  await takePicture(page, 'mall-1')
  await press(page, /大鱼风筝/)
  await press(page, '兑换')
  await page.getByTestId('amount').waitFor()
  await takePicture(page, 'mall-3')
  expect(await page.getByRole('button', { name: '+' }).isDisabled()).toBe(true)
  await press(page, '确定')
  await page.getByText('林妈妈').waitFor()
  await takePicture(page, 'mall-4')
  await page.getByRole('button', { name: '确认兑换' }).dblclick()
  await takePicture(page, 'mall-5')
  await answerQuestion(page)
  await page.getByText('兑换成功').waitFor()
  await takePicture(page, 'mall-6')
  await press(page, '返回商城')
  await page.getByTestId('balance').getByText('617').waitFor()
  expect(await countExchanges()).toBe(1)

  await press(page, '明细')
  await page.getByText('-617').waitFor()
  await takePicture(page, 'mall-7')
  await press(page, '返回')
  await press(page, '订单')
  // Behind a page of orders that are none of the family's business.
  await page.getByText('大鱼风筝 x 1').waitFor()
  await takePicture(page, 'mall-8')
  expect(errors).toEqual([])
  await close()
})
