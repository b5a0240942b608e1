import { color } from '../palette'
import { bush, cloud, flower, grass, hill, leaf, sprig, sun } from '../pieces/nature'
import { openBox, sparkle } from '../pieces/things'
import { at, box, type Drawing, dot, line, mirror, oval, path, turnAbout, within } from '../shapes'
import { picture } from '../svg'
import { type Face, head, type Pose, tuki } from '../tuki'
import { hands, tail } from '../tuki/body'

/** Tuki looks over the upper edge of a dialog, which lies 10 units deep under the paws. */
const peeking = (face: Face & { tilt?: number }, behind: Drawing = []) => {
  const paw = at(86, 97, hands.hold, { turn: -6, scale: 1.1 })
  const seen = within(box(0, 0, 360, 103, 0, ''), [
    ...behind,
    ...turnAbout(180, 104, face.tilt ?? 0, at(95, 2, head(face), { scale: 0.945 })),
  ])
  return picture(360, 112, [...seen, ...paw, ...mirror(paw, 180)])
}

const running: Pose[] = [
  { legs: [34, 26], left: { raise: 52, bend: -50 }, right: { raise: 6, bend: -30 }, jump: 2, wag: 10, tilt: -3 },
  { legs: [6, -4], left: { raise: 30, bend: -40 }, right: { raise: 30, bend: -40 }, jump: 10, wag: -6 },
  { legs: [26, 34], left: { raise: 6, bend: -30 }, right: { raise: 52, bend: -50 }, jump: 2, wag: 10, tilt: 3 },
  { legs: [-4, 6], left: { raise: 30, bend: -40 }, right: { raise: 30, bend: -40 }, jump: 10, wag: -6 },
]
const loading = (pose: Pose) => picture(180, 130, at(26, 3, tuki({ eyes: 'happy', mouth: 'open', ...pose }), { scale: 0.53 }))

const plug = (fill: string, deep: string): Drawing => [
  ...box(-4, -13, 12, 4, 2, color.stoneDeep),
  ...box(-4, 9, 12, 4, 2, color.stoneDeep),
  ...path('M-26 -18C-34 -18 -38 -10 -38 0C-38 10 -34 18 -26 18L-8 18C-5 18 -4 16 -4 14L-4 -14C-4 -16 -5 -18 -8 -18Z', fill),
  ...path('M-37 6C-36 13 -32 18 -26 18L-8 18C-5 18 -4 16 -4 14L-4 6Z', deep, 0.6),
]
const socket = (fill: string, deep: string): Drawing => [
  ...path('M26 -20C34 -20 40 -10 40 0C40 10 34 20 26 20L4 20C1 20 0 18 0 16L0 -16C0 -18 1 -20 4 -20Z', fill),
  ...path('M39 6C38 14 32 20 26 20L4 20C1 20 0 18 0 16L0 6Z', deep, 0.6),
  ...box(0, -13, 7, 5, 2, deep),
  ...box(0, 8, 7, 5, 2, deep),
]
const sparks = (fill: string) => line('M0 -11L0 -20M9 -8L15 -15M-9 -8L-15 -15', 3.2, fill)

const empty = [
  ...oval(150, 186, 138, 16, color.skySoft),
  ...path('M40 182C34 120 66 70 120 62C160 20 246 36 262 92C282 122 276 162 264 182Z', color.skySoft, 0.55),
  ...at(238, 52, cloud(color.white), { scale: 0.6 }),
  ...at(58, 186, bush(color.leafLight, color.leaf), { scale: 0.62 }),
  ...at(270, 188, grass(color.leaf), { scale: 0.8 }),
  ...at(208, 190, openBox, { scale: 0.98 }),
  ...at(210, 96, leaf(color.leaf), { turn: 56, scale: 0.42 }),
  ...at(24, 26, mirror(tuki({ mouth: 'oh', look: [-9, 4], tilt: -6, left: { raise: 62, bend: 10, hand: 'open' } }), 120), {
    scale: 0.72,
  }),
]

