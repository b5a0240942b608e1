import { color } from '../../palette'
import { at, both, box, type Drawing, dot, line, oval, path, scatter, within } from '../../shapes'
import { listener } from '../classes/stage'
import { bubbleRing, foam, teddy } from '../everyday'
import { figure, type Person } from '../figures'
import { ben, father, lin, mia, mother, teacher } from '../figures/cast'
import { hairs } from '../figures/hair'
import { face } from '../figures/head'
import { running, walking } from '../figures/poses'
import { form, type Paint, toBalls } from '../form'
import { lit } from '../lit'
import { apple, confetti, trophy } from '../things'
import { foot } from './foot'
import { bench } from './outdoors'

// What people do, for cards of 200 × 200, around 0, 0; who stands has the feet at 76.

export const climb: Drawing = [
  ...foot(110),
  ...path('M4 -96L48 -96L46 20C48 46 56 64 74 76L-14 76C2 64 8 46 8 20Z', color.woodDeep),
  ...path('M4 -96L28 -96L26 20C26 46 24 64 30 76L-14 76C2 64 8 46 8 20Z', color.wood),
  ...line('M18 -60L17 -36M20 16L18 42M35 -20L35 4', 4, color.woodDeep),
  ...scatter('-6,-88 66,-90 50,-74 22,-92', [...dot(0, 0, 24, color.leafDeep), ...dot(-3, -3, 21, '#3DBB7C')]),
  ...at(
    -22,
    50,
    figure(ben, { view: 'side', arms: '126,20 96,34', legs: '96,62 40,40', mouth: 'open', nod: -12, shadow: false }),
    { scale: 0.9 },
  ),
]

/** Hands, before lunch. */
export const wash: Drawing = [
  ...foot(170),
  ...at(-46, 78, figure(lin, { eyes: 'happy', arms: '58,26 66,20', lean: 6, shadow: false }), { scale: 0.98 }),
  ...box(34, 40, 26, 38, 4, '#BFD0DE'),
  ...path('M-10 2L96 2C94 30 78 44 58 46L30 46C10 42 -6 26 -10 2Z', '#BFD0DE'),
  ...path('M-10 2L88 2C84 26 66 36 46 38L26 38C8 34 -4 20 -10 2Z', color.white),
  ...line('M78 0L78 -34C78 -50 44 -50 44 -36', 9, color.stoneDeep),
  ...line('M44 -26L44 -10', 6, color.sky),
  ...at(26, -4, foam, { scale: 0.56 }),
  ...scatter('6,-46 24,-66 62,-74', [...dot(0, 0, 8, color.skySoft), ...bubbleRing(8)]),
]

export const teach: Drawing = [
  ...box(-92, -88, 150, 112, 6, color.woodDeep),
  ...box(-85, -81, 136, 98, 3, '#2E8A6B'),
  ...at(-46, 0, apple, { scale: 0.56 }),
  ...line('M-14 -50L14 -50M-14 -32L14 -32M-14 -14L6 -14', 5, color.white, 0.85),
  ...at(62, 92, figure(teacher, { view: 'front', mouth: 'open', arms: '96,10 14,-8', shadow: false }), { scale: 0.66 }),
  ...at(-62, 76, listener(hairs.black, [color.red, color.redDeep], 'curls'), { scale: 0.6 }),
  ...at(-8, 76, listener(hairs.chestnut, [color.sun, color.honeyDeep], 'pigtails'), { scale: 0.6 }),
]

export const race: Drawing = [
  ...path('M-96 30L96 30L96 78L-96 78Z', '#F0825F'),
  ...line('M-94 31L94 31M-94 54L94 54M-94 77L94 77', 3.4, color.white),
  ...line('M82 46L82 -84', 6, '#6C7A8E'),
  ...box(15, -88, 66, 52, 2, '#A9B8C8'),
  ...[0, 1, 2, 3].flatMap((row) =>
    [0, 1, 2, 3, 4].flatMap((column) =>
      box(17 + column * 12.4, -86 + row * 12, 12.4, 12, 0, (row + column) % 2 ? color.white : color.ink),
    ),
  ),
  ...at(30, 46, figure(mia, running), { scale: 0.64 }),
  ...at(-36, 68, figure(ben, running), { scale: 0.78 }),
  ...line('M-94 -22L-78 -22M-96 -4L-84 -4M-94 14L-80 14', 5, color.skyDeep, 0.5),
]

/** The first place is the highest. */
export const win: Drawing = [
  ...foot(160),
  ...box(-88, 50, 60, 26, 4, color.stone),
  ...box(28, 58, 60, 18, 4, color.stone),
  ...box(-34, 34, 68, 42, 4, color.honeyDeep),
  ...box(-34, 34, 60, 42, 4, color.honey),
  ...line('M-7 48L1 43L1 66', 6, color.white),
  ...at(
    -6,
    36,
    figure(lin, {
      view: 'front',
      mouth: 'open',
      eyes: 'happy',
      arms: '126,30 122,34',
      holds: [[], at(2, -22, trophy, { scale: 0.46 })],
      shadow: false,
    }),
    { scale: 0.78 },
  ),
  ...confetti('-78,-64 -62,-30 -80,-4 -44,-90 72,-10 84,-88 84,-40 14,-98', 1.1),
]

