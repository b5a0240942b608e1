import { act, renderHook } from '@testing-library/react'
import { type LoadedPage, usePages } from './usePages'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

test('pages follow one another, one at a time; one that fails is asked for again, and nothing after the last', async () => {
  const asked: number[] = []
  let isLineDown = false
  const load = async (page: number) => {
    asked.push(page)
    if (isLineDown) throw new Error('no line')
    return { items: [page], isLast: page === 3 }
  }
  const { result } = renderHook(() => usePages(load))
  await act(async () => result.current.loadMore())
  isLineDown = true
  await act(async () => {
    result.current.loadMore()
    result.current.loadMore()
  })
  expect(result.current).toMatchObject({ items: [1], hasMoreFailed: true, netError: false, isLoadingMore: false })
  isLineDown = false
  for (let i = 0; i < 4; i += 1) await act(async () => result.current.loadMore())
  expect(result.current).toMatchObject({ items: [1, 2, 3], hasMoreFailed: false, isLast: true })
  expect(asked).toEqual([1, 2, 2, 3])
})

test('a list that begins anew takes no page from before, nor waits for one', async () => {
  const answers: ((page?: LoadedPage<string>) => void)[] = []
  const load = () =>
    new Promise<LoadedPage<string>>((resolve, reject) =>
      answers.push((page) => (page ? resolve(page) : reject(new Error('no line')))),
    )
  const { result } = renderHook(() => usePages(load))
  await act(async () => result.current.onRetryFetch())
  await act(async () => answers[1]?.({ items: ['new'], isLast: false }))
  await act(async () => answers[0]?.({ items: ['old'], isLast: true }))
  expect(result.current).toMatchObject({ items: ['new'], isLast: false, ready: true })
  await act(async () => result.current.loadMore())
  await act(async () => result.current.onRetryFetch())
  await act(async () => answers[3]?.())
  expect(result.current).toMatchObject({ items: ['new'], netError: true, isLoadingMore: false })
})
