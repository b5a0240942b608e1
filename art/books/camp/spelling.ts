import { color } from '../../palette'
import { cover, coverHeight, coverWidth } from '../../pictures/library/covers/cover'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { bat, hen, pig } from '../../pieces/animals/farm'
import { sunHat } from '../../pieces/everyday'
import { tufts } from '../../pieces/landscape/plants'
import { heapedCloud, moon, stars } from '../../pieces/landscape/sky'
import { greens, leafyTree } from '../../pieces/landscape/trees'
import { gleam, lit } from '../../pieces/lit'
import { hill } from '../../pieces/nature'
import { steam } from '../../pieces/props/teaThings'
import { pen } from '../../pieces/words/indoors'
import { at, box, type Drawing, dot, down, line, oval, path, scatter } from '../../shapes'

// What the short words of a day make together. Who reads the sentence finds it here.

const air = (from: string, to: string): Drawing => box(0, 0, coverWidth, coverHeight, 0, down(0, 900, from, to))
const meadow = (y = 820): Drawing => [
  ...hill(`0,${y} 320,${y - 60} 700,${y + 10} 1020,${y - 50}`, coverHeight, '#BFE8A2'),
  ...hill(`0,${y + 110} 420,${y + 70} 1020,${y + 120}`, coverHeight, down(y + 60, coverHeight, '#96DA82', '#52BA76')),
]
const room = (from: string, to: string, floor: readonly [string, string]): Drawing => [
  ...air(from, to),
  ...scatter('110,0 330,0 550,0 770,0 990,0', box(-40, 0, 80, 900, 0, color.white, 0.2)),
  ...box(0, 900, coverWidth, 290, 0, down(900, coverHeight, ...floor)),
  ...box(0, 888, coverWidth, 20, 0, color.white, 0.8),
]
const wood = ['#E6B98A', '#C88F5C'] as const

const drop = path('M0 -26C-14 -6 -16 8 0 10C16 8 14 -6 0 -26Z', color.skyLight)
const net: Drawing = [
  ...line('M232 -480L330 -860', 34, color.wood),
  ...line('M-210 -470C-240 -100 -120 30 20 30C170 30 270 -110 240 -470', 10, color.white),
  ...[-130, -50, 30, 110, 180].flatMap((x, index) =>
    line(`M${x} -470C${x - 6} -250 ${x * 0.7} -60 ${-10 + index * 12} 26`, 7, color.white),
  ),
  ...[-380, -280, -180, -90].flatMap((y, index) =>
    line(`M${-216 + index * 12} ${y}C-90 ${y + 50} 110 ${y + 50} ${240 - index * 14} ${y}`, 7, color.white),
  ),
  ...line('M-216 -472C-150 -520 180 -520 246 -472C180 -424 -150 -424 -216 -472', 26, color.honey),
]

