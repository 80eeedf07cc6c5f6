import { memo, type ReactElement } from 'react';
import { useSelector } from 'react-redux';
import type { Measurements } from '@/app/member/units/measurements';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { HealthyHabitsCard } from '@/trackers/history/HealthyHabitsCard';
import { PeriodEntries } from '@/trackers/periods/PeriodEntries';
import type { WeightEntry } from '@/trackers/weight/api';
import { weightPeriods } from '@/trackers/weight/chart/weightPeriods';
import { getWeightGraphEntriesLoading } from '@/trackers/weight/graphSelectors';
import { getWeightRangeEntriesSortedData, type WeightListItem } from '@/trackers/weight/selectors';
import { SMALLEST_WEIGHT } from '@/trackers/weight/weightDetailsData';
import { weightObject } from '@/trackers/weight/weightObject';
import { WeightInfoBlock } from './WeightInfoBlock';

interface RowProps {
  entry: WeightListItem;
  units: Measurements;
  onPress: (entry: WeightEntry) => void;
}

const Row = memo(function Row({ entry, units, onPress }: RowProps) {
  // Re-renders on a language change: the row's unit and month are translated.
  i18nService.useTranslation();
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
  onRetry: () => void;
  openEntry: (entry: WeightEntry) => void;
}

/** The entries of the month or year that the chart shows. */
export function WeightEntryList({
  header,
  isRefreshing,
  onRefresh,
  onRetry,
  openEntry,
}: WeightEntryListProps) {
  const units = useSelector(getUnitsOfMeasurement);
  const entries = useSelector(getWeightRangeEntriesSortedData);
  const areRowsComing = useSelector(weightPeriods.selectors.getAreRowsComing);
  const isGraphLoading = useSelector(getWeightGraphEntriesLoading);

  // Hide the advice until loading has ended: the first rows would push it down, a layout shift.
  const advice = isRefreshing || areRowsComing ? null : <WeightInfoBlock />;

  return (
    <PeriodEntries
      periods={weightPeriods}
      tracker="weight"
      data={entries}
      renderItem={({ item }) => <Row entry={item} units={units} onPress={openEntry} />}
      ListHeaderComponent={header}
      foot={advice}
      isLoading={isGraphLoading}
      isRefreshing={isRefreshing}
      onRefresh={onRefresh}
      onRetry={onRetry}
    />
  );
}
