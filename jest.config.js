const { transform, transformIgnorePatterns } = require('jest-expo/web/jest-preset');

const SCRIPTS = '\\.[jt]sx?$';
const [babel, { caller }] = transform[SCRIPTS];

// Workers take over the environment of this process.
process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --require "${require.resolve('./jest.worker.js')}"`;

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/web',
  // The app's log lines; `--silent=false` shows them.
  silent: true,
  // A busy machine is slow. What never ends is found all the same.
  testTimeout: 60_000,
  testMatch: ['<rootDir>/{src,backend,scripts}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  // @noble and marked ship ES modules only; @shopify is to find the browser's react-native.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@noble|@shopify|marked|'),
  ),
  transform: {
    // Our views are tested as they are shipped: through the React Compiler. Packages are not.
    '/node_modules/.*\\.[jt]sx?$': [babel, { caller }],
    [SCRIPTS]: [babel, { caller: { ...caller, supportsReactCompiler: true } }],
    '\\.woff2$': 'jest-expo/src/preset/assetFileTransformer.js',
  },
  moduleNameMapper: {
    '^@/platform/database/sqlite$': '<rootDir>/src/platform/database/sqlite.node.ts',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
};
