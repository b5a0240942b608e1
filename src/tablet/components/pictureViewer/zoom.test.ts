import { fitInto, keepInside } from './zoom'

const window = { width: 1000, height: 800 }

test('a picture fills the window, and moves only as far as it is larger', () => {
  const shown = fitInto(window, { width: 2000, height: 800 })
  expect(shown).toEqual({ width: 1000, height: 400 })
  expect(keepInside({ scale: 1, x: 300, y: -300 }, shown, window)).toEqual({ scale: 1, x: 0, y: 0 })
  expect(keepInside({ scale: 2, x: 300, y: -300 }, shown, window)).toEqual({ scale: 2, x: 250, y: 0 })
})
