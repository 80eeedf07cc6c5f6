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
  // Not `latest`: when another part's import ends late, its reload must not cancel the load of the part that is shown.
  yield* every(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER, ({ payload }) =>
    getBodyCompositionPartHistorySaga(payload),
  );
  yield* latest(
    GET_MORE_BODY_COMPOSITION_PART_HISTORY.TRIGGER,
    getMoreBodyCompositionPartHistorySaga,
  );
  yield* every(ADD_BODY_COMPOSITION_PART_ENTRY.TRIGGER, addBodyCompositionPartEntrySaga);
  // Edits and deletes share a queue: a slow one must not overwrite the next one, and an edit may change the day, by
  // which the next request identifies the entry.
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
  // A change of an entry starts `GET_BODY_COMPOSITION`. Load again when that happens: a stale response here would
  // undo the change.
  const succeeded = yield* readAfterChanges(
    () => loadSummary(GET_BODY_COMPOSITION_WITH_SYNC),
    [GET_BODY_COMPOSITION.STARTED],
  );
  // Read the flag only after the load: if another member had connected Apple Health on this phone, it may have been
  // reset meanwhile.
  if (!succeeded || !syncStorage.getBool(KELVORA_KEYS.APPLE_HEALTH)) return;
  for (const [isHiddenKey, update] of appleHealthUpdates) {
    if (!syncStorage.getBool(isHiddenKey)) yield* put(update());
  }
}

// The history. All parts share one list, so the load of a page is abandoned once the page no longer fits the list.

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
  // Reload after a failure too: the back end may have processed the request; only the response was lost.
  yield* call(getBodyCompositionPartHistorySaga, entry.bodyCompositionPart);
  yield* put(error ? FAILED() : COMPLETED(entry));
  onComplete?.();
}
