/*
 * Lists the member's returns from the `profile` slice, either as a tab or as the body of
 * `OrderReturns`. `useWholeList` loads them and reports how the load went, and `content` turns
 * both into rows, a spinner, an error or a note that there are none.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { profileActions } from '@/app/member/profile/profileActions';
import type { ProfileSlice } from '@/app/member/profile/reducer';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { ScrollViewWithRefresh } from '@/ui/lists/ScrollViewWithRefresh';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { testIDs } from '@/ui/testIDs/testIDs';
import { hasOrder, ListSummary, NoOrders, OrderListType } from './listParts';
import { OrderItemComponent } from './OrderItemComponent';
import { useWholeList } from './useWholeList';

const type = OrderListType.returns;

/** The margin puts the error message at the same height as in the orders tab. */
const Failure = styled(NotLoaded)`
  margin-top: 24px;
`;

export function ReturnsTab() {
  const returns = useSelector(({ profile }: ProfileSlice) => profile.orderReturns);
  const { isLoading, hasFailed, onRefresh, onRetry } = useWholeList(
    profileActions.fetchOrderReturns,
  );

  // The order of the checks matters: rows that are already held stay on screen while a reload runs
  // or after it has failed. The note about an empty list comes last, so that it isn't shown before
  // a load has succeeded.
  const content = () => {
    if (hasOrder(returns)) {
      return returns.map((order, index) => (
        <OrderItemComponent
          key={order.returnAuthorizationNumber ?? order.orderNumber}
          order={order}
          type={type}
          isLast={index === returns.length - 1}
        />
      ));
    }
    if (isLoading) return <LoadingIndicator.Inline />;
    return hasFailed ? <Failure onRetry={onRetry} /> : <NoOrders type={type} />;
  };

  return (
    <>
      <ListSummary type={type} orders={returns} />
      <ScrollViewWithRefresh testID={testIDs.orderHistory} onRefresh={onRefresh}>
        {content()}
      </ScrollViewWithRefresh>
    </>
  );
}
