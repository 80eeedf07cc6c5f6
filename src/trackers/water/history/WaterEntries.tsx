/*
 * Lists the days of the water history and opens the forms to add or change one. Opening the screen
 * triggers a load, and the list shows what the selectors then find in the store. A pressed card
 * passes its stored entry to `openEntryDetails`, with both amounts, so the unit is chosen anew
 * there.
 */
import { memo, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { getIsImperial } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { AddEntryButton } from '@/trackers/history/AddEntryButton';
import { HealthyHabitsCard } from '@/trackers/history/HealthyHabitsCard';
import { HistoryList } from '@/trackers/history/HistoryList';
import { GET_WATER_ENTRIES } from '@/trackers/water/actions';
import type { WaterEntry } from '@/trackers/water/api';
import {
  getListedWaterEntries,
  getWaterEntriesHasFailed,
  getWaterEntriesLoading,
} from '@/trackers/water/selectors';
import { getShortMeasurementForWater, getValueWithMeasurement } from '@/trackers/water/waterObject';
import { Page } from '@/ui/screen/pages';
import { transformWaterEntry } from './transformWaterEntry';
import { useEntryActions } from './useEntryActions';
import { waterDetailsOf } from './waterDetailsData';

interface RowProps {
  entry: WaterEntry;
  isImperial: boolean;
  onPress: (entry: WaterEntry) => void;
}

/**
 * Memoised, so a row renders again when its entry, the units or `onPress` change. This works
 * because `useEntryActions` returns the same functions between renders; an inline function here
 * would render the rows each time.
 */
const Row = memo(function Row({ entry, isImperial, onPress }: RowProps) {
  // Re-renders on a language change: the row's unit and month are translated.
  i18nService.useTranslation();
  const { value, date } = transformWaterEntry(entry, isImperial);
  return (
    <HealthyHabitsCard
      item={entry}
      dateValue={date}
      value={getValueWithMeasurement(value, isImperial)}
      unit={getShortMeasurementForWater(value, isImperial)}
      details={waterDetailsOf(isImperial)}
      onCardPress={onPress}
    />
  );
});

/** The hydration history: one card for each day, the newest first. */
export function WaterEntries() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const isImperial = useSelector(getIsImperial);
  // Days without a drink or a note are left out here, though they stay in the store, where a new
  // entry for such a day must find them.
  const entries = useSelector(getListedWaterEntries);
  const isLoading = useSelector(getWaterEntriesLoading);
  const hasFailed = useSelector(getWaterEntriesHasFailed);
  const { openNewEntry, openEntryDetails } = useEntryActions();

  useUnitsAtEachVisit();
  useEffect(() => {
    // The payload `true` marks an opening, which is reported as a view once the list has loaded.
    // Pulling to refresh triggers the same load without it, and so isn't reported.
    dispatch(GET_WATER_ENTRIES.TRIGGER(true));
  }, [dispatch]);

  return (
    <Page>
      <HistoryList
        tracker="water"
        data={entries}
        renderItem={({ item }) => (
          <Row entry={item} isImperial={isImperial} onPress={openEntryDetails} />
        )}
        isLoading={isLoading}
        hasFailed={hasFailed}
        isRefreshing={isLoading}
        onRefresh={() => dispatch(GET_WATER_ENTRIES.TRIGGER())}
      />
      <AddEntryButton
        tracker="water"
        title={t('trackers.hydration.addNew')}
        onPress={openNewEntry}
      />
    </Page>
  );
}
