import { existsSync } from 'node:fs'
import { Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { except } from 'hono/combine'
import { compress } from 'hono/compress'
import { cors } from 'hono/cors'
import { secureHeaders } from 'hono/secure-headers'
import { adultEnglish } from './areas/adultEnglish'
import { appointments } from './areas/appointments'
import { art, artMaterials } from './areas/art'
import { camps } from './areas/camps'
import { children } from './areas/children'
import { clock } from './areas/clock'
import { codes } from './areas/codes'
import { catalogue, progress } from './areas/courses'
import { credits } from './areas/credits'
import { diamonds } from './areas/diamonds'
import { documents } from './areas/documents'
import { figures } from './areas/figures'
import { media, serveApp } from './areas/files'
import { graphql } from './areas/graphql'
import { teachersDesk } from './areas/homework'
import { installations } from './areas/installations'
import { lessonContents, recordedClasses } from './areas/lessons'
import { bookPictures, books, libraryShop, ownBooks } from './areas/library'
import { localClasses } from './areas/localClasses'
import { login } from './areas/login'
import { giftDetails, mall } from './areas/mall'
import { outbox } from './areas/outbox'
import { pastClasses } from './areas/pastClasses'
import { piano } from './areas/piano'
import { placement, placementTest } from './areas/placement'
import { profile } from './areas/profile'
import { reach } from './areas/reach'
import { readingShop } from './areas/readingShop'
import { recommendations } from './areas/recommendations'
import { snapshots } from './areas/snapshots'
import { speech } from './areas/speech'
import { tasks } from './areas/tasks'
import { createTestControls } from './areas/testControls'
import { testResults, testSets } from './areas/tests'
import { textbooks } from './areas/textbooks'
import { uploads } from './areas/uploads'
import { workbooks } from './areas/workbooks'
import { answerError, answerNothingHere, refuse } from './core/replies'
import { type Open, openSchool, type SignedIn, signedIn } from './core/school'
import type { ScenarioName } from './demo/scenarios'

const openToAll: Hono<Open>[] = [
  snapshots,
  installations,
  login,
  codes,
  uploads,
  documents,
  workbooks,
  readingShop,
  books,
  libraryShop,
  media,
  outbox,
  clock,
  teachersDesk,
  catalogue,
  lessonContents,
  reach,
  textbooks,
  testSets,
  speech,
  placementTest,
  giftDetails,
  piano,
  artMaterials,
  bookPictures,
]
const forLearners: Hono<SignedIn>[] = [
  ownBooks,
  profile,
  children,
  diamonds,
  tasks,
  credits,
  appointments,
  progress,
  testResults,
  recordedClasses,
  camps,
  figures,
  recommendations,
  localClasses,
  pastClasses,
  placement,
  mall,
  adultEnglish,
  art,
  graphql,
]

type Settings = { scenario?: ScenarioName; appDir?: string; forTests?: boolean }

/** The whole school on one address: gateway, object store, resource server, web site, and the exported app. */
export const createSchool = ({ scenario = 'family', appDir = '', forTests = false }: Settings = {}) => {
  const school = openSchool(scenario)
  const app = new Hono<Open>()
  app.onError(answerError)
  app.notFound(answerNothingHere)

  app.use(cors({ origin: (origin, c) => (isOnSameMachine(origin, c.req.url) ? origin : null) }))
  app.use(async (c, next) => {
    c.set('school', school)
    await next()
    // Never the query: logins carry their credentials there. Files that are there are not worth a line.
    const { pathname } = new URL(c.req.url)
    if (c.res.status >= 400 || !/\.\w+$/.test(pathname)) console.log(c.req.method, pathname, c.res.status)
  })
  app.use(
    secureHeaders({
      overwrite: false,
      contentSecurityPolicy: {
        scriptSrc: ["'self'", "'wasm-unsafe-eval'", 'blob:'],
        objectSrc: ["'none'"],
        baseUri: ["'self'"],
        frameAncestors: ["'self'"],
      },
      crossOriginResourcePolicy: 'same-site',
      // Said by `frameAncestors`, which a page can lift for itself.
      xFrameOptions: false,
      strictTransportSecurity: false,
    }),
  )
  app.use(compress())
  // The store of uploads has a limit of its own.
  app.use(except('/upload', bodyLimit({ maxSize: 1024 * 1024, onError: () => refuse(413, 'request.too.large') })))
  if (forTests) app.route('/', createTestControls())

  for (const area of openToAll) app.route('/', area)
  app.use('/s/*', signedIn)
  for (const area of forLearners) app.route('/', area)
  if (existsSync(appDir)) {
    const ownPaths = new Set(app.routes.map(({ path }) => toFirstPart(path)))
    app.route(
      '/',
      serveApp(appDir, (path) => !ownPaths.has(toFirstPart(path))),
    )
  }
  return app
}

const toFirstPart = (path: string) => path.split('/')[1]

/** The app's development server runs beside the school, on a port of its own. */
const isOnSameMachine = (origin: string, url: string) => {
  const toMachine = (address: string) => new URL(address).hostname.replace('127.0.0.1', 'localhost')
  return URL.canParse(origin) && toMachine(origin) === toMachine(url)
}
