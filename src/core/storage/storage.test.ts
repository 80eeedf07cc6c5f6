import { Logger } from '@/core/telemetry/Logger';
import { keyValueStorage } from '@/platform/keyValueStorage/keyValueStorage';
import { secureStore } from '@/platform/secureStore/secureStore';
import { appStorage, getBooleanItemFromStorage } from './appStorage';
import { deviceFlag } from './deviceFlag';
import { syncStorage } from './syncStorage';

/** The mirror of an app that has just been started on the same phone. */
function restart(): typeof import('./syncStorage').syncStorage {
  let started: typeof import('./syncStorage') | undefined;
  jest.isolateModules(() => {
    started = require('./syncStorage');
  });
  if (!started) throw new Error('The module did not load');
  return started.syncStorage;
}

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

test('a text that is no JSON is no flag', async () => {
  await appStorage.setItem('flag', 'yes');
  await expect(getBooleanItemFromStorage('flag')).rejects.toThrow(SyntaxError);
});

test.each([
  { text: '{"a":1}', value: { a: 1 }, flag: false },
  { text: 'no JSON', value: 'no JSON', flag: false },
  { text: 'true', value: true, flag: false },
  { text: '"true"', value: 'true', flag: true },
  { text: '', value: undefined, flag: 'fallback' },
])('the mirror loads $text as $value', async ({ text, value, flag }) => {
  await appStorage.setItem('key', text);
  const storage = restart();
  await storage.init();
  expect(storage.get('key')).toEqual(value);
  expect(storage.getBool('key', true)).toBe(flag === 'fallback' ? true : flag);
});

test('the mirror answers at once and is there after a restart', async () => {
  const storage = restart();
  await storage.init();
  const written = [storage.setBool('on', true), storage.set('gone', 1), storage.remove('gone')];
  expect([storage.getBool('on'), storage.get('gone')]).toEqual([true, undefined]);
  await Promise.all(written);

  const next = restart();
  await next.init();
  expect([next.getBool('on'), next.get('gone')]).toEqual([true, undefined]);
});

test('a phone that cannot read its storage still starts, and every use is reported', async () => {
  const error = jest.spyOn(Logger, 'error').mockImplementation();
  jest.spyOn(keyValueStorage, 'getAllKeys').mockRejectedValue(new Error('disk'));
  await syncStorage.init();
  expect(syncStorage.getBool('on', true)).toBe(true);
  expect(error.mock.calls.map(([reported]) => String(reported))).toEqual([
    'Error: disk',
    'Error: SyncStorage is not loaded yet. Please wait for init() to finish.',
  ]);
});

test('a flag that the phone can neither read nor keep is reported, and holds until the app ends', async () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  const broken = new Error('The storage is full');
  const reading = jest.spyOn(appStorage, 'getItem').mockRejectedValue(broken);
  const writing = jest.spyOn(appStorage, 'setItem').mockRejectedValue(broken);
  const flag = deviceFlag('flag');
  expect(await flag.read()).toBeNull();
  await flag.write(true);
  expect(await flag.read()).toBe(true);
  expect(report.mock.calls).toEqual([[broken], [broken], [broken]]);

  reading.mockRestore();
  writing.mockRestore();
  await flag.write(false);
  expect(await flag.read()).toBe(false);
});

test('secrets are kept apart from what the app lists and mirrors', async () => {
  await secureStore.setItem('tokens', 'secret');
  await appStorage.setItem('plain', '1');
  expect(await appStorage.getKeys()).toEqual(['plain']);
  expect([await appStorage.getItem('tokens'), await secureStore.getItem('tokens')]).toEqual([
    null,
    'secret',
  ]);
  await secureStore.removeItem('tokens');
  expect(await secureStore.getItem('tokens')).toBeNull();
});
