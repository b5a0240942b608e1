import { fireEvent, render, screen } from '@testing-library/react'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import AdultEnglishCommentPage from './AdultEnglishCommentPage'

const path = '/s/appointments/5/feedback'
const form = 'Type something here…'
const open = (hoursAgo: number) => {
  const beginAt = Date.now() / 1000 - hoursAgo * 3600
  render(<AdultEnglishCommentPage appointment={{ id: 5, beginAt }} />)
}
beforeAll(() => setLanguage('en'))

test.each([
  ['two days ago', 48, { status: 404, body: {} }, form],
  ['two days ago, and the school says it otherwise', 48, { status: 400, body: {} }, form],
  ['three days and an hour ago', 73, { status: 404, body: {} }, 'Evaluation is only available within 3 days after class.'],
  ['long ago, but rated', 999, { body: { teacherRating: 4, review: 'Fun!' } }, 'Fun!'],
])('a class %s', async (_, hoursAgo, reply, text) => {
  answerWith({ [path]: reply })
  open(hoursAgo)
  expect(await (text === form ? screen.findByPlaceholderText(text) : screen.findByText(text))).toBeTruthy()
})

test('without a line nobody is asked for what they may have said already', async () => {
  answerWith({ [path]: [{ isLost: true }, { body: { teacherRating: 5, review: 'Great' } }] })
  open(1)
  fireEvent.click(await screen.findByRole('button', { name: /network|try|load/i }))
  expect(await screen.findByText('Great')).toBeTruthy()
})
