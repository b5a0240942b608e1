import { act, renderHook } from '@testing-library/react'
import { answerWith } from '@/testing/school'
import { isNight } from './GalleryPage'
import { usePolymerizeLoading } from './loadingFlags'
import { markMet } from './materialExhibitionModel'
import { chooseRoad, drawRoad } from './roads'
import { worksExhibitionModel } from './worksExhibitionModel'

test('it is night from seven in the evening to seven in the morning', () => {
  expect([6, 7, 18, 19].map(isNight)).toEqual([true, false, false, true])
})

test('the road that ended on a page runs on when another page has come', () => {
  const leaves = (index: number, pages: number) => drawRoad(chooseRoad(index, pages)).match(/([QL])[\d. ]*$/)?.[1]
  expect([leaves(0, 1), leaves(0, 2), leaves(1, 2), leaves(1, 3), leaves(2, 3)]).toEqual(['L', 'Q', 'L', 'Q', 'L'])
  // Where one page is left, the next is entered.
  const [first, second] = [0, 1].map((index) => drawRoad(chooseRoad(index, 3)))
  expect(first).toMatch(/ 1022 840$/)
  expect(second).toMatch(/^M1022 0/)
})

test('changes in its first two seconds keep the curtain closed for two seconds more', async () => {
  jest.useFakeTimers()
  const { result, rerender } = renderHook((change: number) => usePolymerizeLoading([change]), { initialProps: 0 })
  const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms))
  await pass(500)
  rerender(1)
  await pass(1000)
  rerender(2)
  await pass(1000)
  rerender(3)
  await pass(999)
  expect(result.current).toBe(true)
  await pass(1)
  expect(result.current).toBe(false)
  jest.useRealTimers()
})

test('only what a learner has met is open', () => {
  const child = (id: number) => ({ id })
  const shown = markMet(
    [
      { id: 223, children: [child(1), child(2)] },
      { id: 224, children: [child(3)] },
    ],
    [{ categoryId: 223, materialId: 2 }],
  )
  expect(shown).toMatchObject([{ locked: false, children: [{ hidden: true }, { hidden: false }] }, { locked: true }])
})

test('a page of paintings comes whole or not at all, and a frame is kept once the school has it', async () => {
  const page = (number: number, ...ids: number[]) => ({
    body: { page: number, pageSize: 9, total: 3, result: ids.map((id) => ({ id, userPaintingsId: id + 100, frame: 0 })) },
  })
  const list = '/s/gallery/paintings'
  answerWith({
    [list]: [page(1, 1, 2), page(2, 3)],
    '/s/progress/workCollection/101': { body: { id: 101, paintingIntro: '/intro.mp3' } },
    '/s/progress/workCollection/102': { body: { id: 102 } },
    [`${list}/1`]: [{ status: 500 }, { body: {} }],
  })
  await worksExhibitionModel.getPaintingList()
  await expect(worksExhibitionModel.getPaintingList({ page: 2 })).rejects.toThrow()
  expect(worksExhibitionModel.get()).toMatchObject({ page: 1, result: [{ info: { paintingIntro: '/intro.mp3' } }, { id: 2 }] })

  const getFrames = () => worksExhibitionModel.get().pageData[0]?.data.map(({ frame }) => frame)
  await expect(worksExhibitionModel.resetFrame(1, 5)).rejects.toThrow()
  expect(getFrames()).toEqual([0, 0])
  await worksExhibitionModel.resetFrame(1, 5)
  expect(getFrames()).toEqual([5, 0])
})
