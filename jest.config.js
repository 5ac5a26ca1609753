const alias = { '^@/(.*)$': '<rootDir>/App/$1' };

/** Plain Node, with the browser's versions of the device services (`.web.ts`). */
const plain = {
  testEnvironment: 'node',
  transform: { '^.+\\.[jt]sx?$': ['@swc/jest', { jsc: { target: 'es2022' } }] },
  moduleFileExtensions: ['web.ts', 'ts', 'web.tsx', 'tsx', 'js', 'mjs', 'json'],
  moduleNameMapper: {
    '\\.(webp|png|ttf)$': '<rootDir>/scripts/test/file.js',
    ...alias,
    '^react-native$': 'react-native-web',
  },
};

/** Tests without a screen. */
const logic = {
  ...plain,
  displayName: 'logic',
  testMatch: ['<rootDir>/{App,backend,scripts}/**/*.test.ts'],
  setupFiles: ['<rootDir>/scripts/test/browser.js'],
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
  'react-native-(gesture-handler|maps|webview)',
  'algoliasearch',
  '@algolia/.*',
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

/** Screens as phones render them. */
const phone = (system) => ({
  preset: `jest-expo/${system}`,
  moduleNameMapper: alias,
  transformIgnorePatterns: [`/node_modules/(?!(${transformed})/)`],
  setupFiles: ['<rootDir>/node_modules/react-native-gesture-handler/jestSetup.js'],
  setupFilesAfterEnv: ['<rootDir>/scripts/test/screens.js'],
});

const screens = {
  ...phone('ios'),
  displayName: 'screens',
  testMatch: ['<rootDir>/App/**/*.test.tsx'],
};

/** Of the component tests, only the one that renders every screen also runs for Android. */
const android = {
  ...phone('android'),
  displayName: 'android',
  testMatch: ['<rootDir>/App/main/everyScreen.test.tsx'],
};

// In the first run, a test may have to wait until hundreds of files are compiled.
module.exports = {
  projects: [logic, screens, android, journeys],
  testTimeout: 180_000,
  // Otherwise the app's retries would keep Jest from ending.
  forceExit: true,
};
