import { type Context, Hono } from 'hono'
import { done, readBody, refuse } from '../core/replies'
import { type Open, type SignedIn, signedIn } from '../core/school'

// What knows English is large, so it comes when somebody first speaks.
const loadJudge = () => import('../speech/judge')
const loadPronunciations = () => import('../speech/pronunciations')

/** A reading may say whose it is: then it is the learner's own. */
const checkReader = (c: Context<SignedIn>, user: unknown) => {
  if (user !== undefined && Number(user) !== c.var.learner.profile.id) refuse(403, 'user.invalid')
}

/** Hears how learners read aloud, and tells how words are said. */
export const speech = new Hono<Open>()
  .post('/asr/file_predict', signedIn, async (c) => {
    const { audio, corpus = '', user } = await c.req.parseBody().catch(() => refuse(400, 'invalid.request'))
    checkReader(c, user)
    if (!(audio instanceof File)) refuse(400, 'invalid.request')
    const { judge } = await loadJudge()
    const judgement = await judge(Buffer.from(await audio.arrayBuffer()), String(corpus))
    return c.json(judgement ?? refuse(400, 'reading.invalid'))
  })

  /** How each judgement went, for whoever looks after the school. */
  .put('/v1/log/asr', signedIn, async (c) => {
    const { user, star, response_status, response_time } = await readBody(c)
    checkReader(c, user)
    const outcome = response_status ? `failed with ${Number(response_status)}` : `brought ${Number(star)} stars`
    console.log(`A reading by learner ${c.var.learner.profile.id} ${outcome} after ${Number(response_time)} ms`)
    return done(c)
  })

  /** For each word its phonemes, for the books that follow their reader. Guests read too. */
  .get('/asr/word_phoneme', async (c) => {
    const words = (c.req.query('corpus') ?? '').split(' ')
    const { pronounce } = await loadPronunciations()
    const entries = await Promise.all(words.map(async (word) => [word, (await pronounce(word))[0]] as const))
    return c.json(Object.fromEntries(entries.filter(([, phonemes]) => phonemes)))
  })
