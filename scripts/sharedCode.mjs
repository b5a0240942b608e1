import { createHash } from 'node:crypto'
import { appendFileSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

/** What the bundler writes may look otherwise one day. Until all is found, the page stays as it was. */
const need = (found, name) => {
  if (!found) throw new Error(`${name} is not to be found`)
  return found
}

/**
 * The bundler makes the first screen wait for all that later screens share. The app loads it by itself, and at first only
 * the part that the home of a child needs (platform/sharedCode). The page names the scripts of the screens too, which are
 * fetched ahead.
 */
export const putOffSharedCode = (folder) => {
  const page = join(folder, 'index.html')
  const html = readFileSync(page, 'utf8')
  const [script, shared] = need(html.match(/<script src="([^"]*\/__common-[^"]*)" defer><\/script>/), 'what all screens share')
  const scripts = join(folder, dirname(shared))
  // Named after the file that the home begins with.
  const isHome = (name) => name.startsWith('DefaultContent-')
  const home = need(readdirSync(scripts).find(isHome), 'the script of the home, DefaultContent,')
  const modules = readModules(join(folder, shared))
  const wanted = [...readModules(join(scripts, home)).values()].flatMap(({ uses }) => uses)
  const part = follow(modules, wanted).join('\n')
  const name = writeScript(scripts, 'home', part)
  const toLink = (mark, address) => `<link ${mark} as="script" href="${address}" />`
  const files = readFileSync('src/app/screens.tsx', 'utf8').matchAll(/import\('[^']*\/(\w+)'\)/g)
  const names = new Set([...files].map(([, file]) => file))
  const screens = readdirSync(scripts).filter((file) => names.has(file.replace(/-\w+\.js$/, '')))
  for (const screen of screens) bringPictures(folder, join(scripts, screen), modules)
  // What they load in their turn comes with them: a recording may have to be written down when the line is gone.
  const loadedLater = readFileSync(join(folder, shared), 'utf8').match(/(?<=")\/_expo\/[^"]+\.js/g) ?? []
  const ahead = new Set([...screens.map((file) => `${dirname(shared)}/${file}`), ...loadedLater])
  const links =
    toLink('id="shared-code"', shared) +
    toLink('id="home-code"', `${dirname(shared)}/${name}`) +
    [...ahead].map((address) => toLink('class="screen-code"', address)).join('')
  writeFileSync(page, html.replace(script, links))
}

/**
 * The script is cut where the app opens. Its beginning, all that the entry imports before, runs while the rest is on its
 * way: the texts, the login and the home are asked for by then.
 */
export const beginEarly = (folder) => {
  const page = join(folder, 'index.html')
  const html = readFileSync(page, 'utf8')
  const [tag, script] = need(html.match(/<script src="([^"]*\/index-[^"]*)" defer><\/script>/), "the app's script")
  const file = join(folder, script)
  const code = readFileSync(file, 'utf8')
  const modules = readModules(file)
  const runs = code.match(/^__r\(\d+\);$/gm) ?? []
  const { uses } = need(modules.get(Number(runs.pop()?.match(/\d+/))), 'the module that the app begins with')
  const opener = need(
    uses.find((id) => modules.get(id)?.code.includes('"openApp"')),
    'the module that exports openApp',
  )
  const early = uses.slice(0, uses.indexOf(opener))
  // The bundler puts modules in the order in which they are asked for.
  const opening = code.indexOf(modules.get(opener).code)
  const before = new Set(splitScript(code.slice(0, opening).trim()))
  const isBefore = (module) => before.has(module)
  need(early.every((id) => modules.has(id)) && follow(modules, early).every(isBefore), 'all that is imported before openApp')
  const beginning = [code.slice(0, opening), ...runs, ...early.map((id) => `__r(${id});`)].join('\n')
  const names = [writeScript(dirname(file), 'begin', beginning), writeScript(dirname(file), 'index', code.slice(opening))]
  writeFileSync(page, html.replace(tag, names.map((name) => `<script src="${dirname(script)}/${name}" defer></script>`).join('')))
  rmSync(file)
}

const writeScript = (folder, name, code) => {
  const file = `${name}-${createHash('md5').update(code).digest('hex')}.js`
  writeFileSync(join(folder, file), code)
  return file
}

/** Larger ones are worth their wait. In bytes. */
const smallPicture = 16_000

/** With a screen come its small pictures: the line may be gone when they are to show (platform/keepAtHand). */
const bringPictures = (folder, script, shared) => {
  const own = readModules(script)
  const pictures = follow(new Map([...shared, ...own]), own.keys())
    .flatMap((code) => code.match(/(?<=uri:")\/assets\/[^"]+\.svg/) ?? [])
    .filter((picture) => statSync(join(folder, picture)).size < smallPicture)
  appendFileSync(script, `\nglobalThis.fetchAhead?.(${JSON.stringify(pictures)});`)
}

/** Each module begins on a line of its own, and so does what runs in the end. */
const splitScript = (code) => code.split(/\n(?=__[dr]\()/)

/** The modules of a script by their numbers. Each ends with its number and those of what it uses. */
const readModules = (file) => {
  const modules = splitScript(readFileSync(file, 'utf8')).filter((part) => part.startsWith('__d('))
  const read = (code) => {
    const [, id, uses = '[]'] = need(code.match(/^__d\(.*\},(\d+)(?:,([[{].*?))?\);?\s*$/s), `the number of a module in ${file}`)
    // What is loaded on demand stands there with the address of its file.
    const { paths = {}, ...numbers } = JSON.parse(uses)
    return [Number(id), { code, uses: Object.values(numbers).filter((number) => !(number in paths)) }]
  }
  return new Map(need(modules.length && modules, `a module in ${file}`).map(read))
}

/** The code of all modules that are needed for some, as far as they are among these. */
const follow = (modules, wanted) => {
  const found = new Set()
  const add = (id) => {
    const module = modules.get(id)
    if (!module || found.has(module.code)) return
    found.add(module.code)
    module.uses.forEach(add)
  }
  for (const id of wanted) add(id)
  return [...found]
}
