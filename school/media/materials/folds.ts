import { color } from '../../../art/palette'
import { sharp } from '../../../art/pieces/childrensHands/line'
import { snip } from '../../../art/pieces/childrensHands/tools'
import { each } from '../../../art/pieces/landscape/chance'
import { paperPlane } from '../../../art/pieces/things'
import { at, type Drawing, dot, line, oval, type Point, path } from '../../../art/shapes'
import { tuki } from '../../../art/tuki'
import { hop, mix, type Story, share, spring, table, wiggle } from './stage'

const flat = (points: readonly Point[], fill: string, opacity = 1) => path(sharp(points, true), fill, opacity)
const between = (from: Point, to: Point, part: number): Point => [mix(from[0], to[0], part), mix(from[1], to[1], part)]
const shaded = (points: readonly Point[], fill: string): Drawing => [
  ...at(5, 9, flat(points, '#3A2A5A', 0.16)),
  ...flat(points, fill),
]

/** A few folds, and the sheet can fly. */
const whitePaper: Story = {
  seconds: 7.5,
  draw: (time) => {
    const [corners, half] = [share(time, 0.6, 1), share(time, 1.8, 0.9)]
    const plane = spring(time, 2.75, 0.4)
    if (plane > 0) {
      const flight = Math.min(1, Math.max(0, time - 3.4) / 3.2)
      const where = (part: number): Point => {
        const angle = share(part, 0.1, 0.6) * 2 * Math.PI
        const lands = share(part, 0.6, 0.4)
        return [300 + 190 * part + 110 * Math.sin(angle), 200 - 76 * (1 - Math.cos(angle)) + 76 * lands]
      }
      const [x, y] = where(flight)
      const [nextX, nextY] = where(flight + 0.01)
      const turn = flight > 0 && flight < 0.97 ? (Math.atan2(nextY - y, nextX - x) * 180) / Math.PI : 0
      return [
        ...table('purple'),
        ...each(26).flatMap((step) => {
          const part = flight - 0.03 - step * 0.024
          return part > 0 && flight < 1 ? dot(...where(part), 4, color.white, 0.9 - step * 0.03) : []
        }),
        ...oval(x + 10, 316, 60, 8, '#3A2A5A', 0.1),
        ...at(x, y, paperPlane(color.white, '#BDB2FF'), {
          scale: 1.9 * plane,
          turn: turn + 14 + (flight ? 0 : wiggle(time, 0.5, 4)),
        }),
      ]
    }
    const flaps = [-1, 1].flatMap((side): Drawing => {
      const tip = between([440, 180 + side * 90], [350, 180], corners)
      return flat([[350, 180 + side * 90], [440, 180], tip], corners < 0.5 ? '#FFFFFF' : '#E3DFF8')
    })
    const upper = mix(-90, 90, half)
    return [
      ...table('purple'),
      ...shaded(
        [
          [190, 180],
          [440, 180],
          [350, 270],
          [190, 270],
        ],
        '#FFFFFF',
      ),
      ...(half < 1 && half > 0 ? [] : flaps.slice(1)),
      ...flat(
        [
          [190, 180],
          [190, 180 + upper],
          [350, 180 + upper],
          [440, 180],
        ],
        half > 0.5 ? '#D5CFF4' : '#FFFFFF',
      ),
      ...(half > 0 ? [] : flaps),
      ...line('M190 180L440 180', 2, '#CFC8F0'),
    ]
  },
}

