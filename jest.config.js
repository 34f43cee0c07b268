const SCRIPTS = '\\.[jt]sx?$';
const PHONE_TESTS = '\\.phone\\.test\\.tsx?$';

// On the phone preset the app is to call a real backend, through Node's own `fetch`.
process.env.EXPO_PUBLIC_USE_RN_FETCH = 'true';
// Workers take over the environment of this process.
process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --require "${require.resolve('./jest.worker.js')}"`;

/** @type {import('jest').Config} */
module.exports = {
  // The app's log lines; `--silent=false` shows them.
  silent: true,
  // A busy machine is slow. What never ends is found all the same.
  testTimeout: 60_000,
  projects: [
    project('web', {
      testMatch: ['<rootDir>/{src,backend,scripts}/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: [PHONE_TESTS],
      setupFilesAfterEnv: ['<rootDir>/jest.setup.js', '<rootDir>/src/testing/browserGaps.js'],
      moduleNameMapper: {
        '^@/platform/database/sqlite$': '<rootDir>/src/platform/database/sqlite.node.ts',
      },
    }),
    project('android', {
      testMatch: ['<rootDir>/src/**/*.phone.test.{ts,tsx}'],
      setupFilesAfterEnv: [
        '<rootDir>/jest.setup.js',
        '<rootDir>/src/testing/phone/nativeLibraries.ts',
      ],
      resolver: 'react-native-worklets/jest/resolver.js',
    }),
  ],
};

function project(platform, { moduleNameMapper, ...settings }) {
  const { transform, transformIgnorePatterns } = require(`jest-expo/${platform}/jest-preset`);
  const [babel, { caller }] = transform[SCRIPTS];
  return {
    preset: `jest-expo/${platform}`,
    // @noble and marked ship ES modules only; the others are to find the preset's react-native.
    transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', '(?!(@noble|@sbaiahmed1|@shopify|lottie-react-native|marked|'),
    ),
    transform: {
      // Our views are tested as they are shipped: through the React Compiler. Packages are not.
      '/node_modules/.*\\.[jt]sx?$': [babel, { caller }],
      [SCRIPTS]: [babel, { caller: { ...caller, supportsReactCompiler: true } }],
      '\\.woff2$': 'jest-expo/src/preset/assetFileTransformer.js',
    },
    moduleNameMapper: { ...moduleNameMapper, '^@/(.*)$': '<rootDir>/src/$1' },
    ...settings,
  };
}
