import { color } from '../../palette'
import { cover } from '../../pictures/library/covers/cover'
import { smallBird } from '../../pieces/animals/birds'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { bigDuck } from '../../pieces/animals/ducks'
import { rabbit } from '../../pieces/animals/rabbit'
import { bed, bowl, sunHat } from '../../pieces/everyday'
import { figure } from '../../pieces/figures'
import { ben, father, grandmother, lin, mia, mother } from '../../pieces/figures/cast'
import { running } from '../../pieces/figures/poses'
import { winterBen } from '../../pieces/figures/winter'
import { cottage } from '../../pieces/landscape/cottage'
import { daisy, tufts } from '../../pieces/landscape/plants'
import { rings } from '../../pieces/landscape/pond'
import { glow, heapedCloud, moon, rain, raySun, stars } from '../../pieces/landscape/sky'
import { snowfall, snowyFir } from '../../pieces/landscape/snow'
import { greens, leafyTree } from '../../pieces/landscape/trees'
import { glints, puddle } from '../../pieces/landscape/water'
import { gleam, lit } from '../../pieces/lit'
import { tukiAt } from '../../pieces/mascot/standing'
import { hill } from '../../pieces/nature'
import { snowman } from '../../pieces/props/snowman'
import { steam } from '../../pieces/props/teaThings'
import { apple, star } from '../../pieces/things'
import { at, box, type Drawing, dot, down, line, oval, path, scatter, within } from '../../shapes'
import { alarm } from './indoors'
import { leafShip, yellowUmbrella } from './outdoors'
import { spellingCovers } from './spelling'

// Covers of the books that only the reading camp has. Each shows the moment before the surprise.

const [width, height] = [1020, 1190]
const air = (from: string, to: string, until = 900): Drawing => box(0, 0, width, height, 0, down(0, until, from, to))
const meadow = (far: string, near: string, deep: string, y = 820): Drawing => [
  ...hill(`0,${y} 320,${y - 60} 700,${y + 10} ${width},${y - 50}`, height, far),
  ...hill(`0,${y + 110} 420,${y + 70} ${width},${y + 120}`, height, down(y + 60, height, near, deep)),
]

/** The tenth is about to go as well. */
const tenRedApples = cover([
  ...air('#7FD3F5', '#FFF6DC'),
  ...at(820, 250, raySun(84, 620)),
  ...at(250, 230, heapedCloud(), { scale: 1.1 }),
  ...meadow('#BCE6A0', '#93D980', '#4FB873', 700),
  ...path(
    'M650 690C600 750 640 820 560 900C480 980 400 1080 330 1190L940 1190C900 1060 830 980 800 900C770 820 740 750 700 690Z',
    '#F4DDA8',
  ),
  ...at(160, 760, leafyTree('round', greens.summer, 4), { scale: 2.1 }),
  ...at(620, 920, figure(mother, { view: 'back', legs: '6 6', arms: '16,-6 26,-10' }), { scale: 2.5 }),
  ...at(742, 816, [
    ...line('M-46 -78C-46 -150 46 -150 46 -78', 12, '#C98B3A'),
    ...lit('M-92 -84L92 -84L108 112C60 126 -60 126 -108 112Z', ['#F6CE7A', '#D9A040'], 14),
    ...path('M-92 -84L-60 -66L-30 -84L0 -66L30 -84L60 -66L92 -84L94 -62L-94 -62Z', '#FFE3A3'),
    ...path('M-40 112C-50 70 -16 50 6 64C34 56 52 84 42 116C14 122 -16 122 -40 112Z', '#7A4E1E'),
    ...at(2, 122, apple, { scale: 0.66 }),
  ]),
  ...scatter('690,1004 590,1046 720,1090', apple, { scale: 0.82 }),
  ...at(540, 1150, apple, { scale: 1.1, turn: -14 }),
  ...at(850, 1160, apple, { scale: 1.2, turn: 12 }),
  ...scatter('440,960 500,880 606,934', apple, { scale: 0.6 }),
  ...at(240, 1150, rabbit({ shadow: true }), { scale: 3.6 }),
  ...at(378, 1152, apple, { scale: 1.05, turn: -8 }),
])

