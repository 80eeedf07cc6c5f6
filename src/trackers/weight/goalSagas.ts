import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { getIsImperial } from '@/app/member/units/selectors';
import type { ApiError } from '@/core/http/API';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { latest } from '@/core/store/listeners';
import {
  ADD_WEIGHT_GOAL,
  ADD_WEIGHT_GOAL_AND_CREATE_WEIGHT_PROFILE,
  DELETE_WEIGHT_GOAL,
  EDIT_WEIGHT_GOAL,
  GET_WEIGHT_GOAL,
  RESET_WEIGHT_GOAL,
} from './actions';
import { refusalText, weightLogSettingsApi, weightProfileApi } from './profileAPI';
import { converterFromKilosToGrams, converterFromPoundsToOunces } from './units';

export function* listenForWeightGoal() {
  yield* latest(GET_WEIGHT_GOAL.TRIGGER, getWeightGoal);
}

export function* listenForAddWeightGoal() {
  yield* latest(ADD_WEIGHT_GOAL.TRIGGER, addWeightGoal);
  yield* latest(
    ADD_WEIGHT_GOAL_AND_CREATE_WEIGHT_PROFILE.TRIGGER,
    addWeightGoalAndCreateWeightProfile,
  );
}

export function* listenForEditWeightGoal() {
  yield* latest(EDIT_WEIGHT_GOAL.TRIGGER, editWeightGoal);
}

export function* listenForDeleteWeightGoal() {
  yield* latest(DELETE_WEIGHT_GOAL.TRIGGER, deleteWeightGoal);
}

function* getWeightGoal() {
  yield* put(GET_WEIGHT_GOAL.STARTED());
  const { data, error } = yield* call(weightLogSettingsApi.getWeightGoal);
  // A member who never set a goal may have no record.
  const goal = data?.data;
  yield* put(goal ? GET_WEIGHT_GOAL.COMPLETED(goal) : GET_WEIGHT_GOAL.FAILED(error));
}

function* fail(failed: (error?: ApiError) => UnknownAction, error?: ApiError) {
  yield* put(failed(error));
  yield* call(Message.showAlert, ERROR_NETWORK);
}

type Save = typeof weightLogSettingsApi.addWeightGoal;

/** Sends a goal that the member gave in pounds or kilograms. */
function* saveGoal(family: typeof ADD_WEIGHT_GOAL, save: Save, goal: number) {
  const toSmallUnit = (yield* select(getIsImperial))
    ? converterFromPoundsToOunces
    : converterFromKilosToGrams;
  const { data, error } = yield* call(save, toSmallUnit(goal));
  if (!data) {
    yield* fail(family.FAILED, error);
    return;
  }
  yield* put(GET_WEIGHT_GOAL.COMPLETED(data.data));
  yield* put(family.COMPLETED());
}

function* addWeightGoal({ payload }: ReturnType<typeof ADD_WEIGHT_GOAL.TRIGGER>) {
  yield* put(ADD_WEIGHT_GOAL.STARTED());
  yield* saveGoal(ADD_WEIGHT_GOAL, weightLogSettingsApi.addWeightGoal, payload);
}

function* editWeightGoal({ payload }: ReturnType<typeof EDIT_WEIGHT_GOAL.TRIGGER>) {
  yield* put(EDIT_WEIGHT_GOAL.STARTED());
  yield* saveGoal(EDIT_WEIGHT_GOAL, weightLogSettingsApi.editWeightGoal, payload);
}

function* deleteWeightGoal() {
  yield* put(DELETE_WEIGHT_GOAL.STARTED());
  const { error } = yield* call(weightLogSettingsApi.deleteWeightGoal);
  if (error) {
    yield* fail(DELETE_WEIGHT_GOAL.FAILED, error);
    return;
  }
  yield* put(RESET_WEIGHT_GOAL());
  yield* put(DELETE_WEIGHT_GOAL.COMPLETED());
}

/** For a member without a profile, to which a goal belongs. */
function* addWeightGoalAndCreateWeightProfile({
  payload,
}: ReturnType<typeof ADD_WEIGHT_GOAL_AND_CREATE_WEIGHT_PROFILE.TRIGGER>) {
  yield* put(ADD_WEIGHT_GOAL.STARTED());
  const { error } = yield* call(weightProfileApi.createWeightProfile);
  if (error && refusalText(error) !== 'Weight Profile already exists') {
    yield* fail(ADD_WEIGHT_GOAL.FAILED);
    return;
  }
  yield* saveGoal(ADD_WEIGHT_GOAL, weightLogSettingsApi.addWeightGoal, payload);
}
