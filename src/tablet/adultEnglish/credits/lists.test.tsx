import { act, render, screen } from '@testing-library/react'
import { USER_PRODUCT_STATUS_LOCK } from '@/core/constants/credits'
import { eventEmitter } from '@/core/events'
import { answerWith } from '@/testing/school'
import { ConsumptionHistoryTab } from './ConsumptionHistoryTab'
import { ProductDetailsTab } from './ProductDetailsTab'

const lost = { isLost: true }
const name = 'Pencil Me In'
const spent = { body: { data: { consumptions: { total: 1, result: [{ appointmentId: 1, lesson: { name }, lessonCount: 1 }] } } } }
const bought = { body: { result: [{ id: 1, name, status: USER_PRODUCT_STATUS_LOCK }] } }

test.each([
  ['spent', ConsumptionHistoryTab, { '/s/graphql': [spent, lost] }],
  ['bought', ProductDetailsTab, { '/s/my/products/main': [bought, lost] }],
])('what was %s stays in view when the news of a class gets lost, and can be asked for again', async (_, Tab, replies) => {
  const { asked } = answerWith(replies)
  render(<Tab />)
  await screen.findByText(name)
  const before = asked.length
  await act(async () => eventEmitter.emit('EVENT_UPDATE_APPOINTMENT_STATUS'))
  expect(asked.length).toBeGreaterThan(before)
  await screen.findByText('netError2')
  expect(screen.queryByText(name)).not.toBeNull()
})
