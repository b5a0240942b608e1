import { execFileSync } from 'node:child_process'
import { getScriptFile } from './tablet'

const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
}

test("a tablet's own engine takes the script", () => {
  const compiler = require.resolve(`hermes-compiler/hermesc/${compilers[process.platform]}`)
  // Without polishing, which takes a minute and finds nothing more.
  execFileSync(compiler, ['-O0', '-w', '-emit-binary', '-out', 'dist-tablet/android.hbc', getScriptFile('android')])
}, 60_000)
