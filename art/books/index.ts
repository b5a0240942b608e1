import { goLittleBoat } from './goLittleBoat/book'
import { jumpPip } from './jumpPip/book'
import { openings } from './openings'
import type { Book } from './record'
import { tukiHides } from './tukiHides/book'
import { whoMovedTheSnowman } from './whoMovedTheSnowman/book'

/** All picture books, by the names of their files. */
export const books: Record<string, Book> = {
  jump_pip: jumpPip,
  tuki_hides: tukiHides,
  go_little_boat: goLittleBoat,
  who_moved_the_snowman: whoMovedTheSnowman,
  ...Object.fromEntries(openings),
}