/** From above, where the blanket is warm. */
export const asleep: Drawing = [
  ...path(
    'M-88 -58C-92 -84 -76 -90 -56 -84C-20 -78 20 -78 56 -84C76 -90 92 -84 88 -58C84 -30 84 -10 88 20L-88 20C-84 -10 -84 -30 -88 -58Z',
    '#B9CFE0',
  ),
  ...path(
    'M-84 -58C-88 -80 -74 -86 -54 -80C-20 -74 16 -74 50 -80C70 -84 84 -78 80 -56C76 -30 76 -10 80 16L-84 16C-80 -10 -80 -30 -84 -58Z',
    color.white,
  ),
  ...within(
    box(-90, -100, 180, 130, 0, ''),
    at(0, 120, figure(mia, { view: 'front', eyes: 'closed' }), { scale: 1.16, turn: -7 }),
  ),
  ...path('M-96 20C-60 6 60 6 96 20L96 78C96 88 90 92 82 92L-82 92C-90 92 -96 88 -96 78Z', color.grapeDeep),
  ...path('M-96 20C-60 6 60 6 88 18L88 76C88 84 84 86 76 86L-82 86C-90 86 -96 82 -96 74Z', color.grape),
  ...scatter('-66,62 -26,74 10,52 46,72 70,48', dot(0, 0, 7, color.white, 0.45)),
  ...path('M-97 14C-60 0 60 0 97 14C100 20 100 32 97 36C60 24 -60 24 -97 36C-100 32 -100 20 -97 14Z', '#DCE8F2'),
  ...path('M-97 12C-60 -2 60 -2 96 12C98 18 98 26 95 30C60 18 -60 18 -97 31C-100 28 -100 18 -97 12Z', color.white),
]

/** Soup for all, under the open sky. */
export const cook: Drawing = [
  ...foot(160),
  ...at(-50, 78, figure(father, { view: 'turned', arms: '50,40 62,40', lean: 8, nod: 6, mouth: 'smile', shadow: false }), {
    scale: 0.62,
  }),
  ...line('M8 76L40 -50L72 76M40 -50L40 -26', 6, color.woodDeep),
  ...path('M40 74C12 74 18 50 30 40C30 50 36 50 38 34C54 46 64 74 40 74Z', color.red),
  ...path('M40 74C26 74 28 60 35 54C36 60 42 56 42 50C52 60 52 74 40 74Z', color.sun),
  ...line('M14 74L66 66M16 66L68 75', 8, '#8A5632'),
  ...line('M12 -4C14 -36 66 -36 68 -4', 4, '#3E4657'),
  ...path('M6 -6L74 -6C76 24 62 40 40 40C18 40 4 24 6 -6Z', '#3E4657'),
  ...path('M6 -6L64 -6C66 20 54 34 34 34C16 34 4 20 6 -6Z', '#5B6680'),
  ...oval(40, -6, 36, 8, '#7C8DA1'),
  ...oval(40, -5, 30, 5.6, color.coat),
  ...line('M24 -8L0 -34', 5, color.woodLight),
  ...line('M36 -22C30 -32 42 -38 36 -48M54 -20C48 -30 60 -36 54 -46', 4, '#B9D3E2'),
]

/** Somebody is still on the bench. */
export const forget: Drawing = [
  ...at(-24, 10, bench, { scale: 0.76 }),
  ...at(-34, 26, teddy(), { scale: 0.78 }),
  ...at(62, 82, figure(ben, { ...walking, mouth: 'smile', eyes: 'happy' }), { scale: 0.86 }),
]

const white: Paint = [color.white, '#C4D6E6']
const bridal: Person = { ...mother, hair: 'bun', top: white, bottom: white, shoes: white }
const gown = 'M-17 -92C-20 -66 -42 -30 -50 0C-30 6 30 6 50 0C42 -30 20 -66 17 -92Z'
/** Two who have just said yes. */
export const wedding: Drawing = [
  ...foot(140),
  ...at(
    40,
    78,
    figure({ ...father, top: ['#4B5B7C', '#3A4763'], bottom: ['#4B5B7C', '#3A4763'] }, { view: 'front', shadow: false }),
    {
      scale: 0.63,
    },
  ),
  ...path('M40 -22L30 -34L50 -34Z', color.white),
  ...dot(40, -28, 4, color.red),
  ...path('M-56 -66C-72 -20 -84 30 -88 70L-2 70C-6 30 -12 -20 -16 -66Z', '#DCE9F3'),
  ...at(-36, 78, figure(bridal, { view: 'front', arms: '30,-70 30,-70', shadow: false }), { scale: 0.6 }),
  ...at(-36, 78, lit(gown, white, 5), { scale: 0.72 }),
  ...scatter('-46,-2 -36,-8 -26,-2 -40,6 -31,6', [...dot(0, 0, 7, color.redDeep), ...dot(-1, -1, 5.6, color.pink)]),
  ...path('M4 -66C-10 -76 -10 -90 -2 -90C2 -90 4 -87 4 -85C4 -87 6 -90 10 -90C18 -90 18 -76 4 -66Z', color.red),
]

const pyjamas: Paint = [color.sun, color.honeyDeep]
const skin: Paint = ['#FAD7BA', '#EFB995']
export const baby: Drawing = [
  ...foot(120),
  ...both(form(toBalls('-30,16,12 -54,36,12'), pyjamas, 0.14), 0),
  ...both(dot(-58, 40, 10, skin[1]), 0),
  ...form(toBalls('0,20,30 0,42,36'), pyjamas, 0.12),
  ...both(form(toBalls('-18,62,15 -44,64,15'), pyjamas, 0.14), 0),
  ...both([...dot(-50, 62, 13, color.honeyDeep), ...dot(-51, 61, 10, color.sunLight)], 0),
  ...at(0, -34, face('front', 'right', 'light', {}), { scale: 1.9 }),
  ...line('M-4 -84C-16 -98 8 -104 8 -92C8 -86 0 -86 0 -90', 5, '#A65A35'),
  ...oval(0, -6, 18, 12, color.skyDeep),
  ...oval(-1, -7, 16, 10, color.sky),
  ...line('M0 -10C14 -10 14 10 0 10C-14 10 -14 -10 0 -10', 4, color.white),
]
