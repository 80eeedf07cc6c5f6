import {
  AuthorizationRequestStatus,
  AuthorizationStatus,
  authorizationStatusFor,
  getRequestStatusForAuthorization,
  isHealthDataAvailable,
  queryQuantitySamples,
  queryStatisticsCollectionForQuantity,
  requestAuthorization,
} from '@kingstinct/react-native-healthkit';
import type { HealthData, HealthSample, Measure, Period } from './types';

const STEPS = 'HKQuantityTypeIdentifierStepCount';

const quantities = {
  weight: { type: 'HKQuantityTypeIdentifierBodyMass', unit: 'kg' },
  height: { type: 'HKQuantityTypeIdentifierHeight', unit: 'm' },
  bmi: { type: 'HKQuantityTypeIdentifierBodyMassIndex', unit: 'count' },
  // Whatever its sign suggests, this unit runs from 0 to 1.
  bodyFat: { type: 'HKQuantityTypeIdentifierBodyFatPercentage', unit: '%' },
  leanMass: { type: 'HKQuantityTypeIdentifierLeanBodyMass', unit: 'kg' },
} as const;

const types = [STEPS, ...Object.values(quantities).map(({ type }) => type)] as const;

/** The app writes nothing, but asks to: an iPhone says only whether writing was allowed, not whether reading was. */
const permissions = { toRead: types, toShare: types };

const NO_LIMIT = 0;

const during = ({ start, end }: Period) => ({ date: { startDate: start, endDate: end } });

/** Rejects if access has not been requested yet, because a query can then crash the app. */
async function ensureAsked() {
  const status = await getRequestStatusForAuthorization(permissions);
  if (status !== AuthorizationRequestStatus.unnecessary) {
    throw new Error('Apple Health was not asked for access yet.');
  }
}

async function query(
  measure: Measure,
  options: { limit: number; ascending: boolean; filter?: ReturnType<typeof during> },
): Promise<HealthSample[]> {
  await ensureAsked();
  const { type, unit } = quantities[measure];
  const samples = await queryQuantitySamples(type, { ...options, unit });
  return samples.map(({ quantity, startDate, endDate }) => ({
    value: quantity,
    start: startDate,
    end: endDate,
  }));
}

export const healthData: HealthData = {
  async requestAccess() {
    if (!isHealthDataAvailable()) throw new Error('This device has no Apple Health.');
    await requestAuthorization(permissions);
    return healthData.hasAccess();
  },
  hasAccess: async () =>
    types.some((type) => authorizationStatusFor(type) === AuthorizationStatus.sharingAuthorized),
  async giveUpAccess() {},

  async readDailySteps(period) {
    await ensureAsked();
    // Apple Health's own sums count a step once, even if phone and watch have both recorded it.
    const days = await queryStatisticsCollectionForQuantity(
      STEPS,
      ['cumulativeSum'],
      period.start,
      { day: 1 },
      { unit: 'count', filter: during(period) },
    );
    // A walk past the midnight at which the period starts also brings a sum for the previous day.
    return days.flatMap(({ sumQuantity, startDate: start, endDate: end }) =>
      sumQuantity && start && end && start >= period.start
        ? { value: sumQuantity.quantity, start, end }
        : [],
    );
  },
  readSamples: (measure, period) =>
    query(measure, { limit: NO_LIMIT, ascending: true, filter: during(period) }),
  readLatestSample: async (measure) => (await query(measure, { limit: 1, ascending: false }))[0],

  needsActivityPermission: false,
  requestActivityPermission: async () => 'granted',
  watchSteps: () => () => {},
};
