const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The web build has the build settings written into it, and Metro would reuse it after they changed.
const { extra } = getConfig(__dirname).exp;
config.cacheVersion = `${config.cacheVersion ?? ''}${JSON.stringify(extra)}`;

// A module is read when its first export is used, so that the start reads only what the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
