import { select, take } from 'typed-redux-saga';
import { EDIT_UNITS_SETTINGS, GET_UNITS_SETTINGS } from '@/app/member/units/actions';
import { getAreUnitsKnown, getIsImperial } from '@/app/member/units/selectors';
import { roundTenth } from '@/ui/format/numbers';

const ML_PER_OUNCE = 29.5735;

/** The back end reads an amount in the units that it holds at that moment. */
export function* waitForUnits() {
  while (!(yield* select(getAreUnitsKnown))) {
    yield* take([EDIT_UNITS_SETTINGS.COMPLETED, GET_UNITS_SETTINGS.COMPLETED]);
  }
}

/** What was entered, in the member's present units: they may have changed while it waited its turn. */
export function* inPresentUnits(amount: number, isImperial: boolean) {
  if (isImperial === (yield* select(getIsImperial))) return amount;
  return roundTenth(isImperial ? amount * ML_PER_OUNCE : amount / ML_PER_OUNCE);
}
