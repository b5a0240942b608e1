import { color } from '../../../palette'
import { smallBird } from '../../../pieces/animals/birds'
import { cat } from '../../../pieces/animals/cat'
import { dog } from '../../../pieces/animals/dog'
import { fish } from '../../../pieces/animals/fish'
import { figure } from '../../../pieces/figures'
import { ben, lin, mia } from '../../../pieces/figures/cast'
import { cottage } from '../../../pieces/landscape/cottage'
import { daisy, tufts } from '../../../pieces/landscape/plants'
import { glow, heapedCloud, raySun, stars } from '../../../pieces/landscape/sky'
import { greens, leafyTree } from '../../../pieces/landscape/trees'
import { glints } from '../../../pieces/landscape/water'
import { gleam, lit } from '../../../pieces/lit'
import { tukiAt } from '../../../pieces/mascot/standing'
import { hill } from '../../../pieces/nature'
import { planet } from '../../../pieces/world'
import { at, box, type Drawing, dot, down, line, oval, path, scatter, within } from '../../../shapes'
import { tuki } from '../../../tuki'
import { faceHeight, faceWidth, numeral, type Title, textbook } from './book'

// Five levels, each further away from home: the garden, the town, the mountains, the sea and the sky. The number is a thing
// of its place.

const title: Title = { ENGLISH: 484 }
const ground = (from: string, to: string): Drawing => box(0, 0, faceWidth, faceHeight, 0, down(0, 700, from, to))

const garden = textbook([color.leaf, '#1F9A69'], title, [
  ...ground('#7ED6F7', '#F2FBE6'),
  ...at(120, 330, heapedCloud(color.white, '#D3ECF6', 3), { scale: 0.7 }),
  ...hill('0,600 200,560 460,610 728,570', faceHeight, '#B4E8A0'),
  ...at(150, 640, cottage({ roof: [color.red, color.redDeep] }), { scale: 0.82 }),
  ...at(660, 640, leafyTree('round', greens.summer, 4), { scale: 1.2 }),
  ...hill('0,690 260,650 520,700 728,670', faceHeight, down(650, faceHeight, '#8ADB7F', '#4FBF7A')),
  ...at(40, 710, tufts(680, 170, 24, '#3DA768', 3)),
  ...line('M392 654C420 610 450 570 462 500', 5, color.white),
  ...path('M452 500L472 500L462 484Z', color.redDeep),
  ...oval(462, 366, 112, 124, color.redDeep),
  ...oval(454, 358, 104, 114, color.red),
  ...gleam('M378 340C382 306 400 284 424 274', 13, 0.6),
  ...at(464, 366, numeral(1, 138, color.white)),
  ...tukiAt(300, 850, 1.62, {
    eyes: 'happy',
    mouth: 'open',
    wag: 8,
    right: { raise: 128, bend: 6, hand: 'hold' },
    left: { raise: 24 },
  }),
  ...at(590, 850, dog({ does: 'sit', faces: 'left', mouth: 'open', nod: -12 }), { scale: 2.1 }),
  ...at(96, 884, daisy(70, 6)),
  ...at(690, 890, daisy(54, -6)),
])

