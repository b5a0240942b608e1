import { color } from '../../palette'
import { smallBird } from '../../pieces/animals/birds'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { duckling } from '../../pieces/animals/ducks'
import { foal } from '../../pieces/animals/horse'
import { whale } from '../../pieces/animals/whale'
import { figure } from '../../pieces/figures'
import { ben, lin, mia } from '../../pieces/figures/cast'
import { each } from '../../pieces/landscape/chance'
import { blades, tufts } from '../../pieces/landscape/plants'
import { glow, heapedCloud, moon, stars } from '../../pieces/landscape/sky'
import { greens, leafyTree } from '../../pieces/landscape/trees'
import { hill } from '../../pieces/nature'
import { submarine } from '../../pieces/props/submarine'
import { telescope } from '../../pieces/props/telescope'
import { paperPlane } from '../../pieces/things'
import { camera, fish } from '../../pieces/world'
import { at, box, type Drawing, dot, down, line, mirror, oval, path, within } from '../../shapes'
import { picture } from '../../svg'

// What a lesson says about grammar and reading, told once more in a picture. They are cut to round corners here: on the page
// they stand alone.

const [width, height] = [640, 480]
const draw = (drawing: Drawing) => picture(width, height, within(box(0, 0, width, height, 24, ''), drawing))
const sea = (top: string, bottom: string): Drawing => box(0, 0, width, height, 0, down(0, height, top, bottom))

/** Yesterday hangs on the wall, and today stands before it. */
const yesterday = draw([
  ...box(0, 0, width, height, 0, '#FFE7C9'),
  ...each(8).flatMap((stripe) => box(stripe * 88 + 20, 0, 42, height, 0, '#FFDDB2', 0.6)),
  ...box(0, 404, width, 76, 0, '#D79A63'),
  ...box(0, 398, width, 8, 0, color.white, 0.8),
  ...at(
    318,
    178,
    [
      ...box(-214, -144, 436, 300, 8, '#8A5632', 0.22),
      ...box(-222, -156, 436, 300, 8, color.white),
      ...within(box(-204, -138, 400, 234, 4, ''), [
        ...box(-204, -138, 400, 234, 0, down(-138, 96, '#5CC0DC', '#15507F')),
        ...path('M-120 -138L-180 96L-60 96L-50 -138ZM40 -138L70 96L170 96L96 -138Z', color.white, 0.1),
        ...at(66, -50, whale(), { scale: 0.29, turn: -8 }),
        ...at(-96, 36, submarine(ben, lin), { scale: 0.34, turn: 4 }),
        ...at(44, 58, fish(color.red, color.redDeep), { scale: 0.3 }),
      ]),
      ...dot(-4, -154, 10, color.redDeep),
      ...dot(-7, -157, 9, color.red),
    ],
    { turn: -2 },
  ),
  ...at(150, 462, figure(lin, { view: 'back', arms: '14,-8 142,8', shadow: false }), { scale: 1.24 }),
  ...at(470, 462, figure(ben, { view: 'back', arms: '30,-50 14,-8', shadow: false }), { scale: 1.24 }),
  ...at(320, 466, cat({ does: 'sit', faces: 'right', shadow: false }), { scale: 1.05 }),
])

