import { AppId } from '@/core/constants/subjects'
import { arrangeSeries, findFirstChoice, getSectionWidth, listDistances } from './series'
import type { TextbookSeries } from './textbookCourseListModel'

const series = (nameEn: string, ids: number[], facts: Partial<TextbookSeries> = {}) =>
  ({ nameEn, listData: ids.map((courseId) => ({ courseId, enabled: true })), ...facts }) as TextbookSeries
const shelf = [
  series('free', [0, 0], { isFree: true }),
  series('a', [1]),
  series('b', [2, 3, 4, 5, 6], { appId: AppId.Art }),
  series('c', [7, 8]),
]
const arrange = (...open: number[]) =>
  arrangeSeries(shelf, [{ courseId: 1, status: 1 }, ...open.map((courseId) => ({ courseId, status: 0 }))])

test('what is open to the learner comes forward, and only that is open', () => {
  const arranged = arrange(8)
  expect(arranged.map(({ nameEn }) => nameEn)).toEqual(['free', 'c', 'a', 'b'])
  expect(arranged.flatMap(({ listData }) => listData.map(({ enabled }) => Number(enabled))).join('')).toBe('1101000000')
})

test('a section is as wide as its columns', () => {
  expect(shelf.map(getSectionWidth)).toEqual([604, 288, 720, 288])
  expect(listDistances(shelf)).toEqual([0, 604, 892, 1612])
})

test.each([
  ['the first of a subject', arrange(), AppId.Art, 2],
  ['the beginning, when the subject is next to it', arrange(2), AppId.Art, 0],
  ['the beginning, when nothing is there', [], undefined, 0],
  ['the first with an open textbook', arrange(7).slice(1).toReversed(), undefined, 2],
])('opens at %s', (_, shown, appId, index) => expect(findFirstChoice(shown, appId)).toBe(index))
