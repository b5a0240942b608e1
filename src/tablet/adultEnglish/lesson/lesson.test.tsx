import { act, fireEvent, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import AdultEnglishLessonDetailPage from './AdultEnglishLessonDetailPage'

const lessons = [1, 2].map((id) => ({ id, published: true, nameEn: `Title ${id}` }))
/** What a lesson is about comes as one entry or as a list. */
const thinkingMap = { content: 'First things first.', attachments: [{ uri: 'map.svg' }] }

test('a lesson that does not come leaves the last one in its place, and can be chosen again', async () => {
  setLanguage('en')
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  answerWith({
    '/courses/3': { body: { id: 3, chapters: [{ id: 1, lessons }] } },
    '/courses/lessons/1': { body: lessons[0] },
    '/courses/lessons/2': [{ status: 500 }, { body: { ...lessons[1], materials: { thinkingMap } } }],
    '/s/progress/courses/3': { body: [] },
    '/s/progress/courses/3/lessons/1': { body: {} },
  })
  render(<AdultEnglishLessonDetailPage courseId={3} lessonId={1} />)
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve)))
  const getShown = () => [
    [...document.querySelectorAll('h1')].map(({ textContent }) => textContent).find((text) => text?.startsWith('Title')),
    document.querySelector('[aria-current]')?.getAttribute('aria-label'),
  ]
  const choose = () => {
    fireEvent.click(screen.getByLabelText('Lesson 2 Title 2'))
    return settle()
  }
  await settle()
  await choose()
  expect(getShown()).toEqual(['Title 1', 'Lesson 1 Title 1'])
  await choose()
  expect(getShown()).toEqual(['Title 2', 'Lesson 2 Title 2'])
  expect(screen.getByText('First things first.')).toBeTruthy()
})
