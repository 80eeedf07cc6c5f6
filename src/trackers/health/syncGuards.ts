import { call, delay, race, select } from 'typed-redux-saga';
import { askForUnits } from '@/app/member/units/knownUnits';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import {
  getAreUnitsChanging,
  getAreUnitsKnown,
  getIsImperial,
  getUnitsSettingsState,
} from '@/app/member/units/selectors';
import { waitWhile } from '@/core/store/listeners';
import { storeAccess } from '@/core/store/storeAccess';
import type { MotionSlices } from '@/trackers/motion/reducer';
import { noteTimeZone } from './sampleTimes';
import { getIsAppleHealthConnected, getIsGoogleFitConnected } from './selectors';

/** Wraps a worker: it starts only if the health app is connected, and is cancelled as soon as that is disconnected. */
const onlyWhile =
  (isConnected: (state: MotionSlices) => boolean) =>
  <Arguments extends unknown[]>(worker: (...args: Arguments) => Generator) =>
    function* (...args: Arguments) {
      if (!(yield* select(isConnected))) return;
      noteTimeZone();
      yield* race({ finished: call(worker, ...args), disconnected: waitWhile(isConnected) });
    };

export const withAppleHealth = onlyWhile(getIsAppleHealthConnected);
export const withGoogleFit = onlyWhile(getIsGoogleFitConnected);

const areUnitsOnTheirWay = (state: UnitsSettingsSlice) =>
  getAreUnitsChanging(state) ||
  (!getAreUnitsKnown(state) && getUnitsSettingsState(state).load !== 'failed');

/**
 * Reads the health app in the member's units, once these are known. Returns undefined if the units can't be loaded or
 * have changed during the read: the back end would misread the numbers.
 */
export function* readInMembersUnits<Answer>(read: (isImperial: boolean) => Promise<Answer>) {
  yield* call(storeAccess.dispatch, askForUnits());
  // After a failed load, the retry counts as pending only from the next tick on.
  yield* delay(0);
  yield* waitWhile(areUnitsOnTheirWay);
  const isImperial = yield* select(getIsImperial);
  const answer: Answer = yield* call(() => read(isImperial));
  const areUnitsSure = (state: UnitsSettingsSlice) =>
    getAreUnitsKnown(state) && getIsImperial(state) === isImperial;
  return (yield* select(areUnitsSure)) ? { answer, isImperial } : undefined;
}
