import { useDeferredValue, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NEW_FETCH_ORDERS } from '@/app/member/profile/actions';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { ListSummary, OrderListType } from './listParts';
import {
  getIsOrderHistoryLoading,
  getOrderHistoryState,
  getOrders,
  getPagination,
} from './selectors';
import { VerticalPaginatedList } from './VerticalPaginatedList';

const PAGE_SIZE = 10;

function OrderHistoryComponent() {
  const dispatch = useDispatch();
  const orders = useSelector(getOrders);
  const pagination = useSelector(getPagination);
  const isLoading = useSelector(getIsOrderHistoryLoading);
  const { hasFailed, requestedPage } = useSelector(getOrderHistoryState);
  const isLastPage = !!pagination && pagination.currentPage >= pagination.totalPages - 1;

  // Hides the spinner of a reload that the member didn't ask for: it would flash below the orders at each visit.
  const [isQuiet, setIsQuiet] = useState(false);
  const load = (page: number, { quietly = false, keepsOthers = false } = {}) => {
    setIsQuiet(quietly);
    dispatch(NEW_FETCH_ORDERS.TRIGGER({ page, pageSize: PAGE_SIZE, keepsOthers }));
  };
  // Reload the first page, since orders change while the list is covered. Keep the later pages, or the member would
  // lose their scroll position.
  const loadNewest = useLatestHandler(() => {
    const isPageOnItsWay = isLoading && requestedPage > 0;
    if (!isPageOnItsWay) load(0, { quietly: orders !== undefined, keepsOthers: true });
  });
  useLoadAtEachVisit(loadNewest);
  useResetAtMidnight(loadNewest);

  const loadNext = () => {
    if (!pagination || isLastPage) return;
    const page = pagination.currentPage + 1;
    const isOnItsWay = isLoading && requestedPage === page;
    if (!isOnItsWay) load(page);
  };

  return (
    <>
      <ListSummary type={OrderListType.history} orders={orders} />
      <VerticalPaginatedList
        data={orders}
        isLoading={isLoading && !isQuiet}
        hasFailed={hasFailed}
        isLastPage={isLastPage}
        fetchData={loadNext}
        onRefresh={() => load(0)}
        onRetry={() => load(requestedPage, { keepsOthers: true })}
      />
    </>
  );
}

export function HistoryTab() {
  // Render the rows after the screen around them, so that the screen opens without delay.
  const isReady = useDeferredValue(true, false);
  return isReady ? <OrderHistoryComponent /> : <LoadingIndicator.Inline />;
}