const emptyAdult = [
  ...oval(105, 134, 84, 10, color.accentSoft),
  ...path('M36 130C24 84 56 42 98 40C140 22 186 56 180 102C180 114 176 124 172 130Z', color.accentSoft, 0.6),
  ...at(52, 134, sprig(color.accentLight), { scale: 0.95 }),
  // a tray with nothing in it
  ...path('M70 76L140 76L154 104L56 104Z', color.accentLight),
  ...path('M76 82L134 82L146 104L64 104Z', color.white, 0.7),
  ...path(
    'M56 104L84 104C86 112 92 116 98 116L112 116C118 116 124 112 126 104L154 104L154 128C154 132 151 135 147 135L63 135C59 135 56 132 56 128Z',
    color.accent,
  ),
  ...path('M126 104L154 104L154 128C154 132 151 135 147 135L132 135C136 124 134 112 126 104Z', color.accentDeep, 0.5),
  ...at(106, 52, sparkle(color.accent), { scale: 0.5 }),
  ...at(130, 62, sparkle(color.accentLight), { scale: 0.3 }),
  ...dot(82, 60, 3, color.accentLight),
]

const netError = [
  ...box(0, 0, 400, 362, 36, color.white),
  ...within(box(24, 24, 352, 242, 26, ''), [
    ...box(24, 24, 352, 242, 0, '#CDEFFC'),
    ...at(318, 78, sun(17)),
    ...at(98, 88, cloud(color.white, 0.95), { scale: 0.85 }),
    ...at(296, 112, cloud(color.white, 0.8), { scale: 0.55 }),
    ...hill('24,206 110,178 210,198 310,176 376,190', 266, '#9BE8CB'),
    ...at(350, 208, bush(), { scale: 0.75 }),
    ...at(58, 212, bush(), { scale: 0.6 }),
    ...hill('24,232 120,214 240,226 376,212', 266, color.leaf),
    ...line('M20 250C48 262 72 246 92 236', 6, color.ink),
    ...line('M382 236C372 258 362 252 350 247', 6, color.ink),
    ...at(118, 226, plug(color.sky, color.skyDeep), { turn: -22, scale: 0.95 }),
    ...at(316, 240, socket(color.honey, color.honeyDeep), { turn: 14, scale: 0.95 }),
    ...at(
      96,
      45,
      tuki({
        eyes: 'sad',
        mouth: 'wavy',
        droop: 12,
        tilt: -5,
        look: [0, 2],
        left: { raise: 62, bend: 44, hand: 'open' },
        right: { raise: 62, bend: 44, hand: 'open' },
        wag: 34,
      }),
      { scale: 0.86 },
    ),
    ...at(46, 246, flower()),
  ]),
]

const netErrorAdult = [
  ...oval(105, 134, 84, 8, color.accentSoft),
  ...at(105, 88, cloud(color.accentLight), { scale: 1.25 }),
  ...at(96, 84, cloud(color.accentSoft), { scale: 0.8 }),
  ...line('M14 122C34 136 46 116 64 116', 5, color.accentDeep),
  ...line('M196 122C176 136 164 116 148 116', 5, color.accentDeep),
  ...at(92, 116, plug(color.accent, color.accentDeep), { scale: 0.8 }),
  ...at(116, 116, socket(color.accent, color.accentDeep), { scale: 0.8 }),
  ...at(105, 104, sparks(color.honey), { scale: 0.9 }),
]

const placeholder = [
  ...box(4, 8, 68, 64, 14, '#E4E8EE'),
  ...within(box(11, 15, 54, 50, 8, ''), [
    ...box(11, 15, 54, 50, 0, '#F4F6F9'),
    ...dot(50, 29, 6, '#DCE1E9'),
    ...hill('6,58 24,38 38,52 70,70', 70, '#D3D9E3'),
    ...hill('20,66 50,46 72,56', 70, '#C6CDD9'),
  ]),
]

export const states = {
  alert_happy: peeking({ mouth: 'open', eyes: 'happy' }, at(256, 116, tail(6), { scale: 0.95, turn: -34 })),
  alert_despair: peeking(
    { eyes: 'sad', mouth: 'sad', droop: 24, tilt: -5, look: [0, 3] },
    path('M284 40C292 52 296 58 296 64C296 77 272 77 272 64C272 58 276 52 284 40Z', color.skyLight),
  ),
  ...Object.fromEntries(running.map((pose, index) => [`loading_${index + 1}`, loading(pose)])),
  empty: picture(300, 206, empty),
  empty_adult: picture(210, 150, emptyAdult),
  net_error: picture(400, 362, netError),
  net_error_adult: picture(210, 150, netErrorAdult),
  placeholder: picture(76, 80, placeholder),
}
