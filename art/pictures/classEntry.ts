import { color } from '../palette'
import { heapedCloud, raySun } from '../pieces/landscape/sky'
import { greens, leafyBush, leafyTree } from '../pieces/landscape/trees'
import { firTree, flower, hill } from '../pieces/nature'
import type { Drawing } from '../shapes'
import { at, box, line, path } from '../shapes'
import { picture } from '../svg'
import { type Pose, tuki } from '../tuki'
import { waving } from '../tuki/poses'

const land = (sunAt: number, things: Drawing) =>
  picture(420, 220, [
    ...box(0, 0, 420, 220, 0, '#BFEBFB'),
    ...at(sunAt, 48, raySun(18, 70)),
    ...at(150, 62, heapedCloud(), { scale: 0.4 }),
    ...at(330, 52, heapedCloud(color.white, '#DCEFF5', 4), { scale: 0.48 }),
    ...hill('0,140 120,112 240,134 340,108 420,122', 220, '#9BE8CB'),
    ...things,
  ])

/** A school with its door open. */
const school: Drawing = [
  ...path('M-46 -62L0 -96L46 -62L46 0L-46 0Z', color.cream),
  ...path('M-54 -58L0 -100L54 -58L46 -52L0 -88L-46 -52Z', color.red),
  ...box(-13, -36, 26, 36, 6, color.woodDeep),
  ...box(-10, -33, 20, 33, 4, color.sunLight),
  ...box(-38, -42, 16, 18, 4, color.skyLight),
  ...box(22, -42, 16, 18, 4, color.skyLight),
  ...line('M0 -98L0 -122', 2.6, color.woodDeep),
  ...path('M0 -122L22 -116L0 -108Z', color.sky),
]

const running = land(60, [
  ...at(372, 142, school, { scale: 0.8 }),
  ...at(34, 146, firTree(), { scale: 0.7 }),
  ...hill('0,168 140,156 280,166 420,154', 220, color.leaf),
  ...path('M0 206C120 176 250 200 360 158L384 158C340 206 180 216 90 220L0 220Z', color.cream, 0.85),
  ...line('M28 122L78 122M12 138L60 138M36 154L74 154', 4, color.white, 0.9),
  ...at(310, 196, flower(), { scale: 0.8 }),
])
const standing = land(252, [
  ...at(372, 146, leafyTree('round', greens.summer, 2), { scale: 0.55 }),
  ...at(330, 142, firTree(), { scale: 0.6 }),
  ...at(44, 148, school, { scale: 0.7 }),
  ...hill('0,168 140,158 280,168 420,156', 220, color.leaf),
  ...at(398, 172, leafyBush(greens.summer, 3), { scale: 0.54 }),
  ...at(104, 196, flower(), { scale: 0.8 }),
  ...at(322, 200, flower(color.white, color.red), { scale: 0.7 }),
])

const backpack: Drawing = [...box(74, 134, 92, 64, 24, color.sky), ...box(150, 140, 16, 52, 8, color.skyDeep)]
const straps: Drawing = [...line('M101 130C98 146 98 158 101 172M139 130C142 146 142 158 139 172', 6, color.skyDeep)]
const figure = (pose: Pose) => picture(240, 240, tuki({ back: backpack, front: straps, ...pose }))

export const classEntry = {
  ground_running: running,
  ground_standing: standing,
  tuki_running: figure({
    mouth: 'open',
    look: [8, -1],
    lean: 7,
    jump: 6,
    legs: [46, 36],
    left: { raise: 52, bend: -56 },
    right: { raise: 42, bend: 30 },
    wag: 14,
  }),
  tuki_standing: figure({ mouth: 'smile', look: [5, -3], tilt: 4, right: waving, wag: 10 }),
  tuki_sighing: figure({
    eyes: 'asleep',
    mouth: 'oh',
    droop: 20,
    tilt: -6,
    look: [-3, 4],
    left: { raise: 6 },
    right: { raise: 6 },
    wag: 22,
    curl: -30,
  }),
}
