/*
 * Describes the piano library's data and the requests that fetch it, one model for each kind of
 * answer. A request ending in into replaces the model's state with the answer, without merging it
 * into the old one. Callers can also read the response directly, as the library and search pages
 * do.
 */
import { noCache } from '@/core/constants/app'
import { PianoSearchType, PianoSeries } from '@/core/constants/piano'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

// The piano library: a series has collections, a collection has books, a book has scores. It is the same for everybody.
// Each model keeps what was asked for last.

export type PianoCollection = { id: number; name: string }
export type PianoBookSummary = { id: number; name: string; logoUri?: string; published?: boolean }
/** Where a list leaves the pages out, the score itself has them. */
export type PianoScore = { id: number; name: string; bookId?: number; scoreUris?: string[] }
export type PianoBook = { name: string; scores?: PianoScore[] }
/**
 * One row type serves both kinds of result, so whoever asks has to remember which kind it was.
 */
type PianoFind = PianoScore & PianoBookSummary

/**
 * Passing false for useThrottle sets the throttle to 0.
 */
const getThrottle = (useThrottle: boolean) => (useThrottle ? 300_000 : 0)

export const pianoCollectionModel = createModel('pianoCollection', [] as PianoCollection[]).requests({
  getCollections: (seriesId = PianoSeries.Test, useThrottle = true) =>
    $api
      .get<PianoCollection[]>(`/courses/piano/${seriesId}/collections`, {
        query: { noCache },
        throttle: getThrottle(useThrottle),
      })
      .into((_, collections) => collections),
})

/**
 * A missing series falls back to the same one as in getCollections, so both requests speak of one
 * series when a page is opened without it.
 */
export const pianoBookModel = createModel('pianoBook', [] as PianoBookSummary[]).requests({
  getBooks: (seriesId: PianoSeries | undefined, collectionId: number, useThrottle = true) =>
    $api
      .get<PianoBookSummary[]>(`/courses/piano/${seriesId ?? PianoSeries.Test}/${collectionId}/books`, {
        query: { noCache },
        throttle: getThrottle(useThrottle),
      })
      .into((_, books) => books),
})

export const pianoScoreModel = createModel('pianoScore', {} as Partial<PianoBook>).requests({
  getScores: (bookId: number, useThrottle = true) =>
    $api
      .get<PianoBook>(`/courses/piano/books/${bookId}`, { query: { noCache }, throttle: getThrottle(useThrottle) })
      .into((_, book) => book),
  // Without into, the single score is handed to the caller and leaves the book in this model
  // untouched. No throttle is passed either.
  getScore: (bookId: number, scoreId: number) =>
    $api.get<PianoScore>(`/courses/piano/books/${bookId}/scores/${scoreId}`, { query: { noCache } }),
})

export const pianoSearchModel = createModel('pianoSearch', [] as PianoFind[]).requests({
  search: (type = PianoSearchType.Book, keyword = '') =>
    $api.get<PianoFind[]>('/courses/piano/search', { query: { type, keyword, noCache: 0 } }).into((_, found) => found),
})
