/*
 * Checks that a course list and a lesson page, mounted together, both replace their old progress
 * after the learner comes back. The fake server gives an earlier and a later state for the same
 * paths, and the test waits for the first on screen before it triggers the return. It runs once
 * for each way of coming back.
 */
import { act, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { LessonStatus } from '@/core/constants/lessons'
import { TestStatus } from '@/core/constants/tests'
import { deviceBus } from '@/core/events'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { CourseUnits } from '../courses/CourseUnits'
import SpeechLessonDetailPage from './SpeechLessonDetailPage'

const course = { id: 33, seriesId: 33, level: 1, name: '口才课', nameEn: '' }
const lesson = { id: 9, name: '1', published: true }

// The assertions look for Chinese labels, so the language is set before any of the cases renders.
beforeAll(() => setLanguage('cn'))

test.each([
  ['back from class', () => deviceBus.emit('EVENT_EXIT_CLASSROOM')],
  ['the next morning', tokenModel.beginVisit],
])('%s, a course and its lesson show what has become of them, also when one of the answers gets lost', async (_, arrive) => {
  // Both helpers build an answer for lesson 9, the id that the course and the page share.
  const progress = (status: LessonStatus) => ({ body: [{ lessonId: 9, status }] })
  const review = (status: TestStatus) => ({ body: [{ lessonId: 9, status }] })
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  // A list holds successive answers: booked then done, waiting for review then reviewed. The
  // second appointment history is lost, yet the new progress still has to appear.
  answerWith({
    '/courses/33': { body: { ...course, chapters: [{ id: 1, lessons: [lesson] }] } },
    '/s/progress/courses/33': [progress(LessonStatus.Booked), progress(LessonStatus.Done)],
    '/s/progress/courses/33/courseTests/summary': { body: {} },
    '/courses/lessons/9': { body: lesson },
    '/courses/lessons/9/homework': { body: [] },
    '/s/progress/courses/33/lessons/9': { body: {} },
    '/s/progress/courses/33/lessons/9/tests/last': [review(TestStatus.WaitReview), review(TestStatus.Review)],
    '/s/appointments/history': [{ body: { result: [] } }, { isLost: true }],
  })
  const { unmount } = render(
    <>
      <CourseUnits course={course as unknown as Parameters<typeof CourseUnits>[0]['course']} />
      <SpeechLessonDetailPage courseId={33} lessonId={9} />
    </>,
  )
  // Without waiting for the first state, the later checks would not prove that anything changed.
  await screen.findByText('已预约')
  await screen.findByRole('button', { name: '等待点评' })
  act(arrive)
  await screen.findByRole('button', { name: '查看点评' })
  expect(await screen.findByText('已完成')).toBeTruthy()
  // queryByText returns null where findByText would fail, so it can show that the old label is
  // gone.
  expect(screen.queryByText('已预约')).toBeNull()
  unmount()
})
