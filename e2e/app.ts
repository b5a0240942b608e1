import { type ChildProcess, spawn } from 'node:child_process'
import { createServer } from 'node:net'
import { type Browser, type BrowserContextOptions, chromium, type Locator, type Page } from 'playwright-core'
import { leaveSignedIn } from './storedLogin'

// The app in a real browser, against a stand-in school of its own.

const findFreePort = () =>
  new Promise<number>((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address() as { port: number }
      server.close(() => resolve(port))
    })
  })

const startSchool = async () => {
  const port = await findFreePort()
  const address = `http://127.0.0.1:${port}`
  const server = spawn('node', ['--import', 'tsx', 'school/index.ts'], {
    env: {
      ...process.env,
      SCHOOL_PORT: String(port),
      SCHOOL_TEST: '1',
      SCHOOL_APP_DIR: process.env.SCHOOL_APP_DIR ?? 'dist-test',
    },
    stdio: process.env.SHOW_SCHOOL ? 'inherit' : ['ignore', 'ignore', 'pipe'],
  })
  let complaint = ''
  server.stderr?.on('data', (text) => {
    complaint += text
  })
  // A busy machine takes its time.
  for (let i = 0; i < 250 && server.exitCode === null; i += 1) {
    const isUp = await fetch(address).then(
      () => true,
      () => false,
    )
    if (isUp) return { server, address }
    await new Promise((resolve) => setTimeout(resolve, 100))
  }
  server.kill()
  throw new Error(`the school did not open: ${complaint}`)
}

export type Fault = {
  method?: string
  path: string
  times?: number
  status?: number
  body?: unknown
  delay?: number
  drop?: boolean
}

let school: { server: ChildProcess; address: string }
let browser: Browser
const openTablets = new Set<Page>()

/** A camera and a microphone that may be used. The microphone hears a WAV file, once each time it is opened, else beeps. */
const createDevices = (file?: string) => [
  '--use-fake-ui-for-media-stream',
  '--use-fake-device-for-media-stream',
  ...(file ? [`--use-file-for-fake-audio-capture=${file}%noloop`] : []),
]

/** Opens a school for a file of journeys, and closes it after them. */
export const openSchool = () => {
  jest.setTimeout(60_000)
  // A busy machine can keep a browser waiting for longer than a journey does. What failed first is printed all the same.
  jest.retryTimes(1, { logErrorsBeforeRetry: true })
  beforeAll(async () => {
    school = await startSchool()
  }, 30_000)
  // A planned fault that nothing meets, since a path has changed, would leave a journey that cannot fail.
  afterEach(async () => {
    const unmet = await (await fetch(`${school.address}/test/faults`)).json()
    expect(unmet).toEqual([])
  })
  afterAll(() => school?.server.kill())
}
export const getSchoolAddress = () => school.address

/** A school and a browser for a file of journeys. `recordSpeech` makes what the microphone hears. */
export const openApp = (recordSpeech?: () => Promise<string>, { hasDevices = !!recordSpeech } = {}) => {
  openSchool()
  beforeAll(async () => {
    const args = hasDevices ? createDevices(await recordSpeech?.()) : []
    browser = await chromium.launch({ executablePath: process.env.CHROMIUM, args })
  }, 30_000)
  // A journey that broke off leaves its tablets open. It says what could be pressed there; where pictures are wanted, they show it.
  afterEach(async () => {
    for (const page of openTablets) {
      const buttons = await page
        .getByRole('button')
        .evaluateAll((found) => found.map((button) => button.ariaLabel ?? button.textContent))
        .catch(() => [])
      console.info(`Where it broke off, the buttons were: ${buttons.join(', ')}`)
      await takePicture(page, `broken-off-${expect.getState().currentTestName?.slice(0, 40)}`)
      await page.context().close()
    }
    openTablets.clear()
  })
  afterAll(() => browser?.close())
}

const tellSchool = async (control: string, body: unknown) => {
  const reply = await fetch(`${school.address}/test/${control}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  })
  if (!reply.ok) throw new Error(`the school did not take ${control}: ${reply.status}`)
}
export const resetSchool = (scenario: string) => tellSchool('reset', { scenario })
export const failSchool = (...faults: Fault[]) => tellSchool('faults', faults)
/** Says which app shell is the newest. */
export const offerShell = (version: string, isCompulsory: boolean) => tellSchool('shell', { version, isCompulsory })
/** Puts the school's clock so many seconds ahead. */
export const shiftClock = (shift: number) => tellSchool('clock', { shift })
/** What the school was asked since its last reset. */
export const listRequests = async (): Promise<{ method: string; path: string; query: Record<string, string> }[]> =>
  (await fetch(`${school.address}/test/requests`)).json()

/** Sooner after a tap, another one would be its second half: a small hand taps twice. */
const breath = 450
let tappedAt = 0
/** A finger touches what a journey clicks on. */
async function tap(this: Locator, options: Parameters<Locator['tap']>[0]) {
  await new Promise((resolve) => setTimeout(resolve, tappedAt + breath - Date.now()))
  await this.tap(options)
  tappedAt = Date.now()
}

type Tablet = BrowserContextOptions & {
  /** The demo learner who is signed in here already. Without one, the tablet has never seen the app. */
  learner?: string
  /** Where the app opens: /open/WebPage?url=/&title=Home opens a screen. */
  path?: string
  /** Runs in the page before the app does. */
  prepare?(): void
  /** So many bytes fit into the browser. */
  room?: number
}

/** Errors of the page fail the journey. */
export const newTablet = async ({ learner, path = '/', prepare, room, ...options }: Tablet = {}) => {
  const context = await browser.newContext({
    viewport: { width: 1112, height: 834 },
    isMobile: true,
    hasTouch: true,
    locale: 'zh-CN',
    ...options,
  })
  context.setDefaultTimeout(10_000)
  const page = await context.newPage()
  Object.assign(Object.getPrototypeOf(page.locator('html')), { click: tap })
  openTablets.add(page)
  const errors: Error[] = []
  page.on('pageerror', (error) => errors.push(error))
  if (prepare) await page.addInitScript(prepare)
  if (room !== undefined) {
    const session = await context.newCDPSession(page)
    await session.send('Storage.overrideQuotaForOrigin', { origin: school.address, quotaSize: room })
  }
  if (learner) await leaveSignedIn(page, school.address, learner)
  await page.goto(school.address + path)
  const close = async () => {
    openTablets.delete(page)
    await context.close()
    expect(errors).toEqual([])
  }
  return { page, close }
}

/** A widget on the workbench. */
export const openExhibit = async (page: Page, name: string) => {
  await page.goto(new URL(`/workbench?show=${name}`, page.url()).href)
  return page.getByTestId(name)
}

/** Pictures for people to look at, where a folder for them is named. */
export const takePicture = async (page: Page, name: string) => {
  if (!process.env.SHOTS) return
  await page.waitForTimeout(600)
  await page.screenshot({ path: `${process.env.SHOTS}/${name}.png` })
}
