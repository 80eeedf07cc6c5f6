/** Jest can't load a module on demand: in tests, `import('./x')` becomes a `require` in the next microtask. */
function importOnDemand({ template }) {
  const load = template.expression('Promise.resolve().then(() => require(PATH))');
  return {
    visitor: {
      CallExpression(path) {
        if (!path.get('callee').isImport()) return;
        path.replaceWith(load({ PATH: path.node.arguments[0] }));
      },
    },
  };
}

/**
 * These index files only re-export a package's modules. Without `lazy`, importing one module would evaluate them all.
 */
const readingPartsLater = {
  test: /\/(react-native-web\/dist|@react-navigation\/[\w-]+\/lib\/module)\/index\.js$/,
  plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
};

module.exports = (api) => {
  const isTest = api.env('test');
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  // Without this Babel plugin, the journey recorder's native SDK doesn't know which parts of a screen it may show.
  const hasRecorder = process.env.FULLSTORY_ORG && !isBrowser;
  return {
    presets: ['babel-preset-expo'],
    plugins: [isTest && importOnDemand, hasRecorder && '@fullstory/react-native'].filter(Boolean),
    // On phones, react-native itself evaluates its modules on first use.
    overrides: isBrowser ? [readingPartsLater] : [],
  };
};
