/*
 * Connects `profile.orders` and its loader to the same list component that shows the paged
 * history. There is no next page to ask for, so reaching the end of the list loads the whole
 * history again.
 */
import { useSelector } from 'react-redux';
import { profileActions } from '@/app/member/profile/profileActions';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { ListSummary, OrderListType } from './listParts';
import { useWholeList } from './useWholeList';
import { VerticalPaginatedList } from './VerticalPaginatedList';

/** The older screen: it loads all orders in one response, and doesn't show the returns. */
export function OrderHistory() {
  const orders = useSelector(({ profile }: ProfileSlice) => profile.orders);
  // Brings the loading and failure flags and the refresh and retry handlers, which are spread into
  // the list's props.
  const load = useWholeList(profileActions.fetchOrders);
  return (
    <SafeScreenContainer edges={['top']}>
      <ListSummary type={OrderListType.history} orders={orders} />
      <VerticalPaginatedList
        data={orders}
        isLastPage={false}
        fetchData={load.onRefresh}
        {...load}
      />
    </SafeScreenContainer>
  );
}
