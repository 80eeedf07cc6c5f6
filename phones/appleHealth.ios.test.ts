import type { HealthData } from '@/platform/healthData/types';

const kit = {
  AuthorizationRequestStatus: { shouldRequest: 1, unnecessary: 2 },
  AuthorizationStatus: { sharingAuthorized: 2 },
  isHealthDataAvailable: jest.fn(),
  requestAuthorization: jest.fn(),
  authorizationStatusFor: jest.fn(),
  getRequestStatusForAuthorization: jest.fn(),
  queryQuantitySamples: jest.fn(),
  queryStatisticsCollectionForQuantity: jest.fn(),
};
jest.doMock('@kingstinct/react-native-healthkit', () => kit);
const { healthData }: { healthData: HealthData } = require('@/platform/healthData/healthData');

const march = (day: number, hour = 0) => new Date(2026, 2, day, hour);
const period = { start: march(10), end: march(12, 23) };

beforeEach(() => {
  kit.isHealthDataAvailable.mockReturnValue(true);
  kit.getRequestStatusForAuthorization.mockResolvedValue(2);
  kit.queryQuantitySamples.mockReset();
});

test.each([
  { allowed: /Height/, outcome: true },
  { allowed: /nothing/, outcome: false },
])('with $allowed allowed, access is $outcome', async ({ allowed, outcome }) => {
  kit.authorizationStatusFor.mockImplementation((type) => (allowed.test(type) ? 2 : 1));
  expect(await healthData.requestAccess()).toBe(outcome);
  const [{ toRead, toShare }] = kit.requestAuthorization.mock.lastCall;
  expect(new Set(toRead).size).toBe(6);
  expect(toShare).toEqual(toRead);
});

test('a device without Apple Health is no refusal', async () => {
  kit.isHealthDataAvailable.mockReturnValue(false);
  await expect(healthData.requestAccess()).rejects.toThrow('no Apple Health');
});

test('nothing is queried before access was asked for', async () => {
  kit.getRequestStatusForAuthorization.mockResolvedValue(1);
  await expect(healthData.readLatestSample('height')).rejects.toThrow('not asked');
  await expect(healthData.readDailySteps(period)).rejects.toThrow('not asked');
  expect(kit.queryQuantitySamples).not.toHaveBeenCalled();
});

test('weights come in kilograms and the oldest first, whatever the phone prefers', async () => {
  const held = [9, 10, 11, 13].map((day) => ({ kilos: 70 + day, at: march(day, 7) }));
  kit.queryQuantitySamples.mockImplementation(async (type, { unit, ascending, limit, filter }) => {
    const { startDate = march(1), endDate = march(31) } = filter?.date ?? {};
    const found = (type === 'HKQuantityTypeIdentifierBodyMass' ? held : [])
      .filter(({ at }) => at >= startDate && at <= endDate)
      .map(({ kilos, at }) => ({
        quantity: unit === 'kg' ? kilos : kilos * 2.2,
        startDate: at,
        endDate: at,
      }));
    return (ascending ? found : found.reverse()).slice(0, limit > 0 ? limit : undefined);
  });
  expect(await healthData.readSamples('weight', period)).toMatchObject([
    { value: 80, start: march(10, 7) },
    { value: 81, start: march(11, 7) },
  ]);
  expect(await healthData.readLatestSample('weight')).toMatchObject({ value: 83 });
  expect(await healthData.readLatestSample('leanMass')).toBeUndefined();
});

test('steps are summed from midnight, without empty days or a piece of the day before', async () => {
  kit.queryStatisticsCollectionForQuantity.mockResolvedValue(
    [40, 5200.5, 0, 900].map((quantity, index) => ({
      sumQuantity: quantity ? { quantity } : undefined,
      startDate: march(9 + index),
      endDate: march(10 + index),
    })),
  );
  expect(await healthData.readDailySteps(period)).toMatchObject([
    { value: 5200.5, start: march(10) },
    { value: 900, start: march(12) },
  ]);
  const [, , anchor, interval] = kit.queryStatisticsCollectionForQuantity.mock.lastCall;
  expect([anchor, interval]).toEqual([march(10), { day: 1 }]);
});
