const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/** From version 16 on, Android turns every app on a tablet, unless it asks not to be turned. */
const keepAcross = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    application.property = [{ $: { 'android:name': name, 'android:value': 'true' } }]
    return mod
  })

/** What `app.json` says, with what depends on a setting. The app itself asks for newer scripts, once the family has agreed. */
module.exports = ({ config }) =>
  keepAcross({
    ...config,
    updates: { url: process.env.SCRIPT_UPDATES_URL || undefined, checkAutomatically: 'NEVER' },
  })
