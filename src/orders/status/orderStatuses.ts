export const AuralisOrderType = 'Auralis';
export const OnDemandOrderType = 'On-Demand';

export const ORDER_TYPE = { [AuralisOrderType]: 'AURALIS', [OnDemandOrderType]: 'ON DEMAND' };

// Several statuses of the shop share one of these names. Screens compare with the names, and analytics reports them.
export const IN_PROCESS = 'In Process';
export const SHIPPED = 'Shipped';
export const PARTIALLY_SHIPPED = 'Partially Shipped';
export const CANCELLED = 'Cancelled';
export const CANCELED = 'Canceled';
export const DELIVERED = 'Delivered';
export const PENDING_APPROVAL = 'Initiated';
export const RECIEVED = 'Received';
export const COMPLETED = 'Completed';
export const PAYMENT_REVERSED = 'Payment Reversed';

/** Where a status has a translation, its value is the key in `orderDetails.orderStatusName`. */
export const ORDER_STATUSES = {
  created: 'created',
  open: 'open',
  processing: 'processing',
  inprocess: 'in process',
  cancelled: 'cancelled',
  canceled: 'canceled',
  cancelling: 'cancelling',
  completed: 'completed',
  error: 'error',
  onvalidation: 'on validation',
  partiallyshipped: 'partially shipped',
  shipped: 'shipped',
  delivered: 'delivered',
} as const;

/** The values are also the translation keys in `returnHistory.returnStatusName`. */
export const RETRUN_ORDER_STATUSES = {
  completed: 'completed',
  pendingapproval: 'approval_pending',
  received: 'received',
  paymentreversed: 'payment_reversed',
  initiated: 'initiated',
  cancelled: 'cancelled',
  canceled: 'canceled',
} as const;

type StatusOfOrder = (typeof ORDER_STATUSES)[keyof typeof ORDER_STATUSES];
type StatusOfReturn = (typeof RETRUN_ORDER_STATUSES)[keyof typeof RETRUN_ORDER_STATUSES];

const ORDER_STATUS_NAMES: Record<StatusOfOrder, string> = {
  created: '',
  open: IN_PROCESS,
  processing: IN_PROCESS,
  'in process': IN_PROCESS,
  cancelled: CANCELLED,
  canceled: CANCELLED,
  cancelling: '',
  completed: COMPLETED,
  error: CANCELLED,
  'on validation': '',
  'partially shipped': PARTIALLY_SHIPPED,
  shipped: SHIPPED,
  delivered: DELIVERED,
};

const RETURN_ORDER_STATUS_NAMES: Record<StatusOfReturn, string> = {
  completed: COMPLETED,
  approval_pending: PENDING_APPROVAL,
  received: RECIEVED,
  payment_reversed: PAYMENT_REVERSED,
  initiated: PENDING_APPROVAL,
  cancelled: CANCELED,
  canceled: CANCELED,
};

const ORDER_STATUS_ICONS: Record<StatusOfOrder | StatusOfReturn, string> = {
  created: 'ReturnExchange',
  open: 'ReturnExchange',
  processing: 'InProcess',
  'in process': 'InProcess',
  cancelled: 'Cancelled',
  canceled: 'Cancelled',
  cancelling: 'CompletedDelivered',
  completed: 'CompletedDelivered',
  error: 'CompletedDelivered',
  'on validation': 'InProcess',
  'partially shipped': 'InProcess',
  shipped: 'InProcess',
  delivered: 'CompletedDelivered',
  approval_pending: 'ReturnExchange',
  received: 'InProcess',
  payment_reversed: 'InProcess',
  initiated: 'ReturnExchange',
};

const RETURN_ORDER_STATUS_ICONS = { ...ORDER_STATUS_ICONS, completed: 'ReturnExchange' };

/** The shop sends a status in any letter case, and may send one that isn't in `table`. */
function lookUpIn(table: Record<string, string>) {
  const entries = new Map(Object.entries(table));
  return (status: string | null | undefined) => (status ? entries.get(status.toLowerCase()) : null);
}

export const getOrderStatusName = lookUpIn(ORDER_STATUS_NAMES);
export const getRetrunOrderStatusName = lookUpIn(RETURN_ORDER_STATUS_NAMES);
export const getOrderStatusIcon = lookUpIn(ORDER_STATUS_ICONS);
export const getReturnOrderStatusIcon = lookUpIn(RETURN_ORDER_STATUS_ICONS);

/** The steps of a package. The values are also the translation keys in `orderDetails.packageDetails.status`. */
export const OrderStatus = {
  Shipped: 'Shipped',
  Delivered: 'Delivered',
  InProcess: 'In Process',
  Arrives: 'Arrives',
  Rescheduled: 'Rescheduled',
  Scheduled: 'Scheduled',
  Ordered: 'Ordered',
  EstDelivery: 'EstDelivery',
} as const;
