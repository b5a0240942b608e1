import { randomBytes } from 'node:crypto'
import type { TokenInfo } from '../../src/core/account/passportModel'
import { type Clock, day } from './clock'
import type { Account, Learner } from './records'

/** Who signed in, and as which child. */
export type Login = { account: Account; learner: Learner }
type Ticket = { login: Login; expiresAt: number }

/** A refresh token stays good for a moment after its use: two refreshes of one app may cross. */
const crossingSeconds = 30

export const createSessions = (clock: Clock) => {
  const access = new Map<string, Ticket>()
  const refresh = new Map<string, Ticket>()
  let accessLife = day

  const issue = (tickets: Map<string, Ticket>, login: Login, life: number) => {
    const token = randomBytes(24).toString('base64url')
    tickets.set(token, { login, expiresAt: clock.now() + life })
    return token
  }
  const findTicket = (tickets: Map<string, Ticket>, token: string) => {
    const ticket = tickets.get(token)
    return ticket && clock.now() < ticket.expiresAt ? ticket : undefined
  }
  const shorten = (ticket: Ticket, life: number) => {
    ticket.expiresAt = Math.min(ticket.expiresAt, clock.now() + life)
  }
  const open = (login: Login): TokenInfo => ({
    access_token: issue(access, login, accessLife),
    refresh_token: issue(refresh, login, 30 * day),
    expires_in: accessLife,
  })

  return {
    open,
    find: (accessToken: string) => findTicket(access, accessToken)?.login,
    renew(refreshToken: string) {
      const ticket = findTicket(refresh, refreshToken)
      if (!ticket) return undefined
      shorten(ticket, crossingSeconds)
      return open(ticket.login)
    },
    /** Ends every token that came from this login. */
    close(login: Login) {
      for (const tickets of [access, refresh])
        for (const [token, ticket] of tickets) if (ticket.login === login) tickets.delete(token)
    },
    /** Time that passes on the school's clock alone takes nothing from a login. */
    prolong(seconds: number) {
      for (const ticket of [...access.values(), ...refresh.values()]) ticket.expiresAt += seconds
    },
    /** From now on no access token lives longer, those already given included. */
    limitAccess(seconds: number) {
      accessLife = seconds
      for (const ticket of access.values()) shorten(ticket, seconds)
    },
  }
}
