import { color } from '../../../palette'
import { smallBird } from '../../../pieces/animals/birds'
import { cat } from '../../../pieces/animals/cat'
import { brown, duckling } from '../../../pieces/animals/ducks'
import { cone, cube, cylinder, solidPaints } from '../../../pieces/classes/solids'
import { standingMicrophone } from '../../../pieces/classes/stage'
import { teddy } from '../../../pieces/everyday'
import { figure } from '../../../pieces/figures'
import { ben, lin, mia } from '../../../pieces/figures/cast'
import { running } from '../../../pieces/figures/poses'
import { blades, tufts } from '../../../pieces/landscape/plants'
import { glow, moon, raySun, stars } from '../../../pieces/landscape/sky'
import { greens, leafyTree } from '../../../pieces/landscape/trees'
import { lit } from '../../../pieces/lit'
import { tukiAt } from '../../../pieces/mascot/standing'
import { hill } from '../../../pieces/nature'
import { lantern } from '../../../pieces/props/lantern'
import { openBook, quaver } from '../../../pieces/things'
import { car } from '../../../pieces/words/travel'
import { at, box, type Drawing, dot, down, line, oval, path, scatter } from '../../../shapes'
import { beret } from '../../../tuki/hats'
import { reading } from '../../../tuki/poses'
import { faceHeight, faceWidth, type Title, textbook } from './book'

const ground = (from: string, to: string, until = 760): Drawing => box(0, 0, faceWidth, faceHeight, 0, down(0, until, from, to))

/** A choir that has not agreed on a song yet. */
const choir = textbook([color.pink, '#D9527F'], { STARTER: 440, SONGS: 360 }, [
  ...ground('#FFB8CB', '#FFF3DC'),
  ...at(384, 520, raySun(150, 700, '#FFFFFF')),
  ...hill('0,640 200,600 500,640 728,600', faceHeight, '#C8EBA4'),
  ...hill('0,720 300,690 728,730', faceHeight, down(690, faceHeight, '#94D982', '#5CBF78')),
  ...at(30, 740, tufts(680, 150, 22, '#45AA68', 5)),
  ...scatter('120,420 640,400', quaver(color.grape), { scale: 0.9, turn: -8 }),
  ...scatter('200,330 560,300', quaver(color.sky), { scale: 0.7, turn: 10 }),
  ...tukiAt(384, 740, 1.56, {
    eyes: 'happy',
    mouth: 'sing',
    wag: 10,
    left: { raise: 118, bend: 30, hand: 'open' },
    right: { raise: 118, bend: 20, hand: 'hold', holds: line('M0 -14L0 84', 6, '#8A5632') },
  }),
  ...at(130, 850, duckling({ eyes: 'happy', beak: 'open', nod: -12 }), { scale: 1.7 }),
  ...at(292, 872, duckling({ eyes: 'open', beak: 'open', wings: 'spread' }, brown), { scale: 1.45 }),
  ...at(470, 872, duckling({ faces: 'left', eyes: 'happy', beak: 'open', wings: 'spread' }), { scale: 1.45 }),
  ...at(632, 850, duckling({ faces: 'left', eyes: 'shut', beak: 'open', nod: -16 }, brown), { scale: 1.7 }),
])

