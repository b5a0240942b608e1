import { act, renderHook } from '@testing-library/react'
import { recognitionModel } from '@/core/models/recognitionModel'
import { startRecording } from '@/platform/recorder'
import { useSpeechRecognizer } from './useSpeechRecognizer'

jest.mock('@/platform/recorder', () => ({ startRecording: jest.fn() }))

test.each([
  ['is kept', {}, 3, 18_000, [3, false], 1],
  ['has a limit of its own', { limit: 5000 }, 5, 5000, [5, false], 1],
  ['is lost', {}, undefined, 18_000, [0, true], 0],
])('a recording that %s', async (_, options, seconds, limit, ending, judgements) => {
  jest.spyOn(console, 'log').mockImplementation()
  const judge = jest.spyOn(recognitionModel, 'judge').mockReset().mockResolvedValue({ time: 80 })
  const finished = async () => seconds ?? Promise.reject(new Error('the device is full'))
  jest.mocked(startRecording).mockImplementation(() => ({ stop: () => {}, finished: finished() }))
  const onStop = jest.fn()
  const recognizer = { recordName: '1', sentence: 'Good day', isOver: () => false, onJudged: () => {}, onStop, ...options }
  const { result } = renderHook(() => useSpeechRecognizer(recognizer))
  await act(() => result.current.start())
  expect(startRecording).toHaveBeenLastCalledWith(expect.objectContaining({ limit }))
  expect(onStop.mock.calls).toEqual([ending])
  expect(judge).toHaveBeenCalledTimes(judgements)
})
