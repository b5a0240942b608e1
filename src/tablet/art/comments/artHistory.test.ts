import { range } from 'es-toolkit'
import { answerWith } from '@/testing/school'
import { getButton, loadAttendedClasses } from './artHistory'

test('pages of missed classes are passed over until a row is full or the classes end', async () => {
  const page = (attended: number, total: number) => ({
    body: { data: { appointmentHistory: { total, result: range(20).map((id) => ({ id, isAbsent: id >= attended })) } } },
  })
  const path = '/s/graphql'
  answerWith({ [path]: [page(0, 100), page(2, 100), page(1, 100), page(20, 100)] })
  expect(await loadAttendedClasses(1)).toMatchObject({ page: 3, isLast: false, items: { length: 3 } })
  answerWith({ [path]: [page(1, 40), page(0, 40)] })
  expect(await loadAttendedClasses(1)).toMatchObject({ page: 2, isLast: true, items: { length: 1 } })
})

test('what can be done with a work follows from its state', () => {
  expect([undefined, null, 0, 1, 2, 3, 4, 5].map(getButton)).toEqual([
    ...['submit', 'submit', 'submit', 'submit', 'wait', 'wait', 'watch', 'resubmit'],
  ])
})
