import { act, renderHook } from '@testing-library/react'
import { permissions } from '@/platform/permissions'
import type { RecorderOptions } from '@/platform/recorder/types'
import { useIntroductionRecorder } from './useIntroductionRecorder'

const runs: { options: RecorderOptions; stop: jest.Mock; end(): void }[] = []
jest.mock('@/platform/recorder', () => ({
  startRecording: (options: RecorderOptions) => {
    let end = () => {}
    const finished = new Promise<number>((resolve) => {
      end = () => resolve(3)
    })
    const stop = jest.fn(end)
    runs.push({ options, stop, end })
    return { stop, finished }
  },
}))

const open = () => {
  runs.length = 0
  const onRecorded = jest.fn()
  return { onRecorded, ...renderHook(() => useIntroductionRecorder(onRecorded)) }
}

test('a double press starts one recording, and whoever stops it waits until it is there', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  const { result, onRecorded } = open()
  await act(async () => {
    result.current.start()
    result.current.start()
  })
  expect(runs).toHaveLength(1)
  expect(runs[0]?.options.limit).toBe(120_000)
  act(() => runs[0]?.options.onStart?.())
  expect(result.current.isRecording).toBe(true)
  await act(() => result.current.stop())
  expect(onRecorded.mock.calls).toEqual([[runs[0]?.options.path]])
  expect(result.current.isRecording).toBe(false)
  // It can begin anew.
  await act(async () => result.current.start())
  expect(runs).toHaveLength(2)
})

test.each([
  ['leaves', ({ unmount }: ReturnType<typeof open>) => unmount()],
  ['turns to something else', ({ result }: ReturnType<typeof open>) => void result.current.stop()],
])('whoever %s before the microphone is allowed is not recorded', async (_, turnAway) => {
  let allow = (_: 'granted') => {}
  jest.spyOn(permissions, 'check').mockImplementation(() => new Promise((resolve) => (allow = resolve)))
  const late = open()
  act(() => late.result.current.start())
  act(() => turnAway(late))
  await act(async () => allow('granted'))
  expect(runs).toHaveLength(0)
})

test('whoever leaves has said enough', async () => {
  jest.spyOn(permissions, 'check').mockResolvedValue('granted')
  const { result, unmount, onRecorded } = open()
  await act(async () => result.current.start())
  unmount()
  await act(async () => {})
  expect(runs[0]?.stop).toHaveBeenCalled()
  expect(onRecorded).not.toHaveBeenCalled()
})
