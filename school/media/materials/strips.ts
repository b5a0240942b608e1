import { felt, feltIn } from '../../../art/pieces/childrensHands/tools'
import { each } from '../../../art/pieces/landscape/chance'
import { at, type Drawing, dot, line, oval, type Point, type Shape } from '../../../art/shapes'
import { pen } from './lines'
import { eyes, followHand, hold, hop, onSheet, type Story, share, spring, wiggle } from './stage'

// Two hints for whoever holds a pen, and what comes of them. That is seen first, too: the film is chosen by it.

const ink = '#2B2B33'
const blue = '#3F9BE0'
const red = '#F0603C'

/** A drawing comes about from 1.3 seconds on, and the pen leaves. `wakes` is how much alive it is by then. */
const tell = (
  strokes: Drawing,
  fill: string,
  seconds: number,
  draw: (drawn: Drawing, wakes: number, time: number) => Drawing,
) => {
  const hand = followHand(strokes as Shape[])
  return (time: number): Drawing => {
    const done = time < 1 ? 1 : Math.min(1, Math.max(0, (time - 1.3) / (seconds - 1.3)))
    const away = share(time, seconds, 0.6)
    return [
      ...onSheet('yellow', draw(hand.draw(done).flat(), time < 1 ? 1 : spring(time, seconds + 0.2), time)),
      ...(time < 1 || away === 1
        ? []
        : hold(...hand.tip(done, away), pen(fill), { turn: 28 + wiggle(time, 0.8, 7), scale: 1.3 })),
    ]
  }
}

/** Loops that go round and round on an oval. */
const loops = (x: number, y: number, [rx, ry]: Point, r: number, amount: number, steps: number) =>
  each(steps).map((step): Point => {
    const way = (step / (steps - 6)) * 2 * Math.PI
    return [x + rx * Math.cos(way) + r * Math.cos(way * amount), y + ry * Math.sin(way) + r * Math.sin(way * amount)]
  })
/** As a loose hand draws it, all about a sheep. */
const wool = [...felt(loops(306, 176, [108, 62], 26, 15, 110), blue, 5), ...felt(loops(306, 176, [50, 20], 24, 9, 66), blue, 5)]
const face: Drawing = [
  ...oval(-34, -6, 17, 9, '#F3C9A6', 1, 24),
  ...oval(34, -6, 17, 9, '#F3C9A6', 1, -24),
  ...oval(0, 4, 30, 36, '#FFE2C8'),
  ...felt(loops(0, -30, [16, 4], 9, 6, 42), blue, 4),
  ...eyes(0, 0, 11, 4.6),
  ...line('M-8 19C-3 24 3 24 8 19', 3.4, ink),
]
const loose: Story = {
  seconds: 8,
  draw: tell(wool, blue, 5, (drawn, wakes, time) =>
    at(0, -hop(time, 6, 0.5, 24) - hop(time, 6.6, 0.5, 24), [
      ...(wakes > 0 ? [250, 282, 334, 366].flatMap((leg) => line(`M${leg} 250L${leg} ${250 + 46 * wakes}`, 10, ink)) : []),
      ...(wakes > 0 ? oval(306, 176, 112, 66, '#F1F8FE', Math.min(1, wakes)) : []),
      ...drawn,
      ...(wakes > 0 ? at(424, 146, face, { scale: wakes * 1.1, turn: time > 5 ? wiggle(time, 1.6, 5) : 0 }) : []),
    ]),
  ),
}

const body = '150,180 196,128 270,108 350,122 410,172 352,228 270,244 196,228'
const tail = '404,172 476,118 462,176 478,238'
/** All strokes lie the same way, like scales. */
const along: Story = {
  seconds: 8,
  draw: tell(
    [
      ...felt(`${body} 150,180`, ink, 5),
      ...felt(`${tail} 404,172`, ink, 5),
      ...[body, tail].flatMap((part) => feltIn(part, red, { gap: 11, turn: 0 }).slice(1)),
    ],
    red,
    5.4,
    (drawn, wakes, time) =>
      at(wiggle(Math.max(0, time - 5.8), 2.2, 26), time > 5.8 ? wiggle(time, 0.7, 5) : 0, [
        ...drawn,
        ...(wakes > 0
          ? [
              ...at(204, 164, [...dot(0, 0, 17, '#FFFFFF'), ...dot(-4, 0, 9, ink), ...dot(-7, -4, 3, '#FFFFFF')], {
                scale: wakes,
              }),
              ...line('M158 196C170 206 184 206 192 200', 4, ink),
            ]
          : []),
        ...(time > 5.8
          ? each(3).flatMap((bubble) =>
              dot(128 - bubble * 12, 150 - bubble * 30 - (time - 5.8) * 26, 11 - bubble * 2.4, '#9AD8F4', 0.8),
            )
          : []),
      ]),
  ),
}

export const strips: Partial<Record<string, Story>> = { strip_1: loose, strip_2: along }
