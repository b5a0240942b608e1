import { color } from '../../palette'
import { type Drawing, dot, line, oval, path } from '../../shapes'
import { form, toBalls } from '../form'

/** In the air, around 0, 0: about 190 wide. */
export const moth = (light: string, deep: string): Drawing => {
  const wing = (side: 1 | -1): Drawing => {
    const p = (x: number, y: number) => `${x * side} ${y}`
    return [
      ...path(`M${p(4, 6)}C${p(20, 20)} ${p(52, 46)} ${p(44, 60)}C${p(34, 72)} ${p(8, 50)} ${p(4, 20)}Z`, deep),
      ...path(`M${p(4, -8)}C${p(20, -50)} ${p(76, -62)} ${p(90, -42)}C${p(98, -16)} ${p(50, 22)} ${p(4, 14)}Z`, light),
      ...oval(58 * side, -26, 13, 11, deep),
      ...dot(58 * side, -27, 5.6, color.cream),
      ...oval(28 * side, 42, 7, 6, light),
    ]
  }
  return [
    ...wing(1),
    ...wing(-1),
    ...line('M-5 -34C-10 -50 -18 -56 -26 -56M5 -34C10 -50 18 -56 26 -56', 3.4, '#7A6A58'),
    ...form(toBalls('0,30,7 0,0,12'), ['#FFF3DC', '#DCC8A8']),
    ...form([[0, -20, 16]], ['#FFF3DC', '#DCC8A8']),
    ...[-6, 6].flatMap((x) => [...oval(x, -21, 3.4, 4.6, color.dark), ...dot(x + 1, -22.6, 1.3, color.white)]),
    ...line('M-4 -12C-2 -9 2 -9 4 -12', 2, color.dark),
  ]
}
