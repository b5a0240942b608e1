import { color } from '../palette'
import { teacher } from '../pieces/figures/cast'
import { portrait } from '../pieces/figures/portrait'
import { leafyBush } from '../pieces/landscape/trees'
import { cloud, grass, hill } from '../pieces/nature'
import { confetti, jigsaw, microphone, openBook, pencil, sparkle, star, talk } from '../pieces/things'
import { magnifier } from '../pieces/world'
import { at, both, box, type Drawing, dot, down, type Gradient, line, oval, path, scatter, within } from '../shapes'
import { picture } from '../svg'

const { white } = color

// The skills that a test asks for. Children see things of many colours, adults the same things in blue.

type Shades = { main: string; deep: string; light: string; warm: string; warmDeep: string; soft: string }
const child: Shades = {
  main: color.sky,
  deep: color.skyDeep,
  light: color.skyLight,
  warm: color.honey,
  warmDeep: color.honeyDeep,
  soft: color.skySoft,
}
const adult: Shades = {
  main: color.accent,
  deep: color.accentDeep,
  light: color.accentLight,
  warm: color.accentLight,
  warmDeep: '#8C9FFF',
  soft: color.accentSoft,
}

/** A toy brick with a letter on it, 0, 0 in its middle. */
const brick = (letter: string, fill: string, deep: string): Drawing => [
  ...box(-21, -19, 42, 42, 10, deep),
  ...box(-21, -22, 42, 42, 10, fill),
  ...line(letter, 5.6, white),
  ...at(-13, -15, dot(0, 0, 2.6, white, 0.6)),
]
const letters = {
  a: 'M-8 8L0 -13L8 8M-5 1L5 1',
  b: 'M-6 -13L-6 8M-6 -13C8 -13 8 -3 -6 -3C10 -3 10 8 -6 8',
  c: 'M7 -9C-1 -17 -9 -9 -9 -2.5C-9 5 -1 12 7 5',
}
const waves = (fill: string, weight = 5): Drawing => [
  ...line('M0 -9C5 -4 5 4 0 9', weight, fill),
  ...line('M9 -17C18 -7 18 7 9 17', weight, fill),
]
const sheet = (w: number, h: number, { main, light }: Shades): Drawing => [
  ...box(-w / 2, -h / 2 + 4, w, h, 10, light),
  ...box(-w / 2, -h / 2, w, h, 10, white),
  ...[0, 1, 2].flatMap((row) =>
    line(`M${-w / 2 + 15} ${-h / 2 + 22 + row * 16}L${w / 2 - (row === 2 ? 34 : 15)} ${-h / 2 + 22 + row * 16}`, 4.5, main, 0.35),
  ),
]

const skills: Record<string, (shades: Shades) => Drawing> = {
  listening: ({ main, deep, light, warm }) => [
    ...line('M-35 12C-42 -52 42 -52 35 12', 9, deep),
    ...both([...box(-47, -4, 24, 42, 11, deep), ...box(-41, -4, 18, 42, 9, main), ...dot(-35, 4, 3, white, 0.6)], 0),
    ...at(-4, 16, waves(warm, 5.5), { scale: 0.8 }),
    ...dot(-13, 16, 5, light),
  ],
  grammar: ({ main, warm, warmDeep, deep }) => [
    ...at(-17, 18, jigsaw(deep), { scale: 0.98 }),
    ...at(-18, 14, jigsaw(main), { scale: 0.98 }),
    ...at(26, -19, jigsaw(warmDeep), { scale: 0.76, turn: 14 }),
    ...at(25, -23, jigsaw(warm), { scale: 0.76, turn: 14 }),
  ],
  vocabulary: ({ main, deep, warm, warmDeep, light }) => [
    ...at(-25, 21, brick(letters.a, main, deep), { turn: -5 }),
    ...at(25, 21, brick(letters.b, warm, warmDeep), { turn: 4 }),
    ...at(
      0,
      -24,
      brick(letters.c, light === color.skyLight ? color.leaf : deep, light === color.skyLight ? color.leafDeep : '#2F4BBF'),
      { turn: 6 },
    ),
  ],
  reading: ({ main, deep, warm }) => [
    ...at(0, 6, openBook(main, deep), { scale: 1.02 }),
    ...at(36, -36, star(warm), { scale: 0.3, turn: 14 }),
  ],
  pronunciation: (shades) => [
    ...at(-6, -4, talk(80, 58, shades.main, white)),
    ...at(38, 26, waves(shades.warm, 5), { scale: 0.85 }),
  ],
  spelling: (shades) => [
    ...at(-8, 2, sheet(74, 78, shades)),
    ...at(27, 8, pencil(shades.warm, shades.warmDeep), { scale: 0.84, turn: 28 }),
  ],
  sightwords: ({ main, soft, warm, warmDeep }) => [
    ...at(-14, 20, brick(letters.b, warm, warmDeep), { scale: 0.9, turn: -8 }),
    ...at(9, -6, magnifier(main, soft), { scale: 0.98 }),
  ],
  fluency: ({ main, deep, warm }) => [
    ...at(-8, 2, microphone(main, deep), { scale: 0.92, turn: 14 }),
    ...at(26, -14, waves(warm, 5), { scale: 0.95 }),
  ],
  writing: ({ main, deep, light, warm, warmDeep }) => [
    ...box(-42, -34, 76, 80, 12, deep),
    ...box(-42, -38, 76, 80, 12, main),
    ...box(-30, -38, 5, 80, 0, light),
    ...box(-16, -22, 38, 20, 5, white),
    ...at(34, 10, pencil(warm, warmDeep), { scale: 0.86, turn: 24 }),
  ],
}

