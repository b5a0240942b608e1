/*
 * Checks that a notice waits for the page to be in focus, is used up by one celebration, and does
 * nothing when it is no upgrade.
 */
import { act, renderHook } from '@testing-library/react'
import { deviceBus } from '@/core/events'
import { comeBack, navigation } from '@/testing/navigation'
import { useLevelUp } from './useLevelUp'

test('the next level shows once, when the page is back and only where there is one', async () => {
  jest.useFakeTimers()
  navigation.isFocused.mockReturnValue(false)
  const showCourse = jest.fn()
  renderHook(() => useLevelUp(showCourse))
  const tell = (nextCourseId: number, isUpgrade: boolean) =>
    deviceBus.emit('EVENT_COURSE_UPGRADE', { nextCourseId, nextLevel: nextCourseId, isUpgrade })
  // 1000 ms has to outlast `transitionTime`, or a check that nothing happened would prove nothing.
  const wait = () => act(async () => jest.advanceTimersByTime(1000))
  const goOn = () => {
    navigation.isFocused.mockReturnValue(true)
    comeBack()
    return wait()
  }
  tell(5, true)
  await wait()
  expect(showCourse).not.toHaveBeenCalled()
  await goOn()
  await goOn()
  tell(6, false)
  await wait()
  expect(showCourse.mock.calls).toEqual([[5]])
})
