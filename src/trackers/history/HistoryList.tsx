import { FlatList, type FlatListProps } from 'react-native';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { longListProps } from '@/ui/lists/longListProps';
import type { TrackerWord } from '@/ui/testIDs/healthyHabitsLog';
import { EmptyList, emptyListRoom } from './EmptyList';

type ListProps = 'data' | 'renderItem' | 'ListHeaderComponent' | 'ListFooterComponent';

export interface HistoryListProps<Entry> extends Pick<FlatListProps<Entry>, ListProps> {
  tracker: TrackerWord;
  /** While entries may still come, an empty list doesn't say that there are none. */
  isLoading: boolean;
  /** True if the load has failed: an empty list then says so, and offers to try again. */
  hasFailed?: boolean;
  isRefreshing: boolean;
  onRefresh: () => void;
  /** What "Try again" calls, for a tracker whose `onRefresh` also returns to the current period. */
  onRetry?: () => void;
  onEndReached?: () => void;
}

/** A tracker's entries, with pull to refresh. */
export function HistoryList<Entry extends { id: number | string }>({
  tracker,
  isLoading,
  hasFailed,
  isRefreshing,
  onRefresh,
  onRetry = onRefresh,
  ...rest
}: HistoryListProps<Entry>) {
  return (
    <FlatList
      {...longListProps}
      {...rest}
      testID={`${tracker}Entries-list`}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={emptyListRoom}
      ListEmptyComponent={
        <EmptyList hasFailed={hasFailed} onRetry={onRetry} isEmpty={!isLoading} />
      }
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      onEndReachedThreshold={0.5}
    />
  );
}
