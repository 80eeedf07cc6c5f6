import { call, delay, put, select } from 'typed-redux-saga';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { latest, waitWhile } from '@/core/store/listeners';
import {
  ADD_NEW_WEIGHT_ENTRY,
  EDIT_ENTRY,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GOAL,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
  GET_WEIGHT_RANGE_ENTRIES,
  SYNC_APPLE_HEALTH_WEIGHT_ENTRIES,
  SYNC_GOOGLE_FIT_WEIGHT_ENTRIES,
  UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY,
  UPDATE_LAST_GOOGLE_FIT_WEIGHT_ENTRY,
} from '@/trackers/weight/actions';
import { unitOf, weightLogAPI } from '@/trackers/weight/api';
import { weightProfileApi } from '@/trackers/weight/profileAPI';
import { reloadAfterHeight } from '@/trackers/weight/profileSagas';
import {
  getHeightImperial,
  getHeightMetric,
  getWeightEntriesLoading,
  getWeightEntriesSortedData,
} from '@/trackers/weight/selectors';
import { roundHundredth } from '@/ui/format/numbers';
import { appleMassUnit, toMembersMass } from './amounts';
import { appleHealthService } from './appleHealthService';
import { googleFitService } from './googleFitService';
import { dayOfSample, timeOfSample } from './sampleTimes';
import { readInMembersUnits, withAppleHealth, withGoogleFit } from './syncGuards';
import {
  lastOfEachDay,
  parseAppleHealthWeightData,
  toSyncItem,
  type WeightSample,
} from './weightSamples';

/**
 * This delay was added because, at app start, the store marked Google Fit as connected a moment before the app had
 * access to its data. `restoreHealthConnections` now waits for the access first.
 */
const GOOGLE_FIT_DELAY_MS = 1000;

export function* listenForSyncAppleWeightEntries() {
  yield* latest(SYNC_APPLE_HEALTH_WEIGHT_ENTRIES, setAppleWeightHistoricalEntries);
  yield* latest(
    UPDATE_LAST_APPLE_HEALTH_WEIGHT_ENTRY,
    withAppleHealth(updateLastAppleHealthWeightEntry),
  );
}

export function* listenForGoogleFitWeightEntries() {
  yield* latest(SYNC_GOOGLE_FIT_WEIGHT_ENTRIES, withGoogleFit(syncGoogleFitWeightEntries));
  yield* latest(UPDATE_LAST_GOOGLE_FIT_WEIGHT_ENTRY, withGoogleFit(updateLastGoogleFitWeightEntry));
}

export function* listenForSyncAppleHeightEntries() {
  const { TRIGGER, STARTED } = UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY;
  yield* latest(TRIGGER, withAppleHealth(updateLastAppleHealthHeightEntry));
  yield* latest(STARTED, updateLastAppleHealthHeightEntryCall);
}

// Importing the weights of the last six months

/**
 * Runs even after a failed upload: the weight log may be waiting for this, and the back end may have processed the
 * request; only the response was lost.
 */
function* reloadWeights() {
  yield* put(GET_WEIGHT_RANGE_ENTRIES.TRIGGER());
  yield* put(GET_WEIGHT_PROFILE.TRIGGER());
  yield* put(GET_WEIGHT_GOAL.TRIGGER());
  yield* put(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
  yield* put(GET_WEIGHT_ENTRIES.TRIGGER());
}

function* setAppleWeightHistoricalEntries() {
  yield* call(withAppleHealth(uploadAppleWeights));
  yield* reloadWeights();
}

function* uploadAppleWeights() {
  const read = yield* readInMembersUnits((isImperial) =>
    appleHealthService.getWeightEntriesForPeriod(appleMassUnit(isImperial)),
  );
  if (!read) return;
  const items = parseAppleHealthWeightData(read.answer, read.isImperial);
  yield* call(weightLogAPI.syncAppleWeightEntries, items);
}

const readGoogleFitWeights = (isImperial: boolean) =>
  googleFitService.getWeightEntriesForPeriod({ unit: isImperial ? 'pound' : 'kg' }).then(
    (samples) => samples.filter(({ value }) => value),
    () => undefined,
  );

function* syncGoogleFitWeightEntries() {
  const read = yield* readInMembersUnits(readGoogleFitWeights);
  if (!read?.answer) return;
  const items = lastOfEachDay(read.answer).map((sample) => toSyncItem(sample, read.isImperial));
  yield* call(weightLogAPI.syncGoogleFitWeightEntries, items);
  yield* reloadWeights();
}

// The newest weight. It is compared with the entries, so wait until these have loaded.

function* updateLastAppleHealthWeightEntry() {
  yield* waitWhile(getWeightEntriesLoading);
  const read = yield* readInMembersUnits((isImperial) =>
    appleHealthService.getLatestWeightEntry(appleMassUnit(isImperial)),
  );
  if (!read?.answer) return;
  const { startDate, value } = read.answer;
  if (timeProcessing.isBefore(startDate, timeProcessing.getSixMonthsAgoDateAtMidnight())) return;
  const sample = { startDate, value: toMembersMass(value, read.isImperial) };
  yield* logNewestWeight(sample, read.isImperial, 'apple_health');
}

function* updateLastGoogleFitWeightEntry() {
  yield* delay(GOOGLE_FIT_DELAY_MS);
  yield* waitWhile(getWeightEntriesLoading);
  const read = yield* readInMembersUnits(readGoogleFitWeights);
  const sample = read?.answer?.at(-1);
  if (read && sample) yield* logNewestWeight(sample, read.isImperial, 'google_fit');
}

function* logNewestWeight(
  sample: WeightSample,
  isImperial: boolean,
  source: 'apple_health' | 'google_fit',
) {
  const { value } = sample;
  const [newest] = yield* select(getWeightEntriesSortedData);
  if (!newest?.entryDateandTime.startsWith(dayOfSample(sample))) {
    yield* put(ADD_NEW_WEIGHT_ENTRY.TRIGGER({ value, date: timeOfSample(sample), source }));
    return;
  }
  // Compare rounded values: the back end may round Google Fit's, and converts them after a change of units.
  if (roundHundredth(newest.weight[unitOf(isImperial)]) === roundHundredth(value)) return;
  const { id, entryDateandTime: date, notes } = newest;
  // Apple Health's correction keeps the entry's source, so that the member can still edit a typed entry.
  const newSource = source === 'google_fit' ? source : undefined;
  yield* put(EDIT_ENTRY.TRIGGER({ id, date, value, isImperial, notes, source: newSource }));
}

// The height

function* updateLastAppleHealthHeightEntry() {
  const read = yield* readInMembersUnits((isImperial) =>
    appleHealthService.getLatestHeightEntry({ unit: isImperial ? 'inch' : 'meter' }),
  );
  if (!read?.answer) return;
  const { answer, isImperial } = read;
  const height = Math.round(isImperial ? answer.value : answer.value * 100);
  if (height === (yield* select(isImperial ? getHeightImperial : getHeightMetric))) return;
  yield* put(UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.STARTED({ height, isImperial }));
}

function* updateLastAppleHealthHeightEntryCall({
  payload: { height, isImperial },
}: ReturnType<typeof UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.STARTED>) {
  yield* call(weightProfileApi.updateAppleHealthHeightEntry, height, isImperial);
  yield* put(GET_WEIGHT_PROFILE.TRIGGER());
  yield* reloadAfterHeight();
}
