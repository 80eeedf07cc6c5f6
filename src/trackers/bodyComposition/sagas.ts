import { call, put, select } from 'typed-redux-saga';
import type { ApiResult } from '@/core/http/API';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
import { KELVORA_KEYS, syncStorage } from '@/core/storage/syncStorage';
import { createQueue, every, inTurn, latest } from '@/core/store/listeners';
import {
  loadUntil,
  readAfterChanges,
  request,
  type Stages,
  unwrapping,
} from '@/core/store/request';
import { type SaveTrigger, saveEntry } from '@/trackers/entry/saveEntry';
import {
  ADD_BODY_COMPOSITION_PART_ENTRY,
  CLEAR_BODY_COMPOSITION_PART_HISTORY,
  DELETE_BODY_COMPOSITION_PART_ENTRY,
  EDIT_BODY_COMPOSITION_PART_ENTRY,
  GET_BODY_COMPOSITION,
  GET_BODY_COMPOSITION_PART_HISTORY,
  GET_BODY_COMPOSITION_WITH_SYNC,
  GET_MORE_BODY_COMPOSITION_PART_HISTORY,
  UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY,
  UPDATE_LAST_APPLE_HEALTH_LEAN_MASS_ENTRY,
} from './actions';
import { type BodyCompositionSummary, bodyCompositionAPI, type NewPartEntry } from './api';
import type { BodyCompositionPartName } from './parts';
import { getBodyCompositionHistoryPart } from './selectors';

export function* listenForBodyComposition() {
  yield* latest(GET_BODY_COMPOSITION.TRIGGER, getBodyCompositionSaga);
  yield* latest(GET_BODY_COMPOSITION_WITH_SYNC.TRIGGER, getBodyCompositionWithSyncSaga);
  // Not the latest: the late end of another part's import must not cancel the load of the part that is shown.
  yield* every(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER, ({ payload }) =>
    getBodyCompositionPartHistorySaga(payload),
  );
  yield* latest(
    GET_MORE_BODY_COMPOSITION_PART_HISTORY.TRIGGER,
    getMoreBodyCompositionPartHistorySaga,
  );
  yield* every(ADD_BODY_COMPOSITION_PART_ENTRY.TRIGGER, addBodyCompositionPartEntrySaga);
  // A slow change must not land on top of the one that followed it, and may give an entry the day that names it.
  const line = createQueue();
  yield* inTurn(EDIT_BODY_COMPOSITION_PART_ENTRY.TRIGGER, editBodyCompositionPartEntrySaga, line);
  yield* inTurn(
    DELETE_BODY_COMPOSITION_PART_ENTRY.TRIGGER,
    deleteBodyCompositionPartEntrySaga,
    line,
  );
}

// The summary

const loadSummary = (family: Stages<BodyCompositionSummary>) =>
  request(unwrapping(family), bodyCompositionAPI.getBodyComposition);

function* getBodyCompositionSaga() {
  yield* loadSummary(GET_BODY_COMPOSITION);
}

const appleHealthUpdates = [
  [KELVORA_KEYS.BC_BMI_IS_NOT_ACTIVE, UPDATE_LAST_APPLE_HEALTH_BMI_ENTRY],
  [KELVORA_KEYS.BC_BODY_FAT_IS_NOT_ACTIVE, UPDATE_LAST_APPLE_HEALTH_FAT_PERCENTAGE_ENTRY],
  [KELVORA_KEYS.BC_LEAN_BODY_MASS_IS_NOT_ACTIVE, UPDATE_LAST_APPLE_HEALTH_LEAN_MASS_ENTRY],
] as const;

function* getBodyCompositionWithSyncSaga() {
  // Each change begins a load of the other kind, which this one must not undo.
  const succeeded = yield* readAfterChanges(
    () => loadSummary(GET_BODY_COMPOSITION_WITH_SYNC),
    [GET_BODY_COMPOSITION.STARTED],
  );
  // Only now: a connection that another member left on this phone may have been ended meanwhile.
  if (!succeeded || !syncStorage.getBool(KELVORA_KEYS.APPLE_HEALTH)) return;
  for (const [isHiddenKey, update] of appleHealthUpdates) {
    if (!syncStorage.getBool(isHiddenKey)) yield* put(update());
  }
}

// The history. One list serves all parts, so a page is given up as soon as the list has moved on.

function* getBodyCompositionPartHistorySaga(part: BodyCompositionPartName) {
  yield* put(GET_BODY_COMPOSITION.TRIGGER());
  if (part !== (yield* select(getBodyCompositionHistoryPart))) return;

  const { STARTED, COMPLETED, ERROR } = GET_BODY_COMPOSITION_PART_HISTORY;
  const ask = () => bodyCompositionAPI.getBodyCompositionPartHistory(part);
  yield* put(STARTED());
  yield* loadUntil(
    [STARTED, CLEAR_BODY_COMPOSITION_PART_HISTORY],
    { COMPLETED, FAILED: ERROR },
    ask,
  );
}

function* getMoreBodyCompositionPartHistorySaga({
  payload,
}: ReturnType<typeof GET_MORE_BODY_COMPOSITION_PART_HISTORY.TRIGGER>) {
  if (payload.bodyCompositionPart !== (yield* select(getBodyCompositionHistoryPart))) return;

  const ask = () => bodyCompositionAPI.getMoreBodyCompositionPartHistory(payload);
  yield* loadUntil(
    [GET_BODY_COMPOSITION_PART_HISTORY.COMPLETED, CLEAR_BODY_COMPOSITION_PART_HISTORY],
    GET_MORE_BODY_COMPOSITION_PART_HISTORY,
    ask,
  );
}

// Entries

function* savePartEntry(
  trigger: SaveTrigger & { payload: NewPartEntry },
  family: Stages<unknown>,
  ask: () => Promise<ApiResult>,
) {
  const { bodyCompositionPart } = trigger.payload;
  const reload = () => getBodyCompositionPartHistorySaga(bodyCompositionPart);
  yield* saveEntry(trigger, family, ask, { reload });
}

function* addBodyCompositionPartEntrySaga(
  trigger: ReturnType<typeof ADD_BODY_COMPOSITION_PART_ENTRY.TRIGGER>,
) {
  const ask = () => bodyCompositionAPI.addBodyCompositionPartEntry(trigger.payload);
  yield* savePartEntry(trigger, ADD_BODY_COMPOSITION_PART_ENTRY, ask);
}

function* editBodyCompositionPartEntrySaga(
  trigger: ReturnType<typeof EDIT_BODY_COMPOSITION_PART_ENTRY.TRIGGER>,
) {
  const ask = () => bodyCompositionAPI.editBodyCompositionPartEntry(trigger.payload);
  yield* savePartEntry(trigger, EDIT_BODY_COMPOSITION_PART_ENTRY, ask);
}

function* deleteBodyCompositionPartEntrySaga({
  payload: { onComplete, ...entry },
}: ReturnType<typeof DELETE_BODY_COMPOSITION_PART_ENTRY.TRIGGER>) {
  const { STARTED, COMPLETED, FAILED } = DELETE_BODY_COMPOSITION_PART_ENTRY;
  yield* put(STARTED());
  const { error } = treatNotFoundAsDeleted(
    yield* call(bodyCompositionAPI.deleteBodyCompositionPartEntry, entry),
  );
  // After a failure too, which may have lost no more than the answer.
  yield* call(getBodyCompositionPartHistorySaga, entry.bodyCompositionPart);
  yield* put(error ? FAILED() : COMPLETED(entry));
  onComplete?.();
}
