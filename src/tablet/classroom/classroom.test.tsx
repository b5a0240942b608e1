import { act, render } from '@testing-library/react'
import { CocosProd } from '@/core/constants/classroom'
import { getEachAppointmentCardSize, isAttendAppointment, isValidAppointment } from '@/core/utils'
import { pressBackKey } from '@/platform/backKey/order'
import { OverlayHost } from '../components/overlay'
import { Classroom } from './Classroom'
import { getEngineSettings } from './ClassroomView'

test('the engine hears 25 settings in its order, and of a missing one what it expects', () => {
  const settings = getEngineSettings({ roomId: 5, cocosProd: CocosProd.math, token: 't' }, '1')
  expect(settings.map(([key]) => key).join(' ')).toBe(
    'token userId courseId lessonId chapterId seriesId roomId roomType mode env language eyeShield appVersion appSubVersion ' +
      'cocosProd businessEntityId publishMode devMode appointmentId isCNTeacher cocosScene exerciseType videoIndex location projectId',
  )
  expect(Object.fromEntries(settings)).toMatchObject({
    roomId: '5',
    lessonId: 'undefined',
    seriesId: '0',
    roomType: null,
    cocosProd: 'primaryMath',
    publishMode: 'release',
    appVersion: '4.1.0-青禾学伴',
    location: '',
  })
})

test('there is one classroom at a time, and the back key does not lead out of it', async () => {
  const { queryAllByTestId } = render(<OverlayHost />)
  await act(async () => {
    Classroom.open({ roomId: 1 })
    Classroom.open({ roomId: 2 })
  })
  expect(queryAllByTestId('setting-roomId').map((setting) => setting.textContent)).toEqual(['1'])
  expect(pressBackKey()).toBe(true)
  await act(async () => Classroom.hide())
  expect(queryAllByTestId('classroom')).toEqual([])
})

test.each([
  // seconds until the class begins, how far the device is ahead, may enter, still valid
  [601, 0, false, true],
  [600, 0, true, true],
  [480, 120, true, true],
  [481, 120, false, true],
  [-3600, 0, true, true],
  [-3601, 0, true, false],
])('a class in %i s, with the device %i s ahead', (seconds, timestampDiff, mayEnter, isValid) => {
  jest.useFakeTimers()
  const appointment = { beginAt: Math.floor(Date.now() / 1000) + seconds }
  expect(isAttendAppointment(appointment, timestampDiff)).toBe(mayEnter)
  expect(isValidAppointment(appointment, timestampDiff)).toBe(isValid)
  jest.useRealTimers()
})

test('the more kinds of cards, the smaller they are', () => {
  const sizes = (hasNormalAppointments: boolean, hasReadingAppointments: boolean, hasSpellingsAppointments: boolean) =>
    Object.values(getEachAppointmentCardSize({ hasNormalAppointments, hasReadingAppointments, hasSpellingsAppointments }))
  expect([sizes(true, false, false), sizes(false, true, true), sizes(true, true, true), sizes(false, false, false)]).toEqual([
    ['large', '', ''],
    ['', 'medium', 'medium'],
    ['medium', 'small', 'small'],
    [],
  ])
})
