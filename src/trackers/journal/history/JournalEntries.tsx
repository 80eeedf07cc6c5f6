import { useCallback, useEffect, useMemo, useState } from 'react';
import { FlatList, type ListRenderItem } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getRemoteConfigShowJournalingPhase2 } from '@/app/member/remoteConfig/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { RefreshControl } from '@/platform/refreshControl/RefreshControl';
import { EmptyList, emptyListRoom } from '@/trackers/history/EmptyList';
import { GET_JOURNAL_ENTRIES } from '@/trackers/journal/actions';
import type { JournalEntry } from '@/trackers/journal/api';
import type { HabitsTagsEnum } from '@/trackers/journal/habits';
import {
  getAreJournalEntriesKnown,
  getHasJournalLoadFailed,
  getJournalTrackerEntries,
  getJournalTrackerIsLoading,
} from '@/trackers/journal/selectors';
import { useNoteActions } from '@/trackers/journal/useNoteActions';
import { longListProps } from '@/ui/lists/longListProps';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SafePage } from '@/ui/screen/pages';
import { testIDs } from '@/ui/testIDs/testIDs';
import { FootButton } from './FootButton';
import { JournalEntryItem } from './JournalEntryItem';
import { JournalFilters } from './JournalFilters';
import { JournalSort, listedEntries } from './listedEntries';

export interface JournalEntriesParams {
  /** The history opens with these filters. */
  tags?: HabitsTagsEnum[];
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Journal Entries': JournalEntriesParams | undefined;
  }
}

const noTags: HabitsTagsEnum[] = [];

const renderNote: ListRenderItem<JournalEntry> = ({ item }) => <JournalEntryItem data={item} />;

/** All notes of the member. */
export function JournalEntries({ route }: ScreenProps<'Journal Entries'>) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const dispatch = useDispatch();
  const { saveNote } = useNoteActions('journal_history');
  const entries = useSelector(getJournalTrackerEntries);
  const isLoading = useSelector(getJournalTrackerIsLoading);
  const hasFailed = useSelector(getHasJournalLoadFailed);
  const areKnown = useSelector(getAreJournalEntriesKnown);
  const isBarShown = useSelector(getRemoteConfigShowJournalingPhase2);
  const { tags = noTags } = route.params ?? {};
  const [filters, setFilters] = useState(tags);
  const [sort, setSort] = useState(JournalSort.newestFirst);
  const listed = useMemo(() => listedEntries(entries, filters, sort), [entries, filters, sort]);

  const load = useCallback(() => void dispatch(GET_JOURNAL_ENTRIES.TRIGGER()), [dispatch]);
  useEffect(load, [load]);
  // Another tracker may link to this screen while it is open: show the notes with that tracker's habit.
  useEffect(() => setFilters(tags), [tags]);

  const openNewNote = () =>
    navigate(screens.NewJournalEntry, { isNewEntry: true, handleEditPress: saveNote });

  return (
    <SafePage>
      {isBarShown && (
        <JournalFilters
          filtersArray={filters}
          onFiltersApply={setFilters}
          onFilterDissmiss={(habit) =>
            setFilters((active) => active.filter((value) => value !== habit))
          }
          onSortApply={setSort}
          sort={sort}
        />
      )}
      <FlatList
        {...longListProps}
        testID="journal-list"
        data={listed}
        renderItem={renderNote}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={emptyListRoom}
        ListEmptyComponent={
          <EmptyList hasFailed={hasFailed} onRetry={load} isEmpty={!isLoading && areKnown} />
        }
        refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}
      />
      <FootButton
        title={t('journaling.addNewEntry')}
        onPress={openNewNote}
        testId={testIDs.journaling.journalHistory.addNewEntryButton}
      />
    </SafePage>
  );
}
