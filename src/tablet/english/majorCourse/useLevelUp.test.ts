import { act, renderHook } from '@testing-library/react'
import { deviceBus } from '@/core/events'
import { useLevelUp } from './useLevelUp'

let mockIsFocused = false
let mockFocus = () => {}
const mockNavigation = {
  isFocused: () => mockIsFocused,
  addListener: (_: string, listener: () => void) => {
    mockFocus = listener
    return () => {}
  },
}
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }))

test('the next level shows once, when the page is back and only where there is one', async () => {
  jest.useFakeTimers()
  const showCourse = jest.fn()
  renderHook(() => useLevelUp(showCourse))
  const tell = (nextCourseId: number, isUpgrade: boolean) =>
    deviceBus.emit('EVENT_COURSE_UPGRADE', { nextCourseId, nextLevel: nextCourseId, isUpgrade })
  const wait = () => act(async () => jest.advanceTimersByTime(1000))
  const comeBack = () => {
    mockIsFocused = true
    mockFocus()
    return wait()
  }
  tell(5, true)
  await wait()
  expect(showCourse).not.toHaveBeenCalled()
  await comeBack()
  await comeBack()
  tell(6, false)
  await wait()
  expect(showCourse.mock.calls).toEqual([[5]])
})
