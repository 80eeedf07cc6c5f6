/*
 * Checks the layers of storage together: `appStorage` passes calls to the phone's store,
 * `syncStorage` keeps a copy of it in memory, and `deviceFlag` reads and writes through that copy.
 * Tests write to the store first and then call `init`, since only that loads the copy. They count
 * on starting with an empty store and with the spies of earlier tests restored.
 */
import { Logger } from '@/core/telemetry/Logger';
import { keyValueStorage } from '@/platform/keyValueStorage/keyValueStorage';
import { secureStore } from '@/platform/secureStore/secureStore';
import { appStorage, getBooleanItemFromStorage } from './appStorage';
import { deviceFlag } from './deviceFlag';
import { syncStorage } from './syncStorage';

type Started = typeof import('./syncStorage') &
  typeof import('@/platform/keyValueStorage/keyValueStorage') &
  typeof import('@/core/telemetry/Logger');

/** Loads the storage modules again, as if the app had been restarted on the same phone. */
function restart(): Started {
  let started: Started | undefined;
  // The modules required in here share one fresh registry. A spy must therefore be set on the
  // returned `keyValueStorage` or `Logger`; one on the imports above would not reach the returned
  // `syncStorage`.
  jest.isolateModules(() => {
    started = {
      ...require('./syncStorage'),
      ...require('@/platform/keyValueStorage/keyValueStorage'),
      ...require('@/core/telemetry/Logger'),
    };
  });
  if (!started) throw new Error('The modules did not load');
  return started;
}

// '0' parses to 0, which `|| false` turns into false. '' is caught before parsing and gives null,
// like a key that was never written.
test.each([
  ['true', true],
  ['false', false],
  ['0', false],
  ['3', 3],
  ['', null],
  [undefined, null],
])('the flag stored as %j is read as %j', async (text, flag) => {
  if (text !== undefined) await appStorage.setItem('flag', text);
  expect(await getBooleanItemFromStorage('flag')).toBe(flag);
});

// Here the parse error reaches the caller, whereas `syncStorage` keeps such a text as a plain
// string.
test('a text that is no JSON is no flag', async () => {
  await appStorage.setItem('flag', 'yes');
  await expect(getBooleanItemFromStorage('flag')).rejects.toThrow(SyntaxError);
});

// `getBool` accepts only the string 'true', the form that `setBool` stores: '"true"' decodes to
// it, while 'true' decodes to a boolean and reads as false. An empty text decodes to undefined and
// so takes the fallback.
test.each([
  { text: '{"a":1}', value: { a: 1 }, flag: false },
  { text: 'no JSON', value: 'no JSON', flag: false },
  { text: 'true', value: true, flag: false },
  { text: '"true"', value: 'true', flag: true },
  { text: '', value: undefined, flag: 'fallback' },
])('the mirror loads $text as $value', async ({ text, value, flag }) => {
  await appStorage.setItem('key', text);
  const { syncStorage: storage } = restart();
  await storage.init();
  expect(storage.get('key')).toEqual(value);
  expect(storage.getBool('key', true)).toBe(flag === 'fallback' ? true : flag);
});

test('the mirror answers at once and is there after a restart', async () => {
  const { syncStorage: storage } = restart();
  await storage.init();
  // Nothing is awaited yet: `set` and `remove` change the copy before they wait for the store.
  const written = [storage.setBool('on', true), storage.set('gone', 1), storage.remove('gone')];
  expect([storage.getBool('on'), storage.get('gone')]).toEqual([true, undefined]);
  await Promise.all(written);

  const { syncStorage: next } = restart();
  await next.init();
  expect([next.getBool('on'), next.get('gone')]).toEqual([true, undefined]);
});

test('a phone that cannot read its storage still starts, and every use is reported', async () => {
  const { syncStorage: storage, keyValueStorage: broken, Logger: reports } = restart();
  const error = jest.spyOn(reports, 'error').mockImplementation();
  jest.spyOn(broken, 'getAllKeys').mockRejectedValue(new Error('disk'));
  // `init` logs the failure and stays in its loading state, so the next read is reported as too
  // early and returns the fallback.
  await storage.init();
  expect(storage.getBool('on', true)).toBe(true);
  expect(error.mock.calls.map(([reported]) => String(reported))).toEqual([
    'Error: disk',
    'Error: SyncStorage is not loaded yet. Please wait for init() to finish.',
  ]);
});

test.each([
  { text: 'true', value: true },
  { text: '"true"', value: true },
  { text: 'false', value: false },
  // A switch that reads as off would hide a tracker that nobody has switched off.
  { text: 'null', value: null },
  { text: '{"sho', value: null },
  { text: undefined, value: null },
])("the device's flag stored as $text reads as $value", async ({ text, value }) => {
  if (text !== undefined) await appStorage.setItem('flag', text);
  // Loading again replaces the whole copy, so no value of an earlier case is left in it.
  await syncStorage.init();
  expect(deviceFlag('flag').read()).toBe(value);
});

test('a text that the phone cannot read costs no flag but its own', async () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  const tooLong = new Error('Row too big to fit into CursorWindow');
  // Kept before the spy is set, or the mock would call itself.
  const read = keyValueStorage.getItem;
  jest.spyOn(keyValueStorage, 'multiGet').mockRejectedValue(tooLong);
  jest
    .spyOn(keyValueStorage, 'getItem')
    .mockImplementation((key) => (key === 'spoilt' ? Promise.reject(tooLong) : read(key)));
  for (const key of ['first', 'spoilt', 'last']) await appStorage.setItem(key, 'true');
  await syncStorage.init();

  const flags = ['first', 'spoilt', 'last'].map(deviceFlag);
  expect(flags.map((flag) => flag.read())).toEqual([true, null, true]);
  // The failure of `multiGet` only starts the reading key by key and is not logged; the one report
  // comes from 'spoilt'.
  expect(report.mock.calls).toEqual([[tooLong]]);
  await flags[1]?.write(true);
  expect(flags[1]?.read()).toBe(true);
});

test('a flag that a full phone does not take is reported, and holds until the app ends', async () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  const full = new Error('The storage is full');
  jest.spyOn(keyValueStorage, 'setItem').mockRejectedValue(full);
  const flag = deviceFlag('flag');
  await flag.write(true);
  // The copy was changed before the store refused the value, so the flag still holds.
  expect(flag.read()).toBe(true);
  expect(report.mock.calls).toEqual([[full]]);

  // Loading again stands for the next start: the store never took the value, so it is gone.
  await syncStorage.init();
  expect(flag.read()).toBeNull();
});

test("a flag follows the browser's other tabs", () => {
  const flag = deviceFlag('flag');
  // The store's own prefix is in the event's key, but the copy is updated under plain 'flag'.
  const change = { key: 'storage/flag', newValue: 'true' };
  window.dispatchEvent(new StorageEvent('storage', change));
  expect(flag.read()).toBe(true);
  // A null value means that the other tab removed the key.
  window.dispatchEvent(new StorageEvent('storage', { ...change, newValue: null }));
  expect(flag.read()).toBeNull();
});

test('secrets are kept apart from what the app lists and mirrors', async () => {
  await secureStore.setItem('tokens', 'secret');
  await appStorage.setItem('plain', '1');
  // `init` loads just the keys listed here, so what is missing from this list stays out of the
  // copy too.
  expect(await appStorage.getKeys()).toEqual(['plain']);
  expect([await appStorage.getItem('tokens'), await secureStore.getItem('tokens')]).toEqual([
    null,
    'secret',
  ]);
  await secureStore.removeItem('tokens');
  expect(await secureStore.getItem('tokens')).toBeNull();
});