const street = textbook([color.sky, '#0B74B8'], title, [
  ...ground('#FFAF8F', '#FFF0D2'),
  ...[
    [30, 130, 330],
    [150, 120, 250],
    [480, 110, 300],
    [580, 170, 390],
  ].flatMap(([x, w, h], index) => [
    ...box(x!, 760 - h!, w!, h!, 8, index % 2 ? '#F7B79C' : '#F4A58C'),
    ...[0, 1, 2, 3, 4].flatMap((row) =>
      [0.22, 0.62].flatMap((column) => box(x! + w! * column, 784 - h! + row * 56, 20, 28, 4, '#FFE9BE', 0.9)),
    ),
  ]),
  ...box(0, 740, faceWidth, 160, 0, down(740, faceHeight, '#9A93B0', '#777091')),
  ...box(0, 734, faceWidth, 14, 0, '#FFF3E0'),
  ...oval(384, 836, 290, 26, '#3D3654', 0.35),
  ...[196, 500].flatMap((x) => box(x, 740, 76, 96, 20, '#353B48')),
  // the bus, as those see it who wait for it
  ...box(96, 330, 40, 90, 16, '#3E4657'),
  ...box(636, 330, 40, 90, 16, '#3E4657'),
  ...lit(
    'M190 226L584 226C626 226 646 250 648 290L656 740C656 770 640 784 612 784L160 784C132 784 116 770 116 740L124 290C126 250 148 226 190 226Z',
    [color.sun, color.honeyDeep],
    18,
  ),
  ...box(162, 396, 446, 200, 34, '#7A4E1E', 0.25),
  ...box(158, 388, 446, 200, 34, '#8FD8F2'),
  ...within(box(158, 388, 446, 200, 34, ''), [
    ...path('M158 388L330 388L230 588L158 588Z', color.white, 0.35),
    ...at(500, 720, figure(mia, { view: 'front', eyes: 'happy', mouth: 'open', arms: '12,-6 128,34', shadow: false }), {
      scale: 1.5,
    }),
    ...at(384 - 144, 400, tuki({ eyes: 'open', mouth: 'open', shadow: false }), { scale: 1.2 }),
  ]),
  ...line('M300 588C300 540 470 540 470 588', 15, '#3E4657'),
  ...dot(384, 304, 76, color.white),
  ...dot(384, 304, 64, color.red),
  ...at(384, 304, numeral(2, 88, color.white)),
  ...[200, 566].flatMap((x) => [...dot(x, 676, 40, '#E8951A'), ...dot(x, 674, 32, '#FFF7D6')]),
  ...line('M300 668C340 700 428 700 468 668', 13, '#B8700F'),
  ...box(140, 736, 490, 30, 14, color.white, 0.85),
])

const summit = textbook([color.grape, '#5A45CF'], title, [
  ...ground('#8E7BE8', '#FFD3B5'),
  ...at(560, 560, raySun(80, 620)),
  ...hill('0,640 130,520 250,600 400,520 560,620 728,540', faceHeight, '#B7A4EA'),
  ...hill('0,760 190,660 360,720 560,650 728,740', faceHeight, '#937FDB'),
  ...path('M-20 900L240 690C300 650 380 632 470 640C570 650 640 740 760 900Z', '#6552BE'),
  ...path('M-20 900L240 690C300 650 380 632 470 640C420 690 330 740 300 900Z', '#8470DA'),
  ...path(
    'M190 730L240 690C300 650 380 632 470 640C520 645 560 670 600 708C560 700 540 730 500 716C460 700 430 742 380 724C330 706 300 752 262 728C240 716 214 738 190 730Z',
    color.white,
  ),
  ...line('M404 660L404 220', 13, '#7A5238'),
  ...dot(404, 212, 13, color.sun),
  ...path('M410 230C480 202 540 262 640 228L640 416C540 450 480 390 410 418Z', color.redDeep),
  ...path('M410 230C480 202 540 262 632 230L628 400C540 434 480 378 410 404Z', color.red),
  ...at(522, 320, numeral(3, 136, color.white)),
  ...at(312, 708, figure(ben, { view: 'turned', eyes: 'happy', mouth: 'open', arms: '110,14 150,10', shadow: false }), {
    scale: 1.5,
  }),
  ...at(
    506,
    702,
    figure(lin, { view: 'turned', faces: 'left', eyes: 'happy', mouth: 'open', arms: '70,20 -20,-10', shadow: false }),
    {
      scale: 1.45,
    },
  ),
  ...tukiAt(150, 880, 1.2, { mouth: 'open', look: [8, -6], right: { raise: 126, bend: 20, hand: 'open' }, shadow: false }, 8),
  ...at(640, 560, smallBird({ wings: 'up', faces: 'left', shadow: false }), { scale: 1.2 }),
])

