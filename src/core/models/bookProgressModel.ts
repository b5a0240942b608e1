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

/** The picture books that the learner has begun or read, as far as they were asked for. */
export const bookProgressModel = createModel('bookProgress', [] as BookProgressRecord[])
  .requests({
    getBookProgress: (ids: string) =>
      $api
        .get<BookProgressRecord[]>('/s/progress/books', { query: { ids }, hideError: true })
        // It says nothing of other books.
        .into((known: BookProgressRecord[], books) => {
          const asked = ids.split(',')
          return [...known.filter(({ bookId }) => !asked.includes(String(bookId))), ...books]
        }),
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
