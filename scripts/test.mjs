// Every check: types, lint, the tests of the modules and of the school, and the journeys in a real browser and on tablets.
import { readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildAppForTests, buildScriptsForTests, installChromium, installPackages, loadSettings, run } from './tools.mjs'

loadSettings()
installPackages()
const CHROMIUM = await installChromium()
run('npm run --silent check')
buildAppForTests()
buildScriptsForTests()
const only = process.argv
  .slice(2)
  .map((word) => JSON.stringify(word))
  .join(' ')
const counts = { numPassedTests: 0, numFailedTests: 0 }
const runTests = (projects, options) => {
  const results = join(tmpdir(), `results-${process.pid}.json`)
  run(`npx jest --selectProjects ${projects} --passWithNoTests --json --outputFile=${results} ${options} ${only}`, { CHROMIUM })
  const report = JSON.parse(readFileSync(results, 'utf8'))
  for (const name of Object.keys(counts)) counts[name] += report[name]
}

runTests('app school', '--testTimeout=30000')
// Each journey has a browser and a school of its own: too many at once would keep one another waiting.
runTests('journeys', '--maxWorkers=3')
console.log(`${counts.numPassedTests} passed, ${counts.numFailedTests} failed`)
