import { act, renderHook } from '@testing-library/react'
import { useAsyncLoad, useFetch } from './useFetch'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

/** Answers when the test says so. */
const createSource = () => {
  const waiting: { resolve(text: string): void; reject(error: Error): void }[] = []
  return {
    fetcher: () => new Promise<string>((resolve, reject) => waiting.push({ resolve, reject })),
    answer: (run: number, text: string) => act(async () => waiting[run]?.resolve(text)),
    fail: (run: number) => act(async () => waiting[run]?.reject(new Error('no line'))),
  }
}

const flags = ({ loading, ready, netError }: ReturnType<typeof useFetch>) => ({ loading, ready, netError })

test('a failed load shows until a new one has succeeded', async () => {
  const { fetcher, answer, fail } = createSource()
  const onData = jest.fn()
  const { result } = renderHook(() => useFetch(fetcher, onData))
  expect(flags(result.current)).toEqual({ loading: true, ready: false, netError: false })
  await fail(0)
  expect(flags(result.current)).toEqual({ loading: false, ready: false, netError: true })
  await act(async () => void result.current.onRetryFetch())
  expect(flags(result.current)).toEqual({ loading: true, ready: false, netError: true })
  await answer(1, 'lessons')
  expect(flags(result.current)).toEqual({ loading: false, ready: true, netError: false })
  expect(onData.mock.calls).toEqual([['lessons']])
})

test('an answer that comes after a newer load, or after the screen has gone, counts no more', async () => {
  const { fetcher, answer } = createSource()
  const onData = jest.fn()
  const { result, unmount } = renderHook(() => useFetch(fetcher, onData))
  await act(async () => void result.current.onRetryFetch())
  await answer(1, 'new')
  await answer(0, 'old')
  expect(onData.mock.calls).toEqual([['new']])
  await act(async () => void result.current.onRetryFetch())
  unmount()
  await answer(2, 'late')
  expect(onData).toHaveBeenCalledTimes(1)
})

test('what shows stays until its next load has ended, and a loader that throws has failed', async () => {
  const { fetcher, answer } = createSource()
  const load = (lesson: number) => {
    if (lesson > 2) throw new Error('no such lesson')
    return fetcher()
  }
  const { result, rerender } = renderHook(({ lesson }) => useAsyncLoad([lesson], () => load(lesson)), {
    initialProps: { lesson: 1 },
  })
  await answer(0, 'first')
  rerender({ lesson: 2 })
  expect(flags(result.current)).toEqual({ loading: true, ready: true, netError: false })
  await answer(1, 'second')
  await act(async () => rerender({ lesson: 3 }))
  expect(flags(result.current)).toEqual({ loading: false, ready: false, netError: true })
})
