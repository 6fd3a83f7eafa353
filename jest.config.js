/** Packages that Node cannot run without Babel. The browser's tests compile only these. */
const transformed =
  '(@?react-native|@?expo|@react-navigation|@gorhom|@legendapp|lucide-react-native|@launchdarkly|@sentry/react-native)';

const moduleNameMapper = {
  '^@/(.*)$': '<rootDir>/src/$1',
  // The package's default files are ".mjs", which Jest cannot require.
  '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
};

/**
 * Packages that Node can run without Babel. The phones' tests compile all others. Leaving these out saves several
 * seconds when Jest's cache is empty.
 */
const plain =
  'react|react-test-renderer|scheduler|react-is|jest[^/]*|@jest|pretty-format|@babel|axios|lodash|fuse.js|libphonenumber-js|stacktrace[^/]*|error-stack-parser|source-map[^/]*|@?fastify[^/]*|find-my-way|avvio|ws|pusher-js|@datadog|@amplitude';

/**
 * The preset's rule for Babel, with the React compiler. The builds use it too, and it changes when a component computes
 * something again.
 */
function compileLikeBuilds(system) {
  const { transform } = require(`jest-expo/${system}/jest-preset`);
  const [pattern, [babel, options]] = Object.entries(transform).find(([, rule]) => Array.isArray(rule));
  return { [pattern]: [babel, { ...options, caller: { ...options.caller, supportsReactCompiler: true } }] };
}

/** Tests the phone versions of all files with the real React Native. `test/phone` replaces the native code. */
const onPhone = (system) => ({
  displayName: system,
  preset: `jest-expo/${system}`,
  transform: compileLikeBuilds(system),
  roots: ['<rootDir>/test/phone'],
  testEnvironment: '<rootDir>/test/phone/environment.js',
  setupFilesAfterEnv: ['<rootDir>/test/phone/setup.ts'],
  resolver: 'react-native-reanimated/jest/resolver.js',
  transformIgnorePatterns: [`node_modules/(${plain})/`],
  moduleNameMapper,
});

module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/web',
      transform: compileLikeBuilds('web'),
      // With `test` and `sandbox`, so that a change there also runs the tests that use it.
      roots: ['<rootDir>/src', '<rootDir>/test', '<rootDir>/sandbox'],
      testMatch: ['<rootDir>/src/**/*.test.ts?(x)'],
      testEnvironment: '<rootDir>/test/browserEnvironment.js',
      setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
      transformIgnorePatterns: [`node_modules/(?!${transformed})`],
      moduleNameMapper: {
        ...moduleNameMapper,
        // The package's file for browsers only throws an error.
        '^ws$': '<rootDir>/node_modules/ws/index.js',
        '^@react-native/assets-registry/registry$':
          '<rootDir>/node_modules/react-native-web/dist/cjs/modules/AssetRegistry/index.js',
      },
    },
    ...['ios', 'android'].map(onPhone),
    {
      displayName: 'sandbox',
      roots: ['<rootDir>/sandbox', '<rootDir>/src/model'],
      testMatch: ['<rootDir>/sandbox/**/*.test.ts'],
      moduleNameMapper,
    },
    {
      displayName: 'e2e',
      roots: ['<rootDir>/e2e'],
      setupFilesAfterEnv: ['<rootDir>/e2e/support/setup.ts'],
      moduleNameMapper,
    },
  ],
};
