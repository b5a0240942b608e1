const { existsSync, readFileSync } = require('node:fs')

const list = require.resolve('es-toolkit').replace(/js$/, 'mjs')
const toolkit = existsSync(list) ? readFileSync(list, 'utf8') : ''
const paths = Object.fromEntries([...toolkit.matchAll(/"\.\/(\w+\/(\w+))\.mjs"/g)].map(([, path, name]) => [name, path]))

/** The bundler takes in whole packages. Of es-toolkit it is given the functions that are used. */
const pickFunctions = ({ types }) => ({
  visitor: {
    ImportDeclaration(statement) {
      const { source, specifiers, importKind } = statement.node
      if (source.value !== 'es-toolkit' || importKind === 'type') return
      const missing = specifiers.find(({ imported }) => !paths[imported?.name])
      if (missing) return console.warn(`The app takes in all of es-toolkit: ${missing.local.name} has no file of its own there.`)
      const toImport = (name) => types.importDeclaration([name], types.stringLiteral(`es-toolkit/${paths[name.imported.name]}`))
      statement.replaceWithMultiple(specifiers.map(toImport))
    },
  },
})

module.exports = (api) => {
  const isTest = api.env('test')
  return {
    presets: ['babel-preset-expo'],
    // Tests load modules by themselves, so an import on demand becomes a plain one.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [pickFunctions],
  }
}
