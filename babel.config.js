module.exports = (api) => {
  const isTest = api.env('test')
  return {
    presets: ['babel-preset-expo'],
    // Tests load modules by themselves, so an import on demand becomes a plain one.
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  }
}
