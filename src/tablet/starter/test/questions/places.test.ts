/*
 * Checks on which side and how high words are set beside their things, and how a chosen object
 * leaves its place. `mark` feeds things one by one into `createMark` together with the marks made
 * so far, since a new word gives way to earlier ones.
 */
import { SCALE_SIZE } from '@/core/utils/scenes'
import { createMark, Direction, type Mark } from './partMarks'
import { getMoveKind, SceneOptionMove } from './sceneMoves'

// A test page has no size of its own.
jest.mock('@/platform/screen', () => ({ screenWidth: 1112, screenHeight: 834, screenScale: 1, size: (design: number) => design }))

const { Left, Right } = Direction
const room = { limits: [-1000, 1000] as [number, number], pitch: 60 }
type Thing = { x: number; y?: number; other?: number }
const mark = (things: Thing[]) => {
  const marks: Mark[] = []
  for (const [id, { x, y = 0, other }] of things.entries()) {
    const touched = { x, y, width: 10, height: 10 }
    const areas = other === undefined ? [touched] : [touched, { ...touched, x: other }]
    marks.push(createMark({ id, areas }, touched, marks, room))
  }
  return marks
}

test.each([
  ['three at the right: only the first side is looked at', [{ x: 10 }, { x: 20 }, { x: 30 }], [Right, Left, Left]],
  ['of two alike the left one', [{ x: 40, other: 90 }], [Left]],
  ['and the right one', [{ x: 90, other: 40 }], [Right]],
])('words stand beside their things: %s', (_, things, sides) => {
  expect(mark(things).map(({ direction }) => direction)).toEqual(sides)
})

test('words on one side stand apart, and none outside the window', () => {
  // Each touch is on the left twin, so all three words share the left side. The second is closer
  // to the first than the pitch and is pushed 60 below it; the third is far enough from the second
  // to keep its own height.
  const twins = [0, 10, 200].map((y) => ({ x: -50, y, other: 50 }))
  const [first, close, far] = mark(twins)
  expect(close!.to.y - first!.to.y).toBe(room.pitch)
  expect(far!.to.y).toBe(far!.from.y)
  const touched = { x: 200, y: 0, width: 10, height: 10 }
  const edge = createMark({ id: 1, areas: [touched] }, touched, [], { ...room, limits: [0, 500 * SCALE_SIZE] })
  expect(edge.to.x).toBe(500 * SCALE_SIZE)
})

/**
 * Less than 10 in both directions counts as staying: 9 and -9 freeze, while 10 in one direction is
 * enough to move.
 */
const { Freeze, Outside, TranslateRotation, TranslateStraight } = SceneOptionMove
test.each([
  [undefined, undefined, Outside],
  [{ x: 9, y: -9 }, 'straight', Freeze],
  [{ x: 10, y: 0 }, 'straight', TranslateStraight],
  [{ x: 0, y: 10 }, undefined, TranslateRotation],
])('an object that goes to %p in the way "%s" moves so: %i', (away, mode, kind) => {
  expect(getMoveKind({ x: 0, y: 0 }, away, mode)).toBe(kind)
})
