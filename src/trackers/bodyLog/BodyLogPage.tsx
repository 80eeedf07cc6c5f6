/*
 * Lists the entries of one measure with pull to refresh, paging and a button to add one. The
 * caller owns the data and the loading flags; this page turns them into what the list shows.
 * `onRefresh` serves both the pull and the retry of an empty list, and `onNextPage` both the
 * scrolling and the retry in the footer. Leaving `onNextPage` out ends the paging and removes the
 * footer.
 */
import { memo } from 'react';
import { FlatList, type ListRenderItem, StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { EmptyList, emptyListRoom } from '@/trackers/history/EmptyList';
import { NextPageFoot } from '@/trackers/history/NextPageFoot';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { Header } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { Icon } from '@/ui/icons/Icon';
import { longListProps } from '@/ui/lists/longListProps';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { margins, spacers } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/**
 * Takes no changing props, so `memo` spares it from rendering again along with the list.
 */
const Separator = memo(styled.View`
  height: ${spacers.small}px;
`);

/**
 * In `rows`, the paddings come after the spread so that they win over any that `emptyListRoom`
 * sets.
 */
const styles = StyleSheet.create({
  rows: { ...emptyListRoom, paddingTop: margins.small, paddingHorizontal: margins.screen },
  addButton: { margin: margins.screen },
});

interface BodyLogPageProps<Entry> {
  title: string;
  /** Null until they have loaded. */
  entries: readonly Entry[] | null;
  renderEntry: ListRenderItem<Entry>;
  /**
   * About the first page and refreshes: it drives the pull-down spinner. While it is true, an
   * empty list isn't reported as empty.
   */
  isLoading: boolean;
  /**
   * Drives the footer, and blocks another `onNextPage` when the end is reached again.
   */
  isLoadingMore: boolean;
  /** True if the first page failed to load. */
  hasFailed?: boolean;
  /**
   * Gives the footer its retry, which calls `onNextPage` again.
   */
  hasMoreFailed: boolean;
  onRefresh: () => void;
  /** Absent once the last page has loaded. */
  onNextPage?: () => void;
  onAdd: () => void;
  addButtonId?: string;
}

/** The whole screen that lists one measure of the body, with one entry a day. */
export function BodyLogPage<Entry extends { log_date: string }>({
  title,
  entries,
  renderEntry,
  isLoading,
  isLoadingMore,
  hasFailed,
  hasMoreFailed,
  onRefresh,
  onNextPage,
  onAdd,
  addButtonId,
}: BodyLogPageProps<Entry>) {
  const { t } = i18nService.useTranslation();
  // Rows are keyed by `log_date`, which works because a day has one entry; two entries of the same
  // day would get the same key. The list counts as empty once `entries` is an array and nothing is
  // loading. Null means that nothing has loaded, so the empty state must not claim that there are
  // no entries.
  return (
    <SafeScreenContainer>
      <Header title={title} />
      <FlatList
        {...longListProps}
        testID="body-log-list"
        data={entries}
        renderItem={renderEntry}
        keyExtractor={({ log_date }) => log_date}
        contentContainerStyle={styles.rows}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          <EmptyList
            hasFailed={hasFailed}
            onRetry={onRefresh}
            isEmpty={!isLoading && entries !== null}
          />
        }
        ListFooterComponent={
          onNextPage && (
            <NextPageFoot
              isLoading={isLoadingMore}
              onRetry={hasMoreFailed ? onNextPage : undefined}
            >
              <Icon name="Chevron-Down" color={colors.regentGray} />
            </NextPageFoot>
          )
        }
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
        onEndReached={() => {
          // The list can report its end repeatedly, and does so from half a screen before it.
          // Without this check the same page could be requested twice. After the last page
          // `onNextPage` is absent and nothing happens.
          if (!isLoadingMore) onNextPage?.();
        }}
        onEndReachedThreshold={0.5}
      />
      <GenericButton
        title={t('trackers.motion.addNew')}
        containerStyle={styles.addButton}
        onPress={withSingleTap(onAdd)}
        {...(addButtonId && unspokenTestProps(addButtonId))}
      />
    </SafeScreenContainer>
  );
}
