/*
 * Lists the period's entries below the chart, which it takes as a ready element and passes on as
 * the list's header. The entries and the loading state come from the store; loading and opening an
 * entry are left to the caller's callbacks.
 */
import { memo, type ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { HealthyHabitsCard } from '@/trackers/history/HealthyHabitsCard';
import type { MotionLogEntry } from '@/trackers/motion/api';
import { getMotionGraphEntriesLoading } from '@/trackers/motion/graphSelectors';
import { getMotionRangeEntriesSortedData } from '@/trackers/motion/selectors';
import { PeriodEntries } from '@/trackers/periods/PeriodEntries';
import { formatNumber } from '@/ui/format/numbers';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme/colors';
import { motionDetailsData } from './motionDetailsData';
import { motionPeriods } from './motionPeriods';

interface RowProps {
  entry: MotionLogEntry;
  onPress: (entry: MotionLogEntry) => void;
}

/**
 * Memoized, so a row renders again only if its entry or `onPress` changes. This helps only while
 * the caller passes the same function each time.
 */
const Row = memo(function Row({ entry, onPress }: RowProps) {
  const { t } = i18nService.useTranslation();
  // Used twice below: formatted for display, and raw for the translation to choose between
  // singular and plural.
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
  /** Null for a member with neither entries nor a goal. The message that the period is empty is hidden then too. */
  chart: ReactElement | null;
  onRefresh: () => void;
  /**
   * Apart from `onRefresh` because a retry must stay on the period that failed to load.
   */
  onRetry: () => void;
  openEntry: (entry: MotionLogEntry) => void;
}

/** The entries of the week, month or year that the chart shows. */
export function MotionEntryList({ chart, onRefresh, onRetry, openEntry }: MotionEntryListProps) {
  // Without a chart, the list counts as loading even when nothing loads, which hides the message
  // about an empty period. The refresh indicator follows the graph alone, so it doesn't stay on
  // for such a member.
  const entries = useSelector(getMotionRangeEntriesSortedData);
  const isGraphLoading = useSelector(getMotionGraphEntriesLoading);
  return (
    <PeriodEntries
      periods={motionPeriods}
      tracker="motion"
      data={entries}
      renderItem={({ item }) => <Row entry={item} onPress={openEntry} />}
      ListHeaderComponent={chart}
      moreSign={<Icon name="Arrow-Down" color={colors.regentGray} accessible={false} />}
      isLoading={!chart || isGraphLoading}
      isRefreshing={isGraphLoading}
      onRefresh={onRefresh}
      onRetry={onRetry}
    />
  );
}
