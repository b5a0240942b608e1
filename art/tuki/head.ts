import { color } from '../palette'
import { at, both, type Drawing, mirror, oval, type Point, path } from '../shapes'

export type Eyes = 'open' | 'happy' | 'asleep' | 'sad' | 'wide' | 'wink'
export type Mouth = 'smile' | 'open' | 'oh' | 'sad' | 'wavy' | 'sing'
export type Face = {
  eyes?: Eyes
  mouth?: Mouth
  /** How far the features have slid across the face, which turns the head: up to 12 sideways, 6 up or down. */
  look?: Point
  /** Ears hang by so many degrees. */
  droop?: number
}

// The head fills a box of 180 × 110. Its middle is at 90, its neck at 90, 100.
export const headSize: Point = [180, 110]
export const neck: Point = [90, 100]

const ear = [
  ...path('M24 46C12 28 9 8 21 3C34 -1 56 9 66 21C70 27 32 54 24 46Z', color.coat),
  ...path('M28 38C20 25 18 13 25 10C33 8 48 16 54 23C50 32 36 40 28 38Z', color.cream),
  ...path('M33 40C29 32 30 24 35 20C42 22 47 28 48 35C44 40 38 42 33 40Z', color.creamShade),
]

const skull = [
  ...path('M90 13C128 13 158 33 163 64C166 92 136 108 90 108C44 108 14 92 17 64C22 33 52 13 90 13Z', color.coat),
  // a tuft of hair, and the side that the light does not reach
  ...path('M78 16C80 9 86 6 92 5C90 8 90 9 91 10C95 7 99 7 103 8C100 11 100 13 101 17C94 20 84 20 78 16Z', color.coat),
  ...path('M141 31C155 39 161 51 163 64C165 80 154 92 136 99C152 82 156 56 141 31Z', color.coatShade, 0.55),
]

// A cheek ends in fluffy points outside the skull, so that it may slide with the face.
const cheek = path(
  'M22 62C31 56 42 59 48 68C55 79 59 92 59 105C44 104 31 100 22 93C17 94 12 93 8 90C11 89 13 87 14 85C9 84 5 80 4 76C8 77 12 76 14 74C15 70 17 66 22 62Z',
  color.cream,
)
const muzzle = path('M90 60C107 60 117 72 117 88C117 101 106 108 90 108C74 108 63 101 63 88C63 72 73 60 90 60Z', color.cream)
const brow = path('M47 35C49 27 59 23 66 27C70 31 65 37 58 39C51 41 46 41 47 35Z', color.cream)
const glow = oval(33, 81, 9.5, 5.8, color.blush, 0.34)

const openEye = [
  ...oval(56, 58, 11, 13, color.dark),
  ...oval(59.5, 52.5, 4.2, 5, color.white),
  ...oval(52, 64, 2.2, 2.4, color.white, 0.75),
]
const closedEye = path(
  'M44.5 60C48 49 62 49 65.5 60C66.5 63 63.5 64 61.5 61.5C58 56 52 56 48.5 61.5C46.5 64 43.5 63 44.5 60Z',
  color.dark,
)
const sleepingEye = path(
  'M44.5 58C48 67 62 67 65.5 58C66.5 55 63.5 54 61.5 56.5C58 61.5 52 61.5 48.5 56.5C46.5 54 43.5 55 44.5 58Z',
  color.dark,
)
const sadEye = [
  ...oval(56, 60, 10.5, 12, color.dark),
  ...oval(59.5, 55, 4.4, 5, color.white),
  ...oval(53, 66.5, 4.5, 3, color.white, 0.6),
]
const wideEye = [
  ...oval(56, 57, 12, 14.5, color.dark),
  ...oval(59.5, 51, 5, 6, color.white),
  ...oval(51.5, 63.5, 2.4, 2.6, color.white, 0.75),
]

const eyes: Record<Eyes, Drawing> = {
  open: both(openEye, 90),
  happy: both(closedEye, 90),
  asleep: both(sleepingEye, 90),
  sad: both(sadEye, 90),
  wide: both(wideEye, 90),
  wink: [...openEye, ...mirror(closedEye, 90)],
}

const nose = [
  ...path('M90 68C98 68 101.5 70.5 100.5 74.5C99.5 79 94 82 90 82C86 82 80.5 79 79.5 74.5C78.5 70.5 82 68 90 68Z', color.dark),
  ...oval(86.5, 71.8, 3.2, 1.4, color.white, 0.6),
]

const mouths: Record<Mouth, Drawing> = {
  smile: path(
    'M76 86.5C79 92 87 93 90 88C93 93 101 92 104 86.5C105.5 84.5 108 86 107 88.5C104 96 94 97 90 93C86 97 76 96 73 88.5C72 86 74.5 84.5 76 86.5Z',
    color.dark,
  ),
  open: [
    ...path('M72.5 86C80 89.5 100 89.5 107.5 86C110 98 102 106.5 90 106.5C78 106.5 70 98 72.5 86Z', color.mouth),
    ...path('M78.5 101.5C82 95 98 95 101.5 101.5C98.5 105 94.5 106.5 90 106.5C85.5 106.5 81.5 105 78.5 101.5Z', color.tongue),
  ],
  sing: [
    ...oval(90, 95.5, 9.5, 10.5, color.mouth),
    ...path('M82.5 101.5C85 97 95 97 97.5 101.5C95.5 104.5 93 106 90 106C87 106 84.5 104.5 82.5 101.5Z', color.tongue),
  ],
  oh: [...oval(90, 93.5, 6, 7.2, color.mouth), ...oval(90, 97.5, 3.8, 2.8, color.tongue)],
  sad: path('M78 97C81 88.5 99 88.5 102 97C103 100 100 101 98 98.5C94.5 94 85.5 94 82 98.5C80 101 77 100 78 97Z', color.dark),
  wavy: path(
    'M75 92C79 86 84 87 88 90C92 93 96 94 100 89C102 87 105 89 103.5 91.5C99 99 92 98 87 94.5C83 91.5 81 91.5 78.5 94.5C76 97 73 95 75 92Z',
    color.dark,
  ),
}

/** What share of a look each part slides along; the ears go the other way. */
export const slides = { nose: 1.15, mouth: 1, eye: 0.95, face: 0.6, ear: -0.35 }
const slide = ([x, y]: Point, share: number, drawing: Drawing) => at(x * share, y * share, drawing)

/** The head in its parts, from front to back. Left and right are the picture's. */
export const headParts = ({ eyes: eye = 'open', mouth = 'smile', look = [0, 0], droop = 0 }: Face = {}) => {
  const raised = eye === 'sad' ? at(57, 31, at(-57, -32, brow), { turn: -20 }) : eye === 'wide' ? at(0, -3, brow) : brow
  const hang = (drawing: Drawing) => at(50, 36 + droop * 0.18, at(-50, -36, drawing), { turn: -droop })
  return {
    nose: slide(look, slides.nose, nose),
    mouth: slide(look, slides.mouth, mouths[mouth]),
    eye: slide(look, slides.eye, eyes[eye]),
    face: [
      ...slide(look, 0.35, both(cheek, 90)),
      ...slide(look, 0.9, muzzle),
      ...slide(look, 0.6, both(raised, 90)),
      ...slide(look, 0.7, both(glow, 90)),
    ],
    head: skull,
    leftEar: slide(look, slides.ear, hang(ear)),
    rightEar: slide(look, slides.ear, mirror(hang(ear), 90)),
  }
}

export const head = (face?: Face): Drawing => Object.values(headParts(face)).reverse().flat()
