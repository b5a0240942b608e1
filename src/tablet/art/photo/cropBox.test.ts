import { type Corner, dragBox, fitPhoto } from './cropBox'

const area = { width: 900, height: 600 }

test('a photo is shown whole, however it is turned', () => {
  expect(fitPhoto(area, { width: 600, height: 450 }, 0)).toEqual({ left: 50, top: 0, width: 800, height: 600 })
  expect(fitPhoto(area, { width: 600, height: 450 }, 3)).toEqual({ left: 225, top: 0, width: 450, height: 600 })
  expect(fitPhoto(area, { width: 100, height: 50 }, 0)).toEqual({ left: 0, top: 75, width: 900, height: 450 })
})

const photo = { left: 100, top: 100, width: 600, height: 400 }
const box = { left: 200, top: 200, width: 300, height: 200 }
const lower: Corner = { x: 'end', y: 'end' }
const upper: Corner = { x: 'start', y: 'start' }
test.each([
  ['the whole box', undefined, [50, -50], { left: 250, top: 150, width: 300, height: 200 }],
  ['the whole box past the photo', undefined, [900, -900], { left: 400, top: 100, width: 300, height: 200 }],
  ['a lower corner', lower, [50, 50], { left: 200, top: 200, width: 350, height: 250 }],
  ['a lower corner past the photo', lower, [900, 900], { left: 200, top: 200, width: 500, height: 300 }],
  ['a lower corner too far in', lower, [-900, -900], { left: 200, top: 200, width: 120, height: 120 }],
  ['an upper corner', upper, [-50, 50], { left: 150, top: 250, width: 350, height: 150 }],
  ['an upper corner past the photo', upper, [-900, -900], { left: 100, top: 100, width: 400, height: 300 }],
  ['an upper corner too far in', upper, [250, 900], { left: 450, top: 380, width: 120, height: 120 }],
] as const)('%s is dragged', (_, corner, [x, y], expected) => {
  expect(dragBox(box, { x, y }, corner, photo, 120)).toEqual(expected)
})
