// Writes the animations into src/static/animated. Run again, it changes nothing. `--check` only looks, and fails when
// anything would change.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { animatedFiles } from '.'

const files = animatedFiles()
const isNew = ([file, content]: readonly [string, Buffer]) => !existsSync(file) || !readFileSync(file).equals(content)
const changed = [...files]
  .map(([file, content]) => [join(__dirname, '../../src/static/animated', file), content] as const)
  .filter(isNew)

const onlyLooks = process.argv.includes('--check')
for (const [file, content] of onlyLooks ? [] : changed) {
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(file, content)
}
console.log(`${files.size} animation files, ${changed.length} changed`)
process.exitCode = onlyLooks && changed.length ? 1 : 0
