import { color } from '../palette'
import { sitting } from '../pictures/library/covers/tenDucks'
import { bigDuck, brown } from '../pieces/animals/ducks'
import { bubbleRing, foam } from '../pieces/everyday'
import { figure } from '../pieces/figures'
import { ben } from '../pieces/figures/cast'
import { each } from '../pieces/landscape/chance'
import { lilyPad, reed, rings } from '../pieces/landscape/pond'
import { heapedCloud } from '../pieces/landscape/sky'
import { greens, leafyTree } from '../pieces/landscape/trees'
import { glints } from '../pieces/landscape/water'
import { hill } from '../pieces/nature'
import { bathtub } from '../pieces/props/bathtub'
import { at, box, type Drawing, down, line, scatter, within } from '../shapes'
import { tell } from './tell'

// They like his bath so much that their pond is free.

const bather = { ...ben, top: ['#8A5A44', '#754A37'] as const, pattern: undefined }
const tiles: Drawing = each(6).flatMap((row) =>
  each(15).flatMap((column) =>
    box(column * 150 - (row % 2) * 75, row * 146 + 4, 140, 136, 10, (row * 3 + column * 5) % 7 ? '#C4F0EB' : '#B4E9E3'),
  ),
)
const bathroom: Drawing = [
  ...box(0, 0, 2001, 1125, 0, '#D3F5F1'),
  ...tiles,
  ...box(0, 876, 2001, 249, 0, down(876, 1125, '#F6C98F', '#DDA261')),
  ...box(0, 868, 2001, 16, 0, color.white),
]
const tap: Drawing = [
  ...line('M1440 740L1440 500C1440 430 1340 430 1340 500L1340 526', 28, '#F0B63C'),
  ...line('M1432 740L1432 500C1432 442 1348 442 1348 500', 8, '#FFE08A'),
]
const tub = (bathers: Drawing): Drawing => [
  ...bathroom,
  ...tap,
  ...bathers,
  ...[780, 1000, 1220].flatMap((x) => at(x, 726, foam, { scale: 2.2 })),
  ...at(1000, 750, bathtub, { scale: 0.96 }),
]

export const tenDucks = tell('ten_ducks', { x: 400, y: 90, width: 1250, size: 88 }, () => [
  [
    [
      ...tub(
        at(1000, 1000, figure(bather, { view: 'front', eyes: 'happy', mouth: 'open', arms: '20,0 128,34', shadow: false }), {
          scale: 3.1,
        }),
      ),
      ...sitting(430, 1060, 1.7, { eyes: 'wide' }),
      ...scatter('720,480 1540,420', bubbleRing(36)),
    ],
    ['Ben gets in the bath.'],
  ],
  [
    [
      ...tub([
        ...at(900, 1000, figure(bather, { view: 'front', eyes: 'open', mouth: 'smile', arms: '20,0 20,0', shadow: false }), {
          scale: 3.1,
        }),
        ...sitting(1190, 710, 1.9, { faces: 'left', eyes: 'happy', beak: 'open' }),
      ]),
      ...sitting(400, 1070, 1.5, { eyes: 'open' }, brown),
      ...sitting(560, 1080, 1.5, { eyes: 'wide' }),
      ...sitting(1640, 1070, 1.6, { faces: 'left', eyes: 'happy' }, brown),
    ],
    ['One duck gets in, too.'],
  ],
  [
    [
      ...tub([
        ...at(1000, 1000, figure(bather, { view: 'front', eyes: 'wide', mouth: 'oh', arms: '70,60 70,60', shadow: false }), {
          scale: 3.1,
        }),
        ...sitting(1000, 480, 1.5, { eyes: 'happy', beak: 'open', wings: 'spread' }),
        ...sitting(740, 710, 1.6, { eyes: 'happy' }, brown),
        ...sitting(1260, 710, 1.6, { faces: 'left', eyes: 'happy', beak: 'open' }, brown),
      ]),
      ...sitting(620, 728, 1.7, { eyes: 'happy' }),
      ...sitting(1380, 728, 1.7, { faces: 'left', eyes: 'wide', beak: 'open' }),
      ...sitting(1390, 470, 1, { faces: 'left', eyes: 'happy' }, brown),
      ...sitting(420, 900, 1.5, { eyes: 'happy', beak: 'open', wings: 'spread' }, brown),
      ...sitting(540, 1090, 1.6, { eyes: 'happy' }),
      ...sitting(1500, 1086, 1.6, { faces: 'left', eyes: 'happy' }),
      ...sitting(1640, 930, 1.4, { faces: 'left', beak: 'open', wings: 'spread' }),
    ],
    ['Now ten ducks want to get in!'],
  ],
  [
    [
      ...tub([
        ...sitting(700, 704, 1.7, { eyes: 'happy' }, brown),
        ...sitting(860, 690, 1.8, { eyes: 'happy', beak: 'open' }),
        ...sitting(1030, 700, 1.9, { eyes: 'happy', beak: 'open', wings: 'spread' }, brown),
        ...sitting(1180, 690, 1.7, { faces: 'left', eyes: 'happy' }),
        ...sitting(1310, 706, 1.7, { faces: 'left', eyes: 'happy' }, brown),
        ...sitting(950, 536, 1.4, { eyes: 'happy' }),
        ...sitting(1100, 530, 1.3, { faces: 'left', eyes: 'happy', beak: 'open' }),
      ]),
      ...sitting(600, 728, 1.5, { eyes: 'happy' }),
      ...sitting(1390, 470, 1, { faces: 'left', eyes: 'happy' }, brown),
      ...sitting(1390, 728, 1.5, { faces: 'left', eyes: 'happy' }),
      ...at(
        400,
        1070,
        figure(
          { ...ben, bottom: [color.white, '#DCE8F2'] },
          { view: 'turned', eyes: 'open', mouth: 'calm', arms: '60,80 50,90' },
        ),
        { scale: 2.9 },
      ),
      ...scatter('640,420 1560,440 1620,600', bubbleRing(30)),
    ],
    ['The bath is full of ducks.', 'Where can Ben sit?'],
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, down(0, 700, '#6CCBF5', '#DDF6FB')),
      ...at(1500, 300, heapedCloud(), { scale: 1.2 }),
      ...hill('0,560 500,520 1000,570 1500,520 2001,560', 900, '#A5E3B4'),
      ...at(420, 570, leafyTree('round', greens.summer, 2), { scale: 1.7 }),
      ...at(1620, 560, leafyTree('wide', greens.summer, 5), { scale: 1.5 }),
      ...box(0, 640, 2001, 485, 0, down(640, 1125, '#7FDCE0', '#2FA6BE')),
      ...at(0, 680, glints(2001, 420, 60, color.white, 0.5, 4)),
      ...at(1000, 862, rings(620, 0.18)),
      ...within(
        box(600, 200, 800, 668, 0, ''),
        at(1000, 1110, figure(bather, { view: 'front', eyes: 'happy', mouth: 'open', arms: '120,30 120,30', shadow: false }), {
          scale: 3.2,
        }),
      ),
      ...at(1450, 930, lilyPad(0.3)),
      ...at(560, 960, lilyPad(0.3), { scale: 1.2 }),
      ...at(1440, 920, bigDuck({ faces: 'left', eyes: 'wide', beak: 'open' }), { scale: 1.4 }),
      ...at(330, 1120, reed(420, 10)),
      ...at(1690, 1130, reed(360, 30)),
    ],
    ['Here! The pond is free.'],
  ],
])