/** Cut out, they lie about; it takes a while until they know what they are together. */
const pieces: [name: Drawing, from: Point, turn: number, lands: number][] = [
  [snip('-38,-70 38,-70 46,70 -46,70', '#FFFFFF', 0, 400), [120, 90], 40, 0.6],
  [snip('-42,0 0,-74 42,0', color.red, 0, 400), [520, 270], -130, 1.1],
  [snip('0,-46 0,40 -46,58', color.honey, 0, 400), [96, 280], 80, 1.6],
  [snip('0,-46 0,40 46,58', color.honey, 0, 400), [540, 80], -60, 1.9],
  [snip('-24,0 -17,-17 0,-24 17,-17 24,0 17,17 0,24 -17,17', color.sky), [320, 320], 20, 2.4],
]
const homes: Point[] = [
  [320, 190],
  [320, 122],
  [276, 212],
  [364, 212],
  [320, 172],
]
const colouredPaper: Story = {
  seconds: 7.5,
  draw: (time) => {
    const fire = spring(time, 3.4, 0.4)
    const up = Math.max(0, time - 4.3) ** 2 * 44
    const shake = time > 3.4 && time < 4.6 ? wiggle(time, 0.12, 2.4) : 0
    const order = [2, 3, 0, 1, 4]
    return [
      ...table('purple'),
      ...each(12).flatMap((index) => {
        const lit = spring(time, 4.6 + index * 0.09, 0.3)
        return lit > 0
          ? at(
              60 + ((index * 197) % 520),
              40 + ((index * 83) % 270),
              snip('0,-16 5,-5 16,0 5,5 0,16 -5,5 -16,0 -5,-5', index % 2 ? color.sun : color.white),
              { scale: lit },
            )
          : []
      }),
      ...(fire > 0
        ? at(
            320 + shake,
            262 - up,
            [
              ...snip(`-26,0 -16,${60 + wiggle(time, 0.2, 10)} 0,26 14,${74 - wiggle(time, 0.2, 12)} 26,0`, '#FF8F52'),
              ...snip(`-13,0 0,${42 + wiggle(time, 0.15, 8)} 13,0`, color.sun),
            ],
            { scale: fire },
          )
        : []),
      ...order.flatMap((index) => {
        const [drawing, from, turn, lands] = pieces[index]!
        const part = share(time, lands, 0.7)
        const [x, y] = between(from, homes[index]!, part)
        return at(x + shake, y - hop(time, lands, 0.7, 50) - up, drawing, {
          turn: turn * (1 - part) + (part ? 0 : wiggle(time + index, 1.4, 4)),
        })
      }),
      ...(time > 3
        ? at(320 + shake, 172 - up, [
            ...[-8, 8].flatMap((x) => dot(x, -2, 3.4, '#2B2B33')),
            ...line('M-7 7C-3 11 3 11 7 7', 2.6, '#2B2B33'),
          ])
        : []),
    ]
  },
}

const tower = (x: number, width: number, height: number, fill: string, deep: string, roof: string): Drawing => [
  ...path(`M${x - width / 2} 0L${x - width / 2} ${-height}L${x + width / 2} ${-height}L${x + width / 2} 0Z`, fill),
  ...path(`M${x + width / 6} 0L${x + width / 6} ${-height}L${x + width / 2} ${-height}L${x + width / 2} 0Z`, deep),
  ...path(`M${x - width / 2 - 8} ${-height}L${x} ${-height - width}L${x + width / 2 + 8} ${-height}Z`, roof),
]
/** Whoever opens the card finds a castle, and somebody at home. */
const card: Story = {
  seconds: 7,
  draw: (time) => {
    const open = share(time, 1, 1.5)
    const rises = spring(time, 1.9, 0.7)
    const looks = spring(time, 3.2, 0.5)
    const [shut, mid, down]: Point[] = [
      [190, 44],
      [118, 176],
      [128, 330],
    ]
    const at1 = between(between(shut!, mid!, open), between(mid!, down!, open), open)
    const cover: Point[] = [[190, 214], [450, 214], [640 - at1[0], at1[1]], at1]
    return [
      ...table('purple'),
      ...shaded(
        [
          [190, 44],
          [450, 44],
          [450, 214],
          [190, 214],
        ],
        '#CFEBFA',
      ),
      ...dot(320, 96, 24, color.sunLight),
      ...shaded(cover, open > 0.5 ? '#A4F0CF' : color.honey),
      ...(open < 0.5 ? at(320, (at1[1] + 214) / 2, dot(0, 0, 26, color.red), { scale: [1, (214 - at1[1]) / 170] }) : []),
      ...(rises > 0
        ? at(
            320,
            246,
            [
              ...tower(-74, 46, 110, '#FFB8CB', '#F48AA8', color.grape),
              ...tower(74, 46, 110, '#FFB8CB', '#F48AA8', color.grape),
              ...path('M-60 0L-60 -84L60 -84L60 0Z', '#FFD3E0'),
              ...path('M22 0L22 -84L60 -84L60 0Z', '#FFB8CB'),
              ...[-48, -16, 16, 48].flatMap((x) => path(`M${x - 10} -82L${x - 10} -98L${x + 10} -98L${x + 10} -82Z`, '#FFD3E0')),
              ...path('M-30 0L-30 -44C-30 -76 30 -76 30 -44L30 0Z', '#7A4A6A'),
            ],
            { scale: [1, rises] },
          )
        : []),
      ...(looks > 0
        ? at(
            320,
            250 + 36 * looks,
            at(
              -120,
              -228,
              tuki({
                eyes: 'happy',
                mouth: 'open',
                shadow: false,
                left: { raise: 118 + wiggle(time, 0.6, 14), bend: 26, hand: 'open' },
              }),
            ),
            { scale: 0.56 * looks },
          )
        : []),
      ...(looks > 0
        ? [-74, 74].flatMap((x) => [
            ...line(`M${320 + x} 92L${320 + x} 62`, 3, '#7A4A6A'),
            ...path(`M${320 + x} 62L${320 + x + 26 + wiggle(time, 0.5, 4)} 70L${320 + x} 80Z`, color.sun),
          ])
        : []),
    ]
  },
}

