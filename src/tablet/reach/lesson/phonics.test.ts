import { splitPhonics } from './phonics'

test.each([
  ['sh*ee*p', 'sh[ee]p'],
  // Equal letters elsewhere in the word are not meant.
  ['*e*ve', '[e]ve'],
  ['k*i*t*e*', 'k[i]t[e]'],
  ['sh*eep', 'sheep'],
  ['', ''],
])('%s', (text, marked) => {
  expect(
    splitPhonics(text)
      .map(({ letters, isMarked }) => (isMarked ? `[${letters}]` : letters))
      .join(''),
  ).toBe(marked)
})
