import { call, put, select } from 'typed-redux-saga';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { getUserIsImperialByRegion } from '@/app/member/units/measurements';
import { getIsImperial } from '@/app/member/units/selectors';
import { ERROR_NETWORK } from '@/core/http/errors';
import { Message } from '@/core/overlays/Message';
import { latest } from '@/core/store/listeners';
import { readAfterChanges, request, unwrapping } from '@/core/store/request';
import {
  ADD_WEIGHT_GOAL,
  ADD_WEIGHT_GOAL_AND_CREATE_WEIGHT_PROFILE,
  DELETE_WEIGHT_GOAL,
  EDIT_WEIGHT_GOAL,
  GET_WEIGHT_GOAL,
  RESET_WEIGHT_GOAL,
} from './actions';
import { refusalText, type WeightGoal, weightLogSettingsApi, weightProfileApi } from './profileAPI';
import { converterFromKilosToGrams, converterFromPoundsToOunces, GRAMS_PER_POUND } from './units';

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

const goalChanges = [ADD_WEIGHT_GOAL, EDIT_WEIGHT_GOAL, DELETE_WEIGHT_GOAL].map(
  ({ COMPLETED }) => COMPLETED,
);

/** Fails quietly: a member who never set a goal may have no record. */
function* getWeightGoal() {
  const ask = weightLogSettingsApi.getWeightGoal;
  const read = () => request(unwrapping(GET_WEIGHT_GOAL), ask);
  yield* readAfterChanges(read, goalChanges);
}

type Save = typeof weightLogSettingsApi.addWeightGoal;

const GRAMS_PER_OUNCE = GRAMS_PER_POUND / 16;

/** Sends a goal that the member gave in pounds or kilograms. */
function* saveGoal(family: typeof ADD_WEIGHT_GOAL, save: Save, goal: number) {
  const isImperial = yield* select(getIsImperial);
  const sent = isImperial ? converterFromPoundsToOunces(goal) : converterFromKilosToGrams(goal);
  const ask = async () => {
    const answer = await save(sent);
    if (!answer.data || !isMisread(answer.data.data, sent, isImperial)) return answer;
    const inOtherUnit = isImperial ? sent * GRAMS_PER_OUNCE : sent / GRAMS_PER_OUNCE;
    return weightLogSettingsApi.editWeightGoal(Math.round(inOtherUnit));
  };
  const { succeeded } = yield* request(family, ask, {
    banner: ERROR_NETWORK,
    *beforeCompleted({ data }) {
      yield* put(GET_WEIGHT_GOAL.COMPLETED(data));
    },
  });
  // The back end may have processed the request; only the response was lost.
  if (!succeeded) yield* put(GET_WEIGHT_GOAL.TRIGGER());
}

/**
 * True if the back end read the goal in the wrong unit. The request names none, so this happens if a change of units
 * overtakes it.
 */
function isMisread(goal: WeightGoal, sent: number, isImperial: boolean): boolean {
  const { value_imperial: ounces, value_metric: grams } = goal;
  const [meant, other] = isImperial ? [ounces, grams] : [grams, ounces];
  // Look for the nearer value, not for an equal one: back ends may round what they store. Ounces and grams can't be
  // confused by that, because an ounce has 28 grams.
  return Math.abs(other - sent) < Math.abs(meant - sent);
}

function* addWeightGoal({ payload }: ReturnType<typeof ADD_WEIGHT_GOAL.TRIGGER>) {
  yield* saveGoal(ADD_WEIGHT_GOAL, weightLogSettingsApi.addWeightGoal, payload);
}

function* editWeightGoal({ payload }: ReturnType<typeof EDIT_WEIGHT_GOAL.TRIGGER>) {
  yield* saveGoal(EDIT_WEIGHT_GOAL, weightLogSettingsApi.editWeightGoal, payload);
}

function* deleteWeightGoal() {
  yield* request(DELETE_WEIGHT_GOAL, weightLogSettingsApi.deleteWeightGoal, {
    banner: ERROR_NETWORK,
    *beforeCompleted() {
      yield* put(RESET_WEIGHT_GOAL());
    },
  });
}

/** Creates the weight profile first, because a goal belongs to one. */
function* addWeightGoalAndCreateWeightProfile({
  payload,
}: ReturnType<typeof ADD_WEIGHT_GOAL_AND_CREATE_WEIGHT_PROFILE.TRIGGER>) {
  yield* put(ADD_WEIGHT_GOAL.STARTED());
  const isImperial = getUserIsImperialByRegion(yield* select(getCurrentUser));
  const { error } = yield* call(weightProfileApi.createWeightProfile, isImperial);
  if (error && refusalText(error) !== 'Weight Profile already exists') {
    yield* put(ADD_WEIGHT_GOAL.FAILED(error));
    yield* call(Message.showAlert, ERROR_NETWORK);
    return;
  }
  yield* saveGoal(ADD_WEIGHT_GOAL, weightLogSettingsApi.addWeightGoal, payload);
}
