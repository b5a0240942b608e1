import { randomInt } from 'node:crypto'
import type { Attempts } from './attempts'
import { type Clock, minute } from './clock'
import { refuse } from './replies'

export type CodePurpose = 'login' | 'register' | 'reset'
export type Message = { to: string; code: string; purpose: CodePurpose; sentAt: number; wrongTries?: number }

const lifetime = 10 * minute

/** Codes that prove who owns a phone number or an e-mail address. Nothing leaves this machine: the messages lie in the outbox. */
export const createCodes = (clock: Clock, attempts: Attempts) => {
  const outbox: Message[] = []
  const running = new Map<string, Message>()
  const toKey = (purpose: CodePurpose, to: string) => `${purpose} ${to}`
  const find = (purpose: CodePurpose, to: string) => {
    const message = running.get(toKey(purpose, to))
    return message && clock.now() < message.sentAt + lifetime ? message.code : undefined
  }

  return {
    outbox,
    /** Asked again, it sends the same code, so that a late message still holds the right one. */
    send(purpose: CodePurpose, to: string) {
      const digits = to.includes('@') ? 6 : 4
      const code = find(purpose, to) ?? String(randomInt(10 ** digits)).padStart(digits, '0')
      const { wrongTries } = running.get(toKey(purpose, to)) ?? {}
      const message = { to, code, purpose, sentAt: clock.now(), wrongTries }
      running.set(toKey(purpose, to), message)
      outbox.unshift(message)
      console.log(`To ${to}: your code is ${code}`)
    },
    check(purpose: CodePurpose, to: string, code = '') {
      const key = toKey(purpose, to)
      // Four digits are soon guessed, and a new code is soon asked for.
      attempts.begin(key)
      if (find(purpose, to) === code) {
        attempts.forgive(key)
        return
      }
      const message = running.get(key)
      if (message) message.wrongTries = (message.wrongTries ?? 0) + 1
      if (message?.wrongTries === 5) running.delete(key)
      refuse(400, to.includes('@') ? 'invalid.code' : 'invalid.sms.code')
    },
    useUp: (purpose: CodePurpose, to: string) => running.delete(toKey(purpose, to)),
  }
}
