const { realpathSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');

process.env.EXPO_PUBLIC_VERSION = version;

const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

const config = getDefaultConfig(__dirname);

// The transformed files contain the settings: after a change of these, the cached ones are stale.
config.cacheVersion = JSON.stringify(settings.sort());

// Takes a library's ES module for both `import` and `require`, instead of one copy for each.
config.resolver.unstable_conditionNames.push('module');

/** Full paths of a library's files. If an update has moved one, the build fails. */
const filesOf = (library, files) =>
  files.map((file) => realpathSync(join(__dirname, 'node_modules', library, file)));

// Files that libraries import and the app doesn't need. They would add all of React Native for Web
// to the browser's first script, a tenth of its size.
const unused = new Set([
  ...filesOf('@react-navigation/stack/lib/module/views', ['InteractionManager.js']),
  ...filesOf('react-native-web/dist/vendor/react-native/Animated/components', [
    'AnimatedFlatList.js',
    'AnimatedSectionList.js',
  ]),
]);
// Files of libraries that the app replaces by its own components.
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

// The QR code reader for browsers that have none is WebAssembly.
config.resolver.assetExts.push('wasm');

// Keeps the code that screens share, some 780 kB, out of the first script.
config.transformer.asyncRequireModulePath = require.resolve('./scripts/bundler/importPart');

module.exports = config;
