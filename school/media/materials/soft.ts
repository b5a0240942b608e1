import { color } from '../../../art/palette'
import { soft } from '../../../art/pieces/childrensHands/line'
import { form, roundTube } from '../../../art/pieces/form'
import { fellows } from '../../../art/pieces/gallery/materials'
import { each } from '../../../art/pieces/landscape/chance'
import { brush } from '../../../art/pieces/things'
import { at, type Drawing, dot, line, oval, type Point, path, within } from '../../../art/shapes'
import { eyes, hold, hop, mix, type Story, share, spring, table, trace, wiggle } from './stage'

const floor = 296
const shadow = (x: number, wide: number, high = 0) => oval(x, floor + 4, wide * (1 - high / 400), 10, '#7A2A48', 0.16)
const lump = (x: number, y: number, rx: number, ry: number, light: string, deep: string): Drawing => [
  ...oval(x, y, rx, ry, deep),
  ...oval(x - rx * 0.07, y - ry * 0.08, rx * 0.9, ry * 0.88, light),
  ...oval(x - rx * 0.4, y - ry * 0.46, rx * 0.2, ry * 0.12, color.white, 0.5, -24),
]
/** Comes down, is pressed flat by its own weight, and is round again. */
const bounce = (time: number, lands: number) => {
  const fall = Math.min(1, Math.max(0, time / lands))
  const after = Math.max(0, time - lands)
  const press = after && after < 0.5 ? Math.sin((after / 0.5) * Math.PI) * 0.22 * (1 - after) : 0
  return { up: 340 * (1 - fall * fall) + hop(time, lands + 0.2, 0.4, 26), press }
}

const swirl = '146,158 141,147 152,143 164,152 170,166 160,180 142,182 122,172 114,152 124,134 146,124 172,128 190,146'
/** One is rolled, one is round, one is curled up: a snail. */
const plasticine: Story = {
  seconds: 8,
  draw: (time) => {
    const long = share(time, 1.5, 1)
    const curls = share(time, 2.7, 1.3)
    const moves = spring(time, 4.2, 0.5)
    const balls: [x: number, r: number, light: string, deep: string, lands: number][] = [
      [180, 42, color.pink, '#E8658D', 0.5],
      [330, 52, '#FFD25E', '#F0A51E', 0.75],
      [470, 34, color.red, color.redDeep, 1],
    ]
    if (moves > 0) {
      const crawl = share(time, 5.2, 2.6)
      const stretch = 1 + (crawl > 0 && crawl < 1 ? wiggle(time, 0.7, 0.06) : 0)
      return [
        ...table('pink'),
        ...shadow(320 - crawl * 120, 130),
        ...(crawl ? line(`M${440 - crawl * 20} ${floor + 2}L${430 - crawl * 110} ${floor + 2}`, 9, color.white, 0.6) : []),
        ...at(320 - crawl * 120, floor + 4, at(-125, -236, fellows.pink), {
          scale: [1.06 * stretch * moves, (1.06 / stretch) * moves],
        }),
      ]
    }
    return [
      ...table('pink'),
      ...balls.flatMap(([x, r, light, deep, lands], index) => {
        const { up, press } = bounce(time + 0.35, lands)
        if (index === 2 && curls > 0) return []
        const isLong = index === 0 ? long : index === 2 ? share(time, 2.1, 0.6) : 0
        const [rx, ry] = [r * (1 + press + isLong * 0.9), r * (1 - press - isLong * 0.52)]
        return [
          ...shadow(x, rx, up),
          ...lump(x, floor - ry - up + (index === 0 && long > 0 && long < 1 ? wiggle(time, 0.2, 2) : 0), rx, ry, light, deep),
        ]
      }),
      ...(curls > 0
        ? at(
            330,
            floor - 52,
            at(
              -146,
              -152,
              trace([swirl], curls, 0).lines.flatMap((d) => [...line(d, 12, color.red), ...line(d, 3, color.white, 0.5)]),
            ),
            { scale: 0.92 },
          )
        : []),
    ]
  },
}

