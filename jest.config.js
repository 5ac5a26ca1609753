const alias = { '^@/(.*)$': '<rootDir>/App/$1' };

/** Tests without a screen run in plain Node, in the browser's forms of the device services. */
const logic = {
  displayName: 'logic',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/{App,backend,scripts}/**/*.test.ts'],
  transform: { '^.+\\.[jt]sx?$': ['@swc/jest', { jsc: { target: 'es2022' } }] },
  moduleFileExtensions: ['web.ts', 'ts', 'web.tsx', 'tsx', 'js', 'json'],
  moduleNameMapper: { ...alias, '\\.(webp|png|ttf)$': '<rootDir>/scripts/test/file.js' },
  setupFiles: ['<rootDir>/scripts/test/storage.js'],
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
  setupFiles: [
    '<rootDir>/node_modules/react-native-gesture-handler/jestSetup.js',
    '<rootDir>/scripts/test/screens.js',
  ],
};

module.exports = { projects: [logic, screens] };
