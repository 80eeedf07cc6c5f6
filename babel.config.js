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

module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: isTest ? [importOnDemand] : [],
  };
};
