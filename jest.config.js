const common = {
  preset: 'jest-expo/web',
  moduleNameMapper: { '\\.woff2$': '<rootDir>/src/testing/font.js' },
}

/** The packages that come as modules only, beside the app. */
const transformIgnorePatterns = [
  '/node_modules/(?!(cmu-pronouncing-dictionary|mpg123-decoder|@wasm-audio-decoders|simple-yenc)/)',
]

module.exports = {
  projects: [
    {
      ...common,
      displayName: 'app',
      roots: ['<rootDir>/src'],
      setupFiles: ['<rootDir>/jest.setup.js'],
      moduleNameMapper: { ...common.moduleNameMapper, '^@react-navigation/native$': '<rootDir>/src/testing/navigation.ts' },
    },
    {
      ...common,
      displayName: 'school',
      roots: ['<rootDir>/school'],
      testEnvironment: 'node',
      transformIgnorePatterns,
    },
    { ...common, displayName: 'journeys', roots: ['<rootDir>/e2e'], testEnvironment: 'node', transformIgnorePatterns },
  ],
}
