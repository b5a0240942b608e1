// How fast the app is, in a real browser, and its start beside that of a blank app of the same packages. It reports, and judges nothing.
import { spawn } from 'node:child_process'
import { join } from 'node:path'
import { chromium } from 'playwright-core'
import { buildApp, installChromium, installPackages, loadSettings, packScripts, run } from './tools.mjs'

loadSettings()
installPackages()
const executablePath = await installChromium()
buildApp()
const blankFolder = join(process.cwd(), 'dist-blank')
run(`cd scripts/blank && npx expo export -p web --output-dir ${blankFolder}`, { EXPO_OFFLINE: '1', CI: '1' })
packScripts(blankFolder)

const schools = []
const openSchool = async (folder, port) => {
  const env = { ...process.env, SCHOOL_PORT: port, SCHOOL_APP_DIR: folder, SCHOOL_TEST: '1' }
  schools.push(spawn('node', ['--import', 'tsx', 'school/index.ts'], { env, stdio: 'ignore' }))
  const address = `http://127.0.0.1:${port}`
  while (!(await fetch(address).catch(() => undefined))) await new Promise((resolve) => setTimeout(resolve, 100))
  return address
}

const browser = await chromium.launch({ executablePath })
process.on('exit', () => schools.map((school) => school.kill()))
const [home, blank] = [await openSchool('dist', 4701), await openSchool(blankFolder, 4702)]

/**
 * A tablet that loads everything anew each time, and notes when the element that `ready` names shows. What the last load is still busy
 * with does not count, and nothing else runs in the page meanwhile.
 */
const openTablet = async (address, ready, locale) => {
  const context = await browser.newContext({ viewport: { width: 1112, height: 834 }, locale })
  const page = await context.newPage()
  const devTools = await context.newCDPSession(page)
  await devTools.send('Network.enable')
  await page.addInitScript((testId) => {
    globalThis.readyAt = new Promise((resolve) => {
      const look = () => {
        if (document.querySelector(`[data-testid="${testId}"]`)) resolve(performance.now())
        else requestAnimationFrame(look)
      }
      requestAnimationFrame(look)
    })
  }, ready)
  await page.goto(address)
  const load = async () => {
    await page.waitForTimeout(1500)
    await devTools.send('Network.clearBrowserCache')
    await page.reload({ waitUntil: 'commit' })
    const { result } = await devTools.send('Runtime.evaluate', { expression: 'readyAt', awaitPromise: true, returnByValue: true })
    return result.value
  }
  return { page, devTools, load }
}

const logIn = async (page) => {
  await page.getByRole('button', { name: '同意', exact: true }).click()
  await page.getByPlaceholder('请输入手机号').first().fill('13800000001')
  await page.getByPlaceholder('请输入密码').first().fill('panda123')
  await page.getByRole('checkbox', { name: '登录即代表同意' }).click()
  await page.getByRole('button', { name: '登录', exact: true }).first().click()
  // Both come once: the question which child it is, and the pointer to the list of subjects.
  await page.getByRole('button', { name: '确定' }).click()
  await page.getByTestId('subject-guide').getByLabel('关闭').click()
}

const getMiddle = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]
const report = (name, value, aim) => console.log(`${name.padEnd(52)}${value.padEnd(28)}${aim}`)

const empty = await openTablet(blank, 'ready')
const visitor = await openTablet(home, 'learner', 'en-US')
const child = await openTablet(home, 'tabs', 'zh-CN')
await logIn(child.page)

/** A processor four times slower than this one, on a line of 10 Mbit/s that is 60 ms long. */
const slow = { rate: 4, line: { latency: 60, downloadThroughput: 1_250_000, uploadThroughput: 1_250_000 } }
const fast = { rate: 1, line: { latency: 0, downloadThroughput: -1, uploadThroughput: -1 } }
const becomeTablet = async ({ rate, line }) => {
  for (const { devTools } of [empty, visitor, child]) {
    await devTools.send('Emulation.setCPUThrottlingRate', { rate })
    await devTools.send('Network.emulateNetworkConditions', { offline: false, ...line })
  }
}

/** How long each takes to its first usable screen. By turns, so that a busy moment of the machine meets all three. */
const measureStart = async (name, rounds, [aimLoggedOut, aimLoggedIn]) => {
  const times = { empty: [], visitor: [], child: [] }
  for (let round = 0; round < rounds; round += 1) {
    times.empty.push(await empty.load())
    times.visitor.push(await visitor.load())
    times.child.push(await child.load())
  }
  const [base, loggedOut, loggedIn] = [times.empty, times.visitor, times.child].map(getMiddle)
  const toRatio = (time) => `${(time / base).toFixed(2)} (${Math.round(time)} ms to ${Math.round(base)} ms)`
  report(`First usable screen${name}, logged out`, toRatio(loggedOut), `aim ${aimLoggedOut}`)
  report(`First usable screen${name}, logged in`, toRatio(loggedIn), `aim ${aimLoggedIn}`)
}
await measureStart('', 9, [1.5, 2])
await becomeTablet(slow)
await measureStart(' on a slow tablet', 5, [1.5, 1.8])
await becomeTablet(fast)

