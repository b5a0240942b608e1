import { coverHeight, coverWidth } from '../pictures/library/covers/cover'
import { at } from '../shapes'
import { type Picture, picture } from '../svg'
import { type Book, pageSize } from './record'

// Textbooks show a cover through a wide slot, from 476 to 997 of its height, which no upright picture survives. So they get a
// page instead, without its upper part, where the words stand.

/**
 * The page that makes one want to open the book; the first one, unless it is named here. A button lies on the middle: whoever
 * stands there moves aside.
 */
const tellingPages: Record<string, readonly [page: number, moves?: 'left' | 'right'] | undefined> = {
  tuki_hides: [0, 'left'],
  go_little_boat: [2],
  hello_moon: [1, 'left'],
  my_red_ball: [1, 'left'],
  teddy_on_the_line: [2, 'right'],
  ten_ducks: [2, 'right'],
  bus_is_full: [4],
  slow_race: [1],
  star_in_my_boot: [1],
  one_last_leaf: [1, 'right'],
  whale_below: [2],
  chalk_door: [2],
  lighthouse_cat: [3],
  night_train: [2],
  mountain_with_eyes: [1, 'right'],
  behind_the_clock: [2],
}
const slotEnd = 997

export const toCard = (name: string, { pages }: Book): Picture => {
  const [page, moves] = tellingPages[name] ?? [0]
  const scale = (coverWidth / pageSize.width) * (moves ? 1.28 : 1)
  const x = moves === 'left' ? coverWidth - pageSize.width * scale : 0
  return picture(coverWidth, coverHeight, at(x, slotEnd - pageSize.height * scale, pages[page]!.picture.drawing, { scale }))
}
