const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's SQLite is a WebAssembly file; language packs are read as files too.
config.resolver.assetExts.push('wasm', 'l10n');
// A module runs when it is first used: the first screen doesn't wait for the exercise catalog.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
