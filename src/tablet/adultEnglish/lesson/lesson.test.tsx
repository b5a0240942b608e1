import { act, fireEvent, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import AdultEnglishLessonDetailPage from './AdultEnglishLessonDetailPage'

const lessons = [1, 2].map((id) => ({ id, published: true, nameEn: `Title ${id}` }))

test('a lesson that does not come leaves the last one in its place, and can be chosen again', async () => {
  setLanguage('en')
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  answerWith({
    '/courses/3': { body: { id: 3, chapters: [{ id: 1, lessons }] } },
    '/courses/lessons/1': { body: lessons[0] },
    '/courses/lessons/2': [{ status: 500 }, { body: lessons[1] }],
    '/s/progress/courses/3': { body: [] },
    '/s/progress/courses/3/lessons/1': { body: {} },
  })
  render(<AdultEnglishLessonDetailPage courseId={3} lessonId={1} />)
  await screen.findByRole('heading', { name: 'Title 1' })
  const choose = () => act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Lesson 2 Title 2' })))
  await choose()
  expect(screen.getByRole('heading', { name: 'Title 1' })).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Lesson 1 Title 1' }).getAttribute('aria-current')).toBe('true')
  await choose()
  expect(await screen.findByRole('heading', { name: 'Title 2' })).toBeTruthy()
})
