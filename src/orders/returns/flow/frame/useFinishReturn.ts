import { useDispatch } from 'react-redux';
import { profileActions } from '@/app/member/profile/profileActions';
import type { Dispatch } from '@/core/store/storeAccess';
import { useReloadOrder } from '@/orders/details/useReloadOrder';
import { useLeaveFlow } from './useLeaveFlow';

/** The way out after a submission. Also after a failed one, of which only the answer may have been lost. */
export function useFinishReturn() {
  const dispatch = useDispatch<Dispatch>();
  const reloadOrder = useReloadOrder();
  const leaveFlow = useLeaveFlow();
  return () => {
    reloadOrder();
    // The list of returns lies beneath the order, as it was loaded before this one.
    dispatch(profileActions.fetchOrderReturns());
    leaveFlow();
  };
}
