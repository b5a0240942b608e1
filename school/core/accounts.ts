import { beginner, newcomersThings } from '../demo/newcomers'
import { keepPassword } from './passwords'
import { type Account, createLearner } from './records'
import { refuse } from './replies'
import type { School } from './school'

/** What an account is known by. */
export type NameKind = 'mobile' | 'email' | 'username'

/** Brings a name into the one form in which it is kept, or refuses it. */
export const toName: Record<NameKind, (text?: string) => string> = {
  /** The number with its dialling code in front. */
  mobile: (text = '') => {
    const isMobile = text.startsWith('86') ? /^861\d{10}$/.test(text) : /^\d{7,15}$/.test(text)
    return isMobile ? text : refuse(422, { mobile: ['validation.phone'] })
  },
  email: (text = '') => (/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text) ? text.toLowerCase() : refuse(400, 'invalid.request')),
  username: (text = '') => text || refuse(400, 'invalid.request'),
}

export const findAccount = ({ accounts }: School, kind: NameKind, name: string) =>
  accounts.find((account) => account[kind] === name)

export const findLearner = ({ accounts }: School, id: number) =>
  accounts.flatMap(({ learners }) => learners).find(({ profile }) => profile.id === id)

/** A new family begins with one child. */
export const register = ({ accounts, newId, clock }: School, kind: NameKind, name: string, countryId = '0') => {
  const id = newId()
  const now = clock.now()
  const facts = { id, nickname: `Student${id}`, countryId: Number(countryId), registeredAt: now }
  const account: Account = { [kind]: name, learners: [{ ...createLearner({ ...facts, ...beginner }), ...newcomersThings(now) }] }
  accounts.push(account)
  return account
}

export const toNewPassword = (password = '') =>
  /^[\w-]{6,30}$/.test(password) ? keepPassword(password) : refuse(400, 'invalid.request')
