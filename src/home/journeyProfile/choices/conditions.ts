import { ERROR_UNKNOWN } from '@/core/http/errors';
import { list, text } from '@/core/http/shapes';
import { i18nService } from '@/core/i18n/i18nService';
import { Message } from '@/core/overlays/Message';
import { appStorage } from '@/core/storage/appStorage';
import { Logger } from '@/core/telemetry/Logger';

/** In the order in which they are shown. */
const conditions = [
  { id: 'HC001', textKey: 'diabetes', reportedAs: 'diabetes' },
  { id: 'HC004', textKey: 'gout', reportedAs: 'gout' },
  { id: 'HC002', textKey: 'highBloodPressure', reportedAs: 'high_blood_pressure' },
  { id: 'HC003', textKey: 'highCholesterol', reportedAs: 'high_cholesterol' },
  { id: 'HC005', textKey: 'nursing', reportedAs: 'nursing' },
  { id: 'HC006', textKey: 'pregnant', reportedAs: 'pregnant' },
  { id: 'HC007', textKey: 'sleepApnea', reportedAs: 'sleep_apnea' },
] as const;

export const HEALTH_CONDITION_IDS: string[] = conditions.map(({ id }) => id);

const conditionsWith = (ids: string[]) => conditions.filter(({ id }) => ids.includes(id));

export function getHealthConditionsList(ids: string[]) {
  return conditionsWith(ids).map(({ id, textKey }) => ({
    id,
    title: i18nService.t(`journey.healthConditions.${textKey}`),
  }));
}

export function getTealiumHealthConditions(ids: string[]): string {
  return conditionsWith(ids)
    .map(({ reportedAs }) => reportedAs)
    .sort()
    .join(',');
}

/** No back end gets the list: it stays on the phone, also after a sign-out. */
const storageKey = (userId: string) => `KELVORA::${userId}::HEALTH_CONDITIONS`;

/** Returns null if the member has never saved a list, or if the stored one can't be read. */
export async function getHealthConditionsFromStorage(userId: string): Promise<string[] | null> {
  try {
    const stored = await appStorage.getItem(storageKey(userId));
    return stored === null ? null : list(text)(JSON.parse(stored), 'The stored conditions');
  } catch (failure) {
    Logger.error(failure);
    return null;
  }
}

export function setHealthConditionsToStorage(userId: string, ids: string[]): void {
  appStorage.setItem(storageKey(userId), JSON.stringify(ids)).catch((failure) => {
    Logger.error(failure);
    Message.showAlert(ERROR_UNKNOWN);
  });
}
