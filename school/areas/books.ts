import { Hono } from 'hono'
import { done } from '../core/replies'
import type { SignedIn } from '../core/school'

/** Which picture books a learner has read. */
export const bookProgress = new Hono<SignedIn>()
  .get('/s/progress/books', (c) => {
    const ids = (c.req.query('ids') ?? '').split(',').map(Number)
    return c.json(c.var.learner.books.filter(({ bookId }) => ids.includes(bookId)))
  })
  .post('/s/progress/books/:id{\\d+}', (c) => {
    const { learner, school } = c.var
    const bookId = Number(c.req.param('id'))
    const finishedAt = school.clock.now()
    const found = learner.books.find((book) => book.bookId === bookId)
    if (found) Object.assign(found, { finishedAt, finishedCount: found.finishedCount + 1 })
    else {
      const first = { firstFinishedAt: finishedAt, finishedCount: 1, status: 'done' }
      learner.books.push({ id: school.newId(), bookId, finishedAt, ...first })
    }
    return done(c)
  })
