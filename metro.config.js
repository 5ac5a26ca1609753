const { realpathSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');

process.env.EXPO_PUBLIC_VERSION = version;

const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

const config = getDefaultConfig(__dirname);

// The settings become part of the transformed files, so files made under others are of no use.
config.cacheVersion = JSON.stringify(settings.sort());

// Of a library with two forms only one, wherever it is asked for.
config.resolver.unstable_conditionNames.push('module');

/** Files of libraries for browsers; one that an update has moved ends the build. */
const filesOf = (library, files) =>
  files.map((file) => realpathSync(join(__dirname, 'node_modules', library, file)));

// What libraries ask for and the app doesn't use would bring all of React Native into the start of
// browsers, a tenth of its script.
const unused = new Set([
  ...filesOf('@react-navigation/stack/lib/module/views', ['InteractionManager.js']),
  ...filesOf('react-native-web/dist/vendor/react-native/Animated/components', [
    'AnimatedFlatList.js',
    'AnimatedSectionList.js',
  ]),
]);
// What the app has its own parts for.
const replaced = new Set([
  ...filesOf('@react-navigation/bottom-tabs/lib/module/views', ['ScreenFallback.js']),
  ...filesOf('@react-navigation/stack/lib/module/views/Stack', [
    'CardA11yWrapper.js',
    'CardContent.js',
  ]),
]);
const screenParts = require.resolve('./scripts/bundler/screenParts');
config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  if (platform !== 'web') return found;
  if (unused.has(found.filePath)) return { type: 'empty' };
  return replaced.has(found.filePath) ? { type: 'sourceFile', filePath: screenParts } : found;
};

// The reader of codes for browsers without one.
config.resolver.assetExts.push('wasm');

// The start does without the code that screens share, some 780 kB.
config.transformer.asyncRequireModulePath = require.resolve('./scripts/bundler/importPart');

module.exports = config;
