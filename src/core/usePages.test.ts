import { act, renderHook } from '@testing-library/react'
import { usePages } from './usePages'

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

test('a list that begins anew takes no page from before', async () => {
  const answers: ((page: { items: string[]; isLast: boolean }) => void)[] = []
  const { result } = renderHook(() => usePages<string>(() => new Promise((resolve) => answers.push(resolve))))
  await act(async () => result.current.onRetryFetch())
  await act(async () => answers[1]?.({ items: ['new'], isLast: false }))
  await act(async () => answers[0]?.({ items: ['old'], isLast: true }))
  expect(result.current).toMatchObject({ items: ['new'], isLast: false, ready: true })
})
