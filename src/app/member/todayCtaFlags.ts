/*
 * Remembers on the phone which rows of Today have been dealt with, and the choice of meal
 * notifications. Values are written as JSON through writeValue and come back through one of three
 * readers, which differ in how they treat false, null and unreadable text. Some keys are shared by
 * everybody on the phone, others contain the member's id. The body composition flag alone goes
 * through syncStorage, so its getter returns a value and not a promise.
 */
import { appStorage, getBooleanItemFromStorage } from '@/core/storage/appStorage';
import { syncStorage } from '@/core/storage/syncStorage';
import { Logger } from '@/core/telemetry/Logger';

/**
 * These strings are the addresses of flags already stored on phones: after a change the old flag
 * is no longer found and its row comes back.
 */
export const COACH_KEY = 'KELVORA::COACH_CTA_IS_ACTIVE';
export const ORDER_KEY = 'KELVORA::ORDER_CTA_IS_ACTIVE';
export const START_DATE_KEY = 'KELVORA::START_DATE_CTA_IS_ACTIVE';
export const PLAN_KEY = 'KELVORA::PLAN_CTA_IS_ACTIVE';
export const MEDICATION_CTA_KEY = 'KELVORA::MEDICATION_CTA_IS_ACTIVE';
export const SET_HEIGHT_CTA_KEY = 'KELVORA::SET_HEIGHT_CTA_IS_ACTIVE';
export const SET_WEIGHT_CTA_KEY = 'KELVORA::SET_WEIGHT_CTA_IS_ACTIVE';
export const NOTIFICATIONS_KEY = 'KELVORA::NOTIFICATIONS_ON';

type MemberFlag =
  | 'HEALTH_CONDITIONS_CTA_IS_ACTIVE'
  | 'DIETARY_PREFERENCES_CTA_IS_ACTIVE'
  | 'BODY_MEASUREMENTS_CTA_IS_ACTIVE'
  | 'BODY_MEASUREMENTS_MONTH_IS_ACTIVE'
  | 'BODY_COMPOSITION_CTA_IS_ACTIVE';

type Flag = boolean | null;

/**
 * For member "1" and the month flag this gives "KELVORA::1::BODY_MEASUREMENTS_MONTH_IS_ACTIVE".
 * Getter and setter must both build their key here, or they would miss each other.
 */
const memberKey = (userId: string, flag: MemberFlag) => `KELVORA::${userId}::${flag}`;

/**
 * Null is stored as the text "null" and doesn't remove the key. A failed write rejects, so the
 * caller has to handle it, unlike a failed read in readValue.
 */
export function writeValue(key: string, value: unknown): Promise<void> {
  return appStorage.setItem(key, JSON.stringify(value));
}

/**
 * Only true survives: a stored false becomes null, the same as a flag that was never set.
 */
async function readRaisedFlag(key: string): Promise<true | null> {
  return (await getBooleanItemFromStorage(key)) || null;
}

/** Never fails: a row whose flag can't be read is shown. */
export async function readValue<Value = boolean>(key: string): Promise<Value | null | undefined> {
  try {
    const text = await appStorage.getItem(key);
    // The type argument isn't checked at run time: the caller gets whatever the JSON holds.
    return text === null ? null : JSON.parse(text);
  } catch (failure) {
    // Undefined tells an unreadable flag from null, one that isn't set. Both are falsy, so a plain
    // truth test treats them alike.
    Logger.error(failure);
    return undefined;
  }
}

/**
 * Takes the flag first and returns a function of the member's id, so that the entries of
 * TodayCtaFlags below need only name their flag.
 */
const readMemberFlag = (flag: MemberFlag) => (userId: string) => readValue(memberKey(userId, flag));
const writeMemberFlag = (flag: MemberFlag) => (userId: string, value: Flag) =>
  writeValue(memberKey(userId, flag), value);

