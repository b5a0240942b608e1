const { getDefaultConfig } = require('expo/metro-config')
const { keepLicences } = require('./scripts/licences')

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('woff2')
// Settings are written into the files they are read in, so other settings need other files.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
config.cacheVersion = JSON.stringify(settings.sort())
keepLicences(config.serializer)
const { getTransformOptions } = config.transformer
// A module runs when it is first used, so a start does not wait for what the first screen can do without.
config.transformer.getTransformOptions = async (...about) => {
  const options = await getTransformOptions(...about)
  return { ...options, transform: { ...options.transform, inlineRequires: true } }
}
module.exports = config
