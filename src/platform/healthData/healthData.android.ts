import { Pedometer } from 'expo-sensors';
import { PermissionsAndroid, Platform } from 'react-native';
import {
  aggregateRecord,
  getGrantedPermissions,
  initialize,
  readRecords,
  requestPermission,
  revokeAllPermissions,
} from 'react-native-health-connect';
import { askInTurn } from '@/platform/askInTurn/askInTurn';
import { dailyTotals } from './dailyTotals';
import type { HealthData, HealthSample, Period } from './types';

const FIRST_API_LEVEL_THAT_ASKS = 29;
/** How far back Health Connect lets an app read without the permission for the history. */
const RECENT_MS = 30 * 24 * 60 * 60 * 1000;

/** Set when the access is given up, because Health Connect revokes the permissions only when the app next starts. */
let isAccessGivenUp = false;

/** The last reading of the step counter. Reset when daily totals are read, since they contain all steps until then. */
let counted: number | undefined;

const allowsAnything = (granted: { recordType: string }[]) =>
  granted.some(({ recordType }) => recordType === 'Steps' || recordType === 'Weight');

const between = ({ start, end }: Period) =>
  ({ operator: 'between', startTime: start.toISOString(), endTime: end.toISOString() }) as const;

async function openForReading() {
  if (isAccessGivenUp) throw new Error('Health Connect is disconnected.');
  await initialize();
}

async function readWeights(period: Period): Promise<HealthSample[]> {
  const samples: HealthSample[] = [];
  let pageToken: string | undefined;
  do {
    const options = { timeRangeFilter: between(period), ascendingOrder: true };
    const page = await readRecords('Weight', pageToken ? { ...options, pageToken } : options);
    for (const { time, weight } of page.records) {
      samples.push({ value: weight.inKilograms, start: new Date(time), end: new Date(time) });
    }
    pageToken = page.pageToken;
  } while (pageToken);
  return samples;
}

/** Google Fit writes into Health Connect, and there the app reads it. */
export const healthData: HealthData = {
  async requestAccess() {
    await initialize();
    const granted = await askInTurn(() =>
      requestPermission([
        { accessType: 'read', recordType: 'Steps' },
        { accessType: 'read', recordType: 'Weight' },
        { accessType: 'read', recordType: 'ReadHealthDataHistory' },
      ]),
    );
    if (!allowsAnything(granted)) return false;
    isAccessGivenUp = false;
    return true;
  },
  async hasAccess() {
    // `initialize` fails on a phone without Health Connect.
    if (isAccessGivenUp || !(await initialize().catch(() => false))) return false;
    return allowsAnything(await getGrantedPermissions());
  },
  async giveUpAccess() {
    const hadAccess = healthData.hasAccess();
    isAccessGivenUp = true;
    if (await hadAccess) await revokeAllPermissions();
  },

  async readDailySteps(period) {
    await openForReading();
    // Health Connect's own sums count a step once, even if several apps have recorded it.
    const totals = await dailyTotals(period, async (day) => {
      const sums = await aggregateRecord({ recordType: 'Steps', timeRangeFilter: between(day) });
      return sums.COUNT_TOTAL;
    });
    counted = undefined;
    return totals;
  },
  async readSamples(measure, period) {
    await openForReading();
    if (measure !== 'weight') return [];
    // Health Connect doesn't say whether the app may read the history. So try, and if that fails, read the recent days.
    return readWeights(period).catch((error) => {
      const start = new Date(Date.now() - RECENT_MS);
      if (start <= period.start) throw error;
      return readWeights({ ...period, start });
    });
  },
  readLatestSample: async (measure) =>
    (await healthData.readSamples(measure, { start: new Date(0), end: new Date() })).at(-1),

  needsActivityPermission: Number(Platform.Version) >= FIRST_API_LEVEL_THAT_ASKS,
  async requestActivityPermission() {
    const { PERMISSIONS, RESULTS } = PermissionsAndroid;
    if (!healthData.needsActivityPermission) return 'granted';
    if (await PermissionsAndroid.check(PERMISSIONS.ACTIVITY_RECOGNITION)) return 'granted';
    const answer = await askInTurn(() =>
      PermissionsAndroid.request(PERMISSIONS.ACTIVITY_RECOGNITION),
    );
    if (answer === RESULTS.GRANTED) return 'granted';
    return answer === RESULTS.NEVER_ASK_AGAIN ? 'deniedForGood' : 'denied';
  },
  watchSteps(listener) {
    // The counter reports the total since its start, beginning with 1 although nobody has moved: skip that report.
    counted = undefined;
    const subscription = Pedometer.watchStepCount(({ steps }) => {
      if (counted !== undefined && steps > counted) listener(steps - counted);
      counted = steps;
    });
    return () => subscription.remove();
  },
};