/** What one load asks for, and how much comes over the line. What is fetched ahead for later screens does not count. */
const weigh = async ({ page, devTools, load }) => {
  const sizes = new Map()
  const isAsked = ({ initialPriority, url }) => initialPriority !== 'VeryLow' && !url.startsWith('data:')
  const begin = ({ requestId, request }) => isAsked(request) && sizes.set(requestId, 0)
  const end = ({ requestId, encodedDataLength }) => sizes.has(requestId) && sizes.set(requestId, encodedDataLength)
  devTools.on('Network.requestWillBeSent', begin).on('Network.loadingFinished', end)
  await load()
  await page.waitForTimeout(2000)
  devTools.off('Network.requestWillBeSent', begin).off('Network.loadingFinished', end)
  return { count: sizes.size, bytes: [...sizes.values()].reduce((sum, size) => sum + size, 0) }
}
const first = await weigh(visitor)
report('First load, compressed', `${Math.round(first.bytes / 1024)} KB`, 'aim below 450 KB')
report('Requests at start, logged out and in', `${first.count}, ${(await weigh(child)).count}`, '')

const openScreens = async (count) => {
  const tabs = child.page.getByTestId('tabs').getByRole('button')
  for (let i = 0; i < count; i += 1) {
    await tabs.nth(i % (await tabs.count())).click()
    await child.page.waitForTimeout(400)
    await child.page.keyboard.press('Escape')
    await child.page.waitForTimeout(400)
  }
  await child.devTools.send('HeapProfiler.collectGarbage')
  return (await child.devTools.send('Runtime.getHeapUsage')).usedSize
}
const before = await openScreens(8)
const growth = ((await openScreens(20)) - before) / 1024 / 1024
report('Memory after twenty screens', `${growth.toFixed(1)} MB more`, 'aim less than 5 MB')

const press = (name) => child.page.getByRole('button', { name }).last().click()
/** The share of a second for which the page works. */
const measureWork = async () => {
  const read = async () => {
    const { metrics } = await child.devTools.send('Performance.getMetrics')
    return Object.fromEntries(metrics.map(({ name, value }) => [name, value]))
  }
  const before = await read()
  await child.page.waitForTimeout(1000)
  const after = await read()
  return (after.TaskDuration - before.TaskDuration) / (after.Timestamp - before.Timestamp)
}
await child.devTools.send('Performance.enable')
await press(/^基础课/)
await child.page.waitForTimeout(5000)
const work = []
for (let second = 0; second < 5; second += 1) work.push(await measureWork())
report('Work at rest in a course', `${(100 * getMiddle(work)).toFixed(1)} %`, 'aim below 0.5 %')
await child.page.keyboard.press('Escape')

/** How long a child waits who has looked at the cover of a book and opens it, for the first time. */
const openBook = async (name) => {
  await press(name)
  await child.page.waitForTimeout(3000)
  const time = child.page.evaluate(
    () =>
      new Promise((resolve) => {
        let hasBegun = false
        const look = (pressedAt) => {
          const isLoading = !!document.querySelector('[data-testid="book-loading"]')
          hasBegun ||= isLoading
          if (hasBegun && !isLoading) resolve(performance.now() - pressedAt)
          else requestAnimationFrame(() => look(pressedAt))
        }
        addEventListener('click', ({ timeStamp }) => look(timeStamp), { capture: true, once: true })
      }),
  )
  await press(name)
  await time
  await press('关闭')
  await child.page.waitForTimeout(1000)
  return time
}
await press('绘本馆')
await becomeTablet({ rate: 4, line: { latency: 150, downloadThroughput: 500_000, uploadThroughput: 500_000 } })
const books = []
for (const name of ['Tuki Hides', 'Jump, Pip!', 'Hello, Moon!']) books.push(await openBook(name))
report('A new book on a slow tablet and a slow line', `${Math.round(getMiddle(books))} ms`, 'aim 1500 ms')
await becomeTablet(fast)
await child.page.keyboard.press('Escape')

const flight = 1300
await child.page.getByRole('button', { name: '领取' }).first().click()
const frames = await child.page.evaluate(
  (duration) =>
    new Promise((resolve) => {
      const start = performance.now()
      let count = 0
      const next = (now) => {
        count += 1
        if (now - start < duration) requestAnimationFrame(next)
        else resolve(count)
      }
      requestAnimationFrame(next)
    }),
  flight,
)
const due = Math.round((flight / 1000) * 60)
report('Frames lost while the coins fly', `${Math.max(0, due - frames)} of ${due}`, '')

await browser.close()
process.exit()