const strip = (fill: string, deep: string, sway: number): Drawing => [
  ...path(
    `M-15 0C-20 -30 ${-18 + sway} -60 ${-13 + sway * 2} -88C${-4 + sway * 2} -98 ${6 + sway * 2} -98 ${14 + sway * 2} -88C${19 + sway} -60 20 -30 15 0Z`,
    fill,
  ),
  ...line(`M-6 -4C-9 -30 ${-7 + sway} -60 ${-4 + sway * 2} -84M5 -4C8 -30 ${6 + sway} -60 ${6 + sway * 2} -84`, 2.6, deep, 0.8),
]
/** A lion without a mane is nobody. Strips of crepe paper help. */
const crepe: Story = {
  seconds: 7.5,
  draw: (time) => {
    const count = 18
    const isDone = time > 4.3
    const roars = time > 4.9 && time < 6.4
    const shake = roars ? wiggle(time, 0.14, 2) : 0
    const grows = 1 + 0.1 * spring(time, 4.9, 0.3) - 0.1 * spring(time, 6.4, 0.3)
    return [
      ...table('purple'),
      ...at(
        326 + shake,
        190,
        [
          ...each(count).flatMap((index) => {
            const start = 0.9 + ((index * 7) % count) * 0.18
            const part = share(time, start, 0.45)
            if (!part) return []
            const angle = (index / count) * 360
            const [x, y] = [Math.sin((angle * Math.PI) / 180), -Math.cos((angle * Math.PI) / 180)]
            const away = mix(420, 62, part)
            return at(
              x * away,
              y * away,
              strip(
                index % 2 ? '#F2769B' : color.honey,
                index % 2 ? '#C9476F' : color.honeyDeep,
                wiggle(time + index * 0.3, 1.3, 4),
              ),
              { turn: angle + 160 * (1 - part) },
            )
          }),
          ...[-1, 1].flatMap((side) => [...dot(side * 62, -66, 24, '#E9A43A'), ...dot(side * 62, -64, 13, '#F7C9A0')]),
          ...dot(3, 4, 86, '#E9A43A'),
          ...dot(0, 0, 84, '#FBC768'),
          ...oval(0, 34, 40, 32, '#FFE9C4'),
          ...[-1, 1].flatMap((side) =>
            roars
              ? line(`M${side * 34 - 13} -12C${side * 34 - 6} -24 ${side * 34 + 6} -24 ${side * 34 + 13} -12`, 6, '#3A2A24')
              : [
                  ...oval(side * 34, -14, 9, 12, '#3A2A24'),
                  ...dot(side * 34 + 3, -19, 3.6, color.white),
                  ...(isDone ? [] : line(`M${side * 20} -40L${side * 46} -32`, 5, '#A86C2A')),
                ],
          ),
          ...path('M-14 10C-8 6 8 6 14 10C12 20 4 24 0 24C-4 24 -12 20 -14 10Z', '#5B3A33'),
          ...(roars
            ? [...path('M-28 32C-12 28 12 28 28 32C30 68 -30 68 -28 32Z', '#7A2E2E'), ...oval(0, 54, 14, 7, '#FF8585')]
            : line(isDone ? 'M-22 34C-14 44 -4 42 0 34C4 42 14 44 22 34' : 'M-18 48C-10 38 10 38 18 48', 5, '#5B3A33')),
        ],
        { scale: grows },
      ),
    ]
  },
}

export const folds: Record<string, Story> = { white_paper: whitePaper, coloured_paper: colouredPaper, card, crepe }
