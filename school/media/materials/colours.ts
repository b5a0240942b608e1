import { color } from '../../../art/palette'
import { stock } from '../../../art/pictures/gallery/stock'
import { round, soft, wander } from '../../../art/pieces/childrensHands/line'
import { brushed, dabs, paint, wash } from '../../../art/pieces/childrensHands/tools'
import { between, each } from '../../../art/pieces/landscape/chance'
import { brush } from '../../../art/pieces/things'
import { at, box, type Drawing, dot, line, oval, type Point, path } from '../../../art/shapes'
import { hold, mix, onSheet, type Story, share, spring, trace, wiggle } from './stage'

/** What it is about stands beside the sheet. */
const aside = (name: string) => at(2, 236, stock[name]!.drawing, { scale: 0.68 })

const drop = (x: number, y: number, fill: string): Drawing => [
  ...path(
    `M${x} ${y - 26}C${x + 5} ${y - 12} ${x + 14} ${y - 6} ${x + 14} ${y + 4}C${x + 14} ${y + 20} ${x - 14} ${y + 20} ${x - 14} ${y + 4}C${x - 14} ${y - 6} ${x - 5} ${y - 12} ${x} ${y - 26}Z`,
    fill,
  ),
  ...oval(x - 5, y + 2, 3, 5, color.white, 0.6),
]
const blossoms: [x: number, y: number, r: number, fill: string, falls: number][] = [
  [204, 150, 58, '#E8436A', 0.3],
  [326, 118, 66, '#F2A01E', 1.1],
  [446, 156, 56, '#5B6BE0', 1.9],
]
/** Drops fall on wet paper, and each becomes a flower in its own time. */
const watercolour: Story = {
  seconds: 7.5,
  draw: (time) => {
    const bee = share(time, 5, 1.3)
    const [beeX, beeY] = [mix(640, 326, bee), mix(20, 88, bee) + wiggle(time, 0.7, 6)]
    return [
      ...onSheet('blue', [
        ...wash('84,250 200,232 320,246 440,230 560,248 560,344 84,344', '#8CD09A', 0.45, 3),
        ...blossoms.flatMap(([x, y, r, fill, falls]) => {
          const open = share(time, falls + 0.5, 1.8)
          const grows = share(time, falls + 1.6, 1.2)
          if (!open) return []
          const petals = each(6).flatMap((petal): Drawing => {
            const angle = (petal / 6) * 2 * Math.PI + x
            const away = r * 0.55 * open
            return wash(round(x + Math.cos(angle) * away, y + Math.sin(angle) * away, r * 0.52 * open + 4), fill, 0.34, 1.4)
          })
          return [
            ...(grows
              ? brushed(
                  [
                    [x, y + r * 0.5],
                    [x + 5, mix(y + r * 0.5, 240, grows)],
                    [x + 2, mix(y + r * 0.5, 300, grows)],
                  ],
                  '#3F9E5E',
                  8,
                  0.7,
                )
              : []),
            ...(grows > 0.8 ? wash(`${x + 4},272 ${x + 40},246 ${x + 46},262 ${x + 8},286`, '#3F9E5E', 0.6 * grows, 1) : []),
            ...petals,
            ...wash(round(x, y, 6 + r * 0.2 * open), '#7A3A1E', 0.5 * open, 1),
          ]
        }),
      ]),
      ...aside('224_1'),
      ...blossoms.flatMap(([x, y, , fill, falls]) =>
        time > falls && time < falls + 0.55 ? drop(x, mix(-30, y, ((time - falls) / 0.55) ** 2), fill) : [],
      ),
      ...(bee ? bumblebee(beeX, beeY, time) : []),
    ]
  },
}
const bumblebee = (x: number, y: number, time: number): Drawing =>
  at(x, y, [
    ...[-1, 1].flatMap((side) => oval(side * 9 + 4, -20 - Math.abs(wiggle(time, 0.17, 6)), 11, 15, '#DDF3FC', 0.9, side * 24)),
    ...oval(0, 0, 25, 18, '#F9C531'),
    ...path('M-4 -18C2 -18 2 18 -4 18C-10 18 -10 -18 -4 -18ZM10 -16C16 -14 16 14 10 16C6 14 6 -14 10 -16Z', '#3A2A24'),
    ...dot(-17, -3, 3.2, '#2B2B33'),
    ...line('M-22 6C-19 9 -16 9 -14 7', 2, '#2B2B33'),
  ])

