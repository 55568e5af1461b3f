const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's SQLite is a WebAssembly file; language packs are read as files too.
config.resolver.assetExts.push('wasm', 'l10n');

module.exports = config;
