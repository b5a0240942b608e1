// The stand-in school, and the app with live reloading beside it.
import { spawn } from 'node:child_process'
import { installPackages, loadSettings, run } from './tools.mjs'

loadSettings()
installPackages()
const school = spawn('node', ['--import', 'tsx', 'school/index.ts'], { stdio: 'inherit' })
process.on('exit', () => school.kill())
const address = `http://localhost:${process.env.SCHOOL_PORT}`
const own = ['API_ROOT', 'RESOURCE_URL', 'STATIC_URL', 'SITE_URL'].map((name) => `EXPO_PUBLIC_${name}`)
run('npx expo start --web', {
  ...Object.fromEntries(own.map((name) => [name, process.env[name] || address])),
  EXPO_PUBLIC_WORKBENCH: '1',
})
