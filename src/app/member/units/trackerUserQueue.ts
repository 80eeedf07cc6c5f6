import { delay, put, type SagaGenerator, select, take } from 'typed-redux-saga';
import { createQueue, detached } from '@/core/store/listeners';
import { EDIT_UNITS_SETTINGS } from './actions';
import { getAreUnitsChanging, getKnownIsImperial } from './selectors';

/** For the changes of the member's record on the tracker back end that name the units by the way. */
export const trackerUserQueue = createQueue();

/**
 * Sends such a change. The units themselves may be changed meanwhile, and taken back where this request arrives last:
 * amounts would be read in the wrong ones.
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
    // A newer change that has waited for this one begins only now.
    yield* delay(0);
  }
  const isImperial = yield* select(getKnownIsImperial);
  if (isImperial === !sent) yield* put(EDIT_UNITS_SETTINGS.TRIGGER(isImperial));
}
