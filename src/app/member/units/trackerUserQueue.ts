import { delay, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { createQueue, detached } from '@/core/store/listeners';
import { EDIT_UNITS_SETTINGS } from './actions';
import { getAreUnitsChanging, getKnownIsImperial } from './selectors';

/** For changes of the member's record on the tracker back end that also send the units. */
export const trackerUserQueue = createQueue();

/**
 * Sends a change together with the member's units. If the member changes the units meanwhile and this request arrives
 * last, it undoes that change, and amounts would be read in the wrong units. `restoreUnits` then sends them again.
 */
export function* sendWithUnits<Outcome>(
  send: (isImperial: boolean | undefined) => SagaGenerator<Outcome>,
) {
  const isImperial = yield* select(getKnownIsImperial);
  const outcome = yield* send(isImperial);
  if (isImperial !== undefined) yield* detached(restoreUnits, {}, isImperial);
  return outcome;
}

/** Sends the member's units again if they have changed since `sent` went out. */
function* restoreUnits(sent: boolean) {
  while (yield* select(getAreUnitsChanging)) {
    yield* take([EDIT_UNITS_SETTINGS.COMPLETED.type, EDIT_UNITS_SETTINGS.FAILED.type]);
    // Let a newer change of the units start if one was waiting for this one, so that the loop waits for it too.
    yield* delay(0);
  }
  const isImperial = yield* select(getKnownIsImperial);
  if (isImperial === !sent) yield* put(EDIT_UNITS_SETTINGS.TRIGGER(isImperial));
}
