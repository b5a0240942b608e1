import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import { sendReport } from './progressReports'

/** How far the learner is with a picture book. Times are Unix seconds. */
export type BookProgressRecord = {
  id: number | string
  bookId: number
  status: string
  finishedAt: number
  firstFinishedAt: number
  finishedCount: number
}

/** The picture books that were asked for last, and those that have been read since. */
export const bookProgressModel = createModel('bookProgress', [] as BookProgressRecord[])
  .requests({
    getBookProgress: (ids: string) =>
      $api.get<BookProgressRecord[]>('/s/progress/books', { query: { ids }, hideError: true }).into((_, books) => books),
  })
  .actions({
    markRead: (books, bookId: number) => {
      const now = Math.floor(Date.now() / 1000)
      books.push({ id: '', bookId, status: 'done', finishedAt: now, firstFinishedAt: now, finishedCount: 1 })
    },
  })
  .methods(({ markRead }) => ({
    uploadBookProgress: (bookId: number) =>
      sendReport(`book ${bookId}`, { path: `/s/progress/books/${bookId}` }).then(
        () => markRead(bookId),
        () => {},
      ),
  }))
  .clearOn(learnerLeft)
