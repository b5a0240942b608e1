import { color } from '../../palette'
import { at, box, type Drawing, line } from '../../shapes'

/** On its three legs, 0, 0 between them, looking up to the right by so many degrees. */
export const telescope = (rise = 32): Drawing => [
  ...line('M0 -96L-46 0M0 -96L44 0M0 -96L6 0', 9, '#8A6450'),
  ...at(
    0,
    -104,
    [
      ...box(-74, -20, 100, 40, 10, color.skyDeep),
      ...box(-74, -20, 100, 22, 10, color.sky),
      ...box(22, -27, 84, 54, 12, color.honeyDeep),
      ...box(22, -27, 84, 30, 12, color.honey),
      ...box(-92, -11, 22, 22, 6, color.ink),
    ],
    { turn: -rise },
  ),
]
