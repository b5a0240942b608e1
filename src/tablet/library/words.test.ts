import { formatTimeBase, getWordCollection, getWordIndex, sentenceToWords } from './words'

test.each([
  ["Tom's well-known cat!", [["Tom's", 'well', '-known', 'cat!']], ['toms', 'well', 'known', 'cat']],
  ['Hello , world', [['Hello,', 'world']], ['hello', 'world']],
  [', world', [['world']], ['world']],
  ['Look--there!', [['Look', 'there!']], ['look', 'there']],
  [
    'wait--\nfor me',
    [
      ['wait', ''],
      ['for', 'me'],
    ],
    ['wait', 'for', 'me'],
  ],
  ['“Wait--” A cat - and a dog', [['“Wait', '”', 'A', 'cat', '-', 'and', 'a', 'dog']], ['wait', 'a', 'cat', 'and', 'a', 'dog']],
  ['“Go!” says Mia.', [['“Go!”', 'says', 'Mia.']], ['go', 'says', 'mia']],
  [undefined, [], []],
])('%s stands on the page and is heard in the same words', (text, shown, heard) => {
  const lines = getWordCollection(text)
  expect(lines).toEqual(shown)
  expect(sentenceToWords(text)).toEqual(heard)
  const last = lines.length - 1
  if (last >= 0) expect(getWordIndex(lines, last, lines[last]!.length)).toBe(heard.length)
})

test('each word gets a time of its own', () => {
  const look = { name: 'Look', begin: '0.1', end: '0.9' }
  expect(formatTimeBase([look, { name: 'in the', begin: '1.2,1.5', end: '1.5,1.9' }, { name: 'dark' }])).toEqual([
    look,
    { name: 'in', begin: '1.2', end: '1.5' },
    { name: 'the', begin: '1.5', end: '1.9' },
    { name: 'the', begin: '1.5', end: '1.9' },
  ])
  expect(formatTimeBase([look, { name: 'end', begin: '0', end: '0' }])).toEqual([])
})
