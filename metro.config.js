const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's SQLite engine is loaded as a file beside the scripts.
config.resolver.assetExts.push('wasm');
// The browser's fonts.
config.resolver.assetExts.push('woff2');

module.exports = config;
