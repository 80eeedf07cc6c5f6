import type { ReactElement, ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { HistoryList, type HistoryListProps } from '@/trackers/history/HistoryList';
import { NextPageFoot } from '@/trackers/history/NextPageFoot';
import type { TrackerPeriods } from './TrackerPeriods';
import { useNextPage } from './useNextPage';

type ListProps<Entry> = Omit<
  HistoryListProps<Entry>,
  'ListFooterComponent' | 'hasFailed' | 'onEndReached'
>;

interface PeriodEntriesProps<State, Entry> extends ListProps<Entry> {
  periods: TrackerPeriods<State>;
  /** Shown at the end of the list while there is a further page that isn't loading yet. */
  moreSign?: ReactNode;
  /** Below the last entry. */
  foot?: ReactElement | null;
}

/** The entries of the period that the chart above shows. Those of a year are loaded page by page. */
export function PeriodEntries<State, Entry extends { id: number | string }>({
  periods,
  isLoading,
  moreSign,
  foot,
  ...list
}: PeriodEntriesProps<State, Entry>) {
  const { getAreRowsComing, getHasListFailed, getIsListLoading } = periods.selectors;
  const areRowsComing = useSelector(getAreRowsComing);
  const isPageLoading = useSelector(getIsListLoading);
  const hasFailed = useSelector(getHasListFailed);
  const { hasMorePages, loadNextPage } = useNextPage(periods);

  const nextPage = (
    <NextPageFoot isLoading={isPageLoading} onRetry={hasFailed ? loadNextPage : undefined}>
      {moreSign}
    </NextPageFoot>
  );
  return (
    <HistoryList
      {...list}
      ListFooterComponent={hasMorePages ? nextPage : foot}
      isLoading={isLoading || areRowsComing}
      hasFailed={hasFailed}
      onEndReached={loadNextPage}
    />
  );
}
