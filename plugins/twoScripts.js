const { createHash } = require('node:crypto');
const { posix } = require('node:path');

const MAP_LINKS = /^\/\/# (sourceMappingURL|debugId)=.*$/gm;
/** The ids of what a module with an `import()` needs, and from where each is fetched. */
const DEPENDENCIES = /\{((?:"\d+":\w+,)+)"paths":\{[^}]*\}\}/g;

/** The pieces as one script with one source map, named after its content so that a browser may keep it. */
function join(name, pieces, maps, isAsync) {
  const code = pieces.map(({ source }) => source.replace(MAP_LINKS, '')).join('\n');
  const hash = createHash('md5').update(code).digest('hex');
  const filename = posix.join(posix.dirname(pieces[0].filename), `${name}-${hash}.js`);
  const script = { type: 'js', filename, originFilename: name, metadata: { isAsync } };
  if (maps.size === 0) return [{ ...script, source: code }];

  let line = 0;
  const sections = pieces.map((piece) => {
    const offset = { line, column: 0 };
    line += piece.source.split('\n').length;
    return { offset, map: JSON.parse(maps.get(`${piece.filename}.map`)) };
  });
  const map = JSON.stringify({ version: 3, sections });
  return [
    { ...script, source: `${code}\n//# sourceMappingURL=/${filename}.map` },
    { ...script, type: 'map', filename: `${filename}.map`, source: map },
  ];
}

/** For every id, since Expo gives no address to a module that it takes to be in the page already. */
function fetchingFrom(address, code) {
  return code.replace(DEPENDENCIES, (_, places) => {
    const ids = places.match(/(?<=:)\d+/g);
    const paths = Object.fromEntries(ids.map((id) => [id, address]));
    return `{${places}"paths":${JSON.stringify(paths)}}`;
  });
}

/**
 * Expo makes a script of each `import()`, and has the page load whatever two of them share before
 * anything is drawn. Here they all become one second script, which the first `import()` fetches.
 */
function intoTwoScripts(artifacts) {
  const ofType = (wanted) => artifacts.filter(({ type }) => type === wanted);
  const maps = new Map(ofType('map').map(({ filename, source }) => [filename, source]));
  // By name, which also puts Metro's "__expo-metro-runtime" before the entry.
  const scripts = ofType('js').sort((a, b) => (a.filename < b.filename ? -1 : 1));
  const isLater = ({ metadata, filename }) => metadata.isAsync || filename.includes('/__common-');
  const later = scripts.filter(isLater);
  const second = join('second', later, maps, true);

  const address = `/${second[0].filename}`;
  const early = scripts
    .filter((script) => !isLater(script))
    .map((script) => ({ ...script, source: fetchingFrom(address, script.source) }));

  const others = artifacts.filter(({ type }) => type !== 'js' && type !== 'map');
  return [...join('first', early, maps, false), ...second, ...others];
}

/** Only the web's release build is split at all; the phones and the development server are left alone. */
function withTwoScripts(serialize) {
  const serializer = async (...input) => {
    const bundle = await serialize(...input);
    if (!bundle.artifacts?.some(({ metadata }) => metadata.isAsync)) return bundle;
    return { ...bundle, artifacts: intoTwoScripts(bundle.artifacts) };
  };
  // Expo knows its own serializer by the marks on it.
  return Object.assign(serializer, serialize);
}

module.exports = { withTwoScripts };
