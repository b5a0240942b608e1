/*
 * Checks the search history, the stepwise growth of a shelf, and the loading of score pages with
 * their full screen view. The history runs against the storage module, the growth on fake timers,
 * and the pages against a prepared server that counts requests.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react'
import { setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { useGrowing } from '../components/cardRow/useGrowing'
import { OverlayHost } from '../components/overlay'
import { PianoBookContent } from './PianoBookContent'
import { loadSearchHistory, rememberSearch } from './searchHistory'

// The buttons below are found by their Chinese names.
beforeAll(() => setLanguage('cn'))
/**
 * Gives pending promises 20 ms to settle inside act, so that the state they set is rendered before
 * the next check.
 */
const rest = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)))

test('the history has twenty terms, the newest first and none twice', async () => {
  for (let number = 1; number <= 21; number += 1) await rememberSearch(`曲 ${number}`)
  await rememberSearch('曲 5')
  // rememberSearch does not wait for its last save. After 21 terms, 曲 1 has dropped out; 曲 5 then
  // moves to the front without pushing out another, so 曲 2 stays last.
  await rest()
  const terms = await loadSearchHistory()
  expect([terms.length, terms[0], terms[1], terms.at(-1)]).toEqual([20, '曲 5', '曲 21', '曲 2'])
})

test('a shelf grows by its step, half a second after its end was reached, and starts anew with other books', () => {
  jest.useFakeTimers()
  const books = Array.from({ length: 15 }, (_, index) => index)
  const { result, rerender } = renderHook(({ list }) => useGrowing(list, 6, 500), { initialProps: { list: books } })
  const counts = [result.current.shown.length]
  const reachEnd = (wait: number) => {
    act(() => {
      result.current.grow()
      jest.advanceTimersByTime(wait)
    })
    counts.push(result.current.shown.length)
  }
  // At 499 ms nothing has grown. The second call falls into the first one's wait, and the two
  // together add one step, 6 to 12. The third finds only 3 books left and ends at 15. A copied
  // array with the same books counts as other books, hence the final 6.
  reachEnd(499)
  reachEnd(500)
  reachEnd(500)
  rerender({ list: [...books] })
  counts.push(result.current.shown.length)
  expect(counts).toEqual([6, 6, 12, 15, 6])
  // The next test waits with a real setTimeout and would hang on fake timers.
  jest.useRealTimers()
})

test('pages that a list leaves out are asked for once for each choice, and full screen waits for the first one', async () => {
  const scores = [
    { id: 1, name: '欢乐颂', bookId: 7 },
    { id: 2, name: '小星星', scoreUris: ['/star.svg'] },
  ]
  const path = '/courses/piano/books/7/scores/1'
  // The first request fails and the second, sent by the retry button, succeeds.
  const school = answerWith({ [path]: [{ status: 500 }, { body: { ...scores[0], scoreUris: ['/joy.svg', '/joy2.svg'] } }] })
  render(
    <>
      <PianoBookContent scores={scores} />
      <OverlayHost />
    </>,
  )
  const press = async (name: string) => {
    fireEvent.click(await screen.findByRole('button', { name }))
    await rest()
  }
  await press('刷新重试')
  await press('欢乐颂')
  // Pressing the score that is already chosen sends nothing more, so the count stays at two.
  expect(school.count(path)).toBe(2)

  await press('全屏')
  expect(screen.queryByRole('dialog')).toBeNull()
  const page = await waitFor(() => {
    const found = document.querySelector('img[src$="/joy.svg"]')
    expect(found).toBeTruthy()
    return found!
  })
  // The natural size of an image is read-only, so it is defined on the element before the load
  // event is fired by hand.
  Object.defineProperties(page, { naturalWidth: { value: 726 }, naturalHeight: { value: 1000 } })
  fireEvent.load(page)
  await press('全屏')
  expect(screen.getByRole('dialog').querySelector('img[src$="/joy2.svg"]')).toBeTruthy()
  await press('关闭')

  await press('小星星')
  await press('全屏')
  expect(screen.queryByRole('dialog')).toBeNull()
  await press('欢乐颂')
  // Coming back from another score is a new choice, so the pages are asked for a third time.
  expect(school.count(path)).toBe(3)
})
