import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getRemoteConfigShowJournalingPhase2 } from '@/app/member/remoteConfig/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { formatAMPM, formatFromAMPM } from '@/trackers/entry/clockTime';
import { NoteArea } from '@/trackers/entry/NoteArea';
import { useForm } from '@/trackers/entry/useForm';
import { useFormHeader } from '@/trackers/entry/useFormHeader';
import { useCloseScreen } from '@/ui/overlays/useCloseScreen';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import type { JournalEntry, NewJournalEntry } from './api';
import { HabitsTags, TagsContainer } from './HabitsTags';
import { getArraysAreEqual, HabitsTagsTypes, toggleHabit } from './habits';
import { JournalDetailsForm } from './JournalDetailsForm';
import type { JournalEntryValues } from './JournalEntryParams';

const LONGEST_NOTE = 1000;
const ids = testIDs.healthyHabitsLog('journal');

const Title = styled(Text)`
  margin: 16px 16px 0;
`;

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
  const { values, change } = useForm('edit_entry');
  const [tags, setTags] = useState(initial.habits);
  const {
    date = initial.log_date,
    value: time = formatAMPM(initial.log_time),
    note = initial.entry,
  } = values;

  const isUnchanged =
    stored !== undefined &&
    date === stored.log_date &&
    time === formatAMPM(stored.log_time) &&
    note === stored.entry &&
    getArraysAreEqual(tags, stored.habits);

  const entered = { date, time: formatFromAMPM(time), notes: note, id: stored?.id, tags };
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

  return (
    <>
      <JournalDetailsForm initialDate={initial.log_date} time={time} onChange={change} />
      <Title>{t('trackers.journal.entry')}:</Title>
      <NoteArea
        label={t('trackers.journal.entry')}
        fieldValue={note}
        onChange={(text) => change({ note: text.trimStart() })}
        maxLength={LONGEST_NOTE}
        inputProps={accessibilityProdOrQA({ testId: ids.note })}
        counter={`${t('trackers.meal.characters')} ${note.length} / ${LONGEST_NOTE}`}
        counterProps={accessibilityProdOrQA({ testId: ids.charactersCounter })}
      />
      {areHabitsShown && (
        <>
          <Title>{t('trackers.journal.habits')}:</Title>
          <TagsContainer>
            {HabitsTagsTypes.map((item) => (
              <HabitsTags
                key={item.value}
                item={item}
                isSelected={tags.includes(item.value)}
                onPress={() => setTags(toggleHabit(tags, item.value))}
              />
            ))}
          </TagsContainer>
        </>
      )}
    </>
  );
}
