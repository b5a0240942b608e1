import { answerWith } from '@/testing/school'
import { campListModel } from './campListModel'
import { campListWithSpellingModel } from './campListWithSpellingModel'

// No clock is changed in these weeks.
const now = new Date('2026-01-15T18:30:00').getTime() / 1000
const day = 86_400

test.each([
  [
    'of two running camps the older',
    [
      [1, -2, 9],
      [2, -5, 1.5],
    ],
    { id: 2, leftDayNum: 2 },
  ],
  [
    'without a running camp the next',
    [
      [1, -9, -1],
      [2, 8, 12],
      [3, 1, 3],
    ],
    { id: 3, leftDayNum: 3 },
  ],
  [
    'after all camps the last',
    [
      [1, -9, -8],
      [2, -9, -2],
    ],
    { id: 2, leftDayNum: -2 },
  ],
  ['without camps nothing', [], {}],
])('the spelling camp to show: %s', async (_, camps, shown) => {
  jest.useFakeTimers({ now: now * 1000 })
  const result = camps.map(([id, begin, end]) => ({ id, type: 4, beginAt: now + begin! * day, endAt: now + end! * day }))
  const other = { id: 99, type: 1, beginAt: now - 99 * day, endAt: now + day }
  answerWith({ '/s/camps/my': { body: { result: [other, ...result] } } })
  campListModel.clear()
  expect(await campListWithSpellingModel.getFilteredCampInfo()).toEqual(shown)
  jest.useRealTimers()
})
