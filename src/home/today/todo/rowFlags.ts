import { TodayCtaFlags as flags } from '@/app/member/todayCtaFlags';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { syncOfferFlag } from '@/trackers/health/syncOffer';
import { getMSWLFromStorage, setMSWLToStorage } from './mswlFlag';

interface RowFlag {
  read: (userId: string) => unknown;
  raise: (userId: string) => Promise<unknown>;
}

const ofPhone = (read: () => unknown, write: (value: true) => Promise<void>): RowFlag => ({
  read,
  raise: () => write(true),
});

const ofMember = (
  read: RowFlag['read'],
  write: (userId: string, value: true) => Promise<void>,
): RowFlag => ({ read, raise: (userId) => write(userId, true) });

/**
 * Keeps the first 7 characters, such as "2026-03". This needs a formatted date that starts with
 * the year and month.
 */
const thisMonth = () => timeProcessing.formatToLocaleTime(new Date()).slice(0, 'YYYY-MM'.length);

/** Where the phone remembers that a row was dealt with. The rows are rendered in this order. */
export const rowFlags = {
  setHeightCTA: ofPhone(
    flags.getSetHeightCTAIsActiveFromStorage,
    flags.setSetHeightCTAIsActiveFromStorage,
  ),
  coachCTA: ofPhone(flags.getCoachCTAIsActiveFromStorage, flags.setCoachCTAIsActiveToStorage),
  orderCTA: ofPhone(flags.getOrderCTAIsActiveFromStorage, flags.setOrderCTAIsActiveToStorage),
  startDateCTA: ofPhone(
    flags.getStartDateCTAIsActiveFromStorage,
    flags.setStartDateCTAIsActiveToStorage,
  ),
  planCTA: ofPhone(flags.getPlanCTAIsActiveFromStorage, flags.setPlanCTAIsActiveToStorage),
  medicationCTA: ofPhone(
    flags.getMedicationCTAIsActiveFromStorage,
    flags.setMedicationCTAIsActiveToStorage,
  ),
  mswlCTA: ofPhone(getMSWLFromStorage, setMSWLToStorage),
  healthCondtionsCTA: ofMember(
    flags.getHealthConditionsCTAIsActiveFromStorage,
    flags.setHealthConditionsCTAIsActiveToStorage,
  ),
  setWeightCTA: ofPhone(
    flags.getSetWeightCTAIsActiveFromStorage,
    flags.setSetWeightCTAIsActiveFromStorage,
  ),
  dietaryPreferencesCTA: ofMember(
    flags.getDietaryPreferencesCTAIsActiveFromStorage,
    flags.setDietaryPreferencesCTAIsActiveToStorage,
  ),
  healthAppsCTA: ofPhone(syncOfferFlag.read, syncOfferFlag.write),
  bodyMeasurementsCTA: ofMember(flags.getBodyMeasurementsCTAIsActiveFromStorage, async (userId) => {
    // Store the month first: without it, the flag would never be reset.
    await flags.setBodyMeasurementsMonthIsActiveToStorage(userId, thisMonth());
    await flags.setBodyMeasurementsCTAIsActiveToStorage(userId, true);
  }),
  bodyCompositionCTA: ofMember(
    flags.getBodyCompositionCTAIsActiveFromStorage,
    flags.setBodyCompositionCTAIsActiveToStorage,
  ),
};

export type RowName = keyof typeof rowFlags;
/**
 * `Object.keys` keeps the order in which the names are written above, so moving an entry there
 * moves its row on the screen.
 */
export const rowNames = Object.keys(rowFlags) as RowName[];

/** Measurements are due again in each new month. */
export async function getMonthForMeasurements(userId: string): Promise<void> {
  const month = await flags.getBodyMeasurementsMonthIsActiveFromStorage(userId);
  // Nothing stored, or the same month: the flag stays. With "2026-03" stored, the first call in
  // April goes on.
  if (typeof month !== 'string' || month === thisMonth()) return;
  // Lower the flag before forgetting the month: if this write fails, the month is still there and
  // the next call tries again.
  await flags.setBodyMeasurementsCTAIsActiveToStorage(userId, null);
  await flags.setBodyMeasurementsMonthIsActiveToStorage(userId, null);
}
