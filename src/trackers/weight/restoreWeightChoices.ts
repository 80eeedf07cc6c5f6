import { call, put } from 'typed-redux-saga';
import {
  CHOOSE_STARTING_WEIGHT,
  DISABLE_WEIGHT_GOAL_CTA,
  ENABLE_DISABLE_WEIGHT_GOAL,
} from './actions';
import {
  getStartingWeightFromStorage,
  getWeightGoalCTAIsDisabledFromStorage,
  getWeightGoalIsActiveFromStorage,
} from './deviceFlags';

/** Brings into the store what this phone remembers; from then on both change together. */
export function* restoreWeightChoices() {
  yield* put(ENABLE_DISABLE_WEIGHT_GOAL(yield* call(getWeightGoalIsActiveFromStorage)));
  yield* put(DISABLE_WEIGHT_GOAL_CTA(yield* call(getWeightGoalCTAIsDisabledFromStorage)));
  yield* put(CHOOSE_STARTING_WEIGHT(yield* call(getStartingWeightFromStorage)));
}
