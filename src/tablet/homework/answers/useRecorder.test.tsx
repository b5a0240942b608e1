import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { startRecording } from '@/platform/recorder'
import { Toast } from '../../components/toast'
import { HomeworkAnswerSection } from './HomeworkAnswerSection'
import { useRecorder } from './useRecorder'

jest.mock('@/platform/recorder', () => ({ startRecording: jest.fn() }))
jest.mock('../../permissions', () => ({ requestAudioPermission: (onGranted: () => void) => onGranted() }))

const setUp = () => {
  const onRecorded = jest.fn()
  const stop = jest.fn()
  let finish = (_: number) => {}
  jest.mocked(startRecording).mockImplementation(({ onStart }) => {
    onStart?.()
    return {
      stop,
      finished: new Promise((resolve) => {
        finish = resolve
      }),
    }
  })
  const { result, unmount } = renderHook(() => useRecorder(onRecorded))
  return { result, unmount, onRecorded, stop, finish: (seconds: number) => act(async () => finish(seconds)) }
}

test.each([
  [0.8, 0, 1],
  [1, 1, 0],
])('of %f seconds, %i recording is given', async (seconds, given, refused) => {
  const tell = jest.spyOn(Toast, 'show').mockImplementation()
  tell.mockClear()
  const { result, onRecorded, finish } = setUp()
  await act(async () => void result.current.toggle())
  expect(jest.mocked(startRecording).mock.calls.at(-1)?.[0].limit).toBe(300_000)
  await finish(seconds)
  expect([onRecorded, tell].map((call) => call.mock.calls.length)).toEqual([given, refused])
})

test('whoever leaves while speaking stops the microphone and gives nothing', async () => {
  const { result, unmount, onRecorded, stop, finish } = setUp()
  await act(async () => void result.current.toggle())
  unmount()
  expect(stop).toHaveBeenCalledTimes(1)
  await finish(20)
  expect(onRecorded).not.toHaveBeenCalled()
})

test('a microphone that cannot be opened is not passed over in silence', async () => {
  const tell = jest.spyOn(Toast, 'show').mockImplementation()
  const { result, onRecorded } = setUp()
  jest.mocked(startRecording).mockReturnValue({ stop: () => {}, finished: Promise.reject(new Error('busy')) })
  tell.mockClear()
  await act(async () => void result.current.toggle())
  expect([onRecorded, tell].map((call) => call.mock.calls.length)).toEqual([0, 1])
})

test('an answer that comes from another tablet ends no recording', async () => {
  const { stop } = setUp()
  const answer = { draft: undefined, isSaving: false, isReviewed: false, isRefused: false, height: 9 }
  const handlers = { onAnswer: () => {}, onSend: () => {}, onKeep: () => {} }
  const { rerender } = render(<HomeworkAnswerSection kinds={['recording']} {...answer} {...handlers} />)
  await act(async () => void fireEvent.click(screen.getByRole('button')))
  rerender(<HomeworkAnswerSection kinds={['recording']} {...answer} {...handlers} answer="https://school.test/cat.mp3" />)
  expect(stop).not.toHaveBeenCalled()
})
