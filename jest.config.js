/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver.js',
  testMatch: ['<rootDir>/{src,demo,scripts}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/tests/setupJest.ts'],
  setupFilesAfterEnv: ['<rootDir>/tests/afterTests.ts'],
  // The first test of a file also waits for its modules, and often for the demo catalogue.
  testTimeout: 30_000,
  // A file is a mere number here. Jest would read all films of the demo catalogue to find that out, for each test file.
  moduleNameMapper: {'^\\./media/.+\\.\\w+$': '<rootDir>/demo/media/avatars/man_avatar_1.png'},
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@expo-google-fonts|react-navigation|@react-navigation|@gorhom|@shopify|@noble|uuid|react-redux|@reduxjs|immer|react-instantsearch-core)([/-]|$))',
  ],
};
