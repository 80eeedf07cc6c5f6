const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { withWebChunks } = require('./plugins/webChunks');

const config = getDefaultConfig(__dirname);

// `getConfig` runs app.config.ts, which sets EXPO_PUBLIC_BUILD_SETTINGS. Metro inlines these settings into the code, so
// the cache's version includes them: after a change of settings, Metro would otherwise reuse the old code.
getConfig(__dirname);
config.cacheVersion = [config.cacheVersion, process.env.EXPO_PUBLIC_BUILD_SETTINGS].join();

// Modules are evaluated on first use, so that start-up evaluates only what the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: true,
    // Each use of an inlined module calls `require` again. These are small, needed at once, and used thousands of
    // times.
    nonInlinedRequires: [
      'react',
      'react/jsx-runtime',
      'react/jsx-dev-runtime',
      'react-native',
      '@redux-saga/is',
      '@redux-saga/symbols',
      'invariant',
      'scheduler',
    ],
  },
});

// With live bindings, each exported value is read through a getter, which slows start-up down.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

config.serializer.customSerializer = withWebChunks(config.serializer.customSerializer);

module.exports = config;
