/*
 * Derives from the return's state whether a shipping label can be had and which return method
 * applies.
 */
import type { InitiateReturnSlice as State } from '@/orders/returns/flow/reducer';
import {
  getEstimationCalculations,
  getReturnDetails,
  getReturnWithQRCode,
} from '@/orders/returns/flow/selectors';
import {
  BOXLESS_RETURN_METHOD,
  LABEL_RETURN_METHOD,
  type ReturnMethod,
} from '@/orders/returns/returnMethods';

const getIsLabelOffered = (state: State) => !!getReturnDetails(state)?.showReturnShippingLabel;

/** The order offers a label, and the carrier hasn't refused it. */
export const getHasLabel = (state: State) =>
  getIsLabelOffered(state) && !getEstimationCalculations(state)?.returnLabelIntegrationCallFailed;

export function getReturnMethod(state: State): ReturnMethod | undefined {
  if (!getIsLabelOffered(state)) return undefined;
  // A flag that isn't set counts as the printed label, so an offered label yields a method even
  // before the member chooses.
  return getReturnWithQRCode(state) ? BOXLESS_RETURN_METHOD : LABEL_RETURN_METHOD;
}
