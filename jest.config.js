// In UTC, no test would notice a time that is not in the phone's time zone. Phoenix has no summer time.
process.env.TZ = 'America/Phoenix';

// Files named *.android.test.ts run as on an Android phone, all others in `src/` as on an iPhone.
const common = {
  roots: ['<rootDir>/src'],
  resolver: 'react-native-worklets/jest/resolver',
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFiles: ['<rootDir>/scripts/jest/mockLoadedFonts.js'],
};

module.exports = {
  // On a new machine, the first tests also wait for Babel to compile the app.
  testTimeout: 30_000,
  projects: [
    {
      ...common,
      displayName: 'ios',
      preset: 'jest-expo/ios',
      testPathIgnorePatterns: ['\\.android\\.test\\.'],
    },
    {
      ...common,
      displayName: 'android',
      preset: 'jest-expo/android',
      testMatch: ['**/*.android.test.ts?(x)'],
    },
    {
      displayName: 'sandbox',
      testEnvironment: 'node',
      roots: ['<rootDir>/sandbox'],
      moduleNameMapper: common.moduleNameMapper,
      // Babel turns `process.env` into an import of this module, which is not CommonJS.
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
    },
  ],
};
