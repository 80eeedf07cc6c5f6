import styled from 'styled-components/native';
import type { OrderListEntry } from '@/app/member/profile/orderRecords';
import { withMembership } from '@/app/member/profile/withMembership';
import { MoreBelowDrawing } from '@/assets/drawings/MoreBelowDrawing';
import { tealium } from '@/core/telemetry/tealium';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { useDebounced } from '@/ui/hooks/useDebounced';
import { FlatListWithRefresh } from '@/ui/lists/FlatListWithRefresh';
import { longListProps } from '@/ui/lists/longListProps';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { useIsScreenFocused } from '@/ui/navigation/useIsScreenFocused';
import { testIDs } from '@/ui/testIDs/testIDs';
import { hasOrder, NoOrders, OrderListType } from './listParts';
import { OrderItemComponent } from './OrderItemComponent';

const END_DEBOUNCE_MS = 400;

const Footer = styled.View<{ $isLastPage: boolean }>`
  align-items: center;
  padding: 24px 0 ${({ $isLastPage }) => ($isLastPage ? 0 : 137)}px;
`;

/** As high as the drawing that it replaces: if the list's length changed, `onEndReached` could fire again. */
const Spinner = styled(LoadingIndicator)`
  justify-content: flex-start;
  height: 44px;
`;

interface VerticalPaginatedListProps {
  data: OrderListEntry[] | null | undefined;
  isLoading: boolean;
  hasFailed?: boolean;
  isLastPage: boolean;
  fetchData: () => void;
  onRefresh: () => unknown;
  onRetry: () => void;
}

export function VerticalPaginatedList({
  data,
  isLoading,
  hasFailed,
  isLastPage,
  fetchData,
  onRefresh,
  onRetry,
}: VerticalPaginatedListProps) {
  const isSeen = useIsScreenFocused();
  const rows = data ?? [];

  const onEndReached = useDebounced(() => {
    // A failed load changes the list's length, so `onEndReached` fires again: without this check, the list would retry
    // in a loop.
    if (hasFailed) return;
    fetchData();
    tealium.trackEvent(
      'pagination_load',
      withMembership({ item_count: String(rows.length), cta_type: 'gesture' }),
    );
  }, END_DEBOUNCE_MS);
  // A list also calls `onEndReached` while it is empty, and when a browser hides it.
  const isFollowed = rows.length > 0 && isSeen;

  return (
    <FlatListWithRefresh
      // Remount with the first rows: a list that was first rendered empty wouldn't call `onEndReached` if they all fit
      // on a tall screen.
      key={rows.length > 0 ? 'rows' : 'empty'}
      {...longListProps}
      testID={testIDs.orderHistory}
      data={rows}
      initialNumToRender={10}
      keyExtractor={(_, index) => `element-${index}`}
      renderItem={({ item, index }) => (
        <OrderItemComponent
          order={item}
          type={OrderListType.history}
          isLast={index === rows.length - 1}
        />
      )}
      ListEmptyComponent={isLoading || hasFailed ? null : <NoOrders type={OrderListType.history} />}
      ListFooterComponent={
        <Footer $isLastPage={isLastPage}>
          {isLoading && <Spinner />}
          {hasFailed && <NotLoaded onRetry={onRetry} />}
          {!isLoading && !hasFailed && !isLastPage && hasOrder(rows) && <MoreBelowDrawing />}
        </Footer>
      }
      onRefresh={onRefresh}
      onEndReached={isFollowed ? onEndReached : undefined}
      onEndReachedThreshold={0.5}
    />
  );
}
