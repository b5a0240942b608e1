// The app's script for a tablet: `npm run bundle -- android` or `ios`.
import { exportApp, installPackages, loadSettings } from './tools.mjs'

loadSettings()
installPackages()
const platform = process.argv[2] ?? 'android'
exportApp(platform, `dist-${platform}`)
