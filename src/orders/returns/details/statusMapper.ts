import { CANCELED, COMPLETED, PENDING_APPROVAL, RECIEVED } from '@/orders/status/orderStatuses';

/** The names are also the translation keys in `returnDetails.headerTile.orderStatusName`. */
export type DisplayStatus =
  typeof PENDING_APPROVAL | typeof RECIEVED | typeof COMPLETED | typeof CANCELED | '';

const displayStatuses = new Map<string, DisplayStatus>([
  ['APPROVAL_PENDING', PENDING_APPROVAL],
  ['RECEIVED', RECIEVED],
  ['COMPLETED', COMPLETED],
  ['CANCELLED', CANCELED],
  ['CANCELED', CANCELED],
]);

export function statusMapper(returnOrderStatus = ''): DisplayStatus {
  return displayStatuses.get(returnOrderStatus.toUpperCase()) ?? '';
}
