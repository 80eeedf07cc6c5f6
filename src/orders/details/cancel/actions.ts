import type { OrderRecord } from '@/app/member/profile/orderRecords';
import { actionFamily, payload } from '@/core/store/actionFamily';
import type { CancelReason } from './cancelReasons';

interface CancelRequest extends Pick<OrderRecord, 'orderNumber'> {
  reason: CancelReason;
}

/** COMPLETED is the member's choice of a reason, which sets off the request. */
export const CANCEL_ORDER = actionFamily('Cancel Order', { COMPLETED: payload<CancelRequest>() });
