import { getChosen, getColumns, type PickerData } from './columns'

const upTo = (last: number): PickerData => Array.from({ length: last }, (_, index) => ({ value: index + 1 }))
const dates: PickerData = [
  { value: 2014, children: [31, 28, 31, 30].map((days, index) => ({ value: index + 1, children: upTo(days) })) },
  { value: 2015, children: [{ value: 1, children: upTo(6) }] },
]

test.each([
  ['listed values', [2014, 3, 31], [2014, 3, 31]],
  ['a day that the month lacks', [2014, 4, 31], [2014, 4, 1]],
  ['a year that is not listed', [1999, 3, 31], [2014, 3, 31]],
  ['a month that the year lacks', [2015, 4, 5], [2015, 1, 5]],
  ['a number given as text', ['2015', 1, 5], [2014, 1, 5]],
  ['too few values', [2015], [2015, 1, 1]],
  ['more values than columns', [2015, 1, 5, 'noon'], [2015, 1, 5, 'noon']],
])('%s', (_, wanted, chosen) => {
  expect(getChosen(dates, wanted)).toEqual(chosen)
  expect(getColumns(dates, wanted)).toHaveLength(3)
})
