import { color } from '../palette'
import { pane, wheel } from '../pictures/library/covers/busIsFull'
import { cat } from '../pieces/animals/cat'
import { dog } from '../pieces/animals/dog'
import { bigDuck, duckling } from '../pieces/animals/ducks'
import { rabbit } from '../pieces/animals/rabbit'
import { sheep } from '../pieces/animals/sheep'
import { figure } from '../pieces/figures'
import { ben, grandmother } from '../pieces/figures/cast'
import { suitcase } from '../pieces/world'
import { at, box, type Drawing, dot, down, line, oval, path, within } from '../shapes'
import { tuki } from '../tuki'
import { tell } from './tell'

// Everybody moves up a little. The last page shows that it was not the last time.

const street: Drawing = [
  ...box(0, 0, 2001, 1125, 0, down(0, 900, '#FF9E86', '#FFE7CF')),
  ...[
    [-20, 220, 330],
    [230, 170, 460],
    [430, 240, 280],
    [700, 190, 400],
    [920, 250, 300],
    [1200, 180, 470],
    [1410, 230, 320],
    [1670, 180, 420],
    [1870, 200, 300],
  ].flatMap(([x, w, h]) => box(x!, 880 - h!, w!, h!, 12, '#F9B59B', 0.8)),
  ...box(0, 870, 2001, 255, 0, down(870, 1125, '#A7A0B8', '#86809A')),
  ...line('M60 1080L330 1080M560 1080L830 1080M1060 1080L1330 1080M1560 1080L1830 1080', 14, color.white, 0.8),
]
const stop: Drawing = [
  ...line('M0 0L0 -430', 16, color.stoneDeep),
  ...dot(0, -470, 62, color.leafDeep),
  ...dot(-4, -474, 50, color.leaf),
  ...box(-28, -502, 56, 44, 10, color.white),
  ...box(-20, -494, 40, 18, 4, color.leafDeep),
  ...dot(-16, -458, 8, color.white),
  ...dot(16, -458, 8, color.white),
]
const granny = at(184, 1010, figure(grandmother, { view: 'front', mouth: 'open', shadow: false }), { scale: 2 })
const driver = at(344, 460, tuki({ eyes: 'happy', mouth: 'open', shadow: false }), { scale: 1.36 })
const pup = at(704, 762, dog({ does: 'sit', mouth: 'open', shadow: false }), { scale: 2.5 })
const bunny = at(876, 764, rabbit({ faces: 'left', shadow: false }), { scale: 2.2 })
const kitten = at(304, 740, cat({ does: 'sit', faces: 'left', shadow: false }), { scale: 2 })
/** As the cover shows it, with its whole length; its front is at the left. */
const bus = (panes: readonly [Drawing, Drawing, Drawing], atDoor: Drawing = []): Drawing => [
  ...oval(600, 1070, 620, 34, '#3D3654', 0.3),
  ...path(
    'M60 420C60 366 96 346 140 346L1130 346C1170 346 1190 366 1190 400L1190 940C1190 966 1176 980 1150 980L96 980C74 980 60 966 60 944Z',
    color.honeyDeep,
  ),
  ...path(
    'M60 420C60 366 96 346 140 346L1130 346C1170 346 1190 366 1190 400L1190 900C1190 920 1176 930 1150 930L96 930C74 930 60 916 60 894Z',
    color.sun,
  ),
  ...box(60, 760, 1130, 26, 0, color.white, 0.75),
  ...pane(104, panes[0]),
  ...pane(384, panes[1]),
  ...pane(664, panes[2]),
  ...box(944, 448, 200, 490, 20, color.honeyDeep),
  ...box(958, 462, 172, 470, 12, '#BFEBFB'),
  ...atDoor,
  ...at(280, 980, wheel),
  ...at(780, 980, wheel),
  ...dot(84, 830, 24, '#FFF3C4'),
]
const luggage: Drawing = [
  ...at(250, 352, suitcase(color.leaf, color.leafDeep), { scale: 1.5 }),
  ...at(474, 350, bigDuck({ eyes: 'happy' }), { scale: 1.2 }),
  ...at(690, 352, duckling({ eyes: 'happy', beak: 'open' }), { scale: 1.1 }),
  ...at(800, 352, duckling({ eyes: 'wide' }), { scale: 0.9 }),
]

export const busIsFull = tell('bus_is_full', { x: 400, y: 80, width: 1280, size: 76 }, () => [
  [
    [
      ...street,
      ...at(660, 960, stop),
      ...at(880, 990, figure(ben, { view: 'turned', faces: 'right', arms: '-8,14 110,60', nod: -4 }), { scale: 3 }),
      ...at(1290, 690, bus([granny, driver, pup]), { scale: 0.24 }),
    ],
    ['Ben waits for the bus.', 'Here it comes!'],
  ],
  [
    [
      ...street,
      ...at(460, 270, [...luggage, ...bus([[...granny, ...kitten], driver, [...pup, ...bunny]])], { scale: 0.76 }),
      ...at(960, 1096, figure(ben, { view: 'back', arms: '132,18 132,18' }), { scale: 2 }),
    ],
    ['“Stop!” says Ben.', 'But the bus is full.'],
  ],
  [
    [
      ...box(0, 0, 2001, 1125, 0, color.sun),
      ...box(0, 960, 2001, 30, 0, color.white, 0.75),
      ...box(0, 1060, 2001, 65, 0, color.honeyDeep),
      ...box(290, 330, 1420, 590, 60, color.honeyDeep),
      ...box(314, 354, 1372, 542, 44, '#BFEBFB'),
      ...path('M370 540L520 380L600 380L370 630Z', color.white, 0.5),
      ...within(box(314, 354, 1372, 542, 44, ''), [
        ...at(520, 1360, figure(grandmother, { view: 'front', eyes: 'happy', mouth: 'open', shadow: false }), { scale: 3.4 }),
        ...at(760, 890, cat({ does: 'sit', shadow: false }), { scale: 3.4 }),
        ...at(1020, 890, rabbit({ shadow: false }), { scale: 3.6 }),
        ...at(1250, 890, dog({ does: 'sit', shadow: false }), { scale: 3.8 }),
      ]),
    ],
    ['Grandma moves up. The cat moves up.', 'The dog and the rabbit move up, too.'],
    { size: 66 },
  ],
  [
    [
      ...street,
      ...at(
        460,
        270,
        [
          ...luggage,
          ...bus(
            [[...granny, ...kitten], driver, [...pup, ...bunny]],
            at(1046, 925, figure(ben, { view: 'front', eyes: 'happy', mouth: 'open', arms: '14,-8 128,34', shadow: false }), {
              scale: 2.5,
            }),
          ),
        ],
        { scale: 0.76 },
      ),
    ],
    ['Now there is room for Ben.', 'Off they go!'],
  ],
  [
    [
      ...street,
      ...at(620, 960, stop),
      ...at(1090, 520, [...luggage, ...bus([[...granny, ...kitten], driver, [...pup, ...bunny]])], { scale: 0.44 }),
      ...[330, 480, 640, 800, 960].flatMap((x, index) =>
        at(x, index % 2 ? 1060 : 1000, sheep({ eyes: index % 3 ? 'open' : 'happy' }), { scale: index % 2 ? 2 : 1.7 }),
      ),
    ],
    ['Oh no! Who wants to get on now?'],
  ],
])