const cupIsHot = cover([
  ...air('#FFC48A', '#FFF1D6', 820),
  ...scatter('110,0 330,0 550,0 770,0 990,0', box(-40, 0, 80, 850, 0, color.white, 0.22)),
  ...tukiAt(390, 1170, 3.9, { eyes: 'asleep', mouth: 'oh', look: [12, 2], tilt: 4, shadow: false }),
  ...box(0, 850, width, 340, 0, down(850, height, '#E3A468', '#B97A42')),
  ...box(0, 842, width, 22, 0, '#F6C890'),
  ...at(-64, 0, [
    ...oval(760, 1096, 250, 34, '#6B3F1E', 0.25),
    ...line('M900 800C1040 780 1040 960 880 960', 44, '#1C93CF'),
    ...lit(
      'M540 700L940 700C936 880 920 1010 880 1070C840 1100 640 1100 600 1070C560 1010 544 880 540 700Z',
      [color.sky, color.skyDeep],
      26,
    ),
    ...oval(740, 700, 200, 44, '#C9F0FC'),
    ...oval(740, 706, 176, 34, '#FFF9EE'),
    ...gleam('M584 780C590 870 600 930 616 980', 20, 0.5),
    ...at(790, 640, steam(0.95), { scale: 3.4, turn: 24 }),
  ]),
])

const starForBen = cover([
  ...air('#2B2F72', '#7D6BBB'),
  ...scatter('110,0 330,0 550,0 770,0 990,0', box(-40, 0, 80, 900, 0, color.white, 0.04)),
  ...box(100, 130, 270, 330, 22, '#B9AEE0'),
  ...within(box(122, 152, 226, 286, 12, ''), [
    ...box(122, 152, 226, 286, 0, '#141C4A'),
    ...at(122, 152, stars(226, 286, 26, 3)),
    ...at(270, 236, moon(34)),
  ]),
  ...at(640, 400, glow(520, '#FFE58A', 0.75)),
  ...at(
    640,
    400,
    [
      ...box(-190, -180, 380, 350, 14, '#FFFDF2'),
      ...box(-26, -204, 52, 40, 6, color.leaf, 0.9),
      ...at(0, 2, star(color.sun, 0.5), { scale: 2.6 }),
      ...line('M-40 -6L-40 -2M40 -6L40 -2', 17, color.dark),
      ...line('M-24 34C-10 50 12 50 26 34', 10, color.dark),
    ],
    { turn: 5 },
  ),
  ...box(0, 960, width, 230, 0, down(960, height, '#5E4E8C', '#463A70')),
  ...at(
    520,
    1130,
    bed(at(0, -78, figure(ben, { view: 'front', eyes: 'wide', mouth: 'open', shadow: false }), { turn: -84, scale: 0.86 })),
    { scale: 2.9 },
  ),
])

const bringItBack = cover([
  ...air('#8FD9F6', '#F4FBE4'),
  ...at(210, 240, heapedCloud(), { scale: 1.2 }),
  ...meadow('#BFE8A2', '#96DA82', '#52BA76', 640),
  ...at(880, 690, leafyTree('round', greens.summer, 2), { scale: 2.1 }),
  ...at(250, 780, figure(grandmother, { ...running, eyes: 'wide', arms: '100,20 130,10' }), { scale: 1.5 }),
  ...at(40, 960, tufts(940, 190, 30, '#3FA768', 3)),
  ...oval(510, 1090, 330, 34, '#1F6B4A', 0.25),
  ...at(470, 1080, dog({ does: 'run', shadow: false }), { scale: 5.8 }),
  ...at(822, 846, sunHat.slice(1), { scale: 2.4, turn: 16 }),
  ...line('M120 880L30 880M130 960L10 960M170 1030L70 1030', 16, color.white, 0.8),
])

const redDoor = (x: number, y: number, size: number, paint: readonly [string, string]): Drawing =>
  at(x, y, cottage({ door: color.red, roof: paint, smoke: false }), { scale: size })
const isThisMyHouse = cover([
  ...air('#8FD9F6', '#FFF6DF'),
  ...at(760, 180, heapedCloud(), { scale: 1.1 }),
  ...meadow('#BFE8A2', '#96DA82', '#52BA76', 520),
  ...redDoor(230, 600, 1.15, [color.grape, color.grapeDeep]),
  ...redDoor(620, 640, 1.35, [color.honey, color.honeyDeep]),
  ...redDoor(270, 850, 1.65, [color.sky, color.skyDeep]),
  ...redDoor(780, 930, 1.85, [color.pink, '#E56F95']),
  ...line('M832 520C800 480 850 450 820 410M864 512C834 470 890 440 858 396', 13, color.white, 0.85),
  ...tukiAt(420, 1170, 1.75, { look: [8, -8], mouth: 'wavy', left: { raise: 150, bend: 60 }, wag: 12 }),
])

