import { call, put, select } from 'typed-redux-saga';
import { ERROR_NETWORK } from '@/core/http/errors';
import { treatNotFoundAsDeleted } from '@/core/http/treatNotFoundAsDeleted';
import { Message } from '@/core/overlays/Message';
import { request, unwrapping } from '@/core/store/request';
import { getToday } from '@/trackers/entry/days';
import {
  ADD_MOTION_CHALLENGE,
  CHECK_MOTION_CHALLENGE,
  DELETE_MOTION_CHALLENGE,
  EDIT_MOTION_CHALLENGE,
  GET_MOTION_PROFILE,
  KEEP_UNSAVED_MOTION_CHALLENGE,
  type TypedChallenge,
  UPDATE_MOTION_LOG,
} from './actions';
import {
  type MotionDailyLog,
  motionChallengesAPI,
  motionEntriesAPI,
  motionProfileAPI,
} from './api';
import type { MotionSlices } from './reducer';
import { getMotionTrackerProfileChallenges } from './selectors';
import { sortById } from './sortById';
import { getLogOfDay, openTodaysLog, unwrappingLog } from './todaysLog';

/** Shows the error banner itself, because the request that creates the day's log is silent. */
function* giveUp({ FAILED }: typeof ADD_MOTION_CHALLENGE | typeof CHECK_MOTION_CHALLENGE) {
  yield* put(FAILED());
  yield* call(Message.showAlert, ERROR_NETWORK);
}

/**
 * After a saved change to the profile's goals, refetches today's log, which holds copies of them. After a failed one,
 * refetches the profile: the back end may have processed the request; only the response was lost.
 */
function* catchUp(typed: TypedChallenge, { succeeded }: { succeeded: boolean }) {
  if (!succeeded) {
    yield* put(KEEP_UNSAVED_MOTION_CHALLENGE(typed));
    yield* put(GET_MOTION_PROFILE.TRIGGER());
    return;
  }
  const id = (yield* getLogOfDay(getToday()))?.id;
  if (id === undefined) return;
  const ask = () => motionEntriesAPI.getMotionLog(id);
  yield* request(unwrapping({ COMPLETED: UPDATE_MOTION_LOG }), ask);
}

export function* addChallengeSaga(
  { payload }: ReturnType<typeof ADD_MOTION_CHALLENGE.TRIGGER>,
  pressedAt: Date,
) {
  const isListed = (state: MotionSlices) =>
    getMotionTrackerProfileChallenges(state).some(
      ({ challenge }) => challenge === payload.challenge,
    );
  const wasListed = yield* select(isListed);
  if (!(yield* openTodaysLog(pressedAt))) {
    yield* put(KEEP_UNSAVED_MOTION_CHALLENGE(payload));
    return yield* giveUp(ADD_MOTION_CHALLENGE);
  }
  // The goal came with the reloaded profile: an earlier attempt did reach the back end; only its response was lost.
  if (!wasListed && (yield* select(isListed))) return;
  const ask = () => motionProfileAPI.addMotionChallengeProfile(payload.challenge);
  yield* catchUp(payload, yield* request(unwrapping(ADD_MOTION_CHALLENGE), ask));
}

export function* editChallengeSaga({ payload }: ReturnType<typeof EDIT_MOTION_CHALLENGE.TRIGGER>) {
  const ask = () => motionProfileAPI.editMotionChallengeProfile(payload.challenge, payload.id);
  yield* catchUp(payload, yield* request(unwrapping(EDIT_MOTION_CHALLENGE), ask));
}

export function* deleteChallengeSaga({
  payload,
}: ReturnType<typeof DELETE_MOTION_CHALLENGE.TRIGGER>) {
  yield* request(
    { ...DELETE_MOTION_CHALLENGE, COMPLETED: () => DELETE_MOTION_CHALLENGE.COMPLETED(payload) },
    () => motionProfileAPI.deleteMotionChallengeProfile(payload.id).then(treatNotFoundAsDeleted),
  );
  yield* put(GET_MOTION_PROFILE.TRIGGER());
}

/**
 * Returns the log's copy of a goal that was ticked while another log, or none, was shown: the one at the same index or,
 * if its text differs, the one with the same text.
 */
function findCopy({ challenges }: MotionDailyLog, index: number, text: string | undefined) {
  const copies = sortById(challenges);
  const atItsPlace = copies[index];
  if (text === undefined || atItsPlace?.challenge === text) return atItsPlace;
  return copies.find(({ challenge }) => challenge === text);
}

export function* checkChallengeSaga(
  { payload: tick }: ReturnType<typeof CHECK_MOTION_CHALLENGE.TRIGGER>,
  pressedAt: Date,
) {
  // On a day without a log, the profile's goals are shown. Find the copy by its text too, as the goals may have been
  // changed on another phone.
  const shown = tick.id === undefined ? yield* select(getMotionTrackerProfileChallenges) : [];
  const text = shown.find(({ id }) => id === tick.challengeId)?.challenge;
  const log = yield* openTodaysLog(pressedAt);
  if (!log) return yield* giveUp(CHECK_MOTION_CHALLENGE);
  const challengeId = log.id === tick.id ? tick.challengeId : findCopy(log, tick.index, text)?.id;
  if (challengeId === undefined) return;
  const change = { entryId: log.id, challengeId, status: tick.completed };
  const ask = () => motionChallengesAPI.changeChallengeStatus(change);
  const { succeeded } = yield* request(unwrappingLog(CHECK_MOTION_CHALLENGE), ask);
  if (!succeeded) yield* put(GET_MOTION_PROFILE.TRIGGER());
}