/** "Did you see the whale?" One looks out of the wrong window. */
const didYouSee = draw([
  ...box(0, 0, width, height, 0, '#E9A11E'),
  ...box(0, 0, width, 62, 0, '#D98A12'),
  ...box(0, 410, width, 70, 0, '#B9700C'),
  ...each(9).flatMap((rivet) => [...dot(36 + rivet * 71, 31, 7, '#F7C254'), ...dot(36 + rivet * 71, 430, 7, '#D98A12')]),
  ...[230, 574].flatMap((x, index) => {
    const r = index ? 74 : 150
    const y = index ? 190 : 226
    return [
      ...dot(x, y, r + 24, '#C77C10'),
      ...dot(x, y - 3, r + 20, '#F7C254'),
      ...within(dot(x, y, r, ''), [
        ...at(0, 0, sea('#5CC0DC', '#15507F')),
        ...path('M180 0L90 480L230 480L260 0Z', color.white, 0.12),
        ...(index
          ? at(x + 10, y + 16, fish(color.red, color.redDeep), { scale: 0.42 })
          : at(-96, 300, mirror(whale()), { scale: 0.78, turn: 10 })),
        ...[0, 1, 2].flatMap((step) => dot(x + r * 0.5 + step * 12, y - r * 0.3 - step * 26, 6 + step * 2, color.white, 0.5)),
      ]),
      ...path(
        `M${x - r * 0.72} ${y - r * 0.3}C${x - r * 0.6} ${y - r * 0.66} ${x - r * 0.3} ${y - r * 0.84} ${x} ${y - r * 0.86}C${x - r * 0.3} ${y - r * 0.7} ${x - r * 0.56} ${y - r * 0.5} ${x - r * 0.72} ${y - r * 0.3}Z`,
        color.white,
        0.3,
      ),
    ]
  }),
  ...at(
    338,
    470,
    figure(lin, { view: 'turned', faces: 'left', mouth: 'open', eyes: 'wide', nod: -6, arms: '104,8 20,10', shadow: false }),
    { scale: 1.5 },
  ),
  ...at(
    476,
    470,
    figure(ben, {
      view: 'turned',
      mouth: 'oh',
      nod: -4,
      arms: '60,70 70,60',
      holds: [at(6, 18, camera, { scale: 0.5 })],
      shadow: false,
    }),
    { scale: 1.5 },
  ),
])

/** Whoever wants to read has to look at the picture first: the cat lies on the words. */
const lookFirst = draw([
  ...box(0, 0, width, height, 0, down(0, height, '#CDEBFA', '#F3FBFF')),
  ...box(0, 300, width, 180, 0, '#C98B5A'),
  ...box(0, 300, width, 12, 0, '#E5B487'),
  ...at(196, 372, figure(mia, { view: 'front', nod: 14, eyes: 'wide', mouth: 'open', arms: '30,-40 30,-40', shadow: false }), {
    scale: 1.72,
  }),
  ...path('M52 452C44 460 596 460 588 452L548 252C470 226 372 232 320 258C268 232 170 226 92 252Z', '#14A9E6'),
  ...path(
    'M64 444C150 418 262 420 320 446C378 420 490 418 576 444L538 244C462 222 372 228 320 254C268 228 178 222 102 244Z',
    color.white,
  ),
  ...within(path('M92 424C160 406 250 408 302 426L306 272C256 250 184 246 122 262Z', ''), [
    ...box(80, 230, 240, 220, 0, down(240, 430, '#8FDBFA', '#E8F8FF')),
    ...box(80, 356, 240, 100, 0, '#2F9FCB'),
    ...dot(266, 288, 18, color.sun),
    ...path('M150 366C160 392 236 392 250 366Z', color.red),
    ...line('M200 366L200 290', 5, color.woodDeep),
    ...path('M206 294C236 310 244 334 240 354L206 354Z', color.white),
    ...path('M250 380C262 372 276 372 286 382C276 392 262 392 250 380ZM284 382L300 372L298 394Z', '#3F6DB5'),
  ]),
  ...line(
    'M348 286C396 266 470 264 516 276M350 318C400 300 474 298 524 310M352 352C402 334 480 332 532 344M354 386C404 370 486 368 542 380M356 418C410 402 490 402 550 412',
    9,
    '#D9E1EA',
  ),
  ...line('M320 256L320 444', 4, '#D9E1EA'),
  ...at(452, 410, cat({ does: 'sit', faces: 'left', mouth: 'open', shadow: false }), { scale: 2.1 }),
])

const shelter = (fill: string, deep: string, inside: Drawing): Drawing => [
  ...oval(0, 0, 124, 10, '#1A2A1E', 0.25),
  ...path('M-120 0L-8 -168C-4 -174 4 -174 8 -168L120 0Z', deep),
  ...within(path('M-56 0L0 -136L56 0Z', ''), [...box(-60, -140, 120, 140, 0, '#FFE9A8'), ...inside]),
  ...path('M-120 0L-8 -168C-5 -173 -2 -173 0 -172L0 -140L-58 0Z', fill),
  ...path('M120 0L8 -168C5 -173 2 -173 0 -172L0 -140L58 0Z', fill),
  ...path('M0 -172L0 -140L58 0L74 0Z', deep, 0.5),
]
/** Big, bigger, the biggest: only the wrong way round. */
const biggest = draw([
  ...box(0, 0, width, height, 0, down(0, 440, '#1D1F58', '#7D67B8')),
  ...stars(width, 280, 60, 7),
  ...at(560, 74, moon(36)),
  ...hill('0,330 180,296 420,330 640,300', height, '#4B3F8C'),
  ...hill('0,400 220,380 640,404', height, '#3C6B5E'),
  ...at(134, 440, foal({ faces: 'left', mouth: 'open', shadow: false }), { scale: 1.42 }),
  ...at(142, 444, shelter(color.red, color.redDeep, []), { scale: 0.52 }),
  ...at(290, 436, shelter(color.sky, color.skyDeep, at(0, 0, dog({ does: 'sit', shadow: false }), { scale: 0.9 })), {
    scale: 0.8,
  }),
  ...at(466, 440, shelter(color.honey, color.honeyDeep, at(0, -2, duckling({ eyes: 'happy', beak: 'open' }), { scale: 0.4 })), {
    scale: 1.3,
  }),
  ...at(0, 486, blades(width, 40, 60, '#24493F', 5)),
])

