import { existsSync } from 'node:fs'
import { networkInterfaces } from 'node:os'
import { serve } from '@hono/node-server'
import { createSchool } from './createSchool'
import { families } from './demo/families'
import { demoPassword, isScenario, scenarios } from './demo/scenarios'

if (existsSync('.env')) process.loadEnvFile('.env')
const { SCHOOL_APP_DIR: appDir = 'dist', SCHOOL_SCENARIO: scenario = 'family', SCHOOL_TEST, LIVE_APP } = process.env
const port = Number(process.env.SCHOOL_PORT ?? 4600)
/** Only this machine gets in, unless a setting opens the school to tablets in the same network. */
const hostname = process.env.SCHOOL_HOST ?? '127.0.0.1'

const stop = (reason: string) => {
  console.error(reason)
  process.exit(1)
}

const getAddresses = () => {
  if (hostname === '127.0.0.1') return [`http://localhost:${port}`]
  if (hostname !== '0.0.0.0') return [`http://${hostname}:${port}`]
  const addresses = Object.values(networkInterfaces()).flatMap((network) => network ?? [])
  return addresses.filter(({ family }) => family === 'IPv4').map(({ address }) => `http://${address}:${port}`)
}

const sayWhereTheAppIs = () => {
  // `npm run dev` has a newer one beside the school.
  if (LIVE_APP) return `Open the app at  ${LIVE_APP}  where it reloads by itself.`
  if (existsSync(appDir)) return 'It serves the app there.'
  return `There is no exported app in ${appDir}, so it serves only its own pages.`
}

const welcome = () => {
  const accounts = families.map(({ login, about }) => `    ${login.padEnd(18)}${about}`)
  console.log(`
  The school is open:  ${getAddresses().join('  ')}
  ${sayWhereTheAppIs()}

  Demo accounts, all with the password ${demoPassword}. Choose the country on the login page.
${accounts.join('\n')}

  On this machine alone: /outbox has the codes that the app asks for, /teacher the homework that waits for an answer, and
  on /clock an hour or a day passes at once, with all that it brings.
  SCHOOL_SCENARIO=class-soon starts with a class that can be entered at once.
`)
  // It is large, and the first reading should not have to wait for it. Journeys that need no judge go without.
  if (SCHOOL_TEST !== '1') import('./speech/judge')
}

if (!isScenario(scenario)) stop(`SCHOOL_SCENARIO is none of ${Object.keys(scenarios).join(', ')}: ${scenario}`)
else
  serve({ fetch: createSchool({ scenario, appDir, forTests: SCHOOL_TEST === '1' }).fetch, port, hostname }, welcome).on(
    'error',
    (error) => stop(`The school cannot open on port ${port}: ${error.message}. Name another one in SCHOOL_PORT.`),
  )
