import { color } from '../palette'
import { cloud, sprig } from '../pieces/nature'
import { checkmark, pad } from '../pieces/school'
import { confetti, sparkle, trophy } from '../pieces/things'
import { cup } from '../pieces/world'
import { at, dot, line, oval, path } from '../shapes'
import { picture } from '../svg'
import { tuki } from '../tuki'
import { cheering, waving } from '../tuki/poses'

export const results = {
  /** Above a score in per cent. */
  test_result: picture(280, 200, [
    ...oval(140, 184, 118, 13, color.skySoft),
    ...path('M34 180C30 110 70 40 138 36C208 32 252 104 246 180Z', color.skySoft, 0.6),
    ...at(48, 182, sprig(), { scale: 0.75 }),
    ...at(204, 152, trophy, { scale: 0.78 }),
    ...at(36, 19, tuki({ ...cheering, wag: 36 }), { scale: 0.73 }),
    ...confetti('24,60 60,26 108,16 176,22 224,56 250,100 20,116', 1.1),
  ]),
  test_result_sm: picture(285, 180, [
    ...oval(142, 164, 110, 10, color.accentSoft),
    ...path('M44 160C30 104 72 34 142 34C212 34 256 104 242 160Z', color.accentSoft, 0.7),
    ...at(78, 164, sprig(color.accentLight), { scale: 0.9 }),
    ...at(140, 108, pad(color.accent), { scale: 1.25 }),
    ...at(186, 140, checkmark(color.accentDeep), { scale: 0.5 }),
    ...at(212, 66, sparkle(color.accent), { scale: 0.55 }),
    ...at(76, 74, sparkle(color.accentLight), { scale: 0.42 }),
  ]),
  /** Nothing left to do. */
  todo_empty: picture(300, 206, [
    ...oval(150, 188, 132, 14, color.skySoft),
    ...path('M34 184C26 108 82 42 152 42C224 42 276 108 266 184Z', color.skySoft, 0.55),
    ...at(66, 74, cloud(color.white), { scale: 0.62 }),
    ...at(246, 100, cloud(color.white), { scale: 0.5 }),
    ...at(56, 188, sprig(), { scale: 0.9 }),
    ...at(236, 190, cup(), { scale: 0.62 }),
    ...at(62, 20, tuki({ eyes: 'happy', legs: 'sit', tilt: 5, left: { raise: 26, bend: -50 }, right: waving, wag: 4 }), {
      scale: 0.74,
    }),
  ]),
  timetable_empty: picture(100, 100, [
    ...line(
      'M26 22L74 22C81 22 86 27 86 34L86 74C86 81 81 86 74 86L26 86C19 86 14 81 14 74L14 34C14 27 19 22 26 22Z',
      4,
      '#C4C8D0',
    ),
    ...line('M15 42L85 42M34 13L34 29M66 13L66 29', 4, '#C4C8D0'),
    ...line('M39 64L47 72L62 56', 4.5, color.accentLight),
  ]),
  /** An empty appointment card shows it 130 wide. */
  box_empty: picture(130, 130, [
    ...dot(65, 65, 62, color.skySoft),
    ...line('M65 40C56 30 70 24 62 14', 3, color.skyLight),
    ...path('M36 54L94 54L104 68L26 68Z', '#8A5632'),
    ...path('M26 68L104 68L100 104C100 107 98 108 95 108L35 108C32 108 30 107 30 104Z', color.woodLight),
    ...path('M76 68L104 68L100 104C100 107 98 108 95 108L80 108Z', color.wood, 0.7),
    ...path('M26 68L36 54L17 49C13 48 11 51 13 54Z', color.wood),
    ...path('M104 68L94 54L113 49C117 48 119 51 117 54Z', color.woodDeep),
    ...at(96, 32, sparkle(color.sun), { scale: 0.42 }),
    ...at(32, 36, sparkle(color.white), { scale: 0.34 }),
  ]),
}
