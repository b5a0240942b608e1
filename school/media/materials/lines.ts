import { color } from '../../../art/palette'
import { waxCrayon } from '../../../art/pictures/gallery/stock'
import { soft } from '../../../art/pieces/childrensHands/line'
import { crayon, crayonIn, felt, feltIn } from '../../../art/pieces/childrensHands/tools'
import { each } from '../../../art/pieces/landscape/chance'
import { pencil } from '../../../art/pieces/things'
import { at, box, type Drawing, dot, line, merge, oval, path, toPoints, within } from '../../../art/shapes'
import { tuki } from '../../../art/tuki'
import { hold, hop, mix, onSheet, type Story, share, spring, trace, wiggle } from './stage'

const grey = '#5B6478'

const mouseLines = [
  '112,262 140,246 168,268 198,250 226,262',
  '226,262 220,216 254,164 318,142 386,152 438,190 478,232 486,244 468,254 400,264 310,268 226,262',
  '352,152 330,116 356,90 388,106 384,154',
  '390,158 396,124 426,118 438,142 424,178',
  '268,268 262,280 282,282 290,268',
  '392,264 388,278 408,280 414,264',
]
/** One line goes for a walk, runs away as a mouse, and comes round to see who has drawn it. */
const pencilStory: Story = {
  seconds: 8,
  draw: (time) => {
    const { lines, tip } = trace(mouseLines, share(time, 0.5, 3.2))
    const isBack = time > 6.5
    const runs = isBack ? mix(-420, -318, spring(time, 6.6, 0.5)) : time > 5 ? 300 * (time - 5) ** 2 : 0
    const hops = time > 5 && !isBack ? Math.abs(wiggle(time, 0.5, 9)) : 0
    const wakes = time > 4.4
    const mouse: Drawing = [
      ...lines.flatMap((d) => line(d, 5, grey)),
      ...(time > 3.9 ? [...dot(438, 208, 6, grey), ...(wakes ? dot(440, 206, 2, color.white) : [])] : []),
      ...(time > 4.15 ? dot(487, 242, 7, grey) : []),
      ...(wakes ? line('M462 238L500 218M464 244L506 246', 2.6, grey, 0.8) : []),
    ]
    const goes = share(time, 4.4, 0.5)
    const [x, y] = time < 3.75 ? tip : time < 4.1 ? [438, 208] : [mix(487, 250, goes), mix(242, 214, goes)]
    return onSheet('yellow', [
      ...at(runs, -hops, mouse),
      ...(runs > 10
        ? each(3).flatMap((puff) =>
            dot(200 + runs * 0.6 - puff * 34, 270, 12 - puff * 3, '#D8DCE4', Math.max(0, 1 - (time - 5) / 1.2)),
          )
        : []),
    ]).concat(
      hold(x!, y!, pencil(), {
        lift: hop(time, 3.72, 0.3, 26) + hop(time, 5.1, 0.5, 40) + goes * 4,
        turn: 28 + (time > 5.4 && !isBack ? wiggle(time, 1.2, 7) : 0) - 20 * spring(time, 6.9, 0.4),
      }),
    )
  },
}

const leafEdge = '176,186 224,116 306,76 392,92 466,170 400,238 318,272 230,252'
const veins = [
  '150,190 250,184 360,178 466,170',
  '236,184 262,130',
  '300,181 336,100',
  '364,178 406,118',
  '228,185 262,238',
  '292,182 336,254',
  '358,178 404,222',
]
/** Something lies under the paper. The crayon finds out what, and a breath of air takes it. */
const crayonStory: Story = {
  seconds: 7.5,
  draw: (time) => {
    const rubbed = share(time, 0.5, 4)
    const row = rubbed * 9
    const x = 320 + 200 * Math.cos(row * Math.PI)
    const y = mix(70, 296, rubbed)
    const flies = share(time, 5.2, 2.2)
    const leaf: Drawing = [
      ...crayonIn(leafEdge, color.red, { gap: 7, width: 6, ground: 0.35 }),
      ...veins.flatMap((vein) => crayon(vein, '#B8321A', 6)),
      ...crayon(leafEdge, '#B8321A', 5, { closed: true }),
    ]
    const pale = crayonIn('98,34 542,34 542,326 98,326', '#FF9C80', { gap: 9, width: 6, ground: 0.06, turn: 8 })
    const seen = box(84, 20, 472, Math.max(1, y - 20 + 14), 0, '')
    return [
      ...onSheet('yellow', rubbed > 0 ? within(seen, [...pale, ...(flies > 0 ? [] : leaf)]) : []),
      ...(flies > 0
        ? [
            ...at(
              326 + flies * 130,
              190 + flies * 62,
              at(-320, -176, merge(path(soft(toPoints(leafEdge), true), ''), '#4A3A2A', 0.14)),
              { scale: 0.9 - 0.3 * flies, opacity: 1 - 0.4 * flies },
            ),
            ...at(
              320 + flies * 124 + wiggle(time - 5.2, 1.1, 34 * (1 - flies)),
              176 - 130 * Math.sin(flies * Math.PI) + flies * 66,
              at(-320, -176, leaf),
              { turn: wiggle(time - 5.2, 1.1, 16 * (1 - flies)) + 14 * flies, scale: 1 - 0.4 * flies },
            ),
          ]
        : []),
      ...at(x, y - 6 - 60 * share(time, 4.5, 0.5), waxCrayon(color.red, color.redDeep), {
        turn: 84 + wiggle(time, 0.9, 6),
        scale: 1.7,
      }),
    ]
  },
}

const frogBody =
  '216,236 210,190 236,158 228,122 250,96 284,104 320,112 356,104 390,96 412,122 404,158 430,190 424,236 392,270 320,280 248,270'
