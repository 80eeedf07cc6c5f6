/*
 * Lists the entries of one body part, with paging, refreshing and a button for adding. Opening the
 * screen triggers the first page, and the store holds the entries, the cursor and the loading and
 * failure flags that the page displays. That list is shared by the histories of all parts, so it
 * has to be emptied when the screen is left. Tapping an entry or the add button opens
 * MeasurementsEntry.
 */
import { memo, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  CLEAR_BODY_PART_HISTORY,
  GET_BODY_PART_HISTORY,
  GET_MORE_BODY_PART_HISTORY,
} from '@/app/member/journeyProfile/actions';
import type { BodyPartEntry } from '@/app/member/journeyProfile/records';
import {
  getBodyPartEntries,
  getBodyPartHistoryCursor,
  getHaveBodyPartEntriesFailed,
  getHaveMoreBodyPartEntriesFailed,
  getIsBodyPartEntriesLoading,
  getIsMoreBodyPartEntriesLoading,
} from '@/app/member/journeyProfile/selectors';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { i18nService } from '@/core/i18n/i18nService';
import { BodyLogPage } from '@/trackers/bodyLog/BodyLogPage';
import { BodyLogRow } from '@/trackers/bodyLog/BodyLogRow';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { BodyParts, getBodyPartTitle } from './bodyParts';
import { useLengths } from './useLengths';

const ids = testIDs.journey.bodyMeasurements.history;

/** All entries of one body part. */
export function MeasurementsHistory({ route }: ScreenProps<'MeasurementsHistory'>) {
  const { bodyPart } = route.params;
  // The enum's reverse lookup turns the route's number into the name that the actions take: 3
  // becomes "left-arm".
  const name = BodyParts[bodyPart];
  const dispatch = useDispatch();
  const { navigate, addListener } = useNavigation(true);
  // None of these selectors is told the body part; they return whatever history was loaded last.
  const entries = useSelector(getBodyPartEntries);
  const cursor = useSelector(getBodyPartHistoryCursor);
  const isLoading = useSelector(getIsBodyPartEntriesLoading);
  const isLoadingMore = useSelector(getIsMoreBodyPartEntriesLoading);
  const hasFailed = useSelector(getHaveBodyPartEntriesFailed);
  const hasMoreFailed = useSelector(getHaveMoreBodyPartEntriesFailed);
  useUnitsAtEachVisit();

  // The cleanup removes the listener, so a changed part doesn't leave a second one behind.
  useEffect(() => {
    dispatch(GET_BODY_PART_HISTORY.TRIGGER(name));
    // Clear the list before the screen slides away: after that, the next part's history may be open.
    return addListener('beforeRemove', () => dispatch(CLEAR_BODY_PART_HISTORY())).remove;
  }, [dispatch, addListener, name]);

  // Without a cursor there is no further page, and the list gets no handler to ask for one.
  const nextPage = cursor && GET_MORE_BODY_PART_HISTORY.TRIGGER({ bodyPart: name, cursor });
  // The empty initial value only satisfies the route's parameters: MeasurementsEntry ignores it
  // for a new entry.
  const add = () =>
    navigate(screens.MeasurementsEntry, { bodyPart, isNewEntry: true, initialValue: {} });

  return (
    <BodyLogPage
      title={getBodyPartTitle(bodyPart)}
      entries={entries}
      renderEntry={({ item }) => <MeasurementHistoryEntryTile bodyPart={bodyPart} value={item} />}
      isLoading={isLoading}
      isLoadingMore={isLoadingMore}
      hasFailed={hasFailed}
      hasMoreFailed={hasMoreFailed}
      onRefresh={() => dispatch(GET_BODY_PART_HISTORY.TRIGGER(name))}
      onNextPage={nextPage ? () => dispatch(nextPage) : undefined}
      onAdd={add}
      addButtonId={ids.addNewEntryButton}
    />
  );
}

interface TileProps {
  bodyPart: BodyParts;
  value: BodyPartEntry;
}

/**
 * The page gets a new renderEntry at each render. Thanks to memo, a row still renders again only
 * if its part or entry changes, or if its own hooks report something such as other units.
 */
const MeasurementHistoryEntryTile = memo(function MeasurementHistoryEntryTile({
  bodyPart,
  value,
}: TileProps) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  const { texts, valueField } = useLengths();
  // Passes the whole entry, so that the form can start from it even if the store no longer has it.
  const open = () =>
    navigate(screens.MeasurementsEntry, { bodyPart, initialValue: value, isNewEntry: false });

  return (
    <BodyLogRow
      value={t(texts.spelledOut, { count: value[valueField] })}
      day={value.log_date}
      onPress={open}
      ids={ids.entry}
    />
  );
});
