import { renderHook } from '@testing-library/react'
import { useKeeping, useWait } from './usePauses'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  // how the pause counts, how long it lasts, and what is left of a second after 400 ms
  ['passes', 100, 500],
  ['passes', 5000, 100],
  ['stands', 5000, 600],
  ['ends', 100, 0],
] as const)('a pause that %s, of %i ms, leaves %i ms', (inPause, length, rest) => {
  const { result, rerender } = renderHook((isPaused: boolean) => useWait(isPaused), { initialProps: false })
  const run = jest.fn()
  result.current.start(1000, run, inPause)
  jest.advanceTimersByTime(400)
  rerender(true)
  jest.advanceTimersByTime(length)
  expect(run).not.toHaveBeenCalled()
  rerender(false)
  if (rest) jest.advanceTimersByTime(rest - 1)
  expect(run).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(run).toHaveBeenCalledTimes(1)
})

test('what happens in a pause is done after it, once and in its order', () => {
  const { result, rerender } = renderHook((isPaused: boolean) => useKeeping(isPaused), { initialProps: true })
  const done: string[] = []
  result.current(() => done.push('first'))
  result.current(() => done.push('second'))
  expect(done).toEqual([])
  rerender(false)
  result.current(() => done.push('third'))
  rerender(true)
  rerender(false)
  expect(done).toEqual(['first', 'second', 'third'])
})