/** Somebody asks, and the cat's tail asks, too. */
const coat = '#F4A24E'
const question = textbook(['#3FB7A6', '#14776F'], { 'WHY,': 270, 'OH WHY?': 430 }, [
  ...ground('#27607F', '#F6C79B', 700),
  ...stars(faceWidth, 360, 36, 4),
  ...at(392, 400, moon(58)),
  ...hill('0,640 240,590 480,650 728,600', faceHeight, '#5C9C8C'),
  ...hill('0,760 260,716 728,760', faceHeight, down(720, faceHeight, '#3D8577', '#21605C')),
  ...at(220, 826, figure(ben, { view: 'back', arms: '14,-8 150,6' }), { scale: 2.5 }),
  ...oval(500, 848, 140, 17, '#0F3B3B', 0.3),
  // from behind, as he is never seen: looking up, too
  ...line('M536 812C622 812 626 730 612 690C598 640 686 622 686 552C686 482 588 470 566 536', 36, '#C9772B'),
  ...line('M532 806C614 806 620 726 606 686C592 636 680 616 680 550C680 490 590 478 570 534', 26, coat),
  ...line('M606 494C588 500 576 514 570 534', 26, '#FFF0DC'),
  ...lit(
    'M378 800C370 716 410 640 478 640C548 640 590 716 582 800C578 836 552 850 480 850C408 850 382 836 378 800Z',
    [coat, '#D98232'],
    15,
  ),
  ...path(
    'M398 582C392 540 396 500 408 486C424 492 444 510 456 530ZM560 582C568 540 564 500 552 486C536 492 514 510 502 530Z',
    '#D98232',
  ),
  ...path('M398 582C392 540 396 500 408 486C420 492 436 506 448 522Z', coat),
  ...lit(
    'M390 598C390 540 430 514 480 514C530 514 570 540 570 598C570 646 530 668 480 668C430 668 390 646 390 598Z',
    [coat, '#D98232'],
    13,
  ),
  ...line(
    'M462 534L462 572M480 530L480 578M498 534L498 572M452 706C470 714 490 714 508 706M446 744C468 754 492 754 514 744M452 782C470 790 490 790 508 782',
    9,
    '#D98232',
  ),
  ...dot(664, 818, 34, color.redDeep),
  ...dot(660, 813, 29, color.red),
  ...line('M638 804C652 792 674 796 682 810M638 822C654 810 672 814 680 828M648 790C664 800 668 824 656 840', 4.6, '#FFC1AE'),
])

/** Whoever drives here drives on a song. */
const roadside = (offset: number) => [
  [-30 + offset * 0.2, 800 + offset],
  [220, 690 + offset],
  [520, 860 + offset * 0.9],
  [610 + offset * 0.3, 660 + offset * 0.5],
  [670 + offset * 0.3, 540 + offset * 0.3],
  [480 + offset * 0.2, 530 + offset * 0.14],
  [430 + offset * 0.2, 470 + offset * 0.04],
]
/** What lies between two lines along the road, narrower where it is far. */
const lane = (from: number, to: number, fill: string): Drawing => {
  const there = roadside(from).map((point) => point.join(' '))
  const back = roadside(to)
    .reverse()
    .map((point) => point.join(' '))
  const curve = ([start, ...bends]: string[]) => `${start}C${bends.slice(0, 3).join(' ')}C${bends.slice(3).join(' ')}`
  return path(`M${curve(there)}L${curve(back)}Z`, fill)
}
const road = textbook([color.honey, '#D9791A'], { 'SONGS FOR': 480, 'THE ROAD': 450 }, [
  ...ground('#FFC55C', '#FFF3CF', 560),
  ...at(200, 430, raySun(60, 520)),
  ...hill('0,520 180,450 420,500 728,440', faceHeight, '#F7CF7A'),
  ...hill('0,600 260,520 728,560', faceHeight, down(520, faceHeight, '#A9DB86', '#5FBE7C')),
  ...lane(-70, 96, '#8A7FB8'),
  ...[-44, -16, 12, 40, 68].flatMap((offset) => lane(offset, offset + 7, color.white)),
  ...at(110, 610, leafyTree('round', greens.summer, 2), { scale: 0.9 }),
  ...at(646, 560, leafyTree('tall', greens.lime, 5), { scale: 0.6 }),
  ...scatter('470,560 600,610', quaver('#4B3A86'), { scale: 0.95, turn: 4 }),
  ...at(
    330,
    690,
    [
      ...at(-34, -26, figure(lin, { view: 'front', eyes: 'happy', mouth: 'open', arms: '150,10 10,-6', shadow: false }), {
        scale: 0.62,
      }),
      ...at(24, -24, figure(ben, { view: 'front', eyes: 'happy', mouth: 'open', arms: '10,-6 150,10', shadow: false }), {
        scale: 0.62,
      }),
      ...car.slice(1),
    ],
    { scale: 1.7, turn: 4 },
  ),
  ...scatter('90,500 300,420', quaver(color.red), { scale: 0.8, turn: -10 }),
  ...at(560, 400, smallBird({ wings: 'up', faces: 'left', shadow: false }), { scale: 1.3 }),
])

