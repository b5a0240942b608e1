import { pick } from 'es-toolkit'
import { Hono } from 'hono'
import { readBody, refuse } from '../core/replies'
import type { SignedIn } from '../core/school'

/** The children of one family, who change places without a password. */
export const children = new Hono<SignedIn>()
  .get('/s/user/sub/list', (c) =>
    c.json(
      c.var.login.account.learners.map(({ profile: { id, nickname, localNickname, headerSmall, birthday } }) => ({
        id,
        nickname,
        localNickname,
        headerSmall,
        birthday,
      })),
    ),
  )
  /** Who else learns here is nobody's business. */
  .get('/s/students/list', (c) => {
    const ids = c.req.query('ids')?.split(',') ?? []
    const asked = c.var.login.account.learners.filter(({ profile }) => ids.includes(String(profile.id)))
    return c.json(asked.map(({ profile }) => pick(profile, ['id', 'nickname', 'headerSmall'])))
  })
  .post('/s/user/sub/switch', async (c) => {
    const { switchToUserId } = await readBody(c)
    const { account } = c.var.login
    const learner = account.learners.find(({ profile }) => profile.id === switchToUserId) ?? refuse(404, 'user.not.found')
    return c.json(c.var.school.sessions.open({ account, learner }))
  })
