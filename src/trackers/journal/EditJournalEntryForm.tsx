import { useMemo, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { getRemoteConfigShowJournalingPhase2 } from '@/app/member/remoteConfig/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { FormTitle } from '@/trackers/entry/entryFormParts';
import { DateTimeFields } from '@/trackers/entry/fields/DateTimeFields';
import { TitledNoteField } from '@/trackers/entry/fields/TitledNoteField';
import { useDateTimeNote } from '@/trackers/entry/useDateTimeNote';
import { useFormHeader } from '@/trackers/entry/useFormHeader';
import { toggled } from '@/ui/controls/ticks';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import type { JournalEntry, NewJournalEntry } from './api';
import { HabitsTags, TagsContainer } from './HabitsTags';
import { getArraysAreEqual, HabitsTagsTypes } from './habits';
import type { JournalEntryValues } from './JournalEntryParams';
import { isSameNote, toDateTimeNote, toEntry } from './noteValues';

const LONGEST_NOTE = 1000;

interface EditJournalEntryFormProps {
  /** What the form begins with. */
  initial: NewJournalEntry;
  /** The note as the back end has it; absent for a new one. */
  stored?: JournalEntry;
  handleEditPress: (values: JournalEntryValues) => void;
  handleCancelPress: (values: JournalEntryValues) => void;
}

/** The fields of a note. The header's buttons save and close it. */
export function EditJournalEntryForm({
  initial,
  stored,
  handleEditPress,
  handleCancelPress,
}: EditJournalEntryFormProps) {
  const { t } = i18nService.useTranslation();
  const areHabitsShown = useSelector(getRemoteConfigShowJournalingPhase2);
  const close = useCloseScreen();
  const [tags, setTags] = useState(initial.habits);
  const isBlank = !stored && initial.entry === '' && getArraysAreEqual(tags, initial.habits);
  const form = useDateTimeNote(toDateTimeNote(initial), isBlank);
  const { date, time, note } = form.values;
  const entered = { date, time, notes: note, id: stored?.id, tags };
  const isUnchanged = stored !== undefined && isSameNote(toEntry(entered), stored);

  useFormHeader({
    disabled: note === '' || isUnchanged,
    onSubmit: () => {
      Keyboard.dismiss();
      handleEditPress(entered);
      close();
    },
    onCancel: () => {
      handleCancelPress(entered);
      close();
    },
  });

  // Memoised while the note is typed: a re-render of the habits would take a third of the time of each keystroke.
  const habits = useMemo(
    () => (
      <TagsContainer>
        {HabitsTagsTypes.map((item) => (
          <HabitsTags
            key={item.value}
            item={item}
            isSelected={tags.includes(item.value)}
            onPress={() => setTags((now) => toggled(now, item.value))}
          />
        ))}
      </TagsContainer>
    ),
    [tags],
  );

  return (
    <>
      <DateTimeFields form={form} />
      <TitledNoteField
        title={t('trackers.journal.entry')}
        tracker="journal"
        fieldValue={note}
        onChange={(text) => form.change({ note: text.trimStart() })}
        maxLength={LONGEST_NOTE}
      />
      {areHabitsShown && (
        <>
          <FormTitle>{t('trackers.journal.habits')}:</FormTitle>
          {habits}
        </>
      )}
    </>
  );
}