/** Yellow is there first, blue comes over it, and the frog can hardly believe it. */
const pencilsStory: Story = {
  seconds: 7.5,
  draw: (time) => {
    const [yellow, blue] = [share(time, 0.4, 1.9), share(time, 2.6, 1.9)]
    const top = (part: number) => mix(90, 292, part)
    const under = (part: number) => box(84, 20, 472, Math.max(1, top(part) - 20), 0, '')
    const sweep = (part: number) => 320 + 110 * Math.cos(part * 8 * Math.PI)
    const wakes = spring(time, 4.8)
    const jump = hop(time, 5.7, 0.7, 58) + hop(time, 6.5, 0.6, 44)
    const frog: Drawing = [
      ...(wakes > 0
        ? [262, 378].flatMap((x) =>
            crayonIn(`${x - 28},276 ${x - 20},262 ${x + 20},262 ${x + 28},276`, '#3FB56B', { gap: 4, ground: 0.8 }),
          )
        : []),
      ...within(under(yellow), crayonIn(frogBody, '#F8D02E', { gap: 5, width: 5, turn: -30, ground: 0.4 })),
      ...within(under(blue), [
        ...feltIn(frogBody, '#3FB56B', { gap: 5, turn: 60 }),
        ...crayonIn(frogBody, '#2F9BD8', { gap: 9, width: 2.4, turn: 60, ground: 0 }),
      ]),
      ...(wakes > 0
        ? [
            ...[252, 388].flatMap((x) => [
              ...oval(x, 124, 20 * wakes, 22 * wakes, color.white),
              ...dot(x + 3, 126, 10 * wakes, '#2B2B33'),
              ...dot(x + 7, 121, 3.4 * wakes, color.white),
            ]),
            ...felt(time > 5.6 ? '262,186 290,206 320,212 350,206 378,186' : '290,196 320,200 350,196', '#1F6E3C', 6),
            ...[232, 408].flatMap((x) => oval(x, 186, 12, 7, color.red, 0.35)),
          ]
        : felt(frogBody, '#8E97A6', 2.4, { closed: true })),
    ]
    const working = time < 2.45 ? yellow : blue
    const [mine, other] =
      time < 2.45
        ? [pencil(color.sun, color.honeyDeep), pencil(color.sky, color.skyDeep)]
        : [pencil(color.sky, color.skyDeep), pencil(color.sun, color.honeyDeep)]
    const rests = share(time, 4.5, 0.5)
    return [
      ...onSheet('yellow', [...oval(320, 284, 110 - jump * 0.5, 9, '#4A3A2A', wakes * 0.14), ...at(0, -jump, frog)]),
      ...hold(590, 250, other, { turn: 8, scale: 1.35 }),
      ...hold(mix(sweep(working), 60, rests), mix(top(working), 250, rests), mine, { turn: mix(30, -8, rests), scale: 1.35 }),
    ]
  },
}

const arcs = [color.red, color.honey, color.leaf, color.sky, color.grape]
/** Each pen has one colour. Together they have a slide. */
const feltStory: Story = {
  seconds: 8,
  draw: (time) => {
    const bow = (index: number) => {
      const r = 206 - index * 25
      return each(13).map(
        (step) => [310 - r * Math.cos((step / 12) * Math.PI), 322 - r * Math.sin((step / 12) * Math.PI)] as const,
      )
    }
    const drawn = arcs.map((_, index) => trace([bow(index)], share(time, 0.4 + index * 0.55, 1.5), 0.6))
    const ride = share(time, 4.7, 1.9)
    const angle = mix(0.5, 1, ride) * Math.PI
    const [x, y] = [310 - 219 * Math.cos(angle), 326 - 219 * Math.sin(angle)]
    const climbs = spring(time, 4.1)
    return [
      ...onSheet(
        'yellow',
        drawn.flatMap(({ lines }, index) => lines.flatMap((d) => line(d, 24, arcs[index]!))),
      ),
      ...drawn.flatMap(({ tip }, index) => {
        const start = 0.4 + index * 0.55
        if (time < start || time > start + 1.5) return at(600, 66 + index * 56, pen(arcs[index]!), { turn: 76, scale: 1.1 })
        return hold(tip[0], tip[1], pen(arcs[index]!), { turn: 24, scale: 1.2 })
      }),
      ...(climbs > 0
        ? at(
            x,
            y + 6 - hop(time, 6.6, 0.5, 26),
            at(
              -120,
              -222,
              tuki({
                legs: 'sit',
                eyes: 'happy',
                mouth: 'open',
                shadow: false,
                left: { raise: 130 + wiggle(time, 0.6, 12), hand: 'open' },
                right: { raise: 130 - wiggle(time, 0.6, 12), hand: 'open' },
              }),
            ),
            { scale: 0.52 * climbs, turn: 62 * share(time, 4.7, 1.4) * (1 - share(time, 6.3, 0.4)) },
          )
        : []),
    ]
  },
}
/** Nib down, like a pencil. */
export const pen = (fill: string): Drawing => [
  ...path('M-3 50L3 50L5 38L-5 38Z', fill),
  ...box(-8, 28, 16, 12, 2, fill),
  // White, but not lost on paper.
  ...box(-12, -27, 24, 58, 4, '#B9C6D2'),
  ...box(-10.6, -26, 21.2, 56, 3, color.white),
  ...box(3, -26, 7.6, 56, 3, '#DCE6EC'),
  ...box(-11, -46, 22, 24, 5, fill),
]

export const lines: Record<string, Story> = {
  pencil: pencilStory,
  crayons: crayonStory,
  pencils: pencilsStory,
  felt_pens: feltStory,
}
