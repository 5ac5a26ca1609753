const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');

process.env.EXPO_PUBLIC_VERSION = version;

const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

const config = getDefaultConfig(__dirname);

// The settings become part of the transformed files, so files made under others are of no use.
config.cacheVersion = JSON.stringify(settings.sort());

// Of a library with two forms only one, wherever it is asked for.
config.resolver.unstable_conditionNames.push('module');

// What libraries ask for and the app doesn't use would bring all of React Native into the start of
// browsers, a tenth of its script.
const UNUSED = [
  ['@react-navigation/stack', '../InteractionManager'],
  ['react-native-web', './components/AnimatedFlatList'],
  ['react-native-web', './components/AnimatedSectionList'],
];
// What the app has its own parts for.
const REPLACED = [
  ['@react-navigation/bottom-tabs', './ScreenFallback.js'],
  ['@react-navigation/stack', './CardA11yWrapper.js'],
  ['@react-navigation/stack', './CardContent.js'],
];
const screenParts = require.resolve('./scripts/bundler/screenParts');
config.resolver.resolveRequest = (context, name, platform) => {
  const isFor = ([library, module]) =>
    name === module && context.originModulePath.includes(`/node_modules/${library}/`);
  if (platform === 'web' && UNUSED.some(isFor)) return { type: 'empty' };
  if (platform === 'web' && REPLACED.some(isFor))
    return { type: 'sourceFile', filePath: screenParts };
  return context.resolveRequest(context, name, platform);
};

// The reader of codes for browsers without one.
config.resolver.assetExts.push('wasm');

// The start does without the code that screens share, some 780 kB.
config.transformer.asyncRequireModulePath = require.resolve('./scripts/bundler/importPart');

module.exports = config;
