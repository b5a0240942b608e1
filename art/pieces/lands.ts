import { color } from '../palette'
import { at, box, type Drawing, dot, down, scatter } from '../shapes'
import { type Greens, leafyBush, leafyTree } from './landscape/trees'
import { cloud, firTree, flower, hill } from './nature'

// What lies behind a whole page, 1112 × 834. Wide screens cut 80 off above and below. The page's own things stand in the
// middle, so the lands are pale, and what there is to see stands low down at the sides.
export const [landWidth, landHeight] = [1112, 834]

export type Land = { sky: readonly [string, string]; far: string; middle: string; near: string }
export const lands = {
  meadow: { sky: ['#CDEFFB', '#F1FBF0'], far: '#C9EFD3', middle: '#B0E8C2', near: '#9BE0B2' },
  sea: { sky: ['#BFE6FF', '#EFF9FF'], far: '#BDE7FB', middle: '#A5DDF9', near: '#8DD2F6' },
  peaks: { sky: ['#FFE3C2', '#FFF8EE'], far: '#FBDDB9', middle: '#F8CFA2', near: '#F4C08C' },
  orchard: { sky: ['#FFE7EE', '#FFF9FB'], far: '#FBD6E0', middle: '#F8C4D3', near: '#F3B2C6' },
} satisfies Record<string, Land>

/** `behind` stands in the sky and behind the hills, `things` on the ground, at about 750. */
export const land = ({ sky, far, middle, near }: Land, behind: Drawing = [], things: Drawing = []): Drawing => [
  ...box(0, 0, landWidth, landHeight, 0, down(0, landHeight, ...sky)),
  ...dot(920, 130, 210, color.white, 0.3),
  ...dot(920, 130, 130, color.white, 0.35),
  ...at(52, 372, cloud(color.white, 0.85), { scale: 0.9 }),
  ...at(860, 168, cloud(color.white, 0.8), { scale: 0.8 }),
  ...at(256, 470, cloud(color.white, 0.7), { scale: 0.7 }),
  ...behind,
  ...hill('0,640 190,600 420,632 700,640 930,596 1112,626', landHeight, far),
  ...hill('0,704 240,676 520,700 800,698 1112,672', landHeight, middle),
  ...things,
  ...hill('0,772 260,752 560,766 850,754 1112,770', landHeight, near),
]

/** Trees at both sides of a land. */
export const grove = (paint: Greens = ['#93DFAD', '#7FD69C', '#63C283']): Drawing => [
  ...at(44, 762, leafyTree('round', paint, 2), { scale: 0.64 }),
  ...at(104, 758, firTree(paint[1], paint[2]), { scale: 0.8 }),
  ...at(1066, 762, leafyTree('round', paint, 5), { scale: 0.61 }),
  ...at(1012, 758, leafyBush(paint, 3), { scale: 0.54 }),
]
export const flowers = (points: string) => scatter(points, flower(color.white, color.sun), { scale: 0.7 })
