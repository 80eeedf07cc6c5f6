// biome-ignore lint/correctness/useReactNativePlatformComponents: this test runs as Android only
import { NativeModules, PermissionsAndroid, Platform } from 'react-native';
import type { HealthData } from '@/platform/healthData/types';

const mockStepListeners = new Set<(event: { steps: number }) => void>();
jest.mock('expo-sensors', () => ({
  Pedometer: {
    watchStepCount(listener: (event: { steps: number }) => void) {
      mockStepListeners.add(listener);
      return { remove: () => mockStepListeners.delete(listener) };
    },
  },
}));

const march = (day: number, hour = 0) => new Date(2026, 2, day, hour);
const period = { start: march(10), end: march(12, 23) };

// Keep the same modules for all tests: after `jest.resetModules`, React Native would export new ones.
const reactNative = { NativeModules, PermissionsAndroid, Platform };

/** Loads the module afresh, as at the start of the app, on an Android with this API level. */
function start(apiLevel = 34): HealthData {
  jest.spyOn(reactNative.Platform, 'Version', 'get').mockReturnValue(apiLevel);
  jest.resetModules();
  jest.doMock('react-native', () => reactNative);
  return require('@/platform/healthData/healthData').healthData;
}

const steps = [{ accessType: 'read', recordType: 'Steps' }];
const native = {
  initialize: jest.fn(),
  getGrantedPermissions: jest.fn(),
  requestPermission: jest.fn(),
  revokeAllPermissions: jest.fn(),
  aggregateRecord: jest.fn(),
  readRecords: jest.fn(),
};
const weighing = (at: Date, inKilograms: number) => ({
  time: at.toISOString(),
  weight: { inKilograms, inPounds: inKilograms * 2.2 },
});

beforeEach(() => {
  for (const operation of Object.values(native)) operation.mockReset();
  Object.assign(reactNative.NativeModules.HealthConnect, native);
  native.initialize.mockResolvedValue(true);
  native.getGrantedPermissions.mockResolvedValue(steps);
  native.requestPermission.mockResolvedValue(steps);
});

test('access that was given up is gone at once, though the phone still grants it', async () => {
  const healthData = start();
  await healthData.giveUpAccess();
  expect(native.revokeAllPermissions).toHaveBeenCalledTimes(1);
  expect(await healthData.hasAccess()).toBe(false);
  await expect(healthData.readSamples('weight', period)).rejects.toThrow('disconnected');

  native.requestPermission.mockResolvedValueOnce([]);
  expect(await healthData.requestAccess()).toBe(false);
  expect(await healthData.hasAccess()).toBe(false);
  expect(await healthData.requestAccess()).toBe(true);
  expect(await healthData.hasAccess()).toBe(true);
});

test('a phone without Health Connect has no access, and none to give up', async () => {
  native.initialize.mockRejectedValue(new Error('Service not available'));
  const healthData = start();
  expect(await healthData.hasAccess()).toBe(false);
  await healthData.giveUpAccess();
  expect(native.revokeAllPermissions).not.toHaveBeenCalled();
});

test('steps are summed for each local day that has any', async () => {
  const totals = { [march(10).toISOString()]: 5200, [march(12).toISOString()]: 900 };
  native.aggregateRecord.mockImplementation(async ({ timeRangeFilter }) => ({
    COUNT_TOTAL: totals[timeRangeFilter.startTime] ?? 0,
  }));
  expect(await start().readDailySteps(period)).toEqual([
    { value: 5200, start: march(10), end: march(11) },
    { value: 900, start: march(12), end: march(13) },
  ]);
});

test('weights come in kilograms, from every page', async () => {
  native.readRecords.mockImplementation(async (_type, { pageToken }) =>
    pageToken === 'second'
      ? { records: [weighing(march(11, 7), 81)], pageToken: null }
      : { records: [weighing(march(10, 7), 82)], pageToken: 'second' },
  );
  expect(await start().readSamples('weight', period)).toMatchObject([
    { value: 82, start: march(10, 7) },
    { value: 81, start: march(11, 7) },
  ]);
});

test('a phone that keeps its history to itself gives the last 30 days', async () => {
  const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000);
  native.readRecords.mockImplementation(async (_type, { timeRangeFilter }) => {
    if (new Date(timeRangeFilter.startTime) < daysAgo(30.1)) throw new Error('Not permitted');
    return { records: [weighing(daysAgo(3), 82)] };
  });
  const halfYear = { start: daysAgo(180), end: new Date() };
  expect(await start().readSamples('weight', halfYear)).toMatchObject([{ value: 82 }]);
});

test.each([
  { apiLevel: 28, isHeld: false, answer: 'denied', outcome: 'granted' },
  { apiLevel: 29, isHeld: true, answer: 'denied', outcome: 'granted' },
  { apiLevel: 29, isHeld: false, answer: 'granted', outcome: 'granted' },
  { apiLevel: 29, isHeld: false, answer: 'denied', outcome: 'denied' },
  { apiLevel: 29, isHeld: false, answer: 'never_ask_again', outcome: 'deniedForGood' },
] as const)(
  'the step counter at level $apiLevel, held $isHeld, answered $answer, is $outcome',
  async ({ apiLevel, isHeld, answer, outcome }) => {
    jest.spyOn(reactNative.PermissionsAndroid, 'check').mockResolvedValue(isHeld);
    jest.spyOn(reactNative.PermissionsAndroid, 'request').mockResolvedValue(answer);
    expect(await start(apiLevel).requestActivityPermission()).toBe(outcome);
  },
);

test("the counter's running total is handed on as the steps in between", () => {
  const taken: number[] = [];
  const stop = start().watchSteps((count) => taken.push(count));
  for (const total of [1, 13, 13, 20]) {
    for (const listener of mockStepListeners) listener({ steps: total });
  }
  stop();
  expect(taken).toEqual([12, 7]);
  expect(mockStepListeners.size).toBe(0);
});

test('steps that a total already holds are not added to it', async () => {
  const taken: number[] = [];
  const healthData = start();
  healthData.watchSteps((count) => taken.push(count));
  const show = (total: number) => {
    for (const listener of mockStepListeners) listener({ steps: total });
  };
  show(1);
  show(13);
  // The member has walked with the app closed. The counter reports that only at the next step.
  native.aggregateRecord.mockResolvedValue({ COUNT_TOTAL: 3200 });
  await healthData.readDailySteps({ start: march(10), end: march(10, 23) });
  show(3014);
  show(3020);
  expect(taken).toEqual([12, 6]);
});
