/*
 * Copies BMI, fat percentage and lean mass from Apple Health into the member's body composition.
 * There are two paths: the sync actions upload six months of samples in one request and then
 * reload the history, while the update actions take the newest sample and add or edit a single
 * entry. `appleHealthService` doesn't check whether the member has connected Apple Health, so both
 * paths run inside `withAppleHealth`. A read that fails or finds nothing changes no entry.
 */
import { call, put, select } from 'typed-redux-saga';
import { latest } from '@/core/store/listeners';
import {
  ADD_BODY_COMPOSITION_PART_ENTRY,
  EDIT_BODY_COMPOSITION_PART_ENTRY,
  GET_BODY_COMPOSITION_PART_HISTORY,
  SYNC_APPLE_HEALTH_BMI_ENTRIES,
  SYNC_APPLE_HEALTH_FAT_PERCENTAGE_ENTRIES,
  SYNC_APPLE_HEALTH_LEAN_MASS_ENTRIES,
  UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_LEAN_MASS_ENTRY,
} from '@/trackers/bodyComposition/actions';
import { type BodyCompositionSyncEntry, bodyCompositionAPI } from '@/trackers/bodyComposition/api';
import type { BodyCompositionPartName } from '@/trackers/bodyComposition/parts';
import type { BodyCompositionSlice } from '@/trackers/bodyComposition/reducer';
import {
  getBmi,
  getBmiLogDate,
  getBmiSource,
  getFatPercentage,
  getFatPercentageLogDate,
  getFatPercentageSource,
  getImperialLeanMass,
  getLeanMassLogDate,
  getLeanMassSource,
} from '@/trackers/bodyComposition/selectors';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';
import { roundHundredth } from '@/ui/format/numbers';
import { appleMassUnit, toMembersMass } from './amounts';
import { type AppleHealthSample, appleHealthService } from './appleHealthService';
import { dayOfSample } from './sampleTimes';
import { readInMembersUnits, withAppleHealth } from './syncGuards';

/**
 * Marks what is sent as coming from Apple Health, and is compared with the current record's source
 * in `updating`.
 */
const source = EntrySourceModel.appleHealth;

export function* listenForSyncAppleHealthBodyComposition() {
  yield* latest(SYNC_APPLE_HEALTH_BMI_ENTRIES, importing('bmi', uploadBmi));
  yield* latest(
    SYNC_APPLE_HEALTH_FAT_PERCENTAGE_ENTRIES,
    importing('fat-percentage', uploadFatPercentage),
  );
  yield* latest(SYNC_APPLE_HEALTH_LEAN_MASS_ENTRIES, importing('lean-mass', uploadLeanMass));

  // These methods are arrow functions that don't use `this`, so they can be taken off the service
  // and handed to `call`.
  const { getLatestBmi, getLatestFatPercentage, getLatestLeanBodyMass } = appleHealthService;
  yield* latest(UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY, updating('bmi', getLatestBmi));
  yield* latest(
    UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY,
    updating('fat-percentage', getLatestFatPercentage),
  );
  yield* latest(
    UPDATE_LAST_APPLE_HEALTH_LEAN_MASS_ENTRY,
    updating('lean-mass', getLatestLeanBodyMass),
  );
}

// Importing the last six months of a part

function importing(part: BodyCompositionPartName, upload: () => Generator) {
  return function* () {
    yield* call(withAppleHealth(upload));
    // Load the history even if the upload has failed or was cancelled: the screen is waiting for it.
    yield* put(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER(part));
  };
}

/**
 * Takes the value separately because each part converts it differently before the upload.
 */
function toRow(sample: AppleHealthSample, value: number): BodyCompositionSyncEntry {
  return { entryDateAndTime: dayOfSample(sample), value, source };
}

/**
 * BMI has no unit to convert, so the value is uploaded as it was read. Rows keep the service's
 * order, the newest first.
 */
function* uploadBmi() {
  const samples = yield* call(appleHealthService.getBmiForPeriod);
  // Covers both a failed read, which is undefined, and an empty list: no request is sent for
  // either.
  if (!samples?.length) return;
  const rows = samples.map((sample) => toRow(sample, sample.value));
  yield* call(bodyCompositionAPI.syncAppleHealthBmiEntries, rows);
}

