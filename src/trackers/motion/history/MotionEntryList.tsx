import { memo, type ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { HealthyHabitsCard } from '@/trackers/history/HealthyHabitsCard';
import { HistoryList } from '@/trackers/history/HistoryList';
import { NextPageFoot } from '@/trackers/history/NextPageFoot';
import type { MotionLogEntry } from '@/trackers/motion/api';
import { getMotionGraphEntriesLoading } from '@/trackers/motion/graphSelectors';
import {
  getMotionRangeEntriesData,
  getMotionRangeEntriesLoading,
  getMotionRangeEntriesSortedData,
} from '@/trackers/motion/selectors';
import { useNextPage } from '@/trackers/periods/useNextPage';
import { formatNumber } from '@/ui/format/numbers';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme/colors';
import { motionDetailsData } from './motionDetailsData';
import { motionPeriods } from './motionPeriods';

interface RowProps {
  entry: MotionLogEntry;
  onPress: (entry: MotionLogEntry) => void;
}

const Row = memo(function Row({ entry, onPress }: RowProps) {
  const { t } = i18nService.useTranslation();
  const count = entry.total_logged;
  return (
    <HealthyHabitsCard
      item={entry}
      dateValue={entry.log_date}
      value={`${formatNumber(count)}  ${t('trackers.motion.step', { count })}`}
      details={motionDetailsData}
      onCardPress={onPress}
    />
  );
});

interface MotionEntryListProps {
  /** None for a member with neither entries nor a goal, who isn't told that the period is empty either. */
  chart: ReactElement | null;
  onRefresh: () => void;
  onRetry: () => void;
  openEntry: (entry: MotionLogEntry) => void;
}

/** The entries of the week, month or year that the chart shows. A year comes page by page. */
export function MotionEntryList({ chart, onRefresh, onRetry, openEntry }: MotionEntryListProps) {
  const entries = useSelector(getMotionRangeEntriesSortedData);
  const hasListCome = useSelector(getMotionRangeEntriesData) !== undefined;
  const isLoading = useSelector(getMotionRangeEntriesLoading);
  const isGraphLoading = useSelector(getMotionGraphEntriesLoading);
  const hasFailed = useSelector(motionPeriods.selectors.getHasListFailed);
  const { hasMorePages, loadNextPage } = useNextPage(motionPeriods);

  const foot = (
    <NextPageFoot isLoading={isLoading} onRetry={hasFailed ? loadNextPage : undefined}>
      <Icon name="Arrow-Down" color={colors.regentGray} accessible={false} />
    </NextPageFoot>
  );

  return (
    <HistoryList
      tracker="motion"
      data={entries}
      renderItem={({ item }) => <Row entry={item} onPress={openEntry} />}
      ListHeaderComponent={chart}
      ListFooterComponent={hasMorePages ? foot : null}
      isLoading={!chart || !hasListCome || isLoading || isGraphLoading}
      hasFailed={hasFailed}
      isRefreshing={isGraphLoading}
      onRefresh={onRefresh}
      onRetry={onRetry}
      onEndReached={loadNextPage}
    />
  );
}