export const spellingCovers = {
  /** A bat is on my hat, says the cat. */
  bat_on_hat: cover([
    ...air('#27336F', '#7C7FC9'),
    ...stars(coverWidth, 620, 70, 4),
    ...at(190, 210, moon(80)),
    ...hill('0,900 420,840 1020,910', coverHeight, down(840, coverHeight, '#46539B', '#2F3A78')),
    ...at(460, 1130, cat({ does: 'sit', mouth: 'open' }), { scale: 7 }),
    ...at(575, 668, sunHat.slice(1), { scale: 4, turn: 5 }),
    ...at(584, 492, bat, { scale: 3.6 }),
  ]),
  /** My hen has a pen and can count to ten. */
  hen_with_pen: cover([
    ...room('#FFE08A', '#FFF6DC', wood),
    ...box(150, 110, 720, 380, 28, color.wood),
    ...box(176, 136, 668, 328, 16, '#3E7F6B'),
    ...[250, 530].flatMap((x) => [
      ...[0, 1, 2, 3].flatMap((index) => line(`M${x + index * 52} 220L${x - 6 + index * 52} 390`, 17, color.white)),
      ...line(`M${x - 34} 372L${x + 190} 236`, 17, color.white),
    ]),
    ...at(400, 1140, hen(), { scale: 5.6 }),
    ...at(690, 790, pen.slice(1), { scale: 1.9, turn: -18 }),
  ]),
  /** The big pig can dig. */
  pig_digs: cover([
    ...air('#8FD9F6', '#FFF3D6'),
    ...at(230, 230, heapedCloud(), { scale: 1.2 }),
    ...meadow(640),
    ...at(880, 720, leafyTree('round', greens.summer, 2), { scale: 2.1 }),
    ...at(30, 860, tufts(960, 260, 30, '#3FA768', 3)),
    ...oval(640, 1090, 300, 70, '#6B4226'),
    ...oval(640, 1102, 260, 50, '#4E2E18'),
    ...path('M40 1100C80 940 190 900 260 960C340 990 370 1060 380 1110Z', '#8A5632'),
    ...path('M70 1100C110 970 190 940 240 980C290 1010 320 1060 330 1110Z', '#A86C40'),
    ...at(470, 1060, pig({ does: 'walk', nod: 22, shadow: false }), { scale: 6.2 }),
    ...scatter('150,860 240,800 90,760 200,700', dot(0, 0, 20, '#8A5632')),
  ]),
  /** A dog sits on a log in the fog. */
  dog_on_log: cover([
    ...air('#BCCFD9', '#EEF4F5'),
    ...at(170, 800, leafyTree('tall', ['#B7CBCF', '#A5BCC2', '#93ADB4']), { scale: 2.8, opacity: 0.6 }),
    ...at(860, 780, leafyTree('round', ['#B7CBCF', '#A5BCC2', '#93ADB4']), { scale: 2.5, opacity: 0.6 }),
    ...hill('0,900 420,860 1020,910', coverHeight, down(860, coverHeight, '#A9CDB4', '#7FB196')),
    ...lit('M130 900L850 900C900 900 900 1070 850 1070L130 1070C80 1070 80 900 130 900Z', [color.woodLight, color.wood], 24),
    ...oval(852, 985, 44, 84, '#F3D3A4'),
    ...oval(852, 985, 24, 48, color.wood, 0.5),
    ...at(450, 914, dog({ does: 'sit', shadow: false }), { scale: 6 }),
    ...[480, 760, 1010].flatMap((y, index) => box(-80 + index * 130, y, 900, 84, 42, color.white, 0.5)),
  ]),
  /** The hot pot has a red dot. */
  hot_pot: cover([
    ...room('#9BE2D3', '#EAF9F3', wood),
    ...box(120, 930, 780, 260, 24, '#5D6B82'),
    ...box(120, 930, 780, 40, 16, '#7C8BA3'),
    ...[300, 720].flatMap((x) => [...dot(x, 1080, 44, '#C9D3E2'), ...line(`M${x} 1080L${x + 18} 1050`, 12, '#5D6B82')]),
    ...line('M190 690C90 690 90 800 200 800M830 690C930 690 930 800 820 800', 40, '#E9A400'),
    ...lit('M180 600L840 600L820 870C816 910 790 930 760 930L260 930C230 930 204 910 200 870Z', [color.sun, color.honeyDeep], 28),
    ...oval(510, 600, 340, 46, '#FFE38A'),
    ...gleam('M236 690C240 770 246 820 260 870', 20, 0.6),
    ...dot(510, 770, 92, color.red),
    ...at(360, 520, steam(0.95), { scale: 3.4 }),
    ...at(640, 520, steam(0.95), { scale: 3.8, turn: 14 }),
  ]),
  /** My pet is in the net, and it is wet. */
  pet_in_net: cover([
    ...air('#8FD9F6', '#EAF8FB'),
    ...at(230, 230, heapedCloud(), { scale: 1.2 }),
    ...box(0, 860, coverWidth, 330, 0, down(860, coverHeight, '#7FDCE0', '#1F93AE')),
    ...at(476, 900, dog({ does: 'sit', shadow: false, mouth: 'open' }, ['#D9A877', '#B98250']), { scale: 4.3 }),
    ...at(480, 940, net),
    ...scatter('190,720 300,1030 500,1080 690,1020 800,760', drop, { scale: 2 }),
    ...oval(490, 1110, 330, 30, color.white, 0.4),
  ]),
  /** The tag on my bag can wag. */
  bag_with_tag: cover([
    ...room('#FFB9A3', '#FFF0E4', wood),
    ...line('M360 470C360 280 660 280 660 470', 44, color.skyDeep),
    ...lit(
      'M220 500C220 430 280 400 350 400L670 400C740 400 800 430 800 500L830 1010C834 1070 800 1100 740 1100L280 1100C220 1100 186 1070 190 1010Z',
      [color.sky, color.skyDeep],
      30,
    ),
    ...lit(
      'M290 760L730 760L740 980C740 1010 720 1024 690 1024L330 1024C300 1024 280 1010 280 980Z',
      [color.skyLight, '#8BD7F0'],
      18,
    ),
    ...[400, 620].flatMap((x) => [
      ...oval(x, 590, 34, 44, color.white),
      ...oval(x + 6, 598, 20, 28, color.dark),
      ...dot(x + 12, 586, 8, color.white),
    ]),
    ...line('M460 674C490 704 530 704 560 674', 14, color.dark),
    ...line('M790 500C880 480 890 560 870 620', 12, color.redDeep),
    ...at(872, 640, lit('M-52 0L0 -44L52 0L52 170L-52 170Z', [color.sun, color.honeyDeep], 12), { turn: -18 }),
    ...line('M760 820C740 790 742 760 752 740M985 740C1000 700 996 670 984 650', 13, color.white),
  ]),
}