const cloudSheep = cover([
  ...air('#58B8EE', '#E9F8F4'),
  ...at(190, 180, heapedCloud(), { scale: 1 }),
  ...at(880, 300, heapedCloud(color.white, '#D3ECF6', 4), { scale: 0.8 }),
  ...at(
    540,
    590,
    [
      ...line('M-130 -40L-134 92M-60 -30L-60 104M66 -30L70 104M136 -40L142 92', 32, '#5D5668'),
      ...at(0, 0, heapedCloud(color.white, '#C9E3F2', 2), { scale: 2.5 }),
      ...at(0, -90, heapedCloud(color.white, '#DCEFF8', 6), { scale: 1.9 }),
      ...at(-214, -130, [
        ...oval(-84, -26, 44, 20, '#5D5668', 1, 24),
        ...oval(84, -26, 44, 20, '#5D5668', 1, -24),
        ...oval(0, 0, 74, 92, '#5D5668'),
        ...oval(-6, -6, 66, 82, '#6F687C'),
        ...[-26, 26].flatMap((x) => [...dot(x, -12, 15, color.white), ...dot(x + 2, -4, 9, color.dark)]),
        ...line('M-18 46C-8 56 8 56 18 46', 7, '#3E3948'),
        ...at(0, -66, heapedCloud(color.white, '#DCEFF8', 3), { scale: 0.62 }),
      ]),
    ],
    { scale: 1.22 },
  ),
  ...meadow('#BFE8A2', '#96DA82', '#52BA76', 880),
  ...at(840, 1140, figure(lin, { view: 'back', arms: '14,-8 150,8' }), { scale: 2.4 }),
  ...at(120, 1176, daisy(110, 10)),
  ...at(930, 1180, daisy(90, -8)),
])

const tickTock = cover([
  ...air('#FFD08A', '#FFF4DC'),
  ...scatter('110,0 330,0 550,0 770,0 990,0', box(-40, 0, 80, 900, 0, color.white, 0.25)),
  ...box(600, 110, 320, 330, 22, color.white),
  ...within(box(624, 134, 272, 282, 10, ''), [
    ...box(624, 134, 272, 282, 0, down(134, 416, '#8FD8F7', '#FFF3C4')),
    ...at(800, 330, raySun(58, 260)),
  ]),
  ...box(0, 890, width, 300, 0, down(890, height, '#D59A60', '#A86C40')),
  ...box(0, 880, width, 24, 0, '#F0BE8A'),
  ...oval(420, 968, 300, 36, '#6B3F1E', 0.25),
  ...at(380, 600, alarm(false), { scale: 6.4, turn: -6 }),
  ...line('M640 420L700 420L640 486L700 486M730 330L776 330L730 380L776 380', 15, '#8E7BFF'),
  ...at(810, 1150, dog({ does: 'sit', faces: 'left', mouth: 'open', nod: -16 }), { scale: 4 }),
])

const hatForSnowman = cover([
  ...air('#9FC4EE', '#F0F6FF'),
  ...hill('0,760 320,700 700,770 1020,720', height, '#E0EBFA'),
  ...at(140, 830, snowyFir(), { scale: 2.2 }),
  ...at(920, 800, snowyFir(), { scale: 1.7 }),
  ...hill('0,930 420,880 1020,940', height, down(880, height, '#F8FBFF', '#D3E2F6')),
  ...at(600, 1130, snowman({ hat: [] }), { scale: 2.7 }),
  ...at(596, 590, sunHat.slice(1), { scale: 4, turn: -5 }),
  ...at(600, 344, smallBird({ faces: 'left', shadow: false }, [color.red, color.redDeep]), { scale: 2.9 }),
  ...at(240, 1150, figure(winterBen, { eyes: 'wide', mouth: 'open', nod: -10, arms: '10,14 130,10' }), { scale: 2.6 }),
  ...snowfall(width, height, 70, 0.9, 5),
])

const leafBoat = cover([
  ...air('#6CCBF5', '#E6F9F4', 560),
  ...at(800, 190, raySun(74, 520)),
  ...box(0, 520, width, 670, 0, down(520, height, '#7FDCE0', '#1F93AE')),
  ...at(0, 560, glints(width, 560, 50, color.white, 0.5, 4)),
  ...at(690, 690, rings(640, 0.2)),
  ...at(700, 690, bigDuck({ feet: 'swim', faces: 'left', eyes: 'wide', look: [-4, 5] }), { scale: 3.9 }),
  ...leafShip(450, 1080, 1.9),
])

