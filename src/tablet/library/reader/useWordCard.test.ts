import { act, renderHook } from '@testing-library/react'
import { eventEmitter } from '@/core/events'
import { ttsModel } from '../bookModels'
import { useWordCard } from './useWordCard'

test('everybody hears which word is touched, and when the last card closes', async () => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
  jest.spyOn(ttsModel, 'getTts').mockRejectedValue(new Error('no line'))
  const heard: number[] = []
  const stopHearing = eventEmitter.on('EVENT_BOOK_WORD_POPOVER', (index) => heard.push(index))
  const { result } = renderHook(() => useWordCard(() => {}))
  const touch = (index: number) =>
    act(async () => void result.current.show({ index, token: 'cat', textStyle: {}, box: { x: 0, y: 0, width: 9, height: 9 } }))
  await touch(3)
  await touch(5)
  expect(heard).toEqual([3, 5])
  await act(() => jest.advanceTimersByTimeAsync(3000))
  expect(heard).toEqual([3, 5, -1])
  stopHearing()
  jest.useRealTimers()
})
