import { delay } from 'es-toolkit'
import { files } from '../files'
import { createRecorder } from './createRecorder'
import type { OpenMicrophone, RecorderOptions, Recording } from './types'

afterEach(() => jest.useRealTimers())

const path = '/files/recordings/record-1.wav'

/** A microphone that hears what the test says. */
const setUp = (rate = 16_000) => {
  const close = jest.fn()
  let hear: Parameters<OpenMicrophone>[0] = () => {}
  const start = createRecorder(async (listener) => {
    hear = listener
    return close
  })
  const speak = (milliseconds: number, level: number) => hear(new Int16Array((milliseconds * rate) / 1000).fill(level), rate)
  /** Resolves when the microphone runs. */
  const begin = (options: Partial<RecorderOptions>) =>
    new Promise<Recording>((resolve) => {
      const recording = start({ path, ...options, onStart: () => resolve(recording) })
    })
  return { start, begin, close, speak }
}

test.each([16_000, 44_100, 48_000, 8000])('at %i samples a second, half a second stays one', async (rate) => {
  const { begin, speak, close } = setUp(rate)
  const onLevel = jest.fn()
  const { stop, finished } = await begin({ onLevel })
  speak(250, 900)
  speak(250, -40)
  stop()
  expect(await finished).toBeCloseTo(0.5, 2)
  expect(close).toHaveBeenCalledTimes(1)
  expect(onLevel.mock.calls.flat().slice(0, 4)).toEqual([900, 900, 900, 40])
  const [file] = await files.list('/files/recordings')
  expect(file!.size).toBeCloseTo(44 + 16_000, -2)
})

test('a recording that is stopped before the microphone opens never begins', async () => {
  const { start, close } = setUp()
  const onStart = jest.fn()
  const { stop, finished } = start({ path, onStart })
  stop()
  await expect(finished).rejects.toThrow()
  expect(close).toHaveBeenCalledTimes(1)
  expect(onStart).not.toHaveBeenCalled()
})

test('a recording ends by itself at its limit', async () => {
  jest.useFakeTimers()
  const { begin, speak, close } = setUp()
  const { finished } = await begin({ limit: 18_000 })
  speak(100, 900)
  await jest.advanceTimersByTimeAsync(17_999)
  expect(close).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(await finished).toBe(0.1)
  expect(close).toHaveBeenCalledTimes(1)
})

test('whoever begins to record ends the recording before, and opens the microphone when it is closed', async () => {
  const first = setUp()
  const { finished } = await first.begin({})
  let isClosed = false
  first.close.mockImplementation(async () => {
    await delay(10)
    isClosed = true
  })
  const second = setUp()
  const recording = await second.begin({})
  expect(isClosed).toBe(true)
  await finished
  expect([first.close, second.close].map((close) => close.mock.calls.length)).toEqual([1, 0])
  recording.stop()
  await recording.finished
})
