const alias = { '^@/(.*)$': '<rootDir>/App/$1' };

/** Plain Node with the browser's forms of the device services. */
const plain = {
  testEnvironment: 'node',
  transform: { '^.+\\.[jt]sx?$': ['@swc/jest', { jsc: { target: 'es2022' } }] },
  moduleFileExtensions: ['web.ts', 'ts', 'web.tsx', 'tsx', 'js', 'mjs', 'json'],
  moduleNameMapper: {
    ...alias,
    '^react-native$': 'react-native-web',
    '\\.(webp|png|ttf)$': '<rootDir>/scripts/test/file.js',
  },
};

/** Tests without a screen. */
const logic = {
  ...plain,
  displayName: 'logic',
  testMatch: ['<rootDir>/{App,backend,scripts}/**/*.test.ts'],
  setupFiles: ['<rootDir>/scripts/test/storage.js'],
};

/** What a shopper does, in a real browser. */
const journeys = {
  ...plain,
  displayName: 'journeys',
  testMatch: ['<rootDir>/journeys/**/*.test.ts'],
  transform: { '^.+\\.m?[jt]sx?$': plain.transform['^.+\\.[jt]sx?$'] },
  globalSetup: '<rootDir>/journeys/prepare.mjs',
};

const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native/.*',
  'expo(nent)?',
  '@expo(nent)?/.*',
  'expo-.*',
  '@react-navigation/.*',
  '@shopify/flash-list',
  'react-redux',
  'redux',
  'redux-saga',
  '@redux-saga/.*',
  'htmlparser2',
  'domhandler',
  'domelementtype',
  'domutils',
  'dom-serializer',
  'entities',
].join('|');

const screens = {
  displayName: 'screens',
  preset: 'jest-expo/ios',
  testMatch: ['<rootDir>/App/**/*.test.tsx'],
  moduleNameMapper: alias,
  transformIgnorePatterns: [`/node_modules/(?!(${transformed})/)`],
  setupFiles: ['<rootDir>/node_modules/react-native-gesture-handler/jestSetup.js'],
  setupFilesAfterEnv: ['<rootDir>/scripts/test/screens.js'],
};

// The first run on a busy machine translates hundreds of files while a test waits for them.
module.exports = { projects: [logic, screens, journeys], testTimeout: 180_000 };
