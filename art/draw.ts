// Writes every picture into src/static, and takes away what is drawn no more. Run again, it changes nothing.
// `--check` only looks, and fails when anything would change.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { pictures } from './pictures'
import { toSvg } from './svg'

const source = join(__dirname, '../src')

const files = new Map<string, Buffer>()
for (const [group, members] of Object.entries(pictures)) {
  for (const [name, picture] of Object.entries(members)) {
    const svg = toSvg(picture)
    if (picture.isBitmap) files.set(`${group}/${name}.png`, new Resvg(svg).render().asPng())
    else files.set(`${group}/${name}.svg`, Buffer.from(svg))
  }
}

const onlyLooks = process.argv.includes('--check')
let changed = 0
for (const [file, content] of files) {
  const path = join(source, 'static', file)
  if (existsSync(path) && readFileSync(path).equals(content)) continue
  changed += 1
  if (onlyLooks) continue
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(path, content)
}
const groups = Object.keys(pictures).filter((group) => existsSync(join(source, 'static', group)))
for (const file of groups.flatMap((group) => readdirSync(join(source, 'static', group)).map((name) => `${group}/${name}`))) {
  if (files.has(file)) continue
  changed += 1
  if (!onlyLooks) rmSync(join(source, 'static', file))
}

console.log(`${files.size} pictures, ${changed} changed`)
if (onlyLooks && changed) process.exitCode = 1
