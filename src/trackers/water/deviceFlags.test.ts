import { appStorage } from '@/core/storage/appStorage';
import { getWaterIsActiveFromStorage } from './deviceFlags';

test.each([
  { stored: 'true', isActive: true },
  { stored: 'false', isActive: false },
  { stored: 'null', isActive: null },
])('a switch stored as "$stored" reads as $isActive', async ({ stored, isActive }) => {
  await appStorage.setItem('KELVORA::WATER_TRACKER_IS_ACTIVE', stored);
  expect(await getWaterIsActiveFromStorage()).toBe(isActive);
});
