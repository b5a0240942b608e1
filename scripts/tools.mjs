// What the commands of this project share. Nothing here may need an installed package.
import { spawnSync } from 'node:child_process'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { brotliCompressSync, constants } from 'node:zlib'
import { beginEarly, putOffSharedCode } from './sharedCode.mjs'

/** Runs a command in this terminal, and stops with it when it fails. */
export const run = (command, env = {}) => {
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit', env: { ...process.env, ...env } })
  if (status !== 0) process.exit(status ?? 1)
}

/** Variables that are set stay; .env comes next, and the documented defaults fill the rest. */
export const loadSettings = () => {
  for (const file of ['.env', '.env.example']) if (existsSync(file)) process.loadEnvFile(file)
}

/** When a file, or anything in a folder, was changed last. What tools hide there does not count. */
export const changedAt = (path) => {
  if (!existsSync(path)) return 0
  const { mtimeMs } = statSync(path)
  if (!statSync(path).isDirectory()) return mtimeMs
  const names = readdirSync(path).filter((name) => !name.startsWith('.'))
  return Math.max(mtimeMs, ...names.map((name) => changedAt(join(path, name))))
}

/** Installs the packages of the lock file when they are missing or older than it. */
export const installPackages = () => {
  if (changedAt('node_modules/.package-lock.json') < changedAt('package-lock.json')) run('npm ci --no-audit --no-fund')
}

const listScripts = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter((file) => file.endsWith('.js'))
    .map((file) => join(folder, file))

/** In bytes. Larger ones are worth a request of their own. */
const tinyPicture = 4000

/** Writes tiny pictures into the scripts that show them: none comes later than its screen, or gets lost with the line. */
const inlinePictures = (folder) => {
  for (const script of listScripts(folder)) {
    const code = readFileSync(script, 'utf8').replace(/(?<=uri:)"(\/assets\/[^"]+\.svg)"/g, (address, picture) => {
      const drawing = readFileSync(join(folder, picture), 'utf8').trim()
      if (drawing.length > tinyPicture) return address
      return JSON.stringify(`data:image/svg+xml,${drawing.replace(/[#%\n]/g, encodeURIComponent)}`)
    })
    writeFileSync(script, code)
  }
}

/** Lays a small copy beside each script, which the school sends in its place. The last percent would take as long again. */
export const packScripts = (folder) => {
  const params = { [constants.BROTLI_PARAM_QUALITY]: 10 }
  for (const script of listScripts(folder)) writeFileSync(`${script}.br`, brotliCompressSync(readFileSync(script), { params }))
}

const quietly = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' }
export const exportApp = (platform, folder, env = {}, options = '') => {
  run(`npx expo export -p ${platform} --output-dir ${folder} ${options}`, { ...quietly, ...env })
  if (platform !== 'web') return
  for (const hasten of [inlinePictures, putOffSharedCode, beginEarly]) {
    try {
      hasten(folder)
    } catch ({ message }) {
      console.warn(`The app is whole, but starts more slowly than it could (see npm run bench): ${message}.`)
    }
  }
  packScripts(folder)
}

/** Builds the app, unless it stands there as it is. Settings are written into it, so they count too. */
export const buildApp = (folder = 'dist', env = {}, platform = 'web', options = '') => {
  const builders = ['scripts', 'babel.config.js', 'metro.config.js']
  const sources = ['src', 'public', 'app.json', 'app.config.js', 'package-lock.json', ...builders]
  const settings = Object.entries({ ...process.env, ...env }).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  const wanted = JSON.stringify(settings.sort())
  const note = join(folder, '.settings')
  const isSame = existsSync(note) && readFileSync(note, 'utf8') === wanted
  if (isSame && changedAt(join(folder, 'metadata.json')) >= Math.max(...sources.map(changedAt))) return
  exportApp(platform, folder, env, options)
  writeFileSync(note, wanted)
}

/** The build for the tests, which has the workbench too. */
export const buildAppForTests = () => buildApp('dist-test', { EXPO_PUBLIC_WORKBENCH: '1' })

/** The scripts for tablets as the journeys run them: readable, so that an error names the function it comes from. */
export const buildScriptsForTests = () =>
  buildApp('dist-tablet', { EXPO_PUBLIC_API_ROOT: '' }, 'android -p ios', '--no-bytecode --no-minify')

const findOnPath = (names) =>
  process.env.PATH.split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(existsSync)

const findChromium = () =>
  process.env.CHROMIUM || findOnPath(['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'])

/** The browser for the tests: an installed one, else the test tool's own, else the system's package. */
export const installChromium = async () => {
  if (findChromium()) return findChromium()
  const { chromium } = await import('playwright-core')
  if (existsSync(chromium.executablePath())) return chromium.executablePath()
  const attempt = (command) => spawnSync(command, { shell: true, stdio: 'inherit', timeout: 300_000 }).status === 0
  if (attempt('npx playwright-core install chromium') && existsSync(chromium.executablePath())) return chromium.executablePath()
  const asRoot = process.getuid?.() === 0 ? '' : 'sudo '
  attempt(`${asRoot}apt-get update && ${asRoot}apt-get install -y chromium fonts-noto-cjk`)
  if (findChromium()) return findChromium()
  console.error('The tests need a Chromium. Install one, or name it in the variable CHROMIUM.')
  process.exit(1)
}
