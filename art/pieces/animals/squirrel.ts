import { color } from '../../palette'
import { type Drawing, dot, line, oval } from '../../shapes'
import { facing, form, groundShadow, type Paint, roundTube, toBalls } from '../form'

/** Sits on 0, 0, about 75 high. `alarmed`, it throws up its paws. */
export const squirrel = (
  { faces, alarmed = false, shadow = true }: { faces?: 'left' | 'right'; alarmed?: boolean; shadow?: boolean } = {},
  coat: Paint = ['#D9703A', '#B9552A'],
): Drawing =>
  facing(faces, (side) => [
    ...(shadow ? groundShadow(56) : []),
    ...form(toBalls('-14,-8,7 -30,-14,11 -36,-34,13 -30,-54,14'), coat, 0.14, side),
    ...form(toBalls('-30,-54,14 -16,-66,9'), coat, 0.14, side),
    ...form(toBalls('0,-30,10 -2,-14,14'), coat, 0.13, side),
    ...oval(7, -18, 7, 12, color.cream),
    ...form(toBalls('-4,-5,5 10,-4,4.4'), coat, 0.14, side),
    ...roundTube(
      alarmed
        ? [
            [4, -30],
            [14, -32],
            [18, -46],
          ]
        : [
            [4, -28],
            [13, -24],
            [18, -28],
          ],
      [4, 3.6, 3.4],
      coat,
      side,
    ),
    ...form(toBalls('-2,-64,2.4 0,-54,4.6'), coat, 0.14, side),
    ...form(toBalls('8,-63,2.2 9,-54,4.2'), [coat[1], coat[1]]),
    ...form(toBalls('4,-46,13 14,-42,7'), coat, 0.13, side),
    ...oval(13, -39, 6.4, 4.6, color.cream),
    ...dot(20, -43, 2.2, color.dark),
    ...oval(8, -48, 2.7, 3.5, color.dark),
    ...dot(9, -49.4, 1, color.white),
    ...(alarmed ? oval(14, -37, 2.4, 3, color.mouth) : line('M12 -38C14 -36 17 -37 18 -39', 1.6, color.dark)),
  ])
