/*
 * Checks the helpers of this folder, and `validate` beside them, against fixed inputs and a fixed
 * clock. `at` sets the time before a helper that reads it runs, and the hook after each test gives
 * the real clock back. The cases sit on the edges, where a changed comparison shows first.
 */
import { validate } from '../constants/validation'
import {
  clickWithinTime,
  compareVersion,
  getAge,
  getStaticUrl,
  getWholeUrl,
  isInWeek,
  nowIsTomorrow,
  reformChapters,
  throttle,
} from '.'

afterEach(() => jest.useRealTimers())
/**
 * A date with a time is read as local time, a bare date as midnight UTC. The clock then stands
 * still until a test moves it.
 */
const at = (time: string) => jest.useFakeTimers({ now: new Date(time) })

// Parts are compared as numbers: 10 beats 9, though as text "10" sorts before "9". An empty
// version counts as equal.
test.each([
  ['4.0.10', '4.0.9', 1],
  ['9.9', '10.0', -1],
  ['3.1', '3.1.0', 0],
  ['', '1.0', 0],
])('version %s against %s is %i', (a, b, expected) => expect(compareVersion(a, b)).toBe(expected))

// Ten years less one hour still give 9; ten minutes into the birthday give 10. A zero date and an
// empty one give 0.
test('a birthday counts from its day on', () => {
  at('2026-03-04T23:00')
  expect(getAge('2016-03-05')).toBe(9)
  at('2026-03-05T00:10')
  expect([getAge('2016-03-05'), getAge('0000-00-00'), getAge('')]).toEqual([10, 0, 0])
})

// Both outer seconds of the week are left out: Monday 00:00:00 and Sunday 23:59:59 are false.
test('the week runs from Monday to Sunday, the evening ends the day for booking', () => {
  at('2026-03-08T20:31')
  const unix = (time: string) => new Date(time).getTime() / 1000
  const times = ['2026-03-02T00:00:00', '2026-03-02T00:00:01', '2026-03-08T23:59:58', '2026-03-08T23:59:59', '2026-03-09T08:00']
  expect(times.map((time) => isInWeek(unix(time)))).toEqual([false, true, true, false, false])
  expect(nowIsTomorrow()).toBe(1)
})

// The taps fall at 0, 100 and 250 ms; the one at 100 is dropped and the last runs with its own
// argument.
test('repeated taps are dropped', () => {
  at('2026-03-08')
  const run = jest.fn()
  const tap = throttle(run)
  for (const wait of [0, 100, 150]) {
    jest.advanceTimersByTime(wait)
    tap(wait)
  }
  expect(run.mock.calls).toEqual([[0], [150]])
  // The last one is still to come: the clock was set back since.
  expect([299, 300, -9].map((ago) => clickWithinTime(Date.now() - ago).isWithin)).toEqual([true, false, false])
})

test('lessons are cut into groups, and numbered where they are not', () => {
  const lessons = Array.from({ length: 23 }, (_, i) => ({ name: i === 2 ? 'Colours' : `${i + 1}` }))
  const groups = reformChapters(lessons, 10, true)
  expect(groups.map((group) => [group.id, group.lessons.length])).toEqual([
    [0, 10],
    [10, 10],
    [20, 3],
  ])
  expect(groups[0]?.lessons[2]?.name).toBe('3.Colours')
})

test('a file is found with or without its leading slash', () => {
  expect([getStaticUrl('a.png'), getStaticUrl('/a.png'), getWholeUrl('/a.png')]).toEqual(
    Array(3).fill(`${location.origin}/a.png`),
  )
  expect([getStaticUrl(''), getStaticUrl('https://x/a.png')]).toEqual(['', 'https://x/a.png'])
})

// A passing text gives undefined, a failing one a message that starts with `error:`.
test.each([
  ['mobile', '13800000001', ['23800000001', '1380000000', '138000000010']],
  ['mobileKr', '01012345678', ['0101234567']],
  ['mobileTh', '0812345678', ['712345678']],
  ['mobileTw', '912345678', ['812345678']],
  ['mail', 'a.b-c@school.com', ['a+b@school.com', 'a@school.museum', 'a@school']],
  ['password', 'Ab_-12', ['Ab_-1', 'abc def', 'abcde!', 'a'.repeat(31)]],
  ['localNickname', 'Momo莫', ['Momo', '莫 莫']],
  ['verify', '0123', ['01234', '012a', '']],
] as const)('%s takes %s and not %j', (rule, good, bad) => {
  expect(validate(rule, good)).toBeUndefined()
  for (const text of bad) expect(validate(rule, text)).toMatch(/^error:/)
})
