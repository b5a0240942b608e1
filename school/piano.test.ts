/** @jest-environment node */
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { library } from './demo/piano'

test('the piano library shows every page that was engraved, and no other', () => {
  const shown = library.flatMap(({ scores }) => scores.flatMap(({ scoreUris }) => scoreUris))
  const engraved = readdirSync(join(__dirname, '../src/static/piano-score')).map((file) => `/media/piano-score/${file}`)
  expect([...new Set(shown)].sort()).toEqual(engraved.sort())
})