/** Thick paint covers what was there: by day a yellow sheet, and then it is night. */
const gouache: Story = {
  seconds: 8,
  draw: (time) => {
    const night = share(time, 0.5, 2.8)
    const rows = 5
    const at5 = night * rows
    const sweep = (row: number) => Math.min(1, Math.max(0, at5 - row))
    const row = Math.min(rows - 1, Math.floor(at5))
    const isBack = row % 2 === 1
    const tip: Point = [isBack ? mix(560, 80, sweep(row)) : mix(80, 560, sweep(row)), 54 + row * 60]
    const stripes = each(rows).flatMap((index): Drawing => {
      const part = sweep(index)
      if (!part) return []
      const ends: readonly [number, number] = index % 2 ? [mix(570, 70, part), 570] : [70, mix(70, 570, part)]
      return paint(
        `${ends[0]},${20 + index * 60} ${ends[1]},${20 + index * 60} ${ends[1]},${88 + index * 60} ${ends[0]},${88 + index * 60}`,
        '#2A4A8C',
        '#4A6CB4',
        2,
      )
    })
    const sky = each(9).map((index): Point => [between(index * 3 + 2, 110, 530), between(index * 7 + 1, 40, 170)])
    const moon = spring(time, 3.7)
    const blink = time > 6.6 && time < 6.8
    const owl = spring(time, 5.2, 0.5)
    return [
      ...onSheet('blue', [
        ...paint('84,20 556,20 556,340 84,340', '#FBD23C', '#FDE48A', 6),
        ...paint(round(150, 74, 34), '#F0803C', '#F7A468', 0),
        ...stripes,
        ...(moon > 0
          ? [
              ...paint(round(470, 92, 36 * moon), '#FFF3B8', '#FFFBE2', 0),
              ...dot(458, 84, 5, '#F0DC8A'),
              ...dot(480, 104, 7, '#F0DC8A'),
            ]
          : []),
        ...sky.flatMap(([x, y], index) => {
          const lit = spring(time, 4 + index * 0.12, 0.25)
          return lit > 0 && Math.hypot(x - 470, y - 92) > 60 ? dabs(`${x.toFixed(0)},${y.toFixed(0)}`, '#FFFDF0', 5 * lit) : []
        }),
        ...brushed('70,276 220,262 380,274 570,258', '#5A3A2A', 20, 0.98),
        ...(owl > 0
          ? at(
              300,
              268,
              [
                ...paint(
                  '-44,0 -50,-62 -40,-104 -46,-124 -20,-112 20,-112 46,-124 40,-104 50,-62 44,0',
                  '#A86C40',
                  '#C48A5A',
                  80,
                ),
                ...paint('-24,-6 -26,-52 0,-62 26,-52 24,-6', '#F0D8A8', '#FAEBCB', 80),
                ...[-20, 20].flatMap((x) =>
                  blink
                    ? line(`M${x - 12} -84L${x + 12} -84`, 5, '#2B2B33')
                    : [...dot(x, -84, 17, '#FFFDF0'), ...dot(x, -84, 10, '#2B2B33'), ...dot(x + 3, -88, 3.4, color.white)],
                ),
                ...path('M-7 -74L7 -74L0 -60Z', '#F2A01E'),
              ],
              { scale: [1, owl] },
            )
          : []),
      ]),
      ...aside('224_2'),
      ...(night < 1
        ? hold(tip[0], tip[1], brush('#2A4A8C'), { turn: 26, scale: 1.5 })
        : hold(mix(tip[0], 600, share(time, 3.3, 0.6)), mix(tip[1], 330, share(time, 3.3, 0.6)), brush('#2A4A8C'), {
            turn: 26,
            scale: 1.5,
          })),
    ]
  },
}

const ringColours = ['#E8503E', '#F4B22C', '#E8503E', '#F4B22C', '#E8503E', '#F4B22C', '#E8503E']
/** A finger hops over the paper, and its prints go on without it. */
const fingerPaint: Story = {
  seconds: 7.5,
  draw: (time) => {
    const pace = 0.42
    const spots = ringColours.map((_, index): Point => [150 + index * 42, 206 - Math.abs(Math.sin(index * 0.9)) * 30])
    const pressed = Math.floor((time - 0.4) / pace)
    const wakes = spring(time, 4)
    const walk = share(time, 4.8, 2.4) * 1.15
    const tipTo = spots[Math.min(spots.length, Math.max(0, pressed + 1))] ?? [452, 168]
    const tipFrom = spots[Math.max(0, Math.min(spots.length - 1, pressed))]!
    const phase = Math.max(0, (time - 0.4) / pace - pressed)
    const gone = share(time, 3.9, 0.6)
    const fingerX = time < 0.4 ? spots[0]![0] : mix(tipFrom[0], tipTo[0], phase)
    const fingerY = time < 0.4 ? 60 : mix(tipFrom[1], tipTo[1], phase) - 44 * Math.sin(phase * Math.PI)
    const body = spots.flatMap(([x, y], index) =>
      index <= pressed
        ? at(0, walk ? -Math.abs(wiggle(time + index * 0.16, 0.9, 16)) : 0, dabs(`${x},${y.toFixed(0)}`, ringColours[index]!, 30))
        : [],
    )
    return [
      ...onSheet('blue', [
        ...each(11).flatMap((index) => {
          const eaten = walk * 75 + 452 > 96 + index * 46 && index > 7
          return eaten ? [] : dabs(`${96 + index * 46},${290 + (index % 2) * 10}`, index % 2 ? '#6CB84A' : '#4F9C3C', 18)
        }),
        ...at(walk * 75, 0, [
          ...body,
          ...(pressed >= 7 ? dabs('452,168', '#3F8AD8', 38) : []),
          ...(wakes > 0
            ? [
                ...brushed('440,134 430,108 416,100', '#2E2A34', 4, 0.9),
                ...brushed('464,134 474,106 488,100', '#2E2A34', 4, 0.9),
                ...dabs('414,98 490,98', '#F4B22C', 8 * wakes),
                ...dot(440, 160, 10 * wakes, color.white),
                ...dot(468, 158, 10 * wakes, color.white),
                ...dot(443, 161, 5 * wakes, '#2B2B33'),
                ...dot(471, 159, 5 * wakes, '#2B2B33'),
                ...line('M440 182C448 190 462 190 470 180', 4, '#2B2B33'),
              ]
            : []),
        ]),
      ]),
      ...finger(fingerX + gone * 200, fingerY - gone * 240, pressed >= 6 ? '#3F8AD8' : ringColours[Math.max(0, pressed + 1)]!),
    ]
  },
}
export const finger = (x: number, y: number, fill: string): Drawing =>
  at(
    x,
    y,
    [
      ...path('M-20 4C-20 -20 20 -20 20 4L24 -10L26 -400L-26 -400L-24 -10Z', '#E5B088'),
      ...box(-21, -400, 42, 404, 20, '#F0C29C'),
      ...line('M-12 -58C-4 -54 4 -54 12 -58M-12 -66C-4 -62 4 -62 12 -66', 2, '#D99E74'),
      ...oval(0, 4, 21, 18, fill),
      ...oval(-6, -2, 6, 4, color.white, 0.4),
    ],
    { turn: 24 },
  )

