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
  // A slow change must not land on top of the one that followed it, and may give an entry the day that names it.
  const line = createQueue();
  yield* inTurn(EDIT_BODY_PART_ENTRY.TRIGGER, editBodyPartEntrySaga, line);
  yield* inTurn(DELETE_BODY_PART_ENTRY.TRIGGER, deleteBodyPartEntrySaga, line);
}

function* getLatestBodyMeasurementsSaga() {
  yield* request(unwrapping(GET_BODY_MEASUREMENTS), journeyProfileAPI.getLatestBodyMeasurements);
}

// The history. One list serves all parts, so a page is given up as soon as the list has moved on.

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

/** A member who has left the history meanwhile is back at the latest values, which were read before the change. */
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
  // After a failure too, which may have lost no more than the answer.
  yield* reloadAfterChange(entry.bodyPart);
  onComplete();
}
