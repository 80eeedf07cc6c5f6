/*
 * Checks what the stored switch of the water tracker reads as: each of the three texts gives its
 * own value, while a storage that rejects gives null and leaves an error in the log.
 */
import { appStorage } from '@/core/storage/appStorage';
import { Logger } from '@/core/telemetry/Logger';
import { getWaterIsActiveFromStorage } from './deviceFlags';

test.each([
  { stored: 'true', isActive: true },
  { stored: 'false', isActive: false },
  { stored: 'null', isActive: null },
])('a switch stored as "$stored" reads as $isActive', async ({ stored, isActive }) => {
  await appStorage.setItem('KELVORA::WATER_TRACKER_IS_ACTIVE', stored);
  expect(await getWaterIsActiveFromStorage()).toBe(isActive);
});

test('a switch that the phone cannot read is reported, and counts as never touched', async () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  const broken = new Error('disk');
  jest.spyOn(appStorage, 'getItem').mockRejectedValue(broken);
  expect(await getWaterIsActiveFromStorage()).toBeNull();
  // Comparing the whole list of calls shows that the original error was logged exactly once.
  expect(report.mock.calls).toEqual([[broken]]);
});