/** The wheel turns, and a lump grows into a vase that is proud of itself. */
const clay: Story = {
  seconds: 7.5,
  draw: (time) => {
    const stages: [high: number, radii: number[]][] = [
      [86, [70, 74, 70, 60, 44, 18]],
      [128, [56, 62, 60, 54, 48, 40]],
      [178, [44, 68, 74, 52, 30, 44]],
    ]
    const [first, second] = [share(time, 0.6, 1.6), share(time, 2.3, 1.8)]
    const high = mix(mix(stages[0]![0], stages[1]![0], first), stages[2]![0], second)
    const radii = each(6).map((index) =>
      mix(mix(stages[0]![1][index]!, stages[1]![1][index]!, first), stages[2]![1][index]!, second),
    )
    const turns = time < 4.6
    const wobble = turns ? wiggle(time, 0.24, 2) : 0
    const side = (sign: 1 | -1): Point[] =>
      radii.map((r, index): Point => [320 + sign * r + wobble * (index / 5), 262 - (index / 5) * high])
    const outline = soft([...side(-1), ...side(1).reverse()], true)
    const flower = spring(time, 5.2, 0.6)
    const top = 262 - high
    return [
      ...table('pink'),
      ...oval(326, 306, 150, 26, '#7A2A48', 0.16),
      ...oval(320, 292, 140, 26, '#8E98A8'),
      ...oval(320, 284, 140, 26, '#C4CCD6'),
      ...oval(320, 283, 104, 18, '#D9DFE7'),
      ...(turns
        ? each(4).flatMap((index) => {
            const angle = time * 9 + index * 1.57
            return oval(320 + 120 * Math.cos(angle), 284 + 20 * Math.sin(angle), 7, 3.4, '#9AA6B6')
          })
        : []),
      ...(flower > 0
        ? at(
            320,
            top + 20,
            [
              ...line('M0 0C-4 -30 4 -50 0 -74', 7, color.leafDeep),
              ...oval(18, -34, 18, 8, color.leaf, 1, -30),
              ...each(7).flatMap((petal) => at(0, -80, oval(0, -17, 9, 15, color.white), { turn: petal * 51.4 })),
              ...dot(0, -80, 11, color.sun),
            ],
            { scale: flower * 0.8, turn: wiggle(time, 1.6, 4) },
          )
        : []),
      ...path(outline, '#A85F3A'),
      ...within(path(outline, ''), [
        ...oval(300, 262 - high * 0.5, 78, high * 0.72, '#C97B52'),
        ...each(6).flatMap((index) =>
          line(
            `M230 ${252 - index * high * 0.17}C280 ${264 - index * high * 0.17} 360 ${264 - index * high * 0.17} 410 ${252 - index * high * 0.17}`,
            2.4,
            '#A85F3A',
            0.5,
          ),
        ),
        ...(turns
          ? line(`M${320 + 50 * Math.cos(time * 13)} ${top}L${320 + 66 * Math.cos(time * 13)} 262`, 8, '#E5A27C', 0.35)
          : []),
      ]),
      ...(second > 0.2 ? oval(320 + wobble, top + 1, radii[5]! * 0.84, 8, '#7C4328') : []),
      ...(flower > 0
        ? [
            ...eyes(316, 262 - high * 0.42, 20, 6.5),
            ...line(
              `M306 ${262 - high * 0.3}C312 ${270 - high * 0.3} 322 ${270 - high * 0.3} 328 ${262 - high * 0.3}`,
              4,
              '#5B2A1A',
            ),
          ]
        : []),
      ...(second < 1 && first > 0
        ? [-1, 1].flatMap((hand) => {
            const y = 262 - high * mix(0.3, 0.8, (Math.sin(time * 2.4) + 1) / 2)
            const r = radii[Math.round(((262 - y) / high) * 5)]!
            const skin = ['#F0C29C', '#D99E74'] as const
            return [
              ...roundTube(
                [
                  [320 + hand * (r + 24), y + 12],
                  [320 + hand * 200, 292],
                  [320 + hand * 250, 420],
                ],
                [15, 21, 30],
                skin,
              ),
              ...form(
                [
                  [320 + hand * (r + 6), y - 12, 8],
                  [320 + hand * (r + 10), y + 8, 13],
                  [320 + hand * (r + 26), y + 12, 17],
                ],
                skin,
              ),
            ]
          })
        : []),
    ]
  },
}

