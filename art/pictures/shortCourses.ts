import { color } from '../palette'
import { flowers, grove, land, landHeight, lands, landWidth } from '../pieces/lands'
import { balloon, bubble, microphone, note, quaver, sparkle } from '../pieces/things'
import * as world from '../pieces/world'
import { at, both, box, type Drawing, dot, line, mirror, path, scatter } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'
import { waving } from '../tuki/poses'

const page = (...parts: Parameters<typeof land>) => picture(landWidth, landHeight, land(...parts))

export const minorCourse = {
  ground: page(
    { ...lands.meadow, sky: ['#BDEFFB', '#E9FCFF'] },
    [
      ...line('M96 700C96 80 1016 80 1016 700', 26, color.pink, 0.25),
      ...line('M122 700C122 114 990 114 990 700', 26, color.sunLight, 0.35),
      ...line('M148 700C148 148 964 148 964 700', 26, color.leafLight, 0.35),
    ],
    [...grove(), ...at(890, 756, world.house(), { scale: 0.8 }), ...flowers('180,744 300,750 760,748 960,742')],
  ),
  /** Hangs from the upper edge of the page. */
  title_plate: picture(302, 94, [
    ...both(line('M40 -6L40 30', 6, color.woodDeep), 151),
    ...box(8, 20, 286, 72, 26, '#DB7C12'),
    ...box(8, 18, 286, 68, 26, '#FF9F3D'),
    ...box(16, 25, 270, 54, 20, color.white, 0.16),
    ...both([...dot(40, 30, 7, '#DB7C12'), ...dot(40, 29, 3.4, color.sunLight)], 151),
  ]),
  /** What Tuki says stands in the bubble. */
  empty: picture(340, 418, [
    ...at(170, 92, bubble(324, 160)),
    ...at(56, 178, tuki({ mouth: 'oh', look: [-4, -8], tilt: -4, right: waving }), { scale: 1.03 }),
  ]),
}

/** The page of each theme, and the picture that stands for it in the list. */
const icon = (ground: string, thing: Drawing) => picture(80, 80, [...dot(40, 40, 40, ground), ...thing])

const night = { sky: ['#2F3E8C', '#7C74D8'], far: '#5F5BBE', middle: '#504DA8', near: '#434293' } as const
const wave = (y: number, fill: string, opacity: number) =>
  path(
    `M0 ${y}C140 ${y - 34} 260 ${y + 30} 400 ${y}C540 ${y - 30} 700 ${y + 34} 840 ${y}C940 ${y - 22} 1040 ${y + 14} 1112 ${y}L1112 834L0 834Z`,
    fill,
    opacity,
  )

export const themeCourse = {
  sea: picture(landWidth, landHeight, [
    ...land({ ...lands.sea, sky: ['#7FD6FB', '#D6F4FF'] }),
    ...at(190, 268, world.boat, { scale: 1.1 }),
    ...wave(266, '#5CC3F2', 0.9),
    ...wave(400, '#43B2E8', 0.75),
    ...wave(580, '#349FDB', 0.7),
    ...at(96, 640, world.fish(), { scale: 0.9 }),
    ...at(1030, 470, mirror(world.fish(color.red, color.redDeep)), { scale: 0.7 }),
    ...at(980, 690, world.fish(color.sun, color.honeyDeep), { scale: 0.6 }),
    ...scatter('140,520 152,490 146,462 1010,620 1022,590', dot(0, 0, 7, color.white, 0.45)),
  ]),
  space: picture(landWidth, landHeight, [
    ...land(night, [
      ...scatter('60,90 210,220 330,80 520,150 700,70 860,210 1040,110 1000,420 80,430', sparkle(color.sunLight), { scale: 0.5 }),
      ...at(140, 300, world.planet(), { scale: 1.3 }),
      ...at(1000, 300, world.earth, { scale: 1.1 }),
    ]),
    ...at(1020, 660, world.rocket, { scale: 1.4, turn: 14 }),
  ]),
  music: page(
    { ...lands.orchard, sky: ['#FFC9D8', '#FFF1F5'] },
    [
      ...at(150, 330, note(color.pink, '#F27398'), { scale: 1.1, turn: -8 }),
      ...at(990, 340, quaver(color.grape), { scale: 1.1, turn: 10 }),
      ...at(238, 130, balloon(color.red, color.redDeep), { scale: 0.7 }),
    ],
    [...grove(color.pink, '#F27398'), ...at(930, 720, microphone(), { scale: 0.7, turn: 14 })],
  ),
  sea_icon: icon('#BDE7FB', at(40, 42, world.fish(), { scale: 0.55 })),
  space_icon: icon('#5F5BBE', at(40, 38, world.rocket, { scale: 0.5, turn: 18 })),
  music_icon: icon(color.pinkSoft, at(40, 40, note(), { scale: 0.5 })),
}
