const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/$1' },
  modulePathIgnorePatterns: ['<rootDir>/dist/', '<rootDir>/.cache/', '<rootDir>/android/', '<rootDir>/ios/'],
  transformIgnorePatterns: ['/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|@noble))'],
  setupFiles: ['<rootDir>/jest.setup.js'],
};

module.exports = {
  // The first test of a file also compiles its imports, which can take long on a busy machine.
  testTimeout: 30_000,
  projects: [
    {
      ...shared,
      preset: 'jest-expo',
      testMatch: ['**/*.test.ts', '**/*.test.tsx'],
      testPathIgnorePatterns: ['/node_modules/', '<rootDir>/sandbox/', '<rootDir>/tools/'],
    },
    {
      ...shared,
      testEnvironment: 'node',
      // On Windows, Jest takes a brace after "<rootDir>/" literally, so "{sandbox,tools}" would not match.
      testMatch: ['<rootDir>/sandbox/**/*.test.ts', '<rootDir>/tools/**/*.test.ts'],
      // Expo can't generate the iOS project on Windows.
      testPathIgnorePatterns: process.platform === 'win32' ? ['nativeSettings'] : [],
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
    },
  ],
};