const sea = textbook(['#23C2C9', '#0B7F96'], title, [
  ...ground('#4FC3EE', '#F1FBEF'),
  ...at(630, 320, heapedCloud(color.white, '#CFECF7', 5), { scale: 0.8 }),
  ...box(0, 650, faceWidth, 260, 0, down(650, faceHeight, '#3ED0D8', '#127F9E')),
  ...at(0, 668, glints(faceWidth, 120, 26, color.white, 0.5, 4)),
  ...line('M330 720L352 232', 16, '#8A5632'),
  ...path('M352 228L430 206L352 262Z', color.honey),
  ...path('M362 262C520 270 620 420 610 600C520 636 420 630 340 616C380 500 386 380 362 262Z', '#DCC9A8'),
  ...path('M362 262C508 274 600 420 592 588C510 620 420 616 340 602C380 490 386 374 362 262Z', color.cream),
  ...path(
    'M362 262C420 268 470 294 508 336L370 352C370 322 368 292 362 262ZM352 556C430 570 520 566 594 540L592 588C510 620 420 616 340 602Z',
    color.red,
  ),
  ...at(492, 440, numeral(4, 150, color.skyDark)),
  ...path('M322 300C250 350 190 470 180 590L322 600Z', '#FFD98A'),
  ...at(564, 716, cat({ does: 'sit', faces: 'left', mouth: 'open', shadow: false }), { scale: 1.5 }),
  ...tukiAt(330, 776, 1.26, { eyes: 'happy', mouth: 'open', right: { raise: 118, bend: 30, hand: 'open' }, shadow: false }),
  ...lit('M84 664C220 700 520 700 668 640C660 740 600 820 520 834L220 834C150 820 100 750 84 664Z', ['#C98352', '#96572F'], 16),
  ...path('M84 664C220 700 520 700 668 640L664 672C520 728 220 730 90 694Z', color.cream),
  ...scatter('220,766 340,774 460,766', [...dot(0, 0, 22, color.honey), ...dot(0, 0, 14, '#5C3A22')]),
  ...path(
    'M0 806C70 776 130 776 200 806C270 836 330 776 400 800C470 826 540 780 610 800C660 814 700 796 728 798L728 900L0 900Z',
    '#26AFC0',
  ),
  ...line('M0 812C70 782 130 782 200 812M400 806C470 832 540 786 610 806', 8, color.white, 0.7),
  ...at(640, 770, fish({ faces: 'left', eyes: 'happy' }), { scale: 1, turn: 24 }),
])

const space = textbook(['#4C62D8', '#1D2A78'], title, [
  ...ground('#1A2360', '#5B56B8'),
  ...stars(faceWidth, 760, 90, 6),
  ...at(140, 420, planet(color.honey, color.honeyDeep, color.grapeLight), { scale: 1.3 }),
  ...at(384, 1180, dot(0, 0, 420, '#8CA3E8')),
  ...at(384, 1190, dot(-16, 6, 410, '#B9C8F6')),
  ...scatter('190,880 560,870 330,850', oval(0, 0, 46, 13, '#93A8EA')),
  ...at(410, 560, glow(330, '#FFC66B', 0.35)),
  ...at(
    410,
    540,
    [
      ...path('M-60 200C-90 270 -34 300 0 370C34 300 90 270 60 200Z', color.honey),
      ...path('M-32 200C-46 250 -14 270 0 310C14 270 46 250 32 200Z', '#FFF0A8'),
      ...lit('M-96 40C-190 84 -204 170 -184 240C-150 196 -120 180 -74 182Z', [color.red, color.redDeep], 12),
      ...path('M96 40C190 84 204 170 184 240C150 196 120 180 74 182Z', color.redDeep),
      ...lit(
        'M0 -310C100 -220 130 -90 110 50C104 110 92 160 70 206L-70 206C-92 160 -104 110 -110 50C-130 -90 -100 -220 0 -310Z',
        ['#F4F9FD', '#B4CCE0'],
        24,
      ),
      ...within(
        path(
          'M0 -310C100 -220 130 -90 110 50C104 110 92 160 70 206L-70 206C-92 160 -104 110 -110 50C-130 -90 -100 -220 0 -310Z',
          '',
        ),
        [
          ...path('M-160 -330L160 -330L160 -206C70 -180 -70 -180 -160 -206Z', color.red),
          ...path('M44 -330L160 -330L160 -206C120 -194 90 -190 62 -187C72 -240 64 -290 44 -330Z', color.redDeep),
        ],
      ),
      ...dot(0, -88, 76, '#7F97B5'),
      ...dot(0, -88, 64, '#BFEBFB'),
      ...within(dot(0, -88, 64, ''), at(-82, -150, tuki({ eyes: 'happy', mouth: 'open', shadow: false }), { scale: 0.68 })),
      ...at(0, 94, numeral(5, 128, color.red)),
    ],
    { turn: 12 },
  ),
])

export const english = { book_1: garden, book_2: street, book_3: summit, book_4: sea, book_5: space }
