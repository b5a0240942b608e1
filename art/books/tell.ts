import { covers } from '../pictures/library/covers'
import { shelf } from '../pictures/library/shelf'
import type { Drawing } from '../shapes'
import { picture } from '../svg'
import { type Book, type Page, type Place, pageSize, text } from './record'

/** What is seen on a page, and what it says; its words may stand elsewhere than on the other pages. */
export type Told = readonly [drawing: Drawing, sentences: readonly string[], place?: Partial<Place>]

const toPages = (place: Place, pages: readonly Told[]): Page[] =>
  pages.map(([drawing, sentences, own]) => ({
    picture: picture(pageSize.width, pageSize.height, drawing),
    sentences: text({ ...place, ...own }, sentences),
  }))

/** Drawn when somebody first opens the book: all books together take seconds. */
export const openLater = (book: Omit<Book, 'pages'>, place: Place, tellPages: () => readonly Told[]): Book => {
  let pages: Page[] | undefined
  return {
    ...book,
    get pages() {
      pages ??= toPages(place, tellPages())
      return pages
    },
  }
}

/** A book of the shelf, page by page. */
export const tell = (name: keyof typeof shelf, place: Place, tellPages: () => readonly Told[]): Book =>
  openLater({ ...shelf[name], cover: covers[name] }, place, tellPages)
