import { call, delay, put, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { getUserIsImperialByRegion } from '@/app/member/units/measurements';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { latest } from '@/core/store/listeners';
import {
  CREATE_WEIGHT_PROFILE,
  EDIT_HEIGHT,
  GET_WEIGHT_PROFILE,
  SET_STARTING_WEIGHT,
} from './actions';
import { setWeightProfileCreated } from './deviceFlags';
import { refusalText, weightLogSettingsApi, weightProfileApi } from './profileAPI';

const PAUSE_MS = 500;

export function* listenForWeightProfile() {
  yield* latest(CREATE_WEIGHT_PROFILE, createWeightProfileSaga);
  yield* latest(GET_WEIGHT_PROFILE.TRIGGER, getWeightProfileSaga);
  yield* latest(EDIT_HEIGHT.TRIGGER, editHeight);
}

export function* listenForSetStartingWeightSaga() {
  yield* latest(SET_STARTING_WEIGHT.TRIGGER, setStartingWeightSaga);
}

/** Runs at every sign-in: the back end refuses a second profile, and then the first one is loaded. */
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

export function* getWeightProfileSaga() {
  yield* put(GET_WEIGHT_PROFILE.STARTED());
  const result = yield* call(weightProfileApi.getWeightProfile);
  if (result.error) {
    if (refusalText(result.error) === 'Weight profile not found') {
      yield* call(setWeightProfileCreated, false);
    }
    yield* put(GET_WEIGHT_PROFILE.FAILED(result.error));
    return undefined;
  }
  yield* call(setWeightProfileCreated, true);
  yield* put(GET_WEIGHT_PROFILE.COMPLETED(result.data));
  return result;
}

function* editHeight({ payload }: ReturnType<typeof EDIT_HEIGHT.TRIGGER>) {
  yield* put(EDIT_HEIGHT.STARTED());
  const { data } = yield* call(weightProfileApi.editWeightProfile, payload);
  if (data) {
    yield* put(EDIT_HEIGHT.COMPLETED(data));
    return;
  }
  yield* put(EDIT_HEIGHT.FAILED());
  // The dialog has closed with what the member typed.
  yield* call(Message.showAlert, ERROR_NETWORK);
}

function* setStartingWeightSaga({ payload }: ReturnType<typeof SET_STARTING_WEIGHT.TRIGGER>) {
  yield* put(SET_STARTING_WEIGHT.STARTED());
  const { data } = yield* call(weightLogSettingsApi.setStartingWeight, payload);
  if (data) yield* put(GET_WEIGHT_PROFILE.COMPLETED(data));
  else yield* call(Message.showAlert, ERROR_NETWORK);
}
