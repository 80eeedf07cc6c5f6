/*
 * Shows the history of the part given in the route by connecting the store to the shared log page.
 * The entries, cursor and loading flags come from selectors that take no part, because all parts
 * share one list in the store. The route's part decides the title, the requests and how a row is
 * shown. Refreshing requests the first page again, and further pages are requested with the stored
 * cursor.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import {
  GET_BODY_COMPOSITION_PART_HISTORY,
  GET_MORE_BODY_COMPOSITION_PART_HISTORY,
} from '@/trackers/bodyComposition/actions';
import {
  getBodyCompositionLogTitle,
  getBodyCompositionPartName,
} from '@/trackers/bodyComposition/parts';
import {
  getBodyCompositionEntries,
  getBodyCompositionHistoryCursor,
  getHaveMoreBodyCompositionEntriesFailed,
  getIsBodyCompositionEntriesLoading,
  getIsMoreBodyCompositionEntriesLoading,
} from '@/trackers/bodyComposition/selectors';
import { isLeanMass } from '@/trackers/bodyComposition/values';
import { BodyLogPage } from '@/trackers/bodyLog/BodyLogPage';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { BodyCompositionHistoryEntryTile } from './BodyCompositionHistoryEntryTile';

/** All entries of one part. The screen beneath has loaded their first page. */
export function BodyCompositionHistory({ route }: ScreenProps<'Body Composition History'>) {
  const part = route.params.bodyCompositionPart;
  const name = getBodyCompositionPartName(part);
  const dispatch = useDispatch();
  const { navigate } = useNavigation(true);
  const entries = useSelector(getBodyCompositionEntries);
  const cursor = useSelector(getBodyCompositionHistoryCursor);
  const isLoading = useSelector(getIsBodyCompositionEntriesLoading);
  const isLoadingMore = useSelector(getIsMoreBodyCompositionEntriesLoading);
  const hasMoreFailed = useSelector(getHaveMoreBodyCompositionEntriesFailed);
  // The flag is true for lean mass alone, the part whose values are stored in both pounds and
  // kilograms.
  useUnitsAtEachVisit(isLeanMass(part));

  // This is `false` while the cursor is null, as it is before the first page has come, and the
  // page then gets no `onNextPage`. The trigger names the part because the saga drops a request
  // whose part is no longer the one in the list.
  const nextPage =
    cursor !== null &&
    GET_MORE_BODY_COMPOSITION_PART_HISTORY.TRIGGER({ bodyCompositionPart: name, cursor });
  const add = () =>
    navigate(screens.BodyCompositionEntry, {
      bodyCompositionPart: part,
      isNewEntry: true,
      initialValue: {},
    });

  return (
    <BodyLogPage
      title={getBodyCompositionLogTitle(part)}
      entries={entries}
      renderEntry={({ item }) => (
        <BodyCompositionHistoryEntryTile bodyCompositionPart={part} value={item} />
      )}
      isLoading={isLoading}
      isLoadingMore={isLoadingMore}
      hasMoreFailed={hasMoreFailed}
      onRefresh={() => dispatch(GET_BODY_COMPOSITION_PART_HISTORY.TRIGGER(name))}
      onNextPage={nextPage ? () => dispatch(nextPage) : undefined}
      onAdd={add}
    />
  );
}
