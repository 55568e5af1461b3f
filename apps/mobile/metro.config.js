const { subscribe } = require('node:diagnostics_channel');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The browser's SQLite is a WebAssembly file; language packs are read as files too.
config.resolver.assetExts.push('wasm', 'l10n');
// A module runs when it is first used: the first screen doesn't wait for the exercise catalog.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The browser's SQLite shares memory with its worker, which takes a page that is isolated from others. Expo answers
// for the page before any middleware that could be added here, so each answer gets the headers as it begins.
subscribe('http.server.request.start', ({ response }) => {
  response.setHeader('Cross-Origin-Opener-Policy', 'same-origin');
  response.setHeader('Cross-Origin-Embedder-Policy', 'credentialless');
});

// The record library brings its messages in 50 languages, of which the app shows none.
config.resolver.resolveRequest = (context, name, platform) =>
  /zod.*locales\/index\.c?js$/.test(`${context.originModulePath} ${name}`)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
