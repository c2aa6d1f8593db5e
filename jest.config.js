const { transform, transformIgnorePatterns } = require('jest-expo/android/jest-preset');

// Packages whose entry for phones is an ES module, which Jest can't load untransformed.
const esModules = ['immer', 'react-redux', '@shopify/flash-list', 'three'].join('|');

/** Several times as fast as Babel, which only the application's tests need, for its plugins. */
const swc = {
  jsc: {
    parser: { syntax: 'typescript', tsx: true },
    target: 'es2023',
    transform: { react: { runtime: 'automatic' } },
  },
  module: { type: 'commonjs' },
};

/** Settings for tests that run in Node: the server, the tools and the simulated phone. */
const node = {
  testEnvironment: 'node',
  // Looking up a global name takes long in Jest's sandbox; drawings and songs do it millions of times.
  sandboxInjectedGlobals: ['Math'],
  transformIgnorePatterns: ['/node_modules/(?!(jose|three|expo/virtual|@dicebear)/)'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transform: { '\\.m?[jt]sx?$': ['@swc/jest', swc] },
};

module.exports = {
  // In milliseconds; long enough for a machine whose processors are all busy.
  testTimeout: 300_000,
  // Restarts workers that use more memory: the drawings, the dictionary and the models are large.
  workerIdleMemoryLimit: '1500MB',
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/app/**/*.test.{ts,tsx}'],
      transform: {
        // Babel needs ten seconds for it.
        '/node_modules/three/.+\\.js$': ['@swc/jest', swc],
        ...transform,
        '\\.(lottie|glb|xpng|xjpg)$': 'jest-expo/src/preset/assetFileTransformer.js',
      },
      setupFiles: ['<rootDir>/jest.setup.ts'],
      // Lets animations run without a device.
      resolver: 'react-native-worklets/jest/resolver',
      transformIgnorePatterns: transformIgnorePatterns.map(pattern => pattern.replace('(?!(', `(?!(${esModules}|`)),
    },
    {
      ...node,
      displayName: 'server',
      testMatch: ['<rootDir>/{server,models,world,art,kit,scripts}/**/*.test.ts'],
    },
    { ...node, displayName: 'phone', testMatch: ['<rootDir>/e2e/phone/*.test.ts'] },
  ],
};
