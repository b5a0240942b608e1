import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { type Context, Hono } from 'hono'
import { campCovers } from '../../art/books/camp/covers'
import { wordTiles } from '../../art/pictures/words'
import { type Picture, toSvg } from '../../art/svg'
import type { ProductBilling } from '../../src/tablet/adultEnglish/models/productModels'
import { findLearner } from '../core/accounts'
import { done, refuse } from '../core/replies'
import type { Open, SignedIn } from '../core/school'
import { askToLogIn, type Offer, prolong, showOffer, showThanks } from '../core/shop'
import { toSoundPath } from '../demo/english/topics'
import { findBook, findCardPicture, findCoverPicture, findPagePicture, listBooks } from '../demo/library'

/** Drawn when somebody asks for them. */
export const bookPictures = new Hono<Open>()
for (const [folder, find] of [
  ['book-cover', findCoverPicture],
  ['book-page', findPagePicture],
  ['book-card', findCardPicture],
  ['camp-cover', (file) => (campCovers as Record<string, Picture | undefined>)[file]],
  ['word-tile', (file) => wordTiles[file]],
] as [string, (file: string) => Picture | undefined][]) {
  bookPictures.get(`/media/${folder}/:file{\\w+\\.svg}`, (c) => {
    const picture = find(c.req.param('file').replace('.svg', '')) ?? refuse(404, 'file.not.found')
    return c.body(toSvg(picture), 200, { 'Content-Type': 'image/svg+xml' })
  })
}

/** Guests read too. */
export const books = new Hono<Open>()
  /** With it the app follows a reader by itself. */
  .get('/app/mobile_stream_model_0.1.1_1.ptl', (c) =>
    c.body(new Uint8Array(readFileSync(join(__dirname, '../../src/static/speech/phonemes.bin')))),
  )
  .get('/courses/bookstore/zarvo/levels/:level/books', (c) => {
    const result = listBooks(c.req.param('level'), c.var.school.clock.now())
    return c.json({ result, total: result.length })
  })
  .get('/courses/bookstore/zarvo/books/:id{\\d+}', (c) =>
    c.json(findBook(Number(c.req.param('id')), c.var.school.clock.now()) ?? refuse(404, 'book.not.found')),
  )

/** What a learner has read, and may read. */
export const ownBooks = new Hono<SignedIn>()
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
  .get('/s/events/books/vip', (c) => c.json({ secondsLeft: Math.max(0, c.var.learner.libraryUntil - c.var.school.clock.now()) }))
  .get('/s/language-model/translate_tts', (c) => {
    const path = toSoundPath(c.req.query('word') ?? '')
    return c.json(existsSync(join(__dirname, '../media', path)) ? { uri: path } : {})
  })

const membership: Offer = {
  title: { cn: '绘本馆会员 30 天', en: 'Every picture book, for 30 days' },
  points: [
    { cn: '全部英语绘本，想读哪本读哪本', en: 'All English picture books, as many as you like' },
    { cn: '逐句跟读，读得准不准当场知道', en: 'Read aloud, and hear at once how well it went' },
  ],
  picture: '/media/lesson/good_story.svg',
}
const findBuyer = (c: Context<Open>, id: unknown) => findLearner(c.var.school, Number(id)) ?? refuse(404, 'user.not.found')

/** Where a parent makes a learner a member, after scanning a code in the app. Nothing is paid here, and a number tells no name. */
export const libraryShop = new Hono<Open>()
  /** What the web site sells. Trials are given, not sold. */
  .get('/product/product-billing.json', (c) => {
    const inBoth = (path: string) => ({ cn: path, en: path })
    const [page, picture] = [inBoth(new URL('/pages/library', c.req.url).href), inBoth(membership.picture)]
    const products = [{ isTrial: false, paymentUrl: page }]
    return c.json({ products, bgImg: picture, padBgImg: picture, pcBgImg: picture, trialProductIds: [] } satisfies ProductBilling)
  })
  .get('/pages/library', (c) => {
    if (!c.req.query('learner')) return askToLogIn(c, membership)
    const { profile, libraryUntil } = findBuyer(c, c.req.query('learner'))
    return showOffer(c, membership, { learner: profile.id, until: libraryUntil })
  })
  .post('/pages/library', async (c) => {
    const { learner: id, until } = await c.req.parseBody()
    const learner = findBuyer(c, id)
    learner.libraryUntil = prolong(learner.libraryUntil, until, c.var.school.clock.now())
    return showThanks(c, membership)
  })
