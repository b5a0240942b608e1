import type { Book } from '../record'
import { openLater } from '../tell'
import { indoors } from './indoors'
import { outdoors } from './outdoors'

const stories: Record<string, (typeof indoors)[string] | undefined> = { ...outdoors, ...indoors }

/** A book that only the reading camp has. */
export const openCampBook = (book: Omit<Book, 'pages'>): Book =>
  openLater(book, { x: 400, y: 90, width: 1250, size: 88 }, stories[book.name] ?? (() => []))
