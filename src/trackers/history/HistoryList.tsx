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
  /** An empty list says so, and offers to try again. */
  hasFailed?: boolean;
  isRefreshing: boolean;
  onRefresh: () => void;
  /** After a failed load, for a tracker whose pull also leads back to the current period. */
  onRetry?: () => void;
  onEndReached?: () => void;
}

/** A tracker's entries, which the member can pull down to load them again. */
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
