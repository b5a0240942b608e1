import { color } from '../palette'
import { at, both, type Drawing, dot, line, oval, path } from '../shapes'

export type Hair = 'short' | 'swept' | 'bob' | 'long' | 'bun' | 'curly' | 'pigtails' | 'ponytail' | 'scarf' | 'grey'
export type Person = {
  skin?: keyof typeof skins
  hair?: Hair
  hairColor?: string
  top?: string
  topDeep?: string
  eyes?: 'open' | 'happy'
  mouth?: 'smile' | 'open'
  glasses?: boolean
  beard?: boolean
  /** Children have a rounder head and larger eyes. */
  child?: boolean
}

export const skins = {
  light: ['#F8D2B3', '#EDB893', '#F29A8A'],
  tan: ['#E8B48C', '#D69A70', '#E0806C'],
  brown: ['#BF8360', '#A66C4B', '#B65F4C'],
  dark: ['#8A5B43', '#744834', '#9A4A3E'],
} as const

// The head is 48 wide around 0, -40; the neck ends at 0, 0. What lies behind the head and what lies over it:
const curls = (points: readonly (readonly [number, number, number])[], fill: string) =>
  points.flatMap(([x, y, r]) => dot(x, y, r, fill))
const hairs: Record<Hair, (fill: string) => { behind?: Drawing; over: Drawing }> = {
  short: (fill) => ({
    over: path(
      'M-25 -40C-28 -62 -14 -72 2 -71C18 -71 28 -60 25 -40C23 -44 22 -49 19 -53C8 -51 -6 -52 -14 -57C-18 -53 -22 -48 -25 -40Z',
      fill,
    ),
  }),
  swept: (fill) => ({
    over: path(
      'M-25 -38C-30 -58 -20 -74 0 -73C10 -76 32 -66 25 -38C23 -46 20 -52 14 -56C6 -50 -10 -48 -19 -52C-22 -48 -24 -44 -25 -38Z',
      fill,
    ),
  }),
  bob: (fill) => ({
    behind: path(
      'M-29 -44C-30 -66 -14 -74 0 -74C14 -74 30 -66 29 -44C30 -30 31 -20 27 -12C14 -8 -14 -8 -27 -12C-31 -20 -30 -30 -29 -44Z',
      fill,
    ),
    over: path(
      'M-25 -34C-29 -60 -14 -73 1 -73C16 -73 29 -60 25 -34C22 -42 21 -48 18 -53C6 -46 -12 -48 -20 -54C-22 -48 -24 -42 -25 -34Z',
      fill,
    ),
  }),
  long: (fill) => ({
    behind: path(
      'M-29 -44C-30 -66 -14 -75 0 -75C14 -75 30 -66 29 -44C29 -20 38 4 32 26C14 34 -14 34 -32 26C-38 4 -29 -20 -29 -44Z',
      fill,
    ),
    over: path('M-25 -32C-30 -58 -16 -74 2 -74C16 -74 30 -58 25 -32C22 -42 16 -54 4 -60C-4 -50 -20 -48 -25 -32Z', fill),
  }),
  bun: (fill) => ({
    behind: dot(4, -78, 12, fill),
    over: path('M-25 -38C-29 -62 -14 -73 1 -73C16 -73 29 -62 25 -38C22 -48 16 -56 6 -60C-4 -56 -18 -52 -25 -38Z', fill),
  }),
  curly: (fill) => ({
    behind: curls(
      [
        [-24, -50, 11],
        [24, -50, 11],
        [-26, -38, 8],
        [26, -38, 8],
      ],
      fill,
    ),
    over: curls(
      [
        [-18, -62, 11],
        [-6, -68, 12],
        [8, -68, 12],
        [19, -61, 11],
      ],
      fill,
    ),
  }),
  pigtails: (fill) => ({
    behind: [...both([...oval(-33, -34, 9, 16, fill, 1, 22), ...dot(-26, -46, 4.5, color.red)], 0)],
    over: path('M-26 -38C-30 -62 -14 -74 0 -74C14 -74 30 -62 26 -38C22 -46 14 -55 0 -57C-14 -55 -22 -46 -26 -38Z', fill),
  }),
  ponytail: (fill) => ({
    behind: path('M10 -70C34 -80 48 -58 42 -30C40 -18 34 -12 30 -14C36 -34 32 -50 14 -56Z', fill),
    over: path('M-25 -38C-29 -62 -14 -73 1 -73C16 -73 29 -62 25 -38C23 -46 20 -52 16 -56C4 -56 -16 -54 -25 -38Z', fill),
  }),
  scarf: (fill) => ({
    behind: path(
      'M-29 -40C-31 -66 -14 -76 0 -76C14 -76 31 -66 29 -40C29 -20 26 -6 34 14C14 24 -14 24 -34 14C-26 -6 -29 -20 -29 -40Z',
      fill,
    ),
    over: path('M-27 -34C-31 -62 -14 -75 0 -75C14 -75 31 -62 27 -34C24 -50 14 -60 0 -60C-14 -60 -24 -50 -27 -34Z', fill),
  }),
  grey: (fill) => ({
    over: path(
      'M-26 -36C-32 -48 -28 -60 -20 -62C-14 -74 14 -76 22 -62C30 -58 31 -46 26 -36C25 -44 22 -52 16 -55C4 -60 -10 -58 -18 -52C-22 -47 -25 -42 -26 -36Z',
      fill,
    ),
  }),
}