const grounds: Record<string, string> = {
  listening: color.grapeSoft,
  grammar: color.honeySoft,
  vocabulary: color.redSoft,
  reading: color.skySoft,
  pronunciation: color.leafSoft,
  spelling: color.pinkSoft,
  sightwords: color.honeySoft,
  fluency: color.redSoft,
  writing: color.leafSoft,
}
const ownShades: Record<string, Partial<Shades>> = {
  listening: { main: color.grape, deep: color.grapeDeep, light: color.grapeLight, warm: color.honey },
  grammar: { main: color.leaf, deep: color.leafDeep },
  pronunciation: { main: color.leaf, warm: color.leafDeep },
  spelling: { main: color.pink, light: '#FFC4D5' },
  fluency: { main: color.red, deep: color.redDeep },
  writing: { main: color.leaf, deep: color.leafDeep, light: color.leafLight },
}

const categories = Object.fromEntries(
  Object.entries(skills).flatMap(([name, draw]) => [
    [
      name,
      picture(152, 152, [
        ...dot(76, 80, 66, grounds[name]!),
        ...at(76, 78, draw({ ...child, ...ownShades[name] }), { scale: 1.12 }),
        ...scatter('18,40 136,44', sparkle(color.sun), { scale: 0.42 }),
      ]),
    ],
    // Adults have one picture for all words.
    ...(name === 'sightwords'
      ? []
      : [[`${name}_adult`, picture(130, 130, [...dot(65, 65, 60, color.accentSoft), ...at(65, 64, draw(adult))])] as const]),
  ]),
)

// Signs

const tick = 'M-7 0.5L-2 5.5L8 -5'
const cross = 'M-6 -6L6 6M6 -6L-6 6'
/** Fills the box of an option and looks out of it a little. */
const mark = (fill: string, deep: string, sign: string, scale = 1) =>
  picture(50, 50, [
    ...box(9, 11, 32, 32, 9, deep),
    ...box(9, 9, 32, 32, 9, fill),
    ...at(25, 25, line(sign, 4.4, white), { scale }),
  ])
const seal = (fill: string, sign: string) =>
  picture(58, 58, [...dot(29, 29, 29, white), ...dot(29, 29, 24.5, fill), ...at(29, 29, line(sign, 4.2, white), { scale: 1.35 })])

const green = '#6EC980'
const greenDeep = '#54B168'
const coral = '#FF7B7B'
const coralDeep = '#E85F5F'

/** Three pictures: louder and louder. */
const speaker = (size: number, fill: string, loudness: number) =>
  picture(
    size,
    size,
    at(
      size / 2,
      size / 2,
      [
        ...path(
          'M-10 -4.5C-10.8 -4.5 -11.5 -3.8 -11.5 -3L-11.5 3C-11.5 3.8 -10.8 4.5 -10 4.5L-6.5 4.5L-0.8 9.6C0.4 10.6 1.8 9.9 1.8 8.5L1.8 -8.5C1.8 -9.9 0.4 -10.6 -0.8 -9.6L-6.5 -4.5Z',
          fill,
        ),
        ...(loudness > 0 ? line('M5 -3.6C7 -1.6 7 1.6 5 3.6', 2.3, fill) : []),
        ...(loudness > 1 ? line('M8.4 -7.2C12.4 -3.2 12.4 3.2 8.4 7.2', 2.3, fill) : []),
      ],
      { scale: size / 26 },
    ),
  )

