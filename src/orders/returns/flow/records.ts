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

/** Each number of units up to this one becomes a row of the picker. */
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
  /** Of one unit. */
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
  /** The carrier's label is on offer, which gives the return a step more. */
  showReturnShippingLabel: withFallback<boolean, boolean>(boolean, false),
  currency: optional(text),
});
export type ReturnInitiation = Read<typeof returnInitiation>;

export const returnEstimation = only({
  /** The carrier gave no label: the member has to ship the return. */
  returnLabelIntegrationCallFailed: optional(boolean),
  boxLessReturnLabelCost: optional(number),
  returnLabelCost: optional(number),
  subtotal: optional(number),
  discount: optional(number),
  tax: optional(number),
  creditsAmount: optional(number),
  rewards: optional(number),
  /** Before the cost of a label. */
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

/** A refusal may come as an accepted request: that the return was made, only its number or its lines tell. */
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
