const { existsSync, readdirSync, readFileSync, writeFileSync } = require('node:fs')
const { dirname, join, relative } = require('node:path')

// Whoever gets the app also gets the licences of what it is made of: `licences.txt` lies beside it.

const root = join(__dirname, '..')
/** Of fonts and of the speech model, which are no packages. */
const ownFiles = [
  'src/static/speech/LICENCES.txt',
  'src/static/fonts/EduSABeginner-LICENSE.txt',
  'src/static/fonts/Mitr-LICENSE.txt',
]

const isLicence = (name) => /^(licen[cs]e|copying|notice)/i.test(name)

const describe = (folder) => {
  const { name, version, license } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'))
  const texts = readdirSync(folder)
    .filter(isLicence)
    .map((file) => readFileSync(join(folder, file), 'utf8').trim())
  return [`== ${name} ${version} (${license ?? 'see below'})`, ...texts].join('\n\n')
}

/** The folder of the package that a module belongs to. */
const findPackage = (path) => path.match(/^.*\/node_modules\/(?:@[^/]+\/)?[^/]+/)?.[0]

/** Notes which packages the bundler takes in, and writes their licences down when the export is done. */
const keepLicences = (serializer) => {
  const folders = new Set()
  const { processModuleFilter = () => true } = serializer
  serializer.processModuleFilter = (module) => {
    const folder = findPackage(module.path)
    if (folder && existsSync(join(folder, 'package.json'))) folders.add(folder)
    return processModuleFilter(module)
  }
  const output = process.argv[process.argv.indexOf('--output-dir') + 1]
  if (!process.argv.includes('export') || !process.argv.includes('--output-dir')) return
  process.on('exit', () => {
    if (!folders.size) return
    const own = ownFiles.map(
      (file) => `== ${relative(root, dirname(join(root, file)))}\n\n${readFileSync(join(root, file), 'utf8').trim()}`,
    )
    const licences = [...[...folders].sort().map(describe), ...own]
    writeFileSync(join(output, 'licences.txt'), `${licences.join('\n\n\n')}\n`)
  })
}

module.exports = { keepLicences }