const small = (drawing: Drawing) => picture(24, 24, at(12, 12, drawing))
const dark = '#676B75'

const settings = (fill: string): Drawing => [
  ...dot(26, 28, 24, '#0B4F7A', 0.12),
  ...dot(26, 26, 24, white),
  ...line('M15 20L37 20M15 32L37 32', 3.6, fill),
  ...dot(22, 20, 5.4, fill),
  ...dot(22, 20, 2.2, white),
  ...dot(31, 32, 5.4, fill),
  ...dot(31, 32, 2.2, white),
]
const bentArrow = (fill: string) =>
  picture(44, 32, [...line('M5 28C6 14 18 7 36 8', 3.4, fill), ...line('M29 2L37 8L30 15', 3.4, fill)])

// The egg that a finished practice opens

const shell = 'M165 20C245 20 282 130 282 190C282 262 230 302 165 302C100 302 48 262 48 190C48 130 85 20 165 20Z'
const crack = '48,176 84,196 112,164 144,200 172,168 204,202 232,170 262,194 290,172'
const crackPath = (edge: number) =>
  `M0 ${edge}L0 176L${crack
    .split(' ')
    .map((point) => point.replace(',', ' '))
    .join('L')}L330 172L330 ${edge}Z`
const egg: Drawing = [
  ...path(shell, down(20, 302, '#FFE9A8', '#FFC94D')),
  ...within(path(shell, ''), [
    ...oval(250, 200, 60, 150, color.honeyDeep, 0.28),
    ...scatter('96,110 214,94 150,248 240,232 70,214', dot(0, 0, 19, color.red, 0.85)),
    ...scatter('156,70 128,176 196,168 100,262 208,284', dot(0, 0, 12, white, 0.85)),
  ]),
  ...path('M104 76C120 50 140 40 152 42C130 56 112 84 104 118C94 112 94 92 104 76Z', white, 0.6),
]
const eggPart = (edge: number) => picture(330, 320, within(path(crackPath(edge), ''), egg))

const button = (drawing: Drawing) => picture(160, 160, [...oval(80, 112, 40, 6, '#0B4F7A', 0.12), ...drawing])
const disc = (fill: string, deep: string): Drawing => [
  ...dot(80, 70, 42, deep),
  ...dot(80, 66, 42, fill),
  ...path('M69 49C69 46 72 44 75 46L98 62C101 64 101 68 98 70L75 86C72 88 69 86 69 83Z', white),
]

/** White that is gone where the picture ends. */
const mist = (top: number, opacity: number): Gradient => ({
  from: [0, top],
  to: [0, 362],
  colors: [white, white],
  opacities: [opacity, 0],
})

