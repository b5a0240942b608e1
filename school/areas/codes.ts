import { type Context, Hono } from 'hono'
import { findAccount, register, toName, toNewPassword } from '../core/accounts'
import { done, readTexts, refuse } from '../core/replies'
import type { Open } from '../core/school'

const sendResetCode = (kind: 'mobile' | 'email') => async (c: Context<Open>) => {
  const name = toName[kind]((await readTexts(c))[kind])
  if (!findAccount(c.var.school, kind, name)) refuse(400, 'user.not.found')
  c.var.school.codes.send('reset', name)
  return done(c)
}

const resetPassword = (kind: 'mobile' | 'email') => async (c: Context<Open>) => {
  const { school } = c.var
  const { password, smsCode, code = smsCode, ...body } = await readTexts(c)
  const name = toName[kind](body[kind])
  const account = findAccount(school, kind, name) ?? refuse(400, 'user.not.found')
  const newPassword = toNewPassword(password)
  school.codes.check('reset', name, code)
  school.codes.useUp('reset', name)
  account.password = newPassword
  return done(c)
}

/** Codes by SMS, voice call and e-mail, and what they open besides a login: a new password, a new account. */
export const codes = new Hono<Open>()
  .post('/s/user/sms/login', async (c) => {
    const { mobile } = await readTexts(c)
    c.var.school.codes.send('login', toName.mobile(mobile))
    return done(c)
  })
  /** Calls are made in mainland China alone, so the number comes without its dialling code. */
  .post('/s/user/voice/login', async (c) => {
    const { mobile } = await readTexts(c)
    c.var.school.codes.send('login', toName.mobile(`86${mobile}`))
    return done(c)
  })

  .post('/s/user/sms/password', sendResetCode('mobile'))
  .post('/s/user/password/reset', resetPassword('mobile'))
  .post('/s/user/password/email/request', sendResetCode('email'))
  .post('/s/user/password/email/reset', resetPassword('email'))

  .post('/s/user/registerByEmail', async (c) => {
    const email = toName.email((await readTexts(c)).email)
    if (findAccount(c.var.school, 'email', email)) refuse(400, 'user.exists')
    c.var.school.codes.send('register', email)
    return done(c)
  })
  .post('/s/user/registerByEmail/complete', async (c) => {
    const { school } = c.var
    const { code, password, countryId, ...body } = await readTexts(c)
    const email = toName.email(body.email)
    const newPassword = toNewPassword(password)
    // Who heard nothing of their registration asks again, with a code that has been used.
    if (findAccount(school, 'email', email)) refuse(400, 'user.exists')
    school.codes.check('register', email, code)
    school.codes.useUp('register', email)
    const account = register(school, 'email', email, countryId)
    account.password = newPassword
    return c.json(school.sessions.open({ account, learner: account.learners[0] }))
  })