const branches = [
  '150,322 178,270 230,236 292,214 352,196 420,150 486,112',
  '230,236 250,186 240,140 262,96',
  '352,196 372,240 430,262 484,258',
  '292,214 322,160 330,112',
  '420,150 450,164 512,160',
]
const plums: Point[] = [
  [262, 92],
  [240, 142],
  [330, 108],
  [322, 158],
  [486, 110],
  [512, 160],
  [484, 258],
  [430, 262],
  [420, 146],
  [252, 190],
  [372, 236],
]
/** Ink is blown over the paper until it is a tree; a fingertip brings the spring. */
const ink: Story = {
  seconds: 8,
  draw: (time) => {
    const blot = spring(time, 0.75, 0.5)
    const grown = share(time, 1.6, 2.4)
    const wind = time > 1.5 && time < 4 ? 1 : 0
    return [
      ...onSheet('blue', [
        ...(blot > 0 ? path(soft(wander(round(146, 312, 34 * blot, 24 * blot, 12), 3, true, 9), true), '#2B2B33', 0.92) : []),
        ...branches.flatMap((branch, index) => {
          const part = Math.min(1, Math.max(0, grown * 2.2 - index * 0.28))
          const { ways, tip } = trace([branch], part, 1.6)
          return [
            ...ways.flatMap((way) =>
              each(4).flatMap((step) => {
                const piece = way.slice(
                  Math.floor((step / 4) * way.length) - (step ? 1 : 0),
                  Math.ceil(((step + 1) / 4) * way.length),
                )
                return piece.length > 1 ? line(soft(piece), (index ? 8 : 16) * (1 - step * 0.2), '#2B2B33', 0.92) : []
              }),
            ),
            ...(part > 0 && part < 1 ? dot(tip[0], tip[1], index ? 6 : 9, '#2B2B33') : []),
          ]
        }),
        ...plums.flatMap(([x, y], index) => {
          const open = spring(time, 4.3 + index * 0.2, 0.35)
          return open > 0
            ? [
                ...each(5).flatMap((petal) =>
                  dabs(
                    `${(x + 13 * open * Math.cos(petal * 1.257 + index)).toFixed(1)},${(y + 13 * open * Math.sin(petal * 1.257 + index)).toFixed(1)}`,
                    index % 3 ? '#E8436A' : '#F48AA4',
                    9.5 * open,
                  ),
                ),
                ...dot(x, y, 4, '#FFE28A'),
              ]
            : []
        }),
      ]),
      ...aside('224_4'),
      ...(time < 0.8 ? at(146, mix(-20, 306, (time / 0.8) ** 2), drop(0, 0, '#2B2B33')) : []),
      ...(wind
        ? each(3).flatMap((index) => {
            const x = ((time * 380 + index * 150) % 460) - 60
            return line(
              `M${x + 20} ${330 - x * 0.36 - index * 34}C${x + 50} ${316 - x * 0.36 - index * 34} ${x + 70} ${326 - x * 0.4 - index * 34} ${x + 110} ${292 - x * 0.4 - index * 34}`,
              5,
              '#7FC4EC',
              0.55,
            )
          })
        : []),
    ]
  },
}

export const colours: Record<string, Story> = { watercolour, gouache, finger_paint: fingerPaint, ink }
