import type { Page } from 'playwright-core'
import { failSchool, listRequests, newTablet, openApp, resetSchool, takePicture } from './app'
import { fill, press } from './steps'

openApp()
beforeEach(() => resetSchool('family'))

const numbers = [...'零一二三四五六七八九十']
/** What a parent does. */
const answerQuestion = async (page: Page) => {
  const question = page.getByRole('dialog', { name: '家长验证' })
  const [, a = '', b = ''] = (await question.textContent())?.match(/(.) x (.) =/) ?? []
  await question.getByRole('button', { name: String(numbers.indexOf(a) * numbers.indexOf(b)), exact: true }).click()
  // Until it has gone, the back key is its own.
  await question.waitFor({ state: 'detached' })
}
const countExchanges = async () => (await listRequests()).filter(({ path }) => path === '/s/zcoins/exchange').length

test('coins become a kite: once, and with a parent who agrees', async () => {
  const { page, close } = await newTablet({ learner: 'Mango' })
  await page.getByTestId('coins').getByText('1234').click()
  await page.getByText('617').waitFor()
  // The one in the middle is drawn larger.
  const getWidth = async (name: RegExp) => Math.round((await page.getByRole('button', { name }).boundingBox())?.width ?? 0)
  expect([await getWidth(/大鱼风筝/), await getWidth(/小熊猫书包/)]).toEqual([524, 460])
  await takePicture(page, 'mall-1')
  await press(page, /大鱼风筝/)
  // Sooner than the page would show without its pictures.
  await page.getByRole('button', { name: '兑换' }).click({ timeout: 4500 })
  await page.getByTestId('amount').waitFor()
  await takePicture(page, 'mall-3')
  expect(await page.getByRole('button', { name: '+' }).isDisabled()).toBe(true)
  await press(page, '确定')
  await page.getByText('林妈妈').waitFor()
  await takePicture(page, 'mall-4')
  // It lies where the last button lay, and is meant only when that tap is over.
  await page.waitForTimeout(400)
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
  await close()
})

test.each([
  ['goes back', (page: Page) => press(page, '返回')],
  ['closes the app', (page: Page) => page.reload()],
])('whoever hears nothing of an exchange, %s and comes again does not pay twice', async (_, leave) => {
  const { page, close } = await newTablet({ learner: 'Mango', path: '/open/GiftDetailPage?id=506' })
  const confirm = async () => {
    await press(page, '兑换')
    await press(page, '确定')
    await press(page, '确认兑换')
    await answerQuestion(page)
  }
  await page.getByRole('button', { name: '兑换' }).waitFor()
  // The line is down for a while: nobody can look either.
  await failSchool({ path: '/s/zcoins/exchange', drop: true }, { path: '/s/zmallExpress/my/express', drop: true })
  await confirm()
  await page.getByText('网络异常').waitFor()
  await leave(page)
  await confirm()
  await page.getByText('兑换成功').waitFor()
  expect(await countExchanges()).toBe(1)
  await close()
})

test('an address beyond the couriers is refused before a parent is asked; a new one needs a number that can be called', async () => {
  const { page, close } = await newTablet({ learner: 'Mango', path: '/open/GiftDetailPage?id=503' })
  await press(page, '兑换')
  await press(page, '确定')
  await page.getByText('请选择琴弦').waitFor()
  await page.getByRole('radio', { name: '透明弦' }).click()
  await takePicture(page, 'sheet')
  expect(await page.getByRole('radio', { name: '23 寸' }).isDisabled()).toBe(true)
  await page.getByRole('radio', { name: '21 寸' }).click()
  await press(page, '确定')
  await press(page, /^林妈妈/)
  await takePicture(page, 'addresses')
  await press(page, /^小姨/)
  await press(page, '确认兑换')
  await page.getByText('暂不支持中国大陆以外地区的快递寄送服务噢').waitFor()
  expect(await page.getByRole('dialog', { name: '家长验证' }).count()).toBe(0)
  await press(page, '我知道了')

  await press(page, /^小姨/)
  await press(page, '添加新地址')
  await fill(page, '请输入收货人姓名', '爷爷')
  await fill(page, '请输入收货人手机号码', '20000000104')
  await press(page, '请选择收货人所在地区')
  await takePicture(page, 'region-1')
  await press(page, '浙江省')
  await takePicture(page, 'region-2')
  await press(page, '返回')
  await press(page, '四川省')
  await press(page, '成都市')
  await takePicture(page, 'region-3')
  await press(page, '锦江区')
  await fill(page, '如道路、门牌号、小区、楼栋号、单元室等', '桂花小院 8 号')
  await press(page, '保存')
  await page.getByText('手机号格式不正确').waitFor()
  await takePicture(page, 'new-address')
  await fill(page, '请输入收货人手机号码', '+86 100-0000 0104')
  await failSchool({ method: 'POST', path: '/s/zmall/my/addresses', drop: true })
  await page.getByRole('button', { name: '保存' }).dblclick()
  await page.getByText('爷爷').waitFor()
  expect(await page.getByText('爷爷').count()).toBe(1)
  await close()
})

test('an order that lacks details gets them', async () => {
  const { page, close } = await newTablet({ learner: 'Mango', path: '/open/ExpressInfoPage' })
  await press(page, /尤克里里/)
  await takePicture(page, 'fill-1')
  await press(page, '确认提交')
  await page.getByText('请选择级别').waitFor()
  await press(page, /尤克里里/)
  await page.getByRole('radio', { name: '夜光弦' }).click()
  await press(page, '确定')
  await page.getByText('请选择尺寸').waitFor()
  await page.getByRole('radio', { name: '23 寸' }).click()
  await takePicture(page, 'fill-2')
  await press(page, '确定')
  await page.getByText('夜光弦-23 寸').waitFor()
  await failSchool({ path: '/s/zmallExpress/fill/39995', status: 500 })
  await press(page, '确认提交')
  await answerQuestion(page)
  await page.getByText('网络异常').waitFor()
  await press(page, '确认提交')
  await answerQuestion(page)
  await page.getByText('返回商城').waitFor()
  await takePicture(page, 'fill-3')
  await page.keyboard.press('Escape')
  await page.getByTestId('coins').waitFor()

  // A lamp is a lamp: there is nothing to choose.
  await page.goto(new URL('/open/ExpressInfoPage', page.url()).href)
  await page.getByText('夜光弦 - 23 寸').waitFor()
  await press(page, /月亮小夜灯/)
  await failSchool({ path: '/s/zmallExpress/fill/39992', drop: true })
  await press(page, '确认提交')
  await answerQuestion(page)
  await page.getByText('返回商城').waitFor()
  await close()
})
