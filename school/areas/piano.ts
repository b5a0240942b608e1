import { Hono } from 'hono'
import { PianoSearchType, PianoSeries } from '../../src/core/constants/piano'
import { refuse } from '../core/replies'
import type { Open } from '../core/school'
import { collections, type LibraryBook, library } from '../demo/piano'

const toSummary = ({ id, name, logoUri, published }: LibraryBook) => ({ id, name, logoUri, published })
const findBook = (id: string) => library.find((book) => book.id === Number(id)) ?? refuse(404, 'book.not.found')

/** The piano library, the same for everybody. */
export const piano = new Hono<Open>()
  /** By a part of a name: of a book, of a piece in it or of who made that. */
  .get('/courses/piano/search', (c) => {
    const { type, keyword = '' } = c.req.query()
    const has = (...names: string[]) => names.some((name) => name.toLowerCase().includes(keyword.trim().toLowerCase()))
    // Examinations repeat what stands in the other books.
    const books = library.filter(({ series }) => series === PianoSeries.Base)
    if (type === PianoSearchType.Book) {
      const isFound = ({ name, scores }: LibraryBook) => has(name, ...scores.flatMap((score) => [score.name, score.composer]))
      return c.json(books.filter(isFound).map(toSummary))
    }
    // The pages come with the score itself.
    const found = books.flatMap((book) => book.scores.filter(({ name, composer }) => has(name, composer, book.name)))
    return c.json(found.map(({ id, name, bookId }) => ({ id, name, bookId })))
  })
  .get('/courses/piano/:series/collections', (c) => c.json(collections[Number(c.req.param('series')) as PianoSeries] ?? []))
  .get('/courses/piano/:series/:collection/books', (c) => {
    const isThere = ({ collections }: LibraryBook) => collections.includes(Number(c.req.param('collection')))
    return c.json(library.filter(isThere).map(toSummary))
  })
  .get('/courses/piano/books/:id', (c) => {
    const { name, scores } = findBook(c.req.param('id'))
    return c.json({ name, scores })
  })
  .get('/courses/piano/books/:id/scores/:scoreId', (c) => {
    const score = findBook(c.req.param('id')).scores.find(({ id }) => id === Number(c.req.param('scoreId')))
    return c.json(score ?? refuse(404, 'score.not.found'))
  })
