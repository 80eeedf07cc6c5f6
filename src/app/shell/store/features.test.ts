/*
 * Checks that no feature, reducer or listener is left out of the store. The names are found by
 * searching the source text, the values by loading the files, and these are compared by identity
 * with what the two feature lists register.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { signedInFeatures } from './signedInFeatures';
import { startFeatures } from './startFeatures';

const features = [...startFeatures, ...signedInFeatures];
const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((path) => /(?<!\.test)\.tsx?$/.test(path))
  .map((path) => join(process.cwd(), 'src', path));

/** The exports of the app's files whose names match. */
function exported(name: RegExp): [string, unknown][] {
  // The name's lookahead checks what follows without capturing it: `export const waterFeature:
  // Feature` yields `waterFeature`, which is then the key into the loaded module.
  const declaration = new RegExp(`^export (?:const|function\\*?) (${name.source})\\b`, 'gm');
  return sources.flatMap(
    (file) =>
      Array.from(readFileSync(file, 'utf8').matchAll(declaration), ([, found = '']) => [
        found,
        require(file)[found],
      ]) as [string, unknown][],
  );
}

const reducers = features.flatMap(({ slices }) => Object.values(slices));
const listeners = features.flatMap((feature) => feature.listeners);

test.each([
  { kind: 'feature', name: /\w+Feature(?=: Feature)/, registered: features },
  { kind: 'slice', name: /\w+Reducer(?= =)/, registered: reducers },
  // The root saga starts `listenForRefreshTokens` itself, after it has checked the tokens once.
  { kind: 'listener', name: /listenFor(?!RefreshTokens)\w+/, registered: listeners },
])('every $kind of the app is in the store', ({ name, registered }) => {
  const found = exported(name);
  const forgotten = found.filter(
    ([, value]) => !(registered as readonly unknown[]).includes(value),
  );

  // If the pattern matched nothing, the list of forgotten names would be empty too, and the test
  // would pass without checking anything.
  expect(found).not.toEqual([]);
  expect(forgotten.map(([forgottenName]) => forgottenName)).toEqual([]);
});

test('no two features claim the same slice', () => {
  const names = features.flatMap(({ slices }) => Object.keys(slices));

  // The root reducer merges the slices with `Object.assign`, where the later of two equal keys
  // silently wins.
  expect(names).toEqual([...new Set(names)]);
});