const closedEye = path(
  'M-13.5 -37C-12 -42 -6 -42 -4.5 -37C-4.2 -35.5 -6 -35.2 -6.6 -36.3C-8 -38.6 -10 -38.6 -11.4 -36.3C-12 -35.2 -13.8 -35.5 -13.5 -37Z',
  color.dark,
)

/** The head alone; 0, 0 is the foot of the neck. */
export const personHead = ({
  skin = 'light',
  hair = 'short',
  hairColor = '#4A3128',
  eyes = 'open',
  mouth = 'smile',
  glasses,
  beard,
  child,
}: Person = {}): Drawing => {
  const [face, shade, lips] = skins[skin]
  const { behind = [], over } = hairs[hair](hairColor)
  const eye =
    eyes === 'happy'
      ? closedEye
      : child
        ? [...oval(-9.5, -37, 3.4, 4.2, color.dark), ...dot(-8.4, -38.6, 1.2, color.white)]
        : oval(-9, -39, 2.5, 3.1, color.dark)
  return [
    ...behind,
    ...path('M-9 -22L9 -22L9.5 -4C9.5 6 -9.5 6 -9.5 -4Z', shade),
    ...(hair === 'scarf' ? [] : both(oval(-24, -37, 4.5, 6, face), 0)),
    ...path(
      child
        ? 'M0 -68C17 -68 26 -56 26 -41C26 -24 14 -14 0 -14C-14 -14 -26 -24 -26 -41C-26 -56 -17 -68 0 -68Z'
        : 'M0 -68C16 -68 24.5 -57 24.5 -42C24.5 -24 12 -12.5 0 -12.5C-12 -12.5 -24.5 -24 -24.5 -42C-24.5 -57 -16 -68 0 -68Z',
      face,
    ),
    ...(beard
      ? path(
          'M-24.5 -40C-22 -30 -14 -30 -8 -32C-3 -34 3 -34 8 -32C14 -30 22 -30 24.5 -40C25 -20 13 -9 0 -9C-13 -9 -25 -20 -24.5 -40Z',
          hairColor,
        )
      : []),
    ...both(oval(-15.5, -31, 4, 2.6, lips, 0.45), 0),
    ...both(eye, 0),
    ...(child ? [] : both(line('M-13 -46.5C-11 -48.5 -7.5 -48.5 -5.5 -47', 1.7, hair === 'scarf' ? color.dark : hairColor), 0)),
    ...path('M-1.5 -35C-3.5 -31 -2 -29 1.5 -29.5C2.5 -30 2 -31 1 -31C0 -31 -0.5 -32.5 0.5 -34.5Z', shade),
    ...(mouth === 'open'
      ? [
          ...path('M-7.5 -26C-3 -24.5 3 -24.5 7.5 -26C7 -19.5 4 -17 0 -17C-4 -17 -7 -19.5 -7.5 -26Z', color.mouth),
          ...path('M-6.8 -25.7C-3 -24.5 3 -24.5 6.8 -25.7L6.2 -23.2C3 -22.2 -3 -22.2 -6.2 -23.2Z', color.white),
        ]
      : path(
          'M-6.5 -25.5C-3 -21.5 3 -21.5 6.5 -25.5C7.8 -26.5 8.8 -25 8 -24C4 -18.5 -4 -18.5 -8 -24C-8.8 -25 -7.8 -26.5 -6.5 -25.5Z',
          beard ? color.white : color.mouth,
          beard ? 0.9 : 0.85,
        )),
    ...over,
    ...(glasses
      ? [
          ...both(line('M-15.5 -38.5C-15.5 -46 -3.5 -46 -3.5 -38.5C-3.5 -31.5 -15.5 -31.5 -15.5 -38.5Z', 1.8, color.ink), 0),
          ...line('M-3.5 -39.5C-2 -41 2 -41 3.5 -39.5', 1.8, color.ink),
        ]
      : []),
  ]
}

/** Down to the chest: 92 wide, from -76 to 62, the foot of the neck at 0, 0. */
export const bust = (person: Person = {}): Drawing => {
  const { top = color.sky, topDeep = color.skyDeep, skin = 'light' } = person
  const [face, shade] = skins[skin]
  const figure = personHead(person)
  const long = person.hair === 'long' || person.hair === 'scarf'
  return [
    ...(long ? figure.slice(0, 1) : []),
    ...path('M-12 -3C-30 1 -44 8 -46 34L-46 62L46 62L46 34C44 8 30 1 12 -3C8 8 -8 8 -12 -3Z', top),
    ...path('M24 2C38 8 44.5 16 46 34L46 62L30 62C34 40 34 18 24 2Z', topDeep, 0.75),
    ...path('M-12 -4C-10 11 10 11 12 -4L9 -8L-9 -8Z', shade),
    ...path('M-9 -6C-8 6 8 6 9 -6Z', face, 0.6),
    ...(long ? figure.slice(1) : figure),
  ]
}

/** A person in a round picture of the given radius, 0, 0 in its middle. */
export const portrait = (radius: number, person: Person, ground: string): Drawing => {
  const frame = dot(0, 0, radius, ground)
  return [...frame, { d: frame[0]!.d, inside: at(0, radius * 0.46, bust(person), { scale: radius / 54 }) }]
}
