/** Jest can't load a module on demand: there `import('./x')` reads it like any other, a turn later. */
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

/** These files only hand on the parts of a package. Otherwise who wants one of them waits until all are read. */
const readingPartsLater = {
  test: /\/(react-native-web\/dist|@react-navigation\/[\w-]+\/lib\/module)\/index\.js$/,
  plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: () => true }]],
};

module.exports = (api) => {
  const isTest = api.env('test');
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  // Without it the journey recorder's own part on the phone never learns what it may show.
  const hasRecorder = process.env.FULLSTORY_ORG && !isBrowser;
  return {
    presets: ['babel-preset-expo'],
    plugins: [isTest && importOnDemand, hasRecorder && '@fullstory/react-native'].filter(Boolean),
    // The phones' react-native reads its parts one by one anyway.
    overrides: isBrowser ? [readingPartsLater] : [],
  };
};
