import { Hono } from 'hono'
import { done, readBody, refuse } from '../core/replies'
import type { SignedIn } from '../core/school'

/** What a family may change about a child, and what the school accepts there. */
const editable: Record<string, [isFine: (value: unknown) => boolean, code: string]> = {
  nickname: [(value) => isText(value, /^[^<>\p{Cc}]{1,30}$/u), 'invalid.nickname'],
  localNickname: [(value) => isText(value, /^[^<>\p{Cc}]{0,30}$/u), 'invalid.nickname'],
  birthday: [(value) => isText(value, /^(\d{4}-\d\d-\d\d)?$/), 'invalid.request'],
  gender: [(value) => typeof value === 'number', 'invalid.request'],
}
const isText = (value: unknown, form: RegExp) => typeof value === 'string' && form.test(value)
const isPictureAddress = (value: unknown) => isText(value, /^(https?:\/)?\/[^\s<>"]+$/)

export const profile = new Hono<SignedIn>()
  .get('/s/user', (c) => {
    const { school, login, learner } = c.var
    const mobile = login.account.mobile?.slice(String(learner.profile.areaCode).length) ?? ''
    return c.json({ ...learner.profile, mobile, timestamp: school.clock.now() })
  })
  .put('/s/user', async (c) => {
    const changes = Object.entries(await readBody(c)).filter(([name]) => Object.hasOwn(editable, name))
    for (const [name, value] of changes) {
      const [isFine, code] = editable[name]!
      if (!isFine(value)) refuse(400, code)
    }
    Object.assign(c.var.learner.profile, Object.fromEntries(changes))
    return done(c)
  })
  .put('/s/user/avatar', async (c) => {
    const { headerSmall, headerLarge } = await readBody(c)
    if (!isPictureAddress(headerSmall) || !isPictureAddress(headerLarge)) refuse(400, 'invalid.avatar')
    Object.assign(c.var.learner.profile, { headerSmall, headerLarge })
    return done(c)
  })