/** Far, farther, the farthest: the last one is not coming back. */
const farthest = draw([
  ...sea('#8FD9F6', '#F4FBE4'),
  ...at(150, 80, heapedCloud(), { scale: 0.6 }),
  ...at(470, 130, heapedCloud(color.white, '#D3ECF6', 4), { scale: 0.8 }),
  ...hill('0,330 200,300 420,330 640,296', height, '#BFE8A2'),
  ...at(430, 352, leafyTree('round', greens.summer, 3), { scale: 1.15 }),
  ...hill('0,390 300,366 640,396', height, '#7DD38A'),
  ...at(10, 400, tufts(620, 70, 26, '#45AA68', 4)),
  ...line('M150 300C190 270 232 300 252 388M154 288C230 210 330 190 420 226M158 276C250 130 420 90 566 64', 5, color.white, 0.9),
  ...at(256, 400, paperPlane(color.white, color.skyLight), { scale: 0.5, turn: 128 }),
  ...at(430, 226, paperPlane(color.sunLight, color.honey), { scale: 0.56, turn: 30 }),
  ...at(584, 56, paperPlane(color.redLight, color.red), { scale: 0.5, turn: 14 }),
  ...at(510, 92, smallBird(), { scale: 0.5 }),
  ...at(
    96,
    456,
    figure(mia, { view: 'turned', mouth: 'open', eyes: 'happy', lean: 10, legs: '24,10 -24,14', arms: '-50,30 128,8' }),
    { scale: 1.3 },
  ),
])

/** Whoever asks "Is anybody there?" is asked the same. */
const oneMore = draw([
  ...box(0, 0, width, height, 0, down(0, 460, '#1D1F58', '#8A72C4')),
  ...stars(width, 340, 80, 5),
  ...at(520, 150, glow(170, '#FFE6A8', 0.35)),
  ...dot(520, 206, 84, '#D9822B'),
  ...dot(512, 200, 78, '#F4A24E'),
  ...[...oval(480, 214, 18, 10, '#D9822B', 0.5), ...oval(538, 234, 24, 12, '#D9822B', 0.5)],
  ...at(
    512,
    126,
    [
      ...line('M-16 -4L-18 18M14 -4L16 18', 9, '#2FB982'),
      ...oval(0, -36, 36, 38, '#4DD99F'),
      ...line('M-14 -70L-24 -92M14 -70L24 -92', 6, '#2FB982'),
      ...dot(-24, -94, 8, color.pink),
      ...dot(24, -94, 8, color.pink),
      ...dot(10, -42, 13, color.white),
      ...dot(7, -40, 6, color.dark),
      ...line('M-4 -20C2 -14 12 -14 18 -20', 4, color.dark),
    ],
    { turn: -4 },
  ),
  ...at(466, 146, mirror(telescope(-18)), { scale: 0.5 }),
  ...hill('0,400 200,360 420,400 640,420', height, '#352C6E'),
  ...at(252, 420, telescope(34), { scale: 1.1 }),
  ...at(132, 428, figure(lin, { view: 'side', lean: 16, nod: -12, mouth: 'open', arms: '70,40 60,50', shadow: false }), {
    scale: 1.3,
  }),
  ...at(-10, 486, blades(660, 60, 60, '#221B4E', 5)),
])

export const explained = {
  explained_yesterday: yesterday,
  explained_did: didYouSee,
  explained_look_first: lookFirst,
  explained_biggest: biggest,
  explained_farthest: farthest,
  explained_one_more: oneMore,
}