function* uploadFatPercentage() {
  const fractions = yield* call(appleHealthService.getFatPercentageForPeriod);
  if (!fractions?.length) return;
  // The six-month read gives fractions: 0.07 * 100 is 7.000000000000001 in floating point, and
  // rounding makes it 7. `getLatestFatPercentage` already returns a percentage, so `updating` must
  // not multiply again.
  const rows = fractions.map((sample) => toRow(sample, roundHundredth(sample.value * 100)));
  yield* call(bodyCompositionAPI.syncAppleHealthFatPercentageEntries, rows);
}

function* uploadLeanMass() {
  // The unit of the samples depends on the member's units, so the conversion below must use the
  // `isImperial` that comes back with the answer. A metric member's 70500 grams become 70.5
  // kilograms; an imperial member's pounds are only rounded.
  const read = yield* readInMembersUnits((isImperial) =>
    appleHealthService.getLeanBodyMassForPeriod(appleMassUnit(isImperial)),
  );
  if (!read?.answer?.length) return;
  const { answer, isImperial } = read;
  // Every row carries `isImperial`, which tells the back end whether its value is in pounds or
  // kilograms.
  const rows = answer.map((sample) => ({
    ...toRow(sample, toMembersMass(sample.value, isImperial)),
    isImperial,
  }));
  yield* call(bodyCompositionAPI.syncAppleHealthLeanMassEntries, rows);
}

// Importing the newest sample of a part

interface CurrentRecord {
  /**
   * Null, undefined and 0 all count as having no value yet.
   */
  value: (state: BodyCompositionSlice) => number | null | undefined;
  source: (state: BodyCompositionSlice) => string;
  /**
   * Has to be in the format that `dayOfSample` returns, because `updating` compares the two as
   * strings.
   */
  day: (state: BodyCompositionSlice) => string;
}

/** The member's current value of each part, with which the newest sample is compared. */
const currentRecords: Record<BodyCompositionPartName, CurrentRecord> = {
  bmi: { value: getBmi, source: getBmiSource, day: getBmiLogDate },
  'fat-percentage': {
    value: getFatPercentage,
    source: getFatPercentageSource,
    day: getFatPercentageLogDate,
  },
  'lean-mass': {
    value: getImperialLeanMass,
    source: getLeanMassSource,
    day: getLeanMassLogDate,
  },
};

function updating(
  bodyCompositionPart: BodyCompositionPartName,
  readLatest: () => Promise<AppleHealthSample | undefined>,
) {
  // Looked up once, when the listener is set up. These are selectors and not values, so each run
  // still reads the current state.
  const current = currentRecords[bodyCompositionPart];
  // Lean mass is read, compared and sent in pounds, whatever the member's units.
  const unit = bodyCompositionPart === 'lean-mass' && { is_imperial: true };

  return withAppleHealth(function* () {
    const sample = yield* call(readLatest);
    if (!sample) return;
    const date = dayOfSample(sample);
    const value = roundHundredth(sample.value);
    // For BMI and fat percentage `unit` is `false`, and spreading that adds no field.
    const entry = { log_date: date, value, source, ...unit };

    // Decides between adding, editing and doing nothing. With no current value, or one from
    // another day, the sample becomes a new entry. On the same day, a sample of 24.456 is rounded
    // to 24.46: a record of 24.46 from Apple Health is left alone, while a record of 24.1, or a
    // manual one of 24.46, is edited. Rounding the stored value too keeps extra decimals from
    // causing an edit on every run.
    const currentValue = yield* select(current.value);
    if (!currentValue || (yield* select(current.day)) !== date) {
      yield* put(ADD_BODY_COMPOSITION_PART_ENTRY.TRIGGER({ bodyCompositionPart, entry }));
    } else if (
      roundHundredth(currentValue) !== value ||
      (yield* select(current.source)) !== source
    ) {
      // Here the sample's day equals the record's day, so `date` identifies the entry to replace.
      // A manual entry of that day takes on Apple Health's value and source.
      yield* put(EDIT_BODY_COMPOSITION_PART_ENTRY.TRIGGER({ bodyCompositionPart, date, entry }));
    }
  });
}
