import {
  anything,
  boolean,
  dateText,
  identifierText,
  list,
  listOrNothingYet,
  Misfit,
  number,
  only,
  optional,
  type Read,
  record,
  type Shape,
  text,
  textLike,
  textOrNumber,
  unlessRefused,
  withFallback,
} from '@/core/http/shapes';

/** One row of a list of orders or returns. */
export const orderListEntry = record({
  orderNumber: identifierText,
  orderPlacedDate: optional(dateText),
  orderTotal: optional(number),
  currencyCode: optional(text),
  orderStatus: optional(text),
  /** "Auralis" or "On-Demand" */
  orderType: optional(text),
  itemCount: optional(number),
  deliveryDetails: optional(list(record({ deliveredDate: optional(dateText) }))),
  orderShippedDate: optional(dateText),
  /** This field and those below belong to returns. */
  returnAuthorizationNumber: optional(identifierText),
  returnOrderStatus: optional(text),
  refundType: optional(text),
  refundCreditCardAmount: optional(number),
});
export type OrderListEntry = Read<typeof orderListEntry>;

export const orderHistoryPage = unlessRefused(
  record({
    orders: listOrNothingYet(orderListEntry),
    /** Pages are counted from 0. A response without this counts as the first and last page. */
    pagination: withFallback(record({ currentPage: number, totalPages: number }), {
      currentPage: 0,
      totalPages: 1,
    }),
  }),
);
export type OrderHistoryPage = Read<typeof orderHistoryPage>;

/** Throws if the amount can't be read: as undefined, it would be shown as zero or as free. */
const amount: Shape<number | undefined> = (value, place) =>
  (value ?? '') === '' ? undefined : number(value, place);

const product = {
  seqNumber: optional(number),
  name: optional(text),
  description: optional(text),
  skuCode: optional(identifierText),
  unitPrice: optional(number),
  listPrice: optional(number),
  qty: optional(number),
  total: amount,
  imageUrl: optional(text),
};

const orderLine = record({
  ...product,
  /** What a kit is made of. */
  components: optional(list(record(product))),
});
export type OrderLine = Read<typeof orderLine>;

/** Throws if one line can't be read: the order's sums include all lines. */
const orderLines: Shape<OrderLine[] | undefined> = (value, place) => {
  if (!value) return undefined;
  if (!Array.isArray(value)) throw new Misfit(place, 'a list');
  return value.map((line) => orderLine(line, `${place}[]`));
};

/** A date that doesn't apply is absent or empty. */
const orderPackage = record({
  packageId: optional(textOrNumber),
  trackingNumber: optional(identifierText),
  trackingUrl: optional(text),
  items: optional(list(orderLine)),
  shippedDate: optional(dateText),
  deliveredDate: optional(dateText),
  scheduledDate: optional(dateText),
  rescheduledDate: optional(dateText),
  /** "REPLACEMENTREQUESTED" or "REFUNDREQUESTED" once the member has reported it missing. */
  missingPackageStatus: optional(text),
  displayReportProblem: optional(boolean),
});
export type OrderPackage = Read<typeof orderPackage>;

const addressFields = {
  addressId: optional(identifierText),
  default: optional(boolean),
  firstName: optional(text),
  lastName: optional(text),
  addressLine1: optional(text),
  addressLine2: optional(text),
  city: optional(text),
  country: optional(text),
  districtCounty: optional(text),
  postalCode: optional(text),
  /** The whole name of the state, "Texas"; `stateProvince` has its letters. */
  providence: optional(text),
  stateProvince: optional(text),
  phoneNumber: optional(text),
};

export const shippingAddress = record(addressFields);
export type ShippingAddress = Read<typeof shippingAddress>;

/** Orders name the street `address1` and `address2`. */
const orderAddress = record({
  ...addressFields,
  address1: optional(text),
  address2: optional(text),
});

const orderCard = only({
  brand: optional(text),
  /** Masked by the back end. */
  creditCardNumber: optional(text),
  expirationMonth: optional(textOrNumber),
  expirationYear: optional(textOrNumber),
  address: optional(orderAddress),
});
export type OrderCard = Read<typeof orderCard>;

