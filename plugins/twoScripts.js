const { createHash } = require('node:crypto');
const { posix } = require('node:path');
const { decode, encode } = require('@jridgewell/sourcemap-codec');

/**
 * A browser that knows this line compiles every function while the script arrives, instead of at its first call. Not for
 * the second script, of which a member needs little at a time: from the browser's store it would come later than without.
 */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad';
/** Browsers compile several scripts side by side. With more than this, the login screen came no sooner. */
const FIRST_PARTS = 3;
const MAP_LINKS = /^\/\/# (sourceMappingURL|debugId)=.*$/gm;
/** The ids of what a module with an `import()` needs, and from where each is fetched. */
const DEPENDENCIES = /\{((?:"\d+":\w+,)+)"paths":\{[^}]*\}\}/g;

/** The pieces as one script with one source map, named after its content so that a browser may keep it. */
function join(name, pieces, isAsync) {
  const head = isAsync ? [] : [COMPILE_AHEAD];
  const code = [...head, ...pieces.map(({ source }) => source)].join('\n');
  const hash = createHash('md5').update(code).digest('hex');
  const filename = posix.join(posix.dirname(pieces[0].filename), `${name}-${hash}.js`);
  const script = { type: 'js', filename, originFilename: name, metadata: { isAsync } };
  if (!pieces[0].map) return [{ ...script, source: code }];

  let line = head.length;
  const sections = pieces.map(({ source, map }) => {
    const offset = { line, column: 0 };
    line += source.split('\n').length;
    return { offset, map };
  });
  const map = JSON.stringify({ version: 3, sections });
  return [
    { ...script, source: `${code}\n//# sourceMappingURL=/${filename}.map` },
    { ...script, type: 'map', filename: `${filename}.map`, source: map },
  ];
}

/** The piece in several of about the same size, each of whole modules and with its lines of the source map. */
function cut(piece, count) {
  const lines = piece.source.split('\n');
  const starts = [0];
  let length = 0;
  lines.forEach((line, index) => {
    const isFull = length >= (piece.source.length / count) * starts.length;
    if (isFull && line.startsWith('__d(')) starts.push(index);
    length += line.length;
  });
  const mappings = piece.map && decode(piece.map.mappings);
  return starts.map((start, part) => {
    const range = [start, starts[part + 1]];
    const source = lines.slice(...range).join('\n');
    const map = piece.map && { ...piece.map, mappings: encode(mappings.slice(...range)) };
    return { ...piece, source, map };
  });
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
  const maps = new Map(ofType('map').map(({ filename, source }) => [filename, JSON.parse(source)]));
  const scripts = ofType('js')
    // By name, which also puts Metro's "__expo-metro-runtime" before the entry.
    .sort((a, b) => (a.filename < b.filename ? -1 : 1))
    .map((script) => ({
      ...script,
      source: script.source.replace(MAP_LINKS, ''),
      map: maps.get(`${script.filename}.map`),
    }));
  const isLater = ({ metadata, filename }) => metadata.isAsync || filename.includes('/__common-');
  const second = join('second', scripts.filter(isLater), true);

  const address = `/${second[0].filename}`;
  const first = scripts
    .filter((script) => !isLater(script))
    .map((script) => ({ ...script, source: fetchingFrom(address, script.source) }))
    .flatMap((script) => cut(script, FIRST_PARTS))
    .flatMap((part) => join('first', [part], false));

  const others = artifacts.filter(({ type }) => type !== 'js' && type !== 'map');
  return [...first, ...second, ...others];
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
