import { NavigationContext } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react'
import type { ContextType } from 'react'
import { CourseSeriesId } from '@/core/constants/courses'
import { deviceBus } from '@/core/events'
import { userModel } from '@/core/models/userModel'
import { answerWith } from '@/testing/school'
import UpgradeTestResultPage from './UpgradeTestResultPage'

const navigation = { addListener: () => () => {} } as unknown as ContextType<typeof NavigationContext>
const courses = [3, 4].map((level) => ({ id: level, seriesId: CourseSeriesId.Base, level, published: true }))
const announced = { nextCourseId: 4, nextLevel: 4, isUpgrade: true }

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

test.each([
  ['passed just now', 85, { justFinished: true, lastUserLevel: 3 }, [announced]],
  ['passed some time ago', 85, {}, []],
  ['failed just now', 40, { justFinished: true, lastUserLevel: 3 }, []],
])('leaving the result of a test that was %s', async (_, overall, options, notices) => {
  answerWith({
    '/courses': { body: courses },
    '/s/user': { body: { level: overall > 60 ? 4 : 3 } },
    '/s/progress/courses/3/courseTests/summary': { body: { courseId: 3, summary: { overall } } },
  })
  await userModel.getUserInfo()
  const hear = jest.fn()
  const stopHearing = deviceBus.on('EVENT_COURSE_UPGRADE', hear)
  const page = await act(async () =>
    render(
      <NavigationContext.Provider value={navigation}>
        <UpgradeTestResultPage courseId={3} {...options} />
      </NavigationContext.Provider>,
    ),
  )
  await screen.findByText(/^Level 3/)
  expect(hear).not.toHaveBeenCalled()
  page.unmount()
  expect(hear.mock.calls.flat()).toEqual(notices)
  stopHearing()
})
