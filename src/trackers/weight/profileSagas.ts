import { call, delay, put, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { getUserIsImperialByRegion } from '@/app/member/units/measurements';
import { ERROR_NETWORK } from '@/core/http/errors';
import { endingsOf } from '@/core/store/actionFamily';
import { createQueue, inTurn, latest } from '@/core/store/listeners';
import { readAfterChanges, request } from '@/core/store/request';
import {
  CREATE_WEIGHT_PROFILE,
  EDIT_HEIGHT,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GRAPH_ENTRIES,
  GET_WEIGHT_PROFILE,
  SET_STARTING_WEIGHT,
} from './actions';
import { setWeightProfileCreated } from './deviceFlags';
import { refusalText, weightLogSettingsApi, weightProfileApi } from './profileAPI';
import { getWeightProfileDataState } from './selectors';

const PAUSE_MS = 500;

/** Sends changes one at a time: each response contains the whole profile, and a late one would undo a newer change. */
const profileQueue = createQueue();

const profileChanges = endingsOf([EDIT_HEIGHT, SET_STARTING_WEIGHT]);

export function* listenForWeightProfile() {
  yield* latest(CREATE_WEIGHT_PROFILE, createWeightProfileSaga);
  yield* latest(GET_WEIGHT_PROFILE.TRIGGER, getWeightProfileSaga);
  yield* inTurn(EDIT_HEIGHT.TRIGGER, editHeight, profileQueue);
}

export function* listenForSetStartingWeightSaga() {
  yield* inTurn(SET_STARTING_WEIGHT.TRIGGER, setStartingWeightSaga, profileQueue);
}

/** Runs at each mount and refresh of Today. The back end refuses a second profile; then the existing one is loaded. */
export function* createWeightProfileSaga() {
  const isImperial = getUserIsImperialByRegion(yield* select(getCurrentUser));
  const { error } = yield* call(weightProfileApi.createWeightProfile, isImperial);
  if (error) {
    yield* call(getWeightProfileSaga);
    yield* delay(PAUSE_MS);
    return;
  }
  yield* call(setWeightProfileCreated, true);
  yield* delay(PAUSE_MS);
  yield* call(getWeightProfileSaga);
}

/** Returns the profile, or undefined if it couldn't be loaded. */
export function* getWeightProfileSaga() {
  const isRead = yield* readAfterChanges(readProfile, profileChanges);
  return isRead ? { data: yield* select(getWeightProfileDataState) } : undefined;
}

function* readProfile() {
  const outcome = yield* request(GET_WEIGHT_PROFILE, weightProfileApi.getWeightProfile, {
    *beforeCompleted() {
      yield* call(setWeightProfileCreated, true);
    },
  });
  if (refusalText(outcome.error) === 'Weight profile not found') {
    yield* call(setWeightProfileCreated, false);
  }
  return outcome;
}

function* editHeight({ payload: { height, isImperial } }: ReturnType<typeof EDIT_HEIGHT.TRIGGER>) {
  const ask = () => weightProfileApi.editWeightProfile(height, isImperial);
  const { succeeded } = yield* request(EDIT_HEIGHT, ask, {
    banner: ERROR_NETWORK,
  });
  if (!succeeded) yield* put(GET_WEIGHT_PROFILE.TRIGGER());
  yield* reloadAfterHeight();
}

/** Reloads what the back end calculates from the height: the BMI of the entries, and the healthy range. */
export function* reloadAfterHeight() {
  yield* put(GET_WEIGHT_ENTRIES.TRIGGER());
  yield* put(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
}

function* setStartingWeightSaga({ payload }: ReturnType<typeof SET_STARTING_WEIGHT.TRIGGER>) {
  const ask = () => weightLogSettingsApi.setStartingWeight(payload);
  const { succeeded } = yield* request(SET_STARTING_WEIGHT, ask, {
    banner: ERROR_NETWORK,
    *beforeCompleted(answer) {
      yield* put(GET_WEIGHT_PROFILE.COMPLETED(answer));
    },
  });
  if (!succeeded) yield* put(GET_WEIGHT_PROFILE.TRIGGER());
}
