// Every picture that the code names is there, and all are as `art/` draws them. Drawing takes a while, so only changes are drawn.
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { changedAt, run } from './tools.mjs'

const named = readdirSync('src', { recursive: true })
  .filter((file) => /\.tsx?$/.test(file))
  .flatMap((file) => [...readFileSync(join('src', file), 'utf8').matchAll(/'@\/(static\/[\w/-]+\.\w+)'/g)])
const missing = new Set(named.map(([, file]) => file).filter((file) => !existsSync(join('src', file))))
for (const file of missing) console.error(`not drawn: ${file}`)
if (missing.size) process.exit(1)

const note = 'node_modules/.cache/pictures-checked'
if (changedAt(note) < Math.max(changedAt('art'), changedAt('src/static'))) {
  run('npx tsx art/draw.ts --check && npx tsx art/animated/draw.ts --check')
  mkdirSync(dirname(note), { recursive: true })
  writeFileSync(note, '')
}
