import { buildSchema, graphql as run } from 'graphql'
import { type Context, Hono } from 'hono'
import { readBody, refuse } from '../core/replies'
import type { SignedIn } from '../core/school'
import { tutorQueries } from './adultEnglish'
import { appointmentQueries } from './appointments'
import { creditQueries } from './credits'
import { historyQueries } from './pastClasses'

/** What an area answers by GraphQL: its types, which extend `Query`, and a function for each query. */
export type QueryArea = {
  types: string
  // biome-ignore lint/suspicious/noExplicitAny: GraphQL checks the arguments against the types above
  queries: Record<string, (args: any, context: SignedIn['Variables']) => unknown>
}

const areas: QueryArea[] = [appointmentQueries, creditQueries, historyQueries, tutorQueries]
const schema = buildSchema(['type Query', ...areas.map(({ types }) => types)].join('\n'))
const rootValue = Object.assign({}, ...areas.map(({ queries }) => queries))

const answer = async (c: Context<SignedIn>, source: unknown, variableValues: unknown) => {
  const contextValue = c.var
  const { data, errors } = await run({
    schema,
    rootValue,
    contextValue,
    source: String(source ?? ''),
    variableValues: variableValues as Record<string, unknown>,
  })
  // A faulty query is the app's mistake: it fails whole, and says where.
  if (errors) refuse(400, { code: 'invalid.request', errors })
  return c.json({ data })
}

const parse = (variables = '{}') => {
  try {
    return JSON.parse(variables)
  } catch {
    return refuse(400, 'invalid.request')
  }
}

export const graphql = new Hono<SignedIn>()
  .get('/s/graphql', (c) => answer(c, c.req.query('query'), parse(c.req.query('variables'))))
  .post('/s/graphql', async (c) => {
    const { query, variables } = await readBody(c)
    return answer(c, query, variables)
  })
