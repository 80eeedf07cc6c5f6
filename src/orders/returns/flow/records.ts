import { returnFields } from '@/app/member/profile/orderRecords';
import {
  boolean,
  identifierText,
  listOrEmpty,
  Misfit,
  number,
  only,
  optional,
  type Read,
  record,
  type Shape,
  text,
  withFallback,
} from '@/core/http/shapes';

/** Limits the rows of the quantity picker, which has one for each possible number of units. */
const MOST_UNITS = 999;

const units: Shape<number> = (value, place) => {
  const count = number(value, place);
  if (Number.isInteger(count) && count >= 1 && count <= MOST_UNITS) return count;
  throw new Misfit(place, 'a number of units');
};

const product = { description: optional(text), name: optional(text), imageUrl: optional(text) };

const returnableLine = record({
  ...product,
  seqNumber: number,
  /** What was delivered and hasn't been sent back yet. */
  returnableQty: units,
  /** The price of one unit. */
  listPrice: optional(number),
});
export type ReturnableLine = Read<typeof returnableLine>;

const nonReturnableLine = record({ ...product, reason: optional(text), total: optional(number) });
export type NonReturnableLine = Read<typeof nonReturnableLine>;

const reasonCode = record({ code: identifierText, description: withFallback(text, '') });
export type ReasonCode = Read<typeof reasonCode>;

export const returnInitiation = record({
  orderNumber: identifierText,
  orderLines: listOrEmpty(returnableLine),
  nonReturnableOrderLines: listOrEmpty(nonReturnableLine),
  returnReasonCodes: listOrEmpty(reasonCode),
  /** True if the carrier's label is offered. The flow then has one more step, for choosing the method. */
  showReturnShippingLabel: withFallback<boolean, boolean>(boolean, false),
  currency: optional(text),
});
export type ReturnInitiation = Read<typeof returnInitiation>;

export const returnEstimation = only({
  /** True if the carrier gave no label: the member has to ship the return without one. */
  returnLabelIntegrationCallFailed: optional(boolean),
  boxLessReturnLabelCost: optional(number),
  returnLabelCost: optional(number),
  subtotal: optional(number),
  discount: optional(number),
  tax: optional(number),
  creditsAmount: optional(number),
  rewards: optional(number),
  /** The cost of a label is not yet taken off. */
  total: number,
  cardTypeName: optional(text),
  cardNumber: optional(text),
});
export type ReturnEstimation = Read<typeof returnEstimation>;

const submission = only({
  ...returnFields,
  returnAuthorizationNumber: optional(identifierText),
});
export type SubmittedReturn = Read<typeof submission>;

/** The back end may refuse with a 2xx status. Only a return number or lines show that the return was made. */
export const submittedReturn: Shape<SubmittedReturn> = (value, place) => {
  const submitted = submission(value, place);
  const { returnAuthorizationNumber, returnEntries = [] } = submitted;
  if (returnAuthorizationNumber !== undefined || returnEntries.length > 0) return submitted;
  throw new Misfit(place, 'a return');
};

export interface ReturnAuthLine {
  seqNumber: number;
  qty: number;
  /** Empty until a reason is chosen. */
  reasonCode: string;
}
