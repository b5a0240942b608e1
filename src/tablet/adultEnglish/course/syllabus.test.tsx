import { act, fireEvent, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { courseModel } from '@/core/models/courseModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { setLanguage } from '@/i18n'
import { navigation } from '@/testing/navigation'
import { answerWith } from '@/testing/school'
import { SyllabusSection } from './SyllabusSection'

const [four, one] = [2, 20]
const lessons = [{ id: 1 }, { id: 2, published: false }, { id: 3, trial: true }].map((lesson) => ({
  ...{ published: true, nameEn: `Title ${lesson.id}` },
  ...lesson,
}))
const past = (lessonId: number, roomId: number, room: number) => ({
  ...{ id: roomId, roomId, beginAt: 0, lesson: { id: lessonId }, roomTypeV2: { id: room } },
  ...{ course: { id: 3, seriesId: 1 }, isAbsent: true },
})

beforeEach(async () => {
  setLanguage('en')
  navigation.navigate.mockClear()
  const classes = [past(1, 11, one), past(1, 12, four), past(1, 13, four), past(3, 14, four)]
  answerWith({
    '/courses/3': { body: { id: 3, chapters: [{ id: 1, lessons }] } },
    '/s/progress/courses/3': {
      body: [
        { lessonId: 1, status: 'done' },
        { lessonId: 3, status: 'skipped' },
      ],
    },
    '/s/graphql': { body: { data: { appointmentHistory: { result: classes } } } },
  })
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  await courseModel.getCourse(3)
  await userCourseModel.course(3)
  await appointmentHistoryModel.getAppointmentHistory()
})

const open = async (roomType?: number) => {
  const page = render(<SyllabusSection courseId={3} roomType={roomType} />)
  await act(async () => {})
  return page
}
const isGrey = (name: string) => getComputedStyle(screen.getByText(name)).color === 'rgb(153, 158, 168)'

test('only the lesson that was taken in such a class has its comment and report; both stay grey once used', async () => {
  const page = await open(four)
  expect(screen.getAllByText(/^Lesson/).map(({ textContent }) => textContent)).toEqual(['Lesson 1', 'Lesson 2'])
  expect([isGrey('Comment'), isGrey('Report')]).toEqual([false, false])
  await act(async () => void fireEvent.click(screen.getByText('Comment')))
  await act(async () => {})
  expect(navigation.navigate).toHaveBeenLastCalledWith('AdultEnglishCommentPage', {
    appointment: expect.objectContaining({ roomId: 12 }),
  })
  expect([isGrey('Comment'), isGrey('Report')]).toEqual([true, false])
  page.unmount()
  await open(four)
  expect([isGrey('Comment'), isGrey('Report')]).toEqual([true, false])
})

test('a visitor opens what is free to try, and else the login', async () => {
  act(() => tokenModel.clear())
  await open()
  expect(screen.queryByText('Report')).toBeNull()
  fireEvent.click(screen.getByRole('button', { name: 'Lesson 2 Title 3' }))
  fireEvent.click(screen.getByRole('button', { name: 'Lesson 1 Title 1' }))
  expect(navigation.navigate.mock.calls).toEqual([['AdultEnglishLessonDetailPage', { lessonId: 3, courseId: 3 }], ['LoginPage']])
})
