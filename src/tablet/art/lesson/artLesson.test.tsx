import { act, fireEvent, render, screen } from '@testing-library/react'
import { tokenModel } from '@/core/account/tokenModel'
import { LessonStatus, WORKS_STATUS } from '@/core/constants/lessons'
import { deviceBus } from '@/core/events'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { pickPhoto } from '../../pickPhoto'
import ArtLessonDetailPage from './ArtLessonDetailPage'
import { BUTTON_TYPE } from './SideTabs'

jest.mock('../../pickPhoto', () => ({ pickPhoto: jest.fn() }))

const { STUDENT_SUBMIT, RESUBMIT } = WORKS_STATUS
const inClass = { roomId: 7, isAbsent: false }
const toMend = { roomId: 7, status: RESUBMIT, reason: '拍摄不全' }
const inTurn = (...bodies: object[]) => bodies.map((body) => ({ body }))
const wait = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)))

const openLesson = async (rooms: object[], works: object[], defaultTabKey?: BUTTON_TYPE) => {
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  answerWith({
    '/courses/lessons/9': { body: { id: 9, name: '我的猫', chapter: { course: { id: 1 } } } },
    '/s/progress/courses/1/lessons/9': inTurn({ status: LessonStatus.Booked }, { status: LessonStatus.Done }),
    '/s/lessons/9/studentWorkReview/latest': inTurn(...rooms),
    '/s/progress/paintings/room/7': inTurn(...works),
  })
  render(<ArtLessonDetailPage lessonId={9} defaultTabKey={defaultTabKey} />)
  await wait()
}

beforeAll(() => setLanguage('cn'))

test('a page that was open during the class takes the work right after it', async () => {
  await openLesson([{}, inClass], [{}])
  act(() => deviceBus.emit('EVENT_EXIT_CLASSROOM'))
  await wait()
  fireEvent.click(screen.getByRole('tab', { name: '作品点评' }))
  expect(screen.getByText('作品上传')).toBeTruthy()
})

test.each([
  ['shows to whoever comes back', false, '提交的作品不完整'],
  ['waits for whoever has just taken another photo', true, '作品上传'],
])('what a teacher answers %s', async (_, hasPhoto, shown) => {
  await openLesson([inClass], [{ roomId: 7, status: STUDENT_SUBMIT }, toMend], BUTTON_TYPE.COMMENTS)
  fireEvent.click(screen.getByRole('button', { name: '作品上传' }))
  if (hasPhoto) act(() => jest.mocked(pickPhoto).mock.lastCall?.[0].onPicked('/cat.jpg'))
  act(tokenModel.beginVisit)
  await wait()
  expect(screen.getByText(new RegExp(shown))).toBeTruthy()
})
