import { act, renderHook } from '@testing-library/react'
import { learnerLeft } from '@/core/account/tokenModel'
import { productSummaryModel } from '@/core/models/productSummaryModel'
import { answerWith } from '@/testing/school'
import { useBookingChanges } from './useBookingChanges'

test('a class that is over is a change, a logout is none', async () => {
  answerWith({ '/s/my/products/summary': [16, 17].map((used) => ({ body: { used } })) })
  const { result } = renderHook(useBookingChanges)
  const ask = () => act(async () => void (await productSummaryModel.getTotalProductSummary()))
  await ask()
  expect(result.current).toBe(0)
  await ask()
  act(() => learnerLeft.emit())
  expect(result.current).toBe(1)
})
