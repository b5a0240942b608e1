// Finds imports from a floor above one's own (see GUIDE.md).
import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

const floors = [
  /^src\/(core\/(constants|config)|platform|static)\b/,
  /^src\/i18n\b/,
  /^src\/core\/(?!models)/,
  /^src\/core\/models\b/,
  /^src\/tablet\/components\b/,
  /^src\/tablet\b/,
  /^src\/app\b/,
]
const getFloor = (path) => floors.findIndex((floor) => floor.test(path))

const files = readdirSync('src', { recursive: true }).map((file) => join('src', file))
// Tests and exhibits may look at everything.
const own = files.filter((file) => /\.tsx?$/.test(file) && !/(\.test|\/exhibits)\.tsx?$/.test(file) && getFloor(file) >= 0)
const wrong = own.flatMap((file) =>
  [...readFileSync(file, 'utf8').matchAll(/(?:from|import) ?\(?'(@\/|\.[^']*\/)([^']*)'/g)]
    .map(([, start, rest]) => (start === '@/' ? join('src', rest) : join(dirname(file), start, rest)))
    .filter((imported) => getFloor(imported) > getFloor(file))
    .map((imported) => `${file} imports ${imported}, which is on a floor above it (see GUIDE.md).`),
)
if (wrong.length) {
  console.error(wrong.join('\n'))
  process.exit(1)
}
