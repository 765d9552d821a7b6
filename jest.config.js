const preset = require('jest-expo/jest-preset');

// Packages that give phones module syntax, which the tests need translated.
const modules = ['immer', 'react-redux'];

// Packages of pictures, which the tests know by name only.
const pictures = ['lucide-static', 'simple-icons', 'cryptocurrency-icons', 'circle-flags'];

module.exports = {
  // A busy machine translates a module for the first time while a test waits for it.
  testTimeout: 30_000,
  // The request cache sets timers for as long as it keeps replies, and the tests needn't wait for them.
  forceExit: true,
  preset: 'jest-expo',
  // Animations run in plain JavaScript here, without the phone's rendering thread.
  resolver: 'react-native-worklets/jest/resolver',
  testMatch: [
    '<rootDir>/src/**/*.test.ts?(x)',
    '<rootDir>/service/**/*.test.ts',
    '<rootDir>/scripts/**/*.test.ts',
  ],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${[...modules, ...pictures].join('|')}|`),
  ),
};
