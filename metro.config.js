const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { withWebChunks } = require('./plugins/webChunks');

const config = getDefaultConfig(__dirname);

// Every bundle has the build settings of app.config.ts written into it, and Metro would reuse it after they changed.
getConfig(__dirname);
config.cacheVersion = [config.cacheVersion, process.env.EXPO_PUBLIC_BUILD_SETTINGS].join();

// A module is read when its first export is used, so that the start reads only what the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: true,
    // Of an inlined module each use asks anew, by a call. These are small, needed at once, and used thousands of times.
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

// Otherwise each exported value is asked for through a function of its own, which holds the start up.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

config.serializer.customSerializer = withWebChunks(config.serializer.customSerializer);

module.exports = config;
