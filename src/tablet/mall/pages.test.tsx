/*
 * Renders the address form and the sheet of variants and works them as a learner would, by typing
 * and clicking. The fields and buttons are found by their Chinese texts, so the language has to be
 * set before the first test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { setLanguage } from '@/i18n'
import { navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { Toast } from '../components/toast'
import type { Navigation } from '../routes'
import { addressListModel } from './address/addressModels'
import NewAddressPage from './address/NewAddressPage'
import { SkuActionSheet } from './gift/SkuActionSheet'

const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {})
beforeAll(() => setLanguage('cn'))

const getField = (placeholder: string) => screen.getByPlaceholderText<HTMLInputElement>(placeholder)
const type = (placeholder: string, value: string) => fireEvent.change(getField(placeholder), { target: { value } })

test('an address that is known only after its form has opened fills in what nobody has typed, and stays one', async () => {
  const path = '/s/zmall/my/addresses'
  const region = { province: '浙江省', city: '杭州市', district: '西湖区' }
  const known = { id: 7, name: '林妈妈', mobile: '13800000001', ...region, address: '梧桐路 8 号', isDefault: 1, remark: '门卫' }
  const school = answerWith({ [path]: { body: [known] }, [`${path}/7`]: { body: {} } })
  render(<NewAddressPage addressId={7} />)
  // Typing comes before the list is loaded, so the name is the learner's own by the time the
  // stored address arrives. The phone number, still untouched, is then filled in.
  type('请输入收货人姓名', '外婆')
  await act(() => addressListModel.getAddressList(false))
  expect(getField('请输入收货人手机号码').value).toBe('13800000001')
  await act(async () => fireEvent.click(screen.getByText('保存')))
  // The save is the second request, after the list. It goes to the path of address 7 and carries
  // all its other fields unchanged, including the remark.
  const { id, ...saved } = known
  expect(school.asked[1]).toMatchObject({ path: `${path}/${id}`, body: { ...saved, name: '外婆' } })
})

test('a phone number that is whole loses no digit to another one', () => {
  render(<NewAddressPage />)
  const mobile = '请输入收货人手机号码'
  // Each text is typed over the outcome of the row before. In the second row a 9 slips into a
  // whole number; cutting to eleven digits would give 13800090000 and lose the final 1, so the old
  // number stays. A different number replaces it, and a shorter one is accepted, so deleting still
  // works.
  const changes = [
    ['+86 138-0000 0001', '13800000001'],
    ['138000900001', '13800000001'],
    ['138000000019', '13800000001'],
    ['139 0000 0002 转 8', '13900000002'],
    ['1390000000', '1390000000'],
  ] as const
  for (const [text, taken] of changes) {
    type(mobile, text)
    expect(getField(mobile).value).toBe(taken)
  }
})

test('a variant that costs more than there is goes no further', () => {
  const toSku = (id: number, coin: number) => ({ id, giftId: 1, coin, attributes: [{ attributeId: 1, optionId: id, skuId: id }] })
  const options = ['21 寸', '23 寸'].map((option, index) => ({ id: index + 1, attributeId: 1, option }))
  // The gift's own price of 650 is within the 700 coins, so only a check of the chosen variant's
  // price can stop the one for 720.
  const gift = { name: '', coin: 650, attributes: [{ id: 1, name: '尺寸', options }], skuList: [toSku(1, 650), toSku(2, 720)] }
  render(
    <SkuActionSheet
      giftDetailInfo={gift}
      userCoinLeft={700}
      navigation={navigation as unknown as Navigation}
      onClose={() => {}}
    />,
  )
  const choose = (option: string) => {
    fireEvent.click(screen.getByText(option))
    fireEvent.click(screen.getByText('确定'))
  }
  choose('23 寸')
  expect(toast.mock.calls).toEqual([['余额不足']])
  // Has to be checked before the affordable variant is chosen, since that one does navigate.
  expect(navigation.navigate).not.toHaveBeenCalled()
  choose('21 寸')
  expect(navigation.navigate).toHaveBeenCalledWith('OrderDetailPage', expect.objectContaining({ amount: 1 }))
})
