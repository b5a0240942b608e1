import { getSimilarWords, markKeywords } from './keywords'

test.each([
  ['baby', 'baby babys babyes babyd babyed babying babies'],
  ['make', 'make makes makees maked makeed makeing making'],
  ['clap', 'clap claps clapes clapd claped claping clapped'],
  ['begin', 'begin begins begines begind begined begining began begun'],
])('the forms of "%s"', (word, forms) => expect(getSimilarWords([word]).join(' ')).toBe(forms))

test.each([
  ['apple', 'Apples, please! An apple.', 'Apples, apple.'],
  ['play', 'Playing is fun.', 'Playing'],
  ['ice cream', 'I like ice cream on ice.', 'ice cream'],
  ['ice-cream', 'I like ice-cream.', 'ice cream.'],
  ['go shopping', 'She goes shopping', 'goes'],
  ['light', 'Is it a kite?', ''],
  ['fish', undefined, ''],
])('"%s" stands out in "%s"', (name, sentence, marked) => {
  const found = markKeywords(name, sentence).flatMap(({ word, isMarked }) => (isMarked ? [word] : []))
  expect(found.join(' ')).toBe(marked)
})
