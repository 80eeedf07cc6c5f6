import type { ReturnRecord } from '@/app/member/profile/orderRecords';
import type {
  ReturnEstimation,
  ReturnInitiation,
  SubmittedReturn,
} from '@/orders/returns/flow/records';

/** What goes back to the member. Except for `subtotal` and `total`, an undefined amount has no row. */
export interface Refund {
  currency?: string;
  /** A currency or a market. It decides whether the tax is called GST. */
  taxedIn?: string;
  itemCount: number;
  subtotal?: number;
  discount?: number;
  tax?: number;
  labelCost?: number;
  deliveryCost?: number;
  creditsAmount?: number;
  total?: number;
  rewards?: number;
  cardTypeName?: string;
  cardNumber?: string;
  /** True if a short `cardNumber` is only the card's last digits, and gets asterisks before it. */
  padsCardNumber: boolean;
}

/** What the member has chosen so far in a return that is being started. */
interface ReturnChoices {
  initiation?: ReturnInitiation;
  estimation?: ReturnEstimation;
  returnWithQRCode: boolean;
}

function commonTo(source: ReturnEstimation | SubmittedReturn | ReturnRecord) {
  const { subtotal, discount, tax, creditsAmount, rewards, cardTypeName, cardNumber } = source;
  return {
    subtotal,
    discount: discount || undefined,
    tax: tax || undefined,
    creditsAmount: creditsAmount || undefined,
    rewards: rewards || undefined,
    cardTypeName,
    cardNumber,
  };
}

/** Returns the cost as a negative amount, since it is taken off the refund. */
function labelCostOf({ initiation, estimation, returnWithQRCode }: ReturnChoices) {
  const cost = returnWithQRCode ? estimation?.boxLessReturnLabelCost : estimation?.returnLabelCost;
  return initiation?.showReturnShippingLabel && cost !== undefined ? -cost : undefined;
}

/** The estimate is made before the method is chosen, so its total is without the label. */
export function estimatedRefund(
  choices: ReturnChoices & { estimation: ReturnEstimation },
  lineCount: number,
): Refund {
  const { initiation, estimation } = choices;
  const labelCost = estimation.returnLabelIntegrationCallFailed ? undefined : labelCostOf(choices);
  return {
    ...commonTo(estimation),
    currency: initiation?.currency,
    taxedIn: initiation?.currency,
    itemCount: lineCount,
    labelCost,
    total: estimation.total + (labelCost ?? 0),
    padsCardNumber: true,
  };
}

export function submittedRefund(submitted: SubmittedReturn, choices: ReturnChoices): Refund {
  const taxedIn = choices.initiation?.currency;
  return {
    ...commonTo(submitted),
    currency: submitted.currencyIso ?? taxedIn,
    taxedIn,
    itemCount: submitted.returnEntries?.length ?? 0,
    labelCost: labelCostOf(choices) || undefined,
    total: submitted.creditCardAmount,
    padsCardNumber: true,
  };
}

export function recordedRefund(record: ReturnRecord): Refund {
  const { returnEntries = [], returnPrepaidLabel: label } = record;
  return {
    ...commonTo(record),
    currency: record.currencyIso,
    taxedIn: record.currency,
    itemCount: returnEntries.reduce((units, { qty = 0 }) => units + qty, 0),
    labelCost: label?.trackingNumber ? label.customerPaidTotal : undefined,
    deliveryCost: record.deliveryCost || undefined,
    total: record.creditCardAmount,
    padsCardNumber: false,
  };
}