const credit = record({ amount: optional(number) });

/** What a placed order and the membership's next one have in common. */
const orderFields = {
  /** "Auralis" or "On-Demand" */
  orderType: optional(text),
  currency: optional(text),
  subtotal: amount,
  shippingCharges: amount,
  shippingCode: optional(text),
  tax: amount,
  total: amount,
  orderLines,
  rewardsBreakdown: optional(
    record({
      discount: optional(record({ total: optional(number) })),
      rewardsApplied: optional(record({ total: optional(number) })),
      rewardsEarned: optional(number),
      rewardsBasis: optional(number),
      percentage: optional(number),
    }),
  ),
  orderPromotions: optional(list(record({ code: optional(identifierText) }))),
};

export const orderRecord = record({
  ...orderFields,
  orderNumber: identifierText,
  orderDate: optional(dateText),
  /** "In Process", "Completed" … */
  orderStatus: optional(text),
  packages: optional(list(orderPackage)),
  shipTo: optional(orderAddress),
  shippingDescription: optional(text),
  creditCards: optional(list(orderCard)),
  credits: optional(list(credit)),
  /** This field, `returnEligible` and `orderCancelationRequested` can have any type: a truthy value means yes. */
  returnInitiable: anything,
  returnEligible: anything,
  /** The last day for returns. */
  returnEligibleDate: optional(dateText),
  orderCancelationEligibility: optional(boolean),
  orderCancelationInEligibility: optional(boolean),
  orderCancelationRequested: anything,
});
export type OrderRecord = Read<typeof orderRecord>;

/** The order that the membership places next. */
export const autoshipTemplate = record({
  ...orderFields,
  /** A timestamp from the back end, or the day that the member has just chosen: "2026-02-14". */
  nextAutoshipDate: optional(text),
  lastAutoshipDate: optional(text),
  orderNumber: optional(identifierText),
  status: optional(text),
  shippingDeliveryDays: optional(text),
  shippingAddress: optional(orderAddress),
  paymentInfo: optional(orderCard),
  credits: optional(credit),
});
export type AutoshipTemplate = Read<typeof autoshipTemplate>;

/** What a return that is looked up and one that was just submitted have in common. */
export const returnFields = {
  /** "APPROVAL_PENDING", "RECEIVED", "COMPLETED", "CANCELLED", in any letter case. */
  returnOrderStatus: optional(text),
  returnModifiedTimestamp: optional(textLike('a moment', /^\d{4}(.\d\d){5}/)),
  returnOrderTimestamp: optional(text),
  originalOrderNumber: optional(identifierText),
  returnPrepaidLabel: optional(
    record({
      trackingNumber: optional(identifierText),
      /** `qrCode` and `downloadUrl` are paths on the web shop. */
      qrCode: optional(text),
      downloadUrl: optional(text),
      /** "BOX_LESS" or "PREPAID_LABEL" */
      labelType: optional(text),
      customerPaidTotal: optional(number),
    }),
  ),
  refundReason: optional(text),
  refundReasonDisplay: optional(text),
  returnEntries: optional(
    list(
      record({
        seqNumber: optional(number),
        code: optional(identifierText),
        name: optional(text),
        description: optional(text),
        imageUrl: optional(text),
        qty: optional(number),
        listPrice: optional(number),
      }),
    ),
  ),
  currencyIso: optional(text),
  /** A currency or a market: "SGD", "SG". */
  currency: optional(text),
  subtotal: optional(number),
  discount: optional(number),
  tax: optional(number),
  deliveryCost: optional(number),
  creditsAmount: optional(number),
  creditCardAmount: optional(number),
  rewards: optional(number),
  cardTypeName: optional(text),
  cardNumber: optional(text),
  warehouseName: optional(text),
  shipTo: optional(
    record({
      formattedAddress: optional(text),
      address1: optional(text),
      address2: optional(text),
      districtCounty: optional(text),
      city: optional(text),
      stateProvince: optional(text),
      postalCode: optional(text),
    }),
  ),
};

export const returnRecord = only(returnFields);
export type ReturnRecord = Read<typeof returnRecord>;
