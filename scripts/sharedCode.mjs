import { createHash } from 'node:crypto'
import { appendFileSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

/**
 * The bundler makes the first screen wait for all that later screens share. The app loads it by itself, and at first only
 * the part that the home of a child needs (platform/sharedCode). The page names the scripts of the screens too, which are
 * fetched ahead.
 */
export const putOffSharedCode = (folder) => {
  const page = join(folder, 'index.html')
  const html = readFileSync(page, 'utf8')
  const [script, shared] = html.match(/<script src="([^"]*\/__common-[^"]*)" defer><\/script>/)
  const scripts = join(folder, dirname(shared))
  // Named after the file that the home begins with.
  const home = readdirSync(scripts).find((name) => name.startsWith('DefaultContent-'))
  if (!home) throw new Error('The home has no script of its own: is its file no longer called DefaultContent?')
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
  const loadedLater = readFileSync(join(folder, shared), 'utf8').match(/(?<=")\/_expo\/[^"]+\.js/g)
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
  const [tag, script] = html.match(/<script src="([^"]*\/index-[^"]*)" defer><\/script>/)
  const file = join(folder, script)
  const code = readFileSync(file, 'utf8')
  const modules = readModules(file)
  const runs = code.match(/^__r\(\d+\);$/gm)
  const imported = modules.get(Number(runs.pop().match(/\d+/))).uses
  const opener = imported.findIndex((id) => modules.get(id).line.includes('"openApp"'))
  const early = imported.slice(0, opener)
  // The bundler puts modules in the order in which they are asked for.
  const opening = code.indexOf(modules.get(imported[opener]).line)
  const beginning = [code.slice(0, opening), ...runs, ...early.map((id) => `__r(${id});`)].join('\n')
  const names = [writeScript(dirname(file), 'begin', beginning), writeScript(dirname(file), 'index', code.slice(opening))]
  rmSync(file)
  writeFileSync(page, html.replace(tag, names.map((name) => `<script src="${dirname(script)}/${name}" defer></script>`).join('')))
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
    .flatMap((line) => line.match(/(?<=uri:")\/assets\/[^"]+\.svg/) ?? [])
    .filter((picture) => statSync(join(folder, picture)).size < smallPicture)
  appendFileSync(script, `\nglobalThis.fetchAhead?.(${JSON.stringify(pictures)});`)
}

/** The modules of a script by their numbers. Each is a line, which ends with its number and those of what it uses. */
const readModules = (file) =>
  new Map(
    readFileSync(file, 'utf8')
      .split('\n')
      .flatMap((line) => {
        const [, id, uses = '[]'] = line.match(/^__d\(.*\},(\d+)(?:,([[{].*))?\);?$/) ?? []
        if (!id) return []
        // What is loaded on demand stands there with the address of its file.
        const { paths = {}, ...numbers } = JSON.parse(uses)
        return [[Number(id), { line, uses: Object.values(numbers).filter((number) => !(number in paths)) }]]
      }),
  )

/** The lines of all modules that are needed for some, as far as they are among these. */
const follow = (modules, wanted) => {
  const found = new Set()
  const add = (id) => {
    const module = modules.get(id)
    if (!module || found.has(module.line)) return
    found.add(module.line)
    module.uses.forEach(add)
  }
  for (const id of wanted) add(id)
  return [...found]
}
