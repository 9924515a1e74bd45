/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver.js',
  testMatch: ['<rootDir>/{src,demo,scripts}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/tests/setupJest.ts'],
  setupFilesAfterEnv: ['<rootDir>/tests/afterTests.ts'],
  // The first test of a file also waits for its modules, and often for the demo catalogue.
  testTimeout: 30_000,
  transform: {'\\.vtt$': 'jest-expo/src/preset/assetFileTransformer.js'},
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@gorhom|@shopify|@noble|uuid|react-redux|@reduxjs|immer|react-instantsearch-core)([/-]|$))',
  ],
};
