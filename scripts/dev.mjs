// The stand-in school, and the app with live reloading beside it.
import { spawn } from 'node:child_process'
import { installPackages, loadSettings, run } from './tools.mjs'

loadSettings()
installPackages()
const env = { ...process.env, LIVE_APP: 'http://localhost:8081' }
const school = spawn('node', ['--import', 'tsx', 'school/index.ts'], { stdio: 'inherit', env })
process.on('exit', () => school.kill())
run('npx expo start --web', {
  EXPO_PUBLIC_API_ROOT: process.env.EXPO_PUBLIC_API_ROOT || `http://localhost:${process.env.SCHOOL_PORT}`,
  EXPO_PUBLIC_WORKBENCH: '1',
})
