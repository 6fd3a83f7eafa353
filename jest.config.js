const transformed =
  '(@?react-native|@?expo|@react-navigation|@shopify|@gorhom|@legendapp|lucide-react-native|@launchdarkly|@sentry/react-native)';

const inNode = {
  testEnvironment: 'node',
  // The usual pattern also takes scripts/test.mjs, the command itself, for a test.
  testMatch: ['**/*.test.ts?(x)'],
  transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
};

module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/web',
      roots: ['<rootDir>/src'],
      testEnvironment: '<rootDir>/test/browserEnvironment.js',
      setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
      transformIgnorePatterns: [`node_modules/(?!${transformed})`],
      moduleNameMapper: {
        '^@/(.*)$': '<rootDir>/src/$1',
        '^ws$': '<rootDir>/node_modules/ws/index.js',
        // Jest cannot require the ".mjs" files that the package offers first.
        '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
        '^@react-native/assets-registry/registry$':
          '<rootDir>/node_modules/react-native-web/dist/cjs/modules/AssetRegistry/index.js',
      },
    },
    { displayName: 'sandbox', roots: ['<rootDir>/sandbox'], ...inNode },
    { displayName: 'e2e', roots: ['<rootDir>/e2e'], setupFilesAfterEnv: ['<rootDir>/e2e/support/setup.ts'], ...inNode },
  ],
};