/** White when it is dry; then a brush tells it who it is. */
const paperClay: Story = {
  seconds: 8,
  draw: (time) => {
    const [body, head] = [bounce(time + 0.35, 0.45), bounce(time - 0.9, 0.45)]
    const ears = [spring(time, 2, 0.4), spring(time, 2.3, 0.4)]
    const paints = share(time, 3.1, 2.4)
    const wakes = time > 5.8
    const leap = hop(time, 6.1, 0.6, 60) + hop(time, 6.9, 0.6, 60)
    const x = 310
    const [light, deep] = ['#FFFDF7', '#DDD4C2']
    const spots: [Point, number][] = [
      [[x - 24, 66], 0],
      [[x + 26, 66], 0.25],
      [[x - 38, 182], 0.5],
      [[x + 38, 182], 0.62],
      [[x, 166], 0.78],
    ]
    const stops = [...spots.map(([point]) => point), [x + 200, 240] as Point]
    const step = Math.min(stops.length - 2, Math.floor(paints * (stops.length - 1)))
    const within1 = paints * (stops.length - 1) - step
    const tip: Point = [mix(stops[step]![0], stops[step + 1]![0], within1), mix(stops[step]![1], stops[step + 1]![1], within1)]
    const shows = (from: number) => spring(paints, from, 0.1)
    return [
      ...table('pink'),
      ...shadow(x, 76, leap + body.up),
      ...at(0, -leap, [
        ...lump(x, floor - 62 * (1 - body.press) - body.up, 72 * (1 + body.press), 64 * (1 - body.press), light, deep),
        ...[-1, 1].flatMap((side, index) =>
          ears[index]! > 0
            ? at(x + side * 25, 128, lump(0, -48, 17, 54, light, deep), {
                scale: [1, ears[index]!],
                turn: side * (wakes ? 8 + wiggle(time, 0.4, 7) : 7),
              })
            : [],
        ),
        ...(time > 0.9
          ? lump(x, 164 + 60 * head.press - head.up, 60 * (1 + head.press), 54 * (1 - head.press), light, deep)
          : []),
        ...[-1, 1].flatMap((side, index) =>
          shows(index * 0.25) > 0
            ? at(x + side * 25, 128, oval(0, -50, 8 * shows(index * 0.25), 34 * shows(index * 0.25), '#FF9DB8'), {
                turn: side * (wakes ? 8 + wiggle(time, 0.4, 7) : 7),
              })
            : [],
        ),
        ...[-1, 1].flatMap((side, index) =>
          oval(x + side * 38, 182, 12 * shows(0.5 + index * 0.12), 8 * shows(0.5 + index * 0.12), '#FF9DB8'),
        ),
        ...(shows(0.8) > 0 ? oval(x, 170, 8 * shows(0.8), 6 * shows(0.8), '#E8436A') : []),
        ...(paints === 1
          ? [
              ...eyes(x, 154, 22, 7, !wakes),
              ...line(
                `M${x - 10} 182C${x - 6} 188 ${x - 2} 188 ${x} 178C${x + 2} 188 ${x + 6} 188 ${x + 10} 182`,
                3.4,
                '#5B3A33',
              ),
            ]
          : []),
      ]),
      ...(time > 2.7
        ? hold(paints ? tip[0] : x - 24, paints ? tip[1] : mix(-40, 66, share(time, 2.7, 0.4)), brush('#FF7FA2'), {
            turn: 30,
            scale: 1.4,
          })
        : []),
    ]
  },
}

/** Warmth makes it grow, two small balls make it a bear, and the oven makes it brown. */
const dough: Story = {
  seconds: 7.5,
  draw: (time) => {
    const grows = share(time, 0.5, 2.6)
    const breath = 1 + wiggle(time, 0.9, 0.025)
    const baked = share(time, 4.4, 1.4)
    const tint = (pale: string, brown: string) => mixColor(pale, brown, baked)
    const [light, deep] = [tint('#FBE9C2', '#E9A552'), tint('#EBCF96', '#C67A30')]
    const r = mix(46, 104, grows) * breath
    const [rx, ry] = [r * 1.12, r * 0.86]
    const y = floor - ry * 0.96
    const ears = [spring(time, 3.3, 0.35), spring(time, 3.6, 0.35)]
    const face = spring(time, 4, 0.3)
    return [
      ...table('pink'),
      ...oval(320, floor + 8, 220, 26, '#C98B5A'),
      ...oval(320, floor + 2, 220, 26, '#E5B487'),
      ...each(9).flatMap((index) => dot(150 + index * 43, floor - 4 + ((index * 7) % 14), 4 + (index % 3) * 2, color.white, 0.7)),
      ...oval(326, floor + 2, rx * 0.95, 12, '#7A4A24', 0.25),
      ...[-1, 1].flatMap((side, index) =>
        ears[index]! > 0 ? lump(320 + side * rx * 0.7, y - ry * 0.74, 34 * ears[index]!, 32 * ears[index]!, light, deep) : [],
      ),
      ...lump(320, y, rx, ry, light, deep),
      ...(face > 0
        ? [
            ...oval(320, y + 24, 36 * face, 27 * face, tint('#FFF6E0', '#F6CF92')),
            ...oval(320, y + 14, 12 * face, 9 * face, '#4A2A24'),
            ...eyes(320, y - 14, 42, 9 * face, baked > 0 && baked < 1),
            ...line(
              `M308 ${y + 30}C312 ${y + 38} 318 ${y + 36} 320 ${y + 28}C322 ${y + 36} 328 ${y + 38} 332 ${y + 30}`,
              4,
              '#4A2A24',
            ),
          ]
        : []),
      ...(baked > 0
        ? each(3).flatMap((index) => {
            const rise = (time * 0.5 + index / 3) % 1
            const x = 250 + index * 70
            const at0 = y - ry - 26 - rise * 50
            return line(
              `M${x} ${at0}C${x - 14} ${at0 - 14} ${x + 14} ${at0 - 26} ${x} ${at0 - 42}`,
              7,
              color.white,
              baked * 0.85 * Math.sin(rise * Math.PI),
            )
          })
        : []),
    ]
  },
}
const mixColor = (from: string, to: string, part: number) =>
  `#${[1, 3, 5]
    .map((index) =>
      Math.round(mix(Number.parseInt(from.slice(index, index + 2), 16), Number.parseInt(to.slice(index, index + 2), 16), part)),
    )
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`

export const softThings: Record<string, Story> = { plasticine, clay, paper_clay: paperClay, dough }
