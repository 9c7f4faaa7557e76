/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  testEnvironment: './jest.environment.js',
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/e2e/', '/scripts/test.mjs'],
  // With a cold cache, code loaded by import() is compiled on the test's time: half a minute on a busy machine.
  testTimeout: 120_000,
  setupFilesAfterEnv: ['./jest.setup.ts'],
  // Packages that ship modules only, besides those that the preset transforms already.
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|expo|@expo|@react-navigation|standard-navigation|react-redux|redux|@noble)(/|-|$))',
  ],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@testing/(.*)$': '<rootDir>/testing/$1',
  },
};
