import { put } from 'typed-redux-saga';
import { inTurn, waitingLine } from '@/core/store/listeners';
import {
  ADD_MOTION_CHALLENGE,
  CHECK_MOTION_CHALLENGE,
  CREATE_MOTION_LOG,
  DELETE_MOTION_CHALLENGE,
  EDIT_MOTION_CHALLENGE,
  EDIT_MOTION_DAILY_NOTE,
  EDIT_MOTION_LOG,
  GET_MOTION_PROFILE,
} from './actions';
import {
  addChallengeSaga,
  checkChallengeSaga,
  deleteChallengeSaga,
  editChallengeSaga,
} from './challengeSagas';
import { changeTodaysLog, creatingLog } from './todaysLog';

export function* listenForMotionLog() {
  // Any of these may be the one that makes today's log, and each brings back the whole of it: none may overtake another.
  const line = waitingLine();
  yield* inTurn(CREATE_MOTION_LOG.TRIGGER, createMotionLog, line);
  yield* inTurn(EDIT_MOTION_LOG.TRIGGER, editMotionLog, line);
  yield* inTurn(EDIT_MOTION_DAILY_NOTE.TRIGGER, editMotionDailyNote, line);
  yield* inTurn(ADD_MOTION_CHALLENGE.TRIGGER, addChallengeSaga, line);
  yield* inTurn(EDIT_MOTION_CHALLENGE.TRIGGER, editChallengeSaga, line);
  yield* inTurn(DELETE_MOTION_CHALLENGE.TRIGGER, deleteChallengeSaga, line);
  yield* inTurn(CHECK_MOTION_CHALLENGE.TRIGGER, checkChallengeSaga, line);
}

function* createMotionLog({
  payload: { value, source },
}: ReturnType<typeof CREATE_MOTION_LOG.TRIGGER>) {
  yield* changeTodaysLog(creatingLog, { value, source });
}

function* editMotionLog({
  payload: { value, source },
}: ReturnType<typeof EDIT_MOTION_LOG.TRIGGER>) {
  yield* changeTodaysLog(EDIT_MOTION_LOG, { value, source });
}

function* editMotionDailyNote({
  payload: notes,
}: ReturnType<typeof EDIT_MOTION_DAILY_NOTE.TRIGGER>) {
  const saved = yield* changeTodaysLog(EDIT_MOTION_DAILY_NOTE, { notes });
  if (saved) yield* put(GET_MOTION_PROFILE.TRIGGER());
}