/** A book is a roof, too. */
const bedtime = textbook(['#6E6FD6', '#33348A'], { 'BOOKS FOR': 470, 'THE EVENING': 500 }, [
  ...ground('#232B6B', '#7A6FC4'),
  ...stars(faceWidth, 560, 70, 9),
  ...at(620, 350, moon(52)),
  ...hill('0,690 200,650 500,690 728,640', faceHeight, '#3B418F'),
  ...hill('0,770 300,740 728,780', faceHeight, '#2B3177'),
  ...at(372, 690, glow(390, '#FFC66B', 0.5)),
  ...path('M366 372L90 846L654 846Z', '#FFDE9E'),
  ...path('M366 372L210 846L540 846Z', '#FFEEC4'),
  ...line('M256 620L196 730M276 640L226 744M296 664L256 750M478 620L538 730M458 640L508 744', 6, '#E5BD7C'),
  ...tukiAt(366, 838, 1.36, { ...reading(openBook(color.sky, color.skyDeep)), eyes: 'happy', mouth: 'smile', look: [0, 6] }),
  ...at(520, 842, teddy(), { scale: 0.9 }),
  ...at(222, 842, lantern, { scale: 1 }),
  ...path('M366 330L60 850C54 862 66 872 84 866L372 404Z', color.redDeep),
  ...path('M366 330L674 850C680 862 668 872 650 866L360 404Z', color.red),
  ...line('M366 404L640 858M366 404L94 858', 9, color.cream),
  ...at(0, 910, blades(200, 70, 18, '#1D2260', 2)),
  ...at(560, 910, blades(180, 80, 16, '#1D2260', 6)),
])

/** Nobody will say that they forgot their pencil. */
const exam = textbook(['#FF8A5C', '#C94A1E'], { 'READY FOR': 480, 'THE EXAM': 450 }, [
  ...ground('#FF9F6E', '#FFE9BD'),
  ...at(384, 560, raySun(1, 900, '#FFFFFF')),
  ...hill('0,770 300,742 728,776', faceHeight, down(740, faceHeight, '#F2B25C', '#DB8B3A')),
  ...at(150, 824, figure(ben, { ...running, arms: '196,-14 170,6', eyes: 'happy' }), { scale: 2 }),
  ...at(376, 834, figure(lin, { ...running, arms: '196,-14 170,6', legs: '58,62 -42,62' }), { scale: 2 }),
  ...at(590, 824, figure(mia, { ...running, arms: '196,-14 170,6', eyes: 'happy' }), { scale: 2 }),
  ...at(
    384,
    448,
    [
      ...box(-330, -48, 60, 96, 22, '#FF9DB4'),
      ...box(-284, -48, 44, 96, 0, '#C9D3DE'),
      ...box(-284, 16, 44, 32, 0, '#A3AFBD'),
      ...box(-240, -48, 430, 96, 0, color.sun),
      ...box(-240, -48, 430, 30, 0, color.sunLight),
      ...box(-240, 18, 430, 30, 0, color.honeyDeep),
      ...path('M190 -48L316 0L190 48C206 34 206 20 190 18C206 8 206 -8 190 -18C206 -26 206 -40 190 -48Z', '#F3D3A6'),
      ...path('M276 -15L316 0L276 15C284 6 284 -6 276 -15Z', '#4B4F57'),
    ],
    { turn: -4 },
  ),
  ...line('M40 620L-20 620M60 690L-10 690M30 560L-30 560', 12, color.white, 0.8),
])

/** What she says flies. */
const speaking = textbook(['#4FA9F2', '#1C5FB0'], { 'THE SPEAKING': 500, EXAM: 280 }, [
  ...ground('#68BDF6', '#E4F6FF'),
  ...hill('0,800 300,780 728,806', faceHeight, down(770, faceHeight, '#C99AD9', '#9A6FC2')),
  ...at(210, 858, figure(mia, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '30,50 60,50' }), { scale: 3.1 }),
  ...at(400, 860, standingMicrophone, { scale: 2.3 }),
  ...at(470, 560, smallBird({ wings: 'up', shadow: false }, [color.red, color.redDeep]), { scale: 2, turn: -18 }),
  ...at(610, 620, smallBird({ wings: 'down', shadow: false }, [color.honey, color.honeyDeep]), { scale: 2.2, turn: -10 }),
  ...at(630, 450, smallBird({ wings: 'up', shadow: false }, [color.leaf, color.leafDeep]), { scale: 2.5, turn: -20 }),
  ...at(440, 400, smallBird({ wings: 'up', shadow: false }, [color.grape, color.grapeDeep]), { scale: 1.8, turn: -24 }),
])

