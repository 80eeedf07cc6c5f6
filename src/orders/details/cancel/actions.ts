import type { OrderRecord } from '@/app/member/profile/orderRecords';
import { actionFamily, payload } from '@/core/store/actionFamily';
import type { CancelReason } from './cancelReasons';

interface CancelRequest extends Pick<OrderRecord, 'orderNumber'> {
  reason: CancelReason;
}

/** COMPLETED means that the member has chosen a reason. Only then is the request sent. */
export const CANCEL_ORDER = actionFamily('Cancel Order', { COMPLETED: payload<CancelRequest>() });
