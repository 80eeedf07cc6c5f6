import { call, put, select } from 'typed-redux-saga';
import {
  ADD_BODY_PART_ENTRY,
  CLEAR_BODY_PART_HISTORY,
  DELETE_BODY_PART_ENTRY,
  EDIT_BODY_PART_ENTRY,
  GET_BODY_MEASUREMENTS,
  GET_BODY_PART_HISTORY,
  GET_MORE_BODY_PART_HISTORY,
} from '@/app/member/journeyProfile/actions';
import { journeyProfileAPI } from '@/app/member/journeyProfile/api';
import type { BodyPartAddition } from '@/app/member/journeyProfile/records';
import { getShownBodyPart } from '@/app/member/journeyProfile/selectors';
import type { ApiResult } from '@/core/http/API';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
import { createQueue, every, inTurn, latest } from '@/core/store/listeners';
import { loadUntil, request, type Stages, unwrapping } from '@/core/store/request';
import { type SaveTrigger, saveEntry } from '@/trackers/entry/saveEntry';

export function* listenForBodyMeasurements() {
  yield* latest(GET_BODY_MEASUREMENTS.TRIGGER, getLatestBodyMeasurementsSaga);
  yield* latest(GET_BODY_PART_HISTORY.TRIGGER, ({ payload }) => getBodyPartHistorySaga(payload));
  yield* latest(GET_MORE_BODY_PART_HISTORY.TRIGGER, getMoreBodyPartHistorySaga);
  yield* every(ADD_BODY_PART_ENTRY.TRIGGER, addBodyPartEntrySaga);
  // Changes and deletions wait for each other. A slow change could otherwise overwrite a later one, or change the day
  // by which the later request names the entry.
  const line = createQueue();
  yield* inTurn(EDIT_BODY_PART_ENTRY.TRIGGER, editBodyPartEntrySaga, line);
  yield* inTurn(DELETE_BODY_PART_ENTRY.TRIGGER, deleteBodyPartEntrySaga, line);
}

function* getLatestBodyMeasurementsSaga() {
  yield* request(unwrapping(GET_BODY_MEASUREMENTS), journeyProfileAPI.getLatestBodyMeasurements);
}

// The history. One list in the store serves all body parts, so a load is abandoned once the list is cleared or
// reloaded.

function* getBodyPartHistorySaga(bodyPart: string) {
  const { STARTED, COMPLETED, FAILED } = GET_BODY_PART_HISTORY;
  const ask = () => journeyProfileAPI.getBodyPartHistory(bodyPart);
  yield* put(STARTED());
  yield* loadUntil([STARTED, CLEAR_BODY_PART_HISTORY], { COMPLETED, FAILED }, ask);
}

function* getMoreBodyPartHistorySaga({
  payload,
}: ReturnType<typeof GET_MORE_BODY_PART_HISTORY.TRIGGER>) {
  const ask = () => journeyProfileAPI.getMoreBodyPartHistory(payload);
  yield* loadUntil(
    [GET_BODY_PART_HISTORY.COMPLETED, CLEAR_BODY_PART_HISTORY],
    GET_MORE_BODY_PART_HISTORY,
    ask,
  );
}

// Entries

/** Reloads the body part's history if it is still open. Otherwise reloads the latest values, which are now stale. */
function* reloadAfterChange(bodyPart: string) {
  if (bodyPart === (yield* select(getShownBodyPart))) yield* getBodyPartHistorySaga(bodyPart);
  else yield* put(GET_BODY_MEASUREMENTS.TRIGGER());
}

function* saveBodyPartEntry(
  trigger: SaveTrigger & { payload: BodyPartAddition },
  family: Stages<unknown>,
  ask: () => Promise<ApiResult>,
) {
  const reload = () => reloadAfterChange(trigger.payload.bodyPart);
  yield* saveEntry(trigger, family, ask, { reload });
}

function* addBodyPartEntrySaga(trigger: ReturnType<typeof ADD_BODY_PART_ENTRY.TRIGGER>) {
  const ask = () => journeyProfileAPI.addBodyPartEntry(trigger.payload);
  yield* saveBodyPartEntry(trigger, ADD_BODY_PART_ENTRY, ask);
}

function* editBodyPartEntrySaga(trigger: ReturnType<typeof EDIT_BODY_PART_ENTRY.TRIGGER>) {
  const ask = () => journeyProfileAPI.editBodyPartEntry(trigger.payload);
  yield* saveBodyPartEntry(trigger, EDIT_BODY_PART_ENTRY, ask);
}

function* deleteBodyPartEntrySaga({
  payload: { onComplete, ...entry },
}: ReturnType<typeof DELETE_BODY_PART_ENTRY.TRIGGER>) {
  const { error } = treatNotFoundAsDeleted(
    yield* call(journeyProfileAPI.deleteBodyPartEntry, entry),
  );
  if (!error) yield* put(DELETE_BODY_PART_ENTRY.COMPLETED(entry));
  // Reload after a failure too: the back end may have processed the request; only the response was lost.
  yield* reloadAfterChange(entry.bodyPart);
  onComplete();
}
