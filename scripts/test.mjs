// Every check: types, lint, the tests of the modules and of the school, and the journeys in a real browser.
import { readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildAppForTests, installChromium, installPackages, loadSettings, run } from './tools.mjs'

loadSettings()
installPackages()
const CHROMIUM = await installChromium()
run('npm run --silent check')
buildAppForTests()
const results = join(tmpdir(), `results-${process.pid}.json`)
run(`npx jest --json --outputFile=${results} ${process.argv.slice(2).join(' ')}`, { CHROMIUM })
const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(results, 'utf8'))
console.log(`${numPassedTests} passed, ${numFailedTests} failed`)
