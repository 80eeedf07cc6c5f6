import { FlatList, type FlatListProps } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { longList } from '@/ui/lists/longList';
import type { TrackerWord } from '@/ui/testIDs/healthyHabitsLog';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const EmptyListText = styled(Text).attrs({ weight: 'regular' })`
  margin: 16px 16px 0;
  text-align: center;
  color: ${colors.regentGray};
`;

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
  const { t } = i18nService.useTranslation();
  const noEntries = isLoading ? null : (
    <EmptyListText>{t('trackers.motion.noEntries')}</EmptyListText>
  );
  return (
    <FlatList
      {...longList}
      {...rest}
      testID={`${tracker}Entries-list`}
      keyExtractor={({ id }) => String(id)}
      ListEmptyComponent={hasFailed ? <NotLoaded onRetry={onRetry} /> : noEntries}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      onEndReachedThreshold={0.5}
    />
  );
}
