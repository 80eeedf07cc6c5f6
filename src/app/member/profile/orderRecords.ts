/** One row of a list of orders or returns. */
export interface OrderListEntry {
  orderNumber: string;
  orderPlacedDate?: string;
  orderTotal?: number;
  currencyCode?: string;
  orderStatus?: string;
  /** "Auralis" or "On-Demand" */
  orderType?: string;
  itemCount?: number | string;
  deliveryDetails?: { deliveredDate?: string }[];
  orderShippedDate?: string;
  /** This field and those below belong to returns. */
  returnAuthorizationNumber?: string;
  returnOrderStatus?: string;
  refundType?: string;
  refundCreditCardAmount?: number;
}

export interface OrderHistoryPage {
  orders: OrderListEntry[];
  /** Pages are counted from 0. */
  pagination: { currentPage: number; totalPages: number };
}

interface OrderLine {
  seqNumber?: number;
  name?: string;
  description?: string;
  skuCode?: string;
  unitPrice?: number;
  listPrice?: number;
  qty?: number;
  total?: number;
  imageUrl?: string;
  /** What a kit is made of. */
  components?: OrderLine[];
}

/** A date that doesn't apply is absent or empty. */
interface OrderPackage {
  packageId: string | number;
  trackingNumber?: string;
  trackingUrl?: string;
  items?: OrderLine[];
  shippedDate?: string | null;
  deliveredDate?: string | null;
  scheduledDate?: string | null;
  rescheduledDate?: string | null;
  /** "REPLACEMENTREQUESTED" or "REFUNDREQUESTED" once the member has reported it missing. */
  missingPackageStatus?: string | null;
  displayReportProblem?: boolean;
}

export interface OrderRecord {
  orderNumber: string | number;
  orderDate?: string;
  orderType?: string;
  /** "In Process", "Completed" … */
  orderStatus?: string;
  currency?: string;
  subtotal?: number;
  shippingCharges?: number;
  orderLines?: OrderLine[];
  packages?: OrderPackage[];
  shipTo?: { address1?: string; city?: string; stateProvince?: string; postalCode?: string };
  returnInitiable?: boolean;
  returnEligible?: boolean;
  /** The last day for returns. */
  returnEligibleDate?: string;
  orderCancelationEligibility?: boolean;
  orderCancelationInEligibility?: boolean;
  orderCancelationRequested?: boolean;
}

export interface ShippingAddress {
  addressId?: string;
  default?: boolean;
  firstName?: string;
  lastName?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  country?: string;
  districtCounty?: string;
  postalCode?: string;
  /** The whole name of the state, "Texas"; `stateProvince` has its letters. */
  providence?: string;
  stateProvince?: string;
  phoneNumber?: string;
}

/** The order that the membership places next. */
export interface AutoshipTemplate {
  /** A moment as the back end sends it, or the day that the member has just chosen. */
  nextAutoshipDate?: string;
  lastAutoshipDate?: string | null;
  orderNumber?: string;
  status?: string;
  orderType?: string;
  currency?: string;
  subtotal?: number;
  tax?: number;
  total?: number;
  shippingCharges?: number;
  shippingCode?: string;
  shippingDeliveryDays?: string;
  orderLines?: OrderLine[];
  shippingAddress?: ShippingAddress;
  paymentInfo?: {
    brand?: string;
    creditCardNumber?: string;
    expirationMonth?: string;
    expirationYear?: string;
    address?: ShippingAddress;
  };
  credits?: { amount?: number };
  rewardsBreakdown?: {
    discount?: { total?: number };
    rewardsApplied?: { total?: number };
    rewardsEarned?: number;
    rewardsBasis?: number;
    percentage?: number;
  };
  orderPromotions?: { code?: string }[];
}

export interface ReturnRecord {
  /** "APPROVAL_PENDING", "RECEIVED", "COMPLETED", "CANCELLED", in any letter case. */
  returnOrderStatus?: string;
  returnModifiedTimestamp?: string;
  returnOrderTimestamp?: string;
  originalOrderNumber?: string;
  returnPrepaidLabel?: {
    trackingNumber?: string;
    /** Both are paths on the web shop. */
    qrCode?: string;
    downloadUrl?: string;
    /** "BOX_LESS" or "PREPAID_LABEL" */
    labelType?: string;
    customerPaidTotal?: number;
  };
  refundReason?: string;
  refundReasonDisplay?: string;
  returnEntries?: {
    code?: string;
    name?: string;
    imageUrl?: string;
    qty?: number | string;
    listPrice?: number | string;
  }[];
  currencyIso?: string;
  /** A currency or a market: "SGD", "SG". */
  currency?: string;
  subtotal?: number;
  discount?: number;
  tax?: number;
  deliveryCost?: number;
  creditsAmount?: number;
  creditCardAmount?: number;
  rewards?: number;
  cardTypeName?: string;
  cardNumber?: string;
  warehouseName?: string;
  shipTo?: {
    formattedAddress?: string;
    address1?: string;
    address2?: string;
    districtCounty?: string;
    city?: string;
    stateProvince?: string;
    postalCode?: string;
  };
}
