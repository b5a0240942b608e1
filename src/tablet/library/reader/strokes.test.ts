import { createStrokes } from './strokes'

const draw = (strokes: ReturnType<typeof createStrokes>, ...words: number[]) => {
  strokes.begin()
  for (const word of words) strokes.sweep([word])
  return strokes.end()
}
const listAll = (strokes: ReturnType<typeof createStrokes>) => {
  const groups = []
  for (let group = strokes.next(); group; group = strokes.next()) groups.push(group)
  return groups
}

test('a stroke takes the words that it jumped over, in the order of the page', () => {
  const strokes = createStrokes()
  expect(draw(strokes)).toBe(false)
  expect(draw(strokes, 5, 2)).toBe(true)
  expect(listAll(strokes)).toEqual([[2, 3, 4, 5]])
})

test.each([
  [
    'a neighbour joins the stroke that waits',
    [
      [7, 8],
      [9, 10],
    ],
    [[7, 8, 9, 10]],
  ],
  ['a far one is heard after it', [[7, 8], [11]], [[7, 8], [11]]],
  ['words that are being heard are not taken again, and leave a gap', [[0, 4]], [[0], [3, 4]]],
])('while something is heard, %s', (_, drawn, heard) => {
  const strokes = createStrokes()
  draw(strokes, 1, 2)
  expect(strokes.next()).toEqual([1, 2])
  for (const stroke of drawn) draw(strokes, ...stroke)
  expect(listAll(strokes)).toEqual(heard)
})
