import { useDispatch } from 'react-redux';
import { profileActions } from '@/app/member/profile/profileActions';
import type { Dispatch } from '@/core/store/storeAccess';
import { useReloadOrder } from '@/orders/details/useReloadOrder';
import { useLeaveFlow } from './useLeaveFlow';

/**
 * Leaves the flow after a submission, and reloads what that may have changed. Reloads after a failure too: the back end
 * may have processed the request; only the response was lost.
 */
export function useFinishReturn() {
  const dispatch = useDispatch<Dispatch>();
  const reloadOrder = useReloadOrder();
  const leaveFlow = useLeaveFlow();
  return () => {
    reloadOrder();
    // The list of returns, on a screen beneath the order, was loaded before this return was submitted.
    dispatch(profileActions.fetchOrderReturns());
    leaveFlow();
  };
}
