const { getDefaultConfig } = require('expo/metro-config');

const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));

const config = getDefaultConfig(__dirname);

// The reader of barcodes for browsers that have none.
config.resolver.assetExts.push('wasm');

// The settings become part of the transformed files, so files made under others are of no use.
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
