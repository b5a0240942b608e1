import { AppState } from 'react-native'
import { readAloud } from './readAloud'

// A recording of two seconds, which runs with the clock of the test.
const mockSound = { startedAt: 0, position: 0, end: undefined as ((isFinished: boolean) => void) | undefined }
jest.mock('@/platform/playback', () => ({
  loadSound: (path: string, onLoaded: (error?: Error) => void) => {
    Promise.resolve().then(() => onLoaded(path === 'missing' ? new Error(path) : undefined))
    const halt = () => {
      mockSound.end = undefined
    }
    return {
      play: (onEnd: (isFinished: boolean) => void) => Object.assign(mockSound, { startedAt: Date.now(), end: onEnd }),
      setPosition: (position: number) => Object.assign(mockSound, { position }),
      getPosition: () => mockSound.position + (Date.now() - mockSound.startedAt) / 1000,
      getDuration: () => 2,
      stop: halt,
      release: halt,
    }
  },
}))

const ends: unknown[] = []
const onEnd = (isRead: boolean) => void ends.push(isRead)
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
  Object.assign(mockSound, { startedAt: 0, position: 0, end: undefined })
  ends.length = 0
})
afterEach(() => jest.useRealTimers())

test('a span is read from its beginning to its end, and tells once that it has been', async () => {
  const times: number[] = []
  readAloud('a', { from: 0.5, until: 0.8, onTime: (time) => times.push(time), onEnd })
  await jest.advanceTimersByTimeAsync(290)
  expect(ends).toEqual([])
  expect(times[0]).toBeCloseTo(0.5, 1)
  await jest.advanceTimersByTimeAsync(2000)
  expect(times.at(-1)).toBeLessThan(0.8)
  expect(ends).toEqual([true])
  expect(mockSound.end).toBeUndefined()
})

test('what is missing counts as read; what is interrupted does not, and what is stopped tells nothing', async () => {
  readAloud('missing', { onEnd })
  await jest.advanceTimersByTimeAsync(10)
  expect(ends.splice(0)).toEqual([true])

  readAloud('a', { onEnd })
  await jest.advanceTimersByTimeAsync(10)
  const stop = readAloud('b', { onEnd: () => ends.push('b') })
  await jest.advanceTimersByTimeAsync(10)
  expect(ends.splice(0)).toEqual([false])
  stop()
  await jest.advanceTimersByTimeAsync(3000)
  expect(ends).toEqual([])
})

test('a learner who leaves the app breaks it off', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  readAloud('a', { onEnd })
  await jest.advanceTimersByTimeAsync(10)
  const [, change] = listen.mock.calls.at(-1)!
  change('background')
  change('active')
  expect(ends).toEqual([false])
  expect(mockSound.end).toBeUndefined()
})
