import { useDispatch, useSelector } from 'react-redux';
import { SET_IS_ORDER_DETAILS_LOADING } from '@/app/member/profile/actions';
import { profileActions } from '@/app/member/profile/profileActions';
import { getOrderDetails } from '@/app/member/profile/selectors';
import type { Dispatch } from '@/core/store/storeAccess';

/** For a flow that has changed the order: the order's screen shows a spinner until the order is reloaded. */
export function useReloadOrder(): () => void {
  const dispatch = useDispatch<Dispatch>();
  const orderNumber = useSelector(getOrderDetails)?.orderNumber;
  return () => {
    dispatch(SET_IS_ORDER_DETAILS_LOADING.COMPLETED());
    dispatch(profileActions.fetchOrderDetails(orderNumber));
  };
}
