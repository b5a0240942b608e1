import { CourseSeriesId } from '@/core/constants/courses'
import { STORAGE_CONFIRM_ENTER_CLASSROOM, storage } from '@/core/storage'
import { answerWith } from '@/testing/school'
import { canEnterClassroom } from '../classroom'
import type { Navigation } from '../routes'
import { enterCamp } from './enterCamp'

jest.mock('../classroom', () => ({ canEnterClassroom: jest.fn() }))

const path = '/s/receptions/v2/appointments'
const booked = { id: 7, course: { id: 302, seriesId: CourseSeriesId.Reading } }
const now = Date.now() / 1000
const lesson = { id: 5, name: '', logoUri: '', courseId: 302 }

test('a class whose booking was never answered is looked for, not booked again', async () => {
  await storage.save({ key: STORAGE_CONFIRM_ENTER_CLASSROOM, data: 1, expires: null })
  const { count } = answerWith({
    [path]: { isLost: true },
    '/s/graphql': { body: { data: { incomingAppointments: [booked] } } },
  })
  enterCamp({ campType: 'reading', item: { beginAt: now, endAt: now + 1800, lesson } }, {} as Navigation)
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(canEnterClassroom).toHaveBeenCalledWith(booked)
  expect(count(path)).toBe(1)
})
