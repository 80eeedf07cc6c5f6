import { call, put } from 'typed-redux-saga';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { inTurn } from '@/core/store/listeners';
import type { Stages } from '@/core/store/request';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';
import {
  ADD_MOTION_CHALLENGE,
  ADD_NEW_MOTION_ENTRY,
  CHECK_MOTION_CHALLENGE,
  CREATE_MOTION_LOG,
  DELETE_MOTION_CHALLENGE,
  DELETE_MOTION_ENTRY,
  EDIT_MOTION_CHALLENGE,
  EDIT_MOTION_DAILY_NOTE,
  EDIT_MOTION_ENTRY,
  EDIT_MOTION_ENTRY_CHALLENGE,
  EDIT_MOTION_LOG,
  GET_MOTION_PROFILE,
} from './actions';
import type { MotionLogEntry, StepsChange } from './api';
import {
  addChallengeSaga,
  checkChallengeSaga,
  deleteChallengeSaga,
  editChallengeSaga,
} from './challengeSagas';
import {
  addNewMotionEntry,
  deleteMotionEntry,
  editMotionEntry,
  editMotionEntryChallenge,
} from './historySagas';
import { changeTodaysLog, creatingLog, logQueue } from './todaysLog';

export function* listenForMotionLog() {
  yield* inTurn(CREATE_MOTION_LOG.TRIGGER, createMotionLog, logQueue);
  yield* inTurn(EDIT_MOTION_LOG.TRIGGER, editMotionLog, logQueue);
  yield* inTurn(EDIT_MOTION_DAILY_NOTE.TRIGGER, editMotionDailyNote, logQueue);
  yield* inTurn(ADD_MOTION_CHALLENGE.TRIGGER, addChallengeSaga, logQueue);
  yield* inTurn(EDIT_MOTION_CHALLENGE.TRIGGER, editChallengeSaga, logQueue);
  yield* inTurn(DELETE_MOTION_CHALLENGE.TRIGGER, deleteChallengeSaga, logQueue);
  yield* inTurn(CHECK_MOTION_CHALLENGE.TRIGGER, checkChallengeSaga, logQueue);
  yield* inTurn(ADD_NEW_MOTION_ENTRY.TRIGGER, addNewMotionEntry, logQueue);
  yield* inTurn(EDIT_MOTION_ENTRY.TRIGGER, editMotionEntry, logQueue);
  yield* inTurn(EDIT_MOTION_ENTRY_CHALLENGE.TRIGGER, editMotionEntryChallenge, logQueue);
  yield* inTurn(DELETE_MOTION_ENTRY.TRIGGER, deleteMotionEntry, logQueue);
}

function* createMotionLog(
  { payload }: ReturnType<typeof CREATE_MOTION_LOG.TRIGGER>,
  pressedAt: Date,
) {
  yield* saveSteps(creatingLog, payload, pressedAt);
}

function* editMotionLog({ payload }: ReturnType<typeof EDIT_MOTION_LOG.TRIGGER>, pressedAt: Date) {
  yield* saveSteps(EDIT_MOTION_LOG, payload, pressedAt);
}

function* saveSteps(family: Stages<MotionLogEntry>, change: StepsChange, pressedAt: Date) {
  const saved = yield* changeTodaysLog(family, change, pressedAt);
  // Report only typed steps: a health app's count is shown even unsaved, and the member hasn't asked to save it.
  if (saved || change.source !== EntrySourceModel.manual) return;
  yield* call(Message.showAlert, ERROR_NETWORK);
  // Refetch: the back end may have processed the request; only the response was lost.
  yield* put(GET_MOTION_PROFILE.TRIGGER());
}

function* editMotionDailyNote(
  { payload: notes }: ReturnType<typeof EDIT_MOTION_DAILY_NOTE.TRIGGER>,
  pressedAt: Date,
) {
  const saved = yield* changeTodaysLog(EDIT_MOTION_DAILY_NOTE, { notes }, pressedAt);
  if (!saved) yield* call(Message.showAlert, ERROR_NETWORK);
  yield* put(GET_MOTION_PROFILE.TRIGGER());
}
