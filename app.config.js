const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/** From version 16 on, Android turns every app on a tablet, unless it asks not to be turned. Nor does this one share the screen. */
const keepAcross = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    application.property = [{ $: { 'android:name': name, 'android:value': 'true' } }]
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$
    activity['android:resizeableActivity'] = 'false'
    // Either way round, as on an iPad.
    activity['android:screenOrientation'] = 'sensorLandscape'
    return mod
  })

/** The app itself asks for newer scripts, once the family has agreed. A tablet runs only those that are signed. */
const getUpdates = () => {
  const { SCRIPT_UPDATES_URL: url, SCRIPT_UPDATES_CERTIFICATE: codeSigningCertificate } = process.env
  if (!url) return { checkAutomatically: 'NEVER' }
  if (!codeSigningCertificate) throw new Error('SCRIPT_UPDATES_URL needs SCRIPT_UPDATES_CERTIFICATE: see .env.example')
  const codeSigningMetadata = { keyid: 'main', alg: 'rsa-v1_5-sha256' }
  return { url, checkAutomatically: 'NEVER', codeSigningCertificate, codeSigningMetadata }
}

/** What `app.json` says, with what depends on a setting. */
module.exports = ({ config }) =>
  keepAcross({
    ...config,
    updates: getUpdates(),
  })
