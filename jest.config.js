const { transformIgnorePatterns } = require('jest-expo/web/jest-preset');

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/web',
  // The app's log lines; `--silent=false` shows them.
  silent: true,
  testMatch: ['<rootDir>/{src,backend,scripts}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  // @noble ships ES modules only.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@noble|'),
  ),
  transform: { '\\.woff2$': 'jest-expo/src/preset/assetFileTransformer.js' },
  moduleNameMapper: {
    '^@/platform/sqlite$': '<rootDir>/src/platform/sqlite.node.ts',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
};
