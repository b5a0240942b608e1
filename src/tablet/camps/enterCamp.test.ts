import { tokenModel } from '@/core/account/tokenModel'
import { CourseSeriesId } from '@/core/constants/courses'
import { appointmentModel } from '@/core/models/appointmentModel'
import { STORAGE_CONFIRM_ENTER_CLASSROOM, storage } from '@/core/storage'
import { answerWith } from '@/testing/school'
import { canEnterClassroom } from '../classroom'
import { Alert } from '../components/alert'
import type { Navigation } from '../routes'
import { enterCamp } from './enterCamp'

jest.mock('../classroom', () => ({ canEnterClassroom: jest.fn() }))
const tell = jest.spyOn(Alert, 'show').mockReturnValue({ isDestroy: false, sibling: { destroy: () => {} } })
beforeEach(async () => {
  jest.clearAllMocks()
  tokenModel.setToken({ access_token: 'a', refresh_token: 'r', expires_in: Date.now() })
  await storage.save({ key: STORAGE_CONFIRM_ENTER_CLASSROOM, data: 1, expires: null })
})

const path = '/s/receptions/v2/appointments'
const booked = { id: 7, course: { id: 302, seriesId: CourseSeriesId.Reading } }
const classes = { '/s/graphql': { body: { data: { incomingAppointments: [booked] } } } }
const now = Date.now() / 1000
const lesson = { id: 5, name: '', logoUri: '', courseId: 302 }
const enter = async (beginAt = now) => {
  enterCamp({ campType: 'reading', item: { beginAt, endAt: beginAt + 1800, lesson } }, {} as Navigation)
  await new Promise((resolve) => setTimeout(resolve, 50))
}

test('a class whose booking was never answered is looked for, not booked again', async () => {
  const { count } = answerWith({ [path]: { isLost: true }, ...classes })
  await enter()
  expect(canEnterClassroom).toHaveBeenCalledWith(expect.objectContaining({ id: booked.id }))
  expect(count(path)).toBe(1)
})

test('a class that was there before is not taken for the one that the school refuses', async () => {
  answerWith({ [path]: { status: 400, body: { code: 'room.full', message: '教室满了' } }, ...classes })
  await appointmentModel.getAppointment()
  await enter()
  expect(canEnterClassroom).not.toHaveBeenCalled()
  expect(tell).toHaveBeenCalledTimes(1)
})

test("yesterday's class is not booked, and today's are asked for", async () => {
  const { asked } = answerWith({})
  await enter(now - 86_400)
  expect(asked.map(({ path }) => path)).toEqual(['/s/receptions/v2/plans'])
})
