import { type Context, Hono } from 'hono'
import { findAccount, type NameKind, register, toName, toNewPassword } from '../core/accounts'
import { isPassword } from '../core/passwords'
import type { Account } from '../core/records'
import { done, readTexts, refuse } from '../core/replies'
import { type Open, signedIn } from '../core/school'

/** Lets the account in as the child that was asked for, if it is one of the family, else as the first. */
const enter = (c: Context<Open>, account: Account) => {
  const { force, subAccountId } = c.req.query()
  if (account.state === 'banned') refuse(400, 'user.banned')
  if (account.state === 'frozen' && force !== '1') refuse(400, 'user.cancelling')
  account.state = undefined
  const learner = account.learners.find(({ profile }) => profile.id === Number(subAccountId)) ?? account.learners[0]
  return c.json(c.var.school.sessions.open({ account, learner }))
}

const enterWithPassword = (kind: NameKind) => (c: Context<Open>) => {
  const { password = '', ...query } = c.req.query()
  const { school } = c.var
  const name = toName[kind](query[kind])
  const account = findAccount(school, kind, name)
  if (account && !account.password) refuse(400, 'user.password.not.set')
  school.attempts.begin(name)
  if (!account?.password || !isPassword(password, account.password)) refuse(400, 'user.or.password.error')
  school.attempts.forgive(name)
  return enter(c, account)
}

/** Signing in and out. The credentials of a login come in the query, so its address must never be written down. */
export const login = new Hono<Open>()
  .post('/s/user/login', enterWithPassword('mobile'))
  .post('/s/user/loginByEmail', enterWithPassword('email'))
  .post('/s/user/loginByName', enterWithPassword('username'))

  /** A number without an account is registered. A password that comes along becomes the account's own. */
  .post('/s/user/login/sms', (c) => {
    const { school } = c.var
    const { smsCode, password, countryId, ...query } = c.req.query()
    const mobile = toName.mobile(query.mobile)
    const newPassword = password ? toNewPassword(password) : undefined
    school.codes.check('login', mobile, smsCode)
    const account = findAccount(school, 'mobile', mobile) ?? register(school, 'mobile', mobile, countryId)
    const reply = enter(c, account)
    // Only now: whoever is asked whether to unfreeze the account comes again with the same code.
    school.codes.useUp('login', mobile)
    if (newPassword) account.password = newPassword
    return reply
  })

  .post('/s/user/refresh', async (c) => {
    const { refresh_token = '' } = await readTexts(c)
    return c.json(c.var.school.sessions.renew(refresh_token) ?? refuse(401, 'token.invalid'))
  })
  .get('/s/user/logout', signedIn, (c) => {
    c.var.school.sessions.close(c.var.login)
    return done(c)
  })