export const tests = {
  ...categories,

  ground: picture(1112, 362, [
    ...at(150, 96, cloud(white, 0.75), { scale: 1.3 }),
    ...at(830, 60, cloud(white, 0.6), { scale: 1.1 }),
    ...at(1010, 132, cloud(white, 0.8), { scale: 1.4 }),
    ...hill('0,236 210,186 440,250 700,176 920,232 1112,190', 362, mist(180, 0.5)),
    ...hill('0,300 260,262 560,310 860,252 1112,296', 362, mist(250, 0.6)),
  ]),
  transition_ground: picture(1112, 644, [
    ...at(170, 150, cloud(white, 0.35), { scale: 1.5 }),
    ...at(940, 110, cloud(white, 0.3), { scale: 1.7 }),
    ...hill('0,430 220,360 480,440 760,350 1112,420', 644, white, 0.22),
    ...hill('0,530 300,470 620,540 900,470 1112,520', 644, white, 0.3),
    ...scatter('140,520 820,506 1010,528', leafyBush([white, white, white]), { scale: 0.85, opacity: 0.25 }),
    ...scatter('300,560 560,590 930,574', grass(white), { scale: 1.3, opacity: 0.5 }),
  ]),

  done: picture(40, 36, [
    ...path('M4 0L28 0C35 0 40 5 40 12L40 36L22 36C12 36 4 28 4 18Z', green),
    ...at(23, 17, line(tick, 4.2, white)),
  ]),
  download: small([...line('M0 -8L0 4M-5 -0.5L0 4.5L5 -0.5', 2.6, white), ...line('M-8 8.5L8 8.5', 2.6, white)]),

  egg: button([...at(34, 18, egg, { scale: 0.28 }), ...scatter('28,40 132,34 140,86', sparkle(color.sun), { scale: 0.5 })]),
  egg_video: button([
    ...at(34, 34, within(path(crackPath(330), ''), egg), { scale: 0.28 }),
    ...at(80, 62, [
      ...dot(0, 2, 24, color.redDeep),
      ...dot(0, 0, 24, color.red),
      ...path('M-7 -11C-7 -13 -5 -14 -3 -13L12 -2.5C14 -1 14 1 12 2.5L-3 13C-5 14 -7 13 -7 11Z', white),
    ]),
    ...confetti('36,30 52,18 112,16 128,34 134,58', 0.9),
  ]),
  preview_video: button(disc(color.sky, color.skyDeep)),
  preview_video_adult: button(disc(color.accent, color.accentDeep)),
  egg_top: eggPart(0),
  egg_bottom: eggPart(320),

  selected: mark(color.sky, color.skyDeep, tick),
  correct: mark(green, greenDeep, tick),
  incorrect: mark(coral, coralDeep, cross, 1.05),
  picture_selected: seal(color.sky, tick),
  picture_correct: seal(green, tick),
  picture_incorrect: seal(coral, cross),
  true: small(line(tick, 3.2, green)),
  false: small(line(cross, 3.2, coral)),

  play_1: speaker(48, white, 0),
  play_2: speaker(48, white, 1),
  play_3: speaker(48, white, 2),
  speaker_1: speaker(24, dark, 0),
  speaker_2: speaker(24, dark, 1),
  speaker_3: speaker(24, dark, 2),

  settings: picture(52, 52, settings(color.skyDeep)),
  settings_adult: picture(52, 52, settings(color.accent)),
  panel_arrow: picture(24, 12, path('M2 12L10 2C11 0.8 13 0.8 14 2L22 12Z', white)),
  guide_arrow: bentArrow(color.sky),
  guide_arrow_adult: bentArrow(color.accent),
  tab_done: small([...dot(0, 0, 11, green), ...at(0, 0, line(tick, 3.4, white), { scale: 0.78 })]),
  tab_open: small([...dot(0, 0, 11, '#E3E6EB'), ...at(0, 0, line(tick, 3.4, white), { scale: 0.78 })]),
  spark: picture(
    56,
    56,
    at(
      28,
      28,
      [0, 45, 90, 135, 180, 225, 270, 315].flatMap((turn, index) =>
        at(0, 0, line(index % 2 ? 'M0 -17L0 -22' : 'M0 -17L0 -26', 3, color.sun), { turn }),
      ),
    ),
  ),

  article: small([...line('M-7 -9L4 -9L7 -6L7 9L-7 9Z', 2, dark), ...line('M-3 -3L3 -3M-3 1L3 1M-3 5L1 5', 1.8, dark)]),
  photo: picture(34, 28, [
    ...box(1, 1, 32, 26, 6, '#8A909C'),
    ...box(4, 4, 26, 20, 3.5, white),
    ...dot(11, 10.5, 2.8, color.sun),
    ...path('M6 22L14 14C15 13 16 13 17 14L20 17L22 15C23 14 24 14 25 15L29 20C29 21 28 22 27 22Z', color.leaf),
  ]),
  tips: small([...dot(0, 0, 9.5, color.honey), ...line('M0 -4.5L0 0.8', 2.4, white), ...dot(0, 4.6, 1.5, white)]),
  teacher: picture(60, 60, at(30, 30, portrait(30, teacher, color.leafSoft, { mouth: 'open' }))),
  enlarge: picture(34, 34, [
    ...dot(17, 17, 17, '#000000', 0.3),
    ...line('M19.5 9.5L24.5 9.5L24.5 14.5M24 10L19 15M14.5 24.5L9.5 24.5L9.5 19.5M10 24L15 19', 2.4, white),
  ]),
  countdown: picture(36, 36, [
    ...box(15, 1, 6, 6, 2, color.redDeep),
    ...dot(18, 20, 15.5, color.red),
    ...dot(18, 20, 11.5, white),
    ...line('M18 13L18 20L22.5 23', 2.6, color.ink),
  ]),
}
