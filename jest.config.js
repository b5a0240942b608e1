const common = {
  preset: 'jest-expo/web',
  moduleNameMapper: { '\\.woff2$': '<rootDir>/src/testing/font.js' },
}

module.exports = {
  projects: [
    { ...common, displayName: 'app', roots: ['<rootDir>/src'], setupFiles: ['<rootDir>/jest.setup.js'] },
    { ...common, displayName: 'school', roots: ['<rootDir>/school'], testEnvironment: 'node' },
    { ...common, displayName: 'journeys', roots: ['<rootDir>/e2e'], testEnvironment: 'node' },
  ],
}
