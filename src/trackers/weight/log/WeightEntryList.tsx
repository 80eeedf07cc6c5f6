import { memo, type ReactElement } from 'react';
import { FlatList } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Measurements } from '@/app/member/units/measurements';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { Range } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { HealthyHabitsCard } from '@/trackers/entry/HealthyHabitsCard';
import { SMALLEST_WEIGHT } from '@/trackers/entry/TrackerDetailsData';
import { GET_WEIGHT_RANGE_ENTRIES } from '@/trackers/weight/actions';
import type { WeightEntry } from '@/trackers/weight/api';
import {
  getWeightGraphEntriesLoading,
  getWeightGraphEntriesRange,
} from '@/trackers/weight/graphSelectors';
import {
  getWeightRangeEntriesData,
  getWeightRangeEntriesLoading,
  getWeightRangeEntriesSortedData,
  type WeightListItem,
} from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { WeightInfoBlock } from './WeightInfoBlock';
import { EmptyListText, LoadingIndicatorWrapper } from './weightLogParts';

interface RowProps {
  entry: WeightListItem;
  units: Measurements;
  onPress: (entry: WeightEntry) => void;
}

const Row = memo(function Row({ entry, units, onPress }: RowProps) {
  const { getValue, detailsObject } = weightObject(units);
  return (
    <HealthyHabitsCard
      item={entry}
      dateValue={entry.entryDateandTime}
      value={Math.max(SMALLEST_WEIGHT, getValue(entry.weight) ?? 0)}
      details={detailsObject}
      onCardPress={onPress}
    />
  );
});

interface WeightEntryListProps {
  header: ReactElement;
  isRefreshing: boolean;
  onRefresh: () => void;
  openEntry: (entry: WeightEntry) => void;
}

/** The entries of the month or year that the chart shows. A year comes page by page. */
export function WeightEntryList({
  header,
  isRefreshing,
  onRefresh,
  openEntry,
}: WeightEntryListProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const units = useSelector(getUnitsOfMeasurement);
  const entries = useSelector(getWeightRangeEntriesSortedData);
  const {
    currentPage = 0,
    totalPages = 0,
    pageSize = 0,
  } = useSelector(getWeightRangeEntriesData) ?? {};
  const isLoading = useSelector(getWeightRangeEntriesLoading);
  const isGraphLoading = useSelector(getWeightGraphEntriesLoading);
  const isYear = useSelector(getWeightGraphEntriesRange) === Range.year;
  const nextOffset = currentPage * pageSize;
  const hasMorePages = isYear && nextOffset > 0 && entries.length > 0 && currentPage < totalPages;

  const loadNextPage = () => {
    // After a change of period the old year's list stands until the new one has come.
    if (!hasMorePages || isLoading) return;
    dispatch(GET_WEIGHT_RANGE_ENTRIES.TRIGGER({ offset: nextOffset }));
  };

  const foot = hasMorePages ? (
    <LoadingIndicatorWrapper>
      <LoadingIndicator />
    </LoadingIndicatorWrapper>
  ) : (
    !isRefreshing && <WeightInfoBlock />
  );

  return (
    <FlatList
      testID="weightEntries-list"
      data={entries}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Row entry={item} units={units} onPress={openEntry} />}
      ListHeaderComponent={header}
      ListEmptyComponent={
        isLoading || isGraphLoading ? null : (
          <EmptyListText>{t('trackers.motion.noEntries')}</EmptyListText>
        )
      }
      ListFooterComponent={foot || null}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      onEndReached={loadNextPage}
      onEndReachedThreshold={0.5}
    />
  );
}