/** In spite of their names, true means that the row of Today has been dealt with. Null brings it back. */
export const TodayCtaFlags = {
  // One for everybody who signs in on this phone
  getCoachCTAIsActiveFromStorage: () => readRaisedFlag(COACH_KEY),
  setCoachCTAIsActiveToStorage: (value: Flag) => writeValue(COACH_KEY, value),
  getOrderCTAIsActiveFromStorage: () => readRaisedFlag(ORDER_KEY),
  setOrderCTAIsActiveToStorage: (value: Flag) => writeValue(ORDER_KEY, value),
  getStartDateCTAIsActiveFromStorage: () => readRaisedFlag(START_DATE_KEY),
  setStartDateCTAIsActiveToStorage: (value: Flag) => writeValue(START_DATE_KEY, value),
  getPlanCTAIsActiveFromStorage: () => readRaisedFlag(PLAN_KEY),
  setPlanCTAIsActiveToStorage: (value: Flag) => writeValue(PLAN_KEY, value),
  // Keeps a stored false apart from null, which readRaisedFlag wouldn't.
  getMedicationCTAIsActiveFromStorage: () => readValue(MEDICATION_CTA_KEY),
  setMedicationCTAIsActiveToStorage: (value: Flag) => writeValue(MEDICATION_CTA_KEY, value),
  getSetHeightCTAIsActiveFromStorage: () => getBooleanItemFromStorage(SET_HEIGHT_CTA_KEY),
  // This one writes, in spite of "FromStorage" in its name, as does the setter for weight.
  setSetHeightCTAIsActiveFromStorage: (value: Flag) => writeValue(SET_HEIGHT_CTA_KEY, value),
  getSetWeightCTAIsActiveFromStorage: () => getBooleanItemFromStorage(SET_WEIGHT_CTA_KEY),
  setSetWeightCTAIsActiveFromStorage: (value: Flag) => writeValue(SET_WEIGHT_CTA_KEY, value),

  // One for each member
  getHealthConditionsCTAIsActiveFromStorage: readMemberFlag('HEALTH_CONDITIONS_CTA_IS_ACTIVE'),
  setHealthConditionsCTAIsActiveToStorage: writeMemberFlag('HEALTH_CONDITIONS_CTA_IS_ACTIVE'),
  getDietaryPreferencesCTAIsActiveFromStorage: readMemberFlag('DIETARY_PREFERENCES_CTA_IS_ACTIVE'),
  setDietaryPreferencesCTAIsActiveToStorage: writeMemberFlag('DIETARY_PREFERENCES_CTA_IS_ACTIVE'),
  getBodyMeasurementsCTAIsActiveFromStorage: readMemberFlag('BODY_MEASUREMENTS_CTA_IS_ACTIVE'),
  setBodyMeasurementsCTAIsActiveToStorage: writeMemberFlag('BODY_MEASUREMENTS_CTA_IS_ACTIVE'),
  /** The month, "2026-01", in which the row was dealt with. The row comes back in the next month. */
  getBodyMeasurementsMonthIsActiveFromStorage: (userId: string) =>
    readValue<string>(memberKey(userId, 'BODY_MEASUREMENTS_MONTH_IS_ACTIVE')),
  // Null clears the month, which brings the row back before the month is over.
  setBodyMeasurementsMonthIsActiveToStorage: (userId: string, month: string | null) =>
    writeValue(memberKey(userId, 'BODY_MEASUREMENTS_MONTH_IS_ACTIVE'), month),
  /** Read synchronously, because My Journey's tile needs it in its press handler. */
  getBodyCompositionCTAIsActiveFromStorage: (userId: string) =>
    syncStorage.getBool(memberKey(userId, 'BODY_COMPOSITION_CTA_IS_ACTIVE')),
  // Takes no null, unlike the other setters: false is what brings this row back, and also what a
  // member without a stored value reads.
  setBodyCompositionCTAIsActiveToStorage: (userId: string, value: boolean) =>
    syncStorage.setBool(memberKey(userId, 'BODY_COMPOSITION_CTA_IS_ACTIVE'), value),
};

/** The member's choice of meal notifications, as this phone remembers it. */
export function setNotificationshOn(isOn: boolean): Promise<void> {
  // The key has no member's id, so the next member on this phone finds the same value.
  return writeValue(NOTIFICATIONS_KEY, isOn);
}