const whoseUmbrella = cover([
  ...air('#7E9BB5', '#C9D9E2'),
  ...meadow('#93BBA9', '#77A792', '#4E8674', 760),
  ...at(610, 1040, puddle(760, '#8FB4D6', '#C9DCEC')),
  ...[450, 540, 690, 780].flatMap((x, index) => [
    ...box(x - 24, 800, 48, index % 2 ? 210 : 230, 22, index % 2 ? '#CF9A68' : color.woodLight),
    ...oval(x + 10, index % 2 ? 1010 : 1030, 42, 24, color.cream),
  ]),
  ...at(610, 870, yellowUmbrella, { scale: 2.05, turn: -3 }),
  ...at(180, 1150, figure(mia, { view: 'turned', eyes: 'wide', mouth: 'oh', nod: 8, arms: '20,30 70,30' }), { scale: 2.4 }),
  ...rain(width, height, 80, color.white, 0.5, 6),
])

/** Somebody in there is curious. */
const present: Drawing = [
  ...line('M196 -60C270 -50 300 -110 276 -170', 30, '#DD9245'),
  ...line('M192 -62C264 -54 292 -112 270 -168', 20, '#F4B26A'),
  ...path('M-176 -420L176 -420L176 -330L-176 -330Z', '#17364F'),
  ...[-52, 52].flatMap((x) => [...oval(x, -372, 27, 30, '#FFE45C'), ...oval(x, -372, 9, 25, color.dark)]),
  ...lit('M-190 -340L190 -340L182 0L-182 0Z', [color.sky, color.skyDeep], 18),
  ...box(-34, -340, 68, 340, 0, color.sun),
  ...box(12, -340, 22, 340, 0, color.honeyDeep),
  ...at(
    0,
    -430,
    [
      ...lit('M-216 -66L216 -66L216 20L-216 20Z', [color.sky, color.skyDeep], 12),
      ...box(-36, -66, 72, 86, 0, color.sun),
      ...path('M0 -66C-40 -160 -170 -170 -160 -100C-154 -64 -60 -60 0 -66Z', color.sun),
      ...path('M0 -66C40 -160 170 -170 160 -100C154 -64 60 -60 0 -66Z', color.honeyDeep),
      ...dot(0, -76, 28, color.honey),
    ],
    { turn: -9 },
  ),
]
const giftThatMoved = cover([
  ...air('#FF9FB6', '#FFE9DA'),
  ...scatter('110,0 330,0 550,0 770,0 990,0', box(-40, 0, 80, 900, 0, color.white, 0.2)),
  ...box(0, 880, width, 310, 0, down(880, height, '#E6B98A', '#C88F5C')),
  ...box(0, 868, width, 20, 0, color.white),
  ...at(890, 1060, figure(father, { faces: 'left', eyes: 'wide', mouth: 'oh', arms: '40,70 70,60' }), { scale: 2.9 }),
  ...at(170, 1110, figure(mia, { eyes: 'wide', mouth: 'oh', arms: '10,20 130,20' }), { scale: 3.5 }),
  ...oval(560, 1146, 280, 34, '#6B3F1E', 0.28),
  ...at(560, 1100, present, { turn: 5, scale: 1.22 }),
])

/** A hat for a hut, because it is hot. */
const hutInHat = cover([
  ...air('#FFB65C', '#FFF0C4'),
  ...at(250, 260, raySun(120, 900, '#FFFFFF')),
  ...hill('0,800 380,740 1020,810', height, '#F6D08A'),
  ...hill('0,930 420,890 1020,950', height, down(880, height, '#F0BC66', '#D99742')),
  ...oval(560, 1060, 360, 40, '#8A5A22', 0.25),
  ...lit('M290 600L830 600L800 1050C700 1072 420 1072 320 1050Z', ['#F3D9A8', '#D2A668'], 26),
  ...line('M390 640L410 1040M500 640L506 1052M616 640L614 1052M730 640L712 1040', 8, '#D2A668', 0.8),
  ...path('M480 1060L480 900C480 820 640 820 640 900L640 1060Z', '#8A5632'),
  ...[-92, 92].flatMap((x) => [
    ...dot(560 + x, 740, 30, color.white),
    ...dot(562 + x, 746, 18, color.dark),
    ...dot(568 + x, 738, 6, color.white),
  ]),
  ...line('M520 800C540 822 580 822 600 800', 11, '#8A5632'),
  ...path(
    'M770 650C740 700 736 730 770 732C804 730 800 700 770 650ZM350 690C328 726 326 748 350 750C374 748 372 726 350 690Z',
    color.skyLight,
  ),
  ...at(560, 640, sunHat.slice(1), { scale: 6.6, turn: -4 }),
  ...at(190, 1110, cat({ does: 'sit', mouth: 'open' }), { scale: 2.6 }),
])

