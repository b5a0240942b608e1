// The app and the stand-in school, on one address.
import { buildApp, installPackages, loadSettings, run } from './tools.mjs'

loadSettings()
installPackages()
buildApp()
run('node --import tsx school/index.ts')