const bow = ['#FF6B5A', '#FFA63D', '#FFD93D', '#58CE8B', '#3FB6F0', '#8E7BFF']
/** Half a ring around 0, 0, from the right over the top to where the brush is. */
const arch = (r: number, fill: string) => {
  const [k, x, y] = [r * 0.5523, -r * 0.97, -r * 0.24]
  return line(`M${r} 140L${r} 0C${r} ${-k} ${k} ${-r} 0 ${-r}C${-k} ${-r} ${x + r * 0.08} ${y - r * 0.36} ${x} ${y}`, 34, fill)
}
const pail = (x: number, paint: string): Drawing => [
  ...path(`M${x - 44} 776L${x + 44} 776L${x + 34} 866L${x - 34} 866Z`, '#C9D3DE'),
  ...path(`M${x + 14} 776L${x + 44} 776L${x + 34} 866L${x + 10} 866Z`, '#A3AFBD'),
  ...oval(x, 776, 44, 13, paint),
  ...path(`M${x - 34} 782C${x - 32} 836 ${x - 14} 836 ${x - 14} 784Z`, paint),
]
const paintBrush: Drawing = [
  ...line('M0 -24L0 60', 11, '#8A5632'),
  ...box(-12, 56, 24, 24, 4, '#C9D3DE'),
  ...path('M-15 80C-20 104 -6 116 0 132C6 116 20 104 15 80Z', bow[0]!),
]
const painters = (title: Title) =>
  textbook(['#56C596', '#1E8A5E'], title, [
    ...ground('#FFFDF4', '#FFF0D9'),
    ...scatter('656,300 84,420', oval(0, 0, 24, 20, color.sky, 0.5)),
    ...scatter('620,272 120,392', dot(0, 0, 8, color.red, 0.6)),
    ...at(
      390,
      690,
      bow.flatMap((fill, index) => arch(316 - index * 32, fill)),
    ),
    ...box(0, 810, faceWidth, 90, 0, down(810, faceHeight, '#E6B98A', '#CF9A66')),
    ...box(0, 802, faceWidth, 12, 0, color.white),
    ...tukiAt(410, 860, 1.5, {
      eyes: 'happy',
      mouth: 'open',
      wag: 6,
      wears: beret,
      left: { raise: 112, bend: 10, hand: 'hold', holds: paintBrush },
    }),
    ...pail(120, color.red),
    ...pail(222, color.sky),
  ])

const { red, honey, leaf, sky, grape, pink } = solidPaints
const shapes = (title: Title) =>
  textbook(['#FFC13D', '#C77912'], title, [
    ...ground('#FFE08A', '#FFF6DA'),
    ...scatter('110,420 650,380 640,640', path('M0 -26L26 20L-26 20Z', color.white, 0.6)),
    ...scatter('640,520 96,600', dot(0, 0, 24, color.white, 0.6)),
    ...box(0, 780, faceWidth, 120, 0, down(780, faceHeight, '#8FC8EE', '#5EA6DA')),
    ...at(300, 850, cube(150, sky)),
    ...at(480, 850, cylinder(130, 150, leaf)),
    ...at(398, 664, cube(130, honey)),
    ...at(410, 504, cylinder(104, 70, pink)),
    ...at(412, 432, cone(130, 120, red)),
    ...at(626, 852, cone(96, 110, grape)),
    ...at(160, 866, figure(ben, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '120,10 128,10', nod: -14 }), { scale: 2 }),
    ...at(572, 850, cat({ does: 'sit', faces: 'left' }), { scale: 1.8 }),
  ])

export const others = {
  first_book: choir,
  ideas_book: question,
  song_book: road,
  story_book: bedtime,
  exam_book: exam,
  talk_book: speaking,
  paint_book: painters({ 小画家: 420 }),
  paint_book_en: painters({ LITTLE: 320, PAINTERS: 460 }),
  tower_book: shapes({ 积木与图形: 500 }),
  tower_book_en: shapes({ BLOCKS: 340, 'AND SHAPES': 480 }),
}
