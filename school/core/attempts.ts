import { type Clock, minute } from './clock'
import { refuse } from './replies'

const free = 5
const longestWait = 15 * minute

/** Slows down whoever guesses: after a few wrong tries for a name, each further one has to wait twice as long. */
export const createAttempts = (clock: Clock) => {
  const wrong = new Map<string, { count: number; until: number }>()
  return {
    /** Counts as wrong until it is forgiven, so that guesses sent at once count too. */
    begin(name: string) {
      const { count = 0, until = 0 } = wrong.get(name) ?? {}
      if (clock.now() < until) refuse(429, 'exceed.query.limit')
      const wait = count + 1 < free ? 0 : Math.min(8 * 2 ** (count + 1 - free), longestWait)
      wrong.set(name, { count: count + 1, until: clock.now() + wait })
    },
    forgive: (name: string) => wrong.delete(name),
  }
}

export type Attempts = ReturnType<typeof createAttempts>
