const { getDefaultConfig } = require('expo/metro-config');
const { version } = require('./package.json');

process.env.EXPO_PUBLIC_VERSION = version;

const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

const config = getDefaultConfig(__dirname);

// The settings become part of the transformed files, so files made under others are of no use.
config.cacheVersion = JSON.stringify(settings.sort());

// Of a library with two forms only one, wherever it is asked for.
config.resolver.unstable_conditionNames.push('module');

// Libraries ask for these, and the app uses none of them. They would bring all of React Native into the
// start of browsers, which is a tenth of its script.
const UNUSED = /\/(InteractionManager|AnimatedFlatList|AnimatedSectionList)$/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name.startsWith('.') && UNUSED.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// The reader of codes for browsers without one.
config.resolver.assetExts.push('wasm');

// The start does without the code that screens share, some 780 kB.
config.transformer.asyncRequireModulePath = require.resolve('./scripts/bundler/importPart');

module.exports = config;
