const { transform, transformIgnorePatterns } = require('jest-expo/android/jest-preset');

// Packages whose entry for phones is an ES module: transformed like the toolkit's own.
const esModules = ['immer', 'react-redux', '@shopify/flash-list', 'three'].join('|');

/** Several times as fast as Babel, which the application's own tests need for its plugins. */
const swc = {
  jsc: {
    parser: { syntax: 'typescript', tsx: true },
    target: 'es2023',
    transform: { react: { runtime: 'automatic' } },
  },
  module: { type: 'commonjs' },
};

/** What runs in Node: the server, the tools, and the phone's stand-ins. */
const node = {
  testEnvironment: 'node',
  transformIgnorePatterns: ['/node_modules/(?!(jose|three|expo/virtual|@dicebear)/)'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transform: { '\\.m?[jt]sx?$': ['@swc/jest', swc] },
};

module.exports = {
  // For a machine with every core busy.
  testTimeout: 300_000,
  // What one file leaves behind is given back before the next: the drawings, the dictionary and the model are large.
  workerIdleMemoryLimit: '1500MB',
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/app/**/*.test.{ts,tsx}'],
      transform: { ...transform, '\\.(lottie|glb|xpng|xjpg)$': 'jest-expo/src/preset/assetFileTransformer.js' },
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
