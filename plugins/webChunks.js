const { createHash } = require('node:crypto');
const { posix } = require('node:path');

/** A browser that knows this line compiles every function while the script arrives, instead of at its first call. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad';
/** Browsers compile several scripts in parallel. With more than three, the login screen appeared no sooner. */
const FIRST_PARTS = 3;
const MAP_LINKS = /^\/\/# (sourceMappingURL|debugId)=.*$/gm;
/** Matches the dependencies of a module with an `import()`: their IDs, and the URLs from which they are fetched. */
const DEPENDENCIES = /\{((?:"\d+":\w+,)+)"paths":\{[^}]*\}\}/g;
/** Matches a module's ID, which stands between its code and the IDs of its dependencies. */
const MODULE_ID = /.*\},(\d+),[[{]/s;

/** Joins pieces into one script with one source map. Its name has a hash of the code, so that browsers can cache it. */
function join(name, pieces, { isAsync = false, isNeededAtOnce = true } = {}) {
  const head = isNeededAtOnce ? [COMPILE_AHEAD] : [];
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

/**
 * Divides a piece into parts: `partOf` returns the number of the part that a module belongs to. In the other parts its
 * lines are left empty, so that the piece's source map fits each part.
 */
function divide(piece, count, partOf) {
  const modules = piece.source.split(/\n(?=__d\()/);
  const numbers = modules.map(partOf);
  return Array.from({ length: count }, (_, part) => ({
    ...piece,
    source: modules
      .map((module, place) => (numbers[place] === part ? module : module.replace(/.+/g, '')))
      .join('\n'),
  }));
}

/** Divides a piece into `count` parts of about the same size, or into fewer if it has few modules. */
function cut(piece, count) {
  let length = 0;
  const parts = divide(piece, count, (module) => {
    const part = Math.floor((length / piece.source.length) * count);
    length += module.length;
    return part;
  });
  return parts.filter(({ source }) => source.trim());
}

/** Replaces the URLs from which a piece's modules fetch what they import by `import()`. */
function withImportUrls(addresses, piece) {
  const source = piece.source.replace(DEPENDENCIES, (_, places) => {
    // Every ID gets these URLs, since Expo gives none to a module that it assumes to be in the page already.
    const ids = places.match(/(?<=:)\d+/g);
    const paths = Object.fromEntries(ids.map((id) => [id, addresses]));
    return `{${places}"paths":${JSON.stringify(paths)}}`;
  });
  return { ...piece, source };
}

/**
 * Expo's code splitting makes a chunk of each `import()`, and has the page load whatever two of them share before the
 * first render. This merges all of that into a second and a third chunk. The second has what the first chunk imports on
 * demand, which takes a member as far as Today; the third has what is opened from there.
 */
function mergeIntoThreeChunks(artifacts, isInSecond) {
  const ofType = (wanted) => artifacts.filter(({ type }) => type === wanted);
  const maps = new Map(ofType('map').map(({ filename, source }) => [filename, JSON.parse(source)]));
  const pieces = ofType('js')
    // By name, which also puts Metro's "__expo-metro-runtime" before the entry.
    .sort((a, b) => (a.filename < b.filename ? -1 : 1))
    .map((script) => ({
      ...script,
      source: script.source.replace(MAP_LINKS, ''),
      map: maps.get(`${script.filename}.map`),
    }));
  const isLater = ({ metadata, filename }) => metadata.isAsync || filename.includes('/__common-');
  const later = pieces
    .filter(isLater)
    .map((piece) => divide(piece, 2, (module) => (isInSecond(module.match(MODULE_ID)[1]) ? 0 : 1)));

  const third = join(
    'third',
    // Everything that these modules import has been loaded by then. If a screen's module throws, Expo would otherwise
    // load it again, from a URL that no longer exists.
    later.map(([, piece]) => withImportUrls(undefined, piece)),
    { isAsync: true, isNeededAtOnce: false },
  );
  const thirdAddress = `/${third[0].filename}`;
  const second = join(
    'second',
    later.map(([piece]) => withImportUrls([thirdAddress], piece)),
    { isAsync: true },
  );
  const secondAddress = `/${second[0].filename}`;
  const first = pieces
    .filter((piece) => !isLater(piece))
    .map((piece) => withImportUrls([secondAddress, thirdAddress], piece))
    .flatMap((piece) => cut(piece, FIRST_PARTS))
    .flatMap((part) => join('first', [part]));

  const others = artifacts.filter(({ type }) => type !== 'js' && type !== 'map');
  return [...first, ...second, ...third, ...others];
}

/** Returns the modules that are loaded together with these (`needed`), and those imported by `import()` (`asked`). */
function reach(paths, graph) {
  const needed = new Set(paths);
  const asked = new Set();
  for (const path of needed) {
    // A package may name another that isn't installed.
    const dependencies = graph.dependencies.get(path)?.dependencies ?? [];
    for (const [, { absolutePath, data }] of dependencies) {
      (data.data.asyncType ? asked : needed).add(absolutePath);
    }
  }
  return { needed, asked };
}

/** Only the web's release build is split at all; the phones and the development server are left alone. */
function withWebChunks(serialize) {
  const serializer = async (...input) => {
    const bundle = await serialize(...input);
    if (!bundle.artifacts?.some(({ metadata }) => metadata.isAsync)) return bundle;
    const [entry, , graph, { createModuleId }] = input;
    const { needed } = reach(reach([entry], graph).asked, graph);
    const ids = new Set([...needed].map((path) => String(createModuleId(path))));
    return { ...bundle, artifacts: mergeIntoThreeChunks(bundle.artifacts, (id) => ids.has(id)) };
  };
  // Copies the properties by which Expo recognises its own serializer.
  return Object.assign(serializer, serialize);
}

module.exports = { withWebChunks };