const pan: Drawing = [
  ...line('M0 6L0 -32', 7, '#3A3F49'),
  ...oval(0, -58, 33, 30, '#3A3F49'),
  ...oval(-2, -60, 27, 24, '#6C7482'),
  ...path('M-20 -62C-22 -76 -2 -82 9 -77C23 -74 22 -54 11 -49C-1 -42 -19 -48 -20 -62Z', color.white),
  ...dot(-1, -63, 8, color.sun),
]
/** Breakfast comes by car. */
const panInVan = cover([
  ...air('#8FD9F6', '#FFF3D6'),
  ...at(800, 190, heapedCloud(), { scale: 1.1 }),
  ...meadow('#BFE8A2', '#96DA82', '#52BA76', 700),
  ...box(0, 990, width, 200, 0, down(990, height, '#9A93B0', '#777091')),
  ...line('M70 1120L260 1120M430 1120L620 1120M790 1120L980 1120', 14, color.white, 0.8),
  ...oval(520, 1046, 420, 34, '#3D3654', 0.35),
  ...lit(
    'M130 470L660 470C740 470 790 560 850 690L930 730C950 744 956 780 956 820L956 960C956 984 940 996 916 996L130 996C104 996 90 980 90 954L90 512C90 484 104 470 130 470Z',
    ['#56C5B4', '#2E978A'],
    24,
  ),
  ...box(90, 800, 866, 40, 0, color.cream),
  ...path('M560 540L650 540C694 540 726 610 760 690L560 690Z', '#BFEBFB'),
  ...path('M580 552L640 552L600 680L580 680Z', color.white, 0.6),
  ...box(140, 500, 400, 250, 22, '#24605A'),
  ...within(
    box(140, 500, 400, 250, 22, ''),
    at(
      290,
      1100,
      figure(father, { view: 'front', eyes: 'happy', mouth: 'open', arms: '20,-6 50,120', holds: [[], pan], shadow: false }),
      { scale: 2.2 },
    ),
  ),
  ...box(120, 742, 440, 28, 10, color.woodLight),
  ...oval(936, 880, 18, 28, '#FFF3C4'),
  ...[270, 760].flatMap((x) => [
    ...dot(x, 990, 82, '#3B4048'),
    ...dot(x, 990, 42, color.stone),
    ...dot(x - 4, 986, 33, color.stoneSoft),
  ]),
  ...at(870, 1160, dog({ does: 'sit', faces: 'left', mouth: 'open', nod: -16 }), { scale: 2.3 }),
])

/** Full, and a little redder than before. */
const redCatInBed = cover([
  ...air('#F7A9B8', '#FFE9DA'),
  ...scatter('110,0 330,0 550,0 770,0 990,0', box(-40, 0, 80, 900, 0, color.white, 0.2)),
  ...box(560, 150, 310, 330, 22, color.white),
  ...within(box(582, 172, 266, 286, 10, ''), [
    ...box(582, 172, 266, 286, 0, '#27336F'),
    ...at(582, 172, stars(266, 286, 24, 3)),
    ...at(760, 260, moon(36)),
  ]),
  ...box(0, 900, width, 290, 0, down(900, height, '#E6B98A', '#C88F5C')),
  ...box(0, 888, width, 20, 0, color.white),
  ...at(
    500,
    1080,
    bed(at(-38, -68, cat({ does: 'sit', mouth: 'open', shadow: false }, ['#F0603F', '#C9432A']), { scale: 1.5 }), [
      color.sun,
      color.honeyDeep,
    ]),
    { scale: 2.8 },
  ),
  ...at(190, 1150, bowl([color.sky, color.skyDeep]), { scale: 1.6 }),
])

export const campCovers = {
  ten_red_apples: tenRedApples,
  cup_is_hot: cupIsHot,
  star_for_ben: starForBen,
  bring_it_back: bringItBack,
  is_this_my_house: isThisMyHouse,
  cloud_sheep: cloudSheep,
  tick_tock: tickTock,
  hat_for_the_snowman: hatForSnowman,
  leaf_boat: leafBoat,
  whose_umbrella: whoseUmbrella,
  gift_that_moved: giftThatMoved,
  hut_in_hat: hutInHat,
  pan_in_van: panInVan,
  red_cat_in_bed: redCatInBed,
  ...spellingCovers,
}
