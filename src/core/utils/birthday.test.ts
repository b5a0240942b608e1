import { setLanguage } from '@/i18n'
import { getBirthdayData, getFirstBirthday } from './birthday'

afterEach(() => jest.useRealTimers())

test.each([
  // today, a month, its days
  ['2024-03-15', 2024, 2, 29],
  ['2024-03-15', 2023, 2, 28],
  ['2024-03-15', 2024, 3, 15],
  ['2024-03-15', 2023, 4, 30],
  ['2024-03-15', 2024, 4, undefined],
  ['2024-02-28', 2024, 2, 28],
  ['2024-02-29', 2024, 2, 29],
])('on %s, %i-%i offers %p days', (today, year, month, days) => {
  jest.useFakeTimers({ now: new Date(`${today}T12:00`) })
  const data = getBirthdayData()
  expect(data.map(({ value }) => value)).toEqual(Array.from({ length: 15 }, (_, index) => 2010 + index))
  const children = data.find(({ value }) => value === year)?.children.find(({ value }) => value === month)?.children
  expect(children?.at(-1)?.value).toBe(days)
})

test('only Chinese names its units', async () => {
  const getLabel = () => getBirthdayData()[0]?.children[0]?.label
  await setLanguage('cn')
  expect(getLabel()).toBe('1月')
  await setLanguage('en')
  expect(getLabel()).toBe('')
})

test('the years reach back to the birthday that is set, and further for adults', () => {
  jest.useFakeTimers({ now: new Date('2026-12-23T12:00') })
  const getFirstYear = (reach: object) => getBirthdayData(reach)[0]?.value
  const reaches = [
    { birthday: '2011-03-04' },
    { birthday: '2020-03-04' },
    { isAdult: true },
    { birthday: '1920-01-01', isAdult: true },
  ]
  expect(reaches.map(getFirstYear)).toEqual([2011, 2012, 1927, 1920])
  expect([getFirstBirthday({}), getFirstBirthday({ birthday: '1992-04-05' })]).toEqual([
    [2020, 6, 6],
    [1992, 4, 5],
  ])
})
