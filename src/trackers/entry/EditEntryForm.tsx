import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { testIDs } from '@/ui/testIDs/testIDs';
import { DeleteEntryButton, Wrapper } from '@/ui/trackerForm/DeleteEntryButton';
import type { EntryDetailsParams, EntryValues } from './entryParams';
import { LogForm } from './LogForm';
import { NewEntryWrapper } from './NewEntryWrapper';
import { trackerWord } from './trackerWord';

interface EditEntryFormProps<Entry> extends EntryValues, EntryDetailsParams<Entry> {
  /** The exact value, if `value` is rounded: it keeps its decimals when only the note or the day is changed. */
  storedValue?: number;
  /** False lets an untouched form be saved, because something beside it has changed. */
  isDisabled?: boolean;
  /** Locks the date and the value; the note can always be changed. */
  disableFields?: boolean;
  /** Unless given, a locked entry has no delete button. */
  isDeletable?: boolean;
  /** Below the form. */
  children?: ReactNode;
}

/** The whole page on which a stored entry is changed or deleted. */
export function EditEntryForm<Entry>({
  id,
  value,
  storedValue = value,
  date,
  notes,
  entryDetails,
  details,
  isDisabled,
  disableFields,
  isDeletable = !disableFields,
  handleEditPress,
  handleCancelPress,
  handleDeletePress,
  children,
}: EditEntryFormProps<Entry>) {
  const isEditing = useSelector(details.editEntryLoading);
  const isDeleting = useSelector(details.deleteEntryLoading);

  return (
    <Wrapper>
      <NewEntryWrapper>
        <LogForm
          details={details}
          initialValue={value}
          initialDate={date}
          notes={notes}
          isDisabled={isDisabled}
          isLoading={isEditing || isDeleting}
          disableFields={disableFields}
          onSubmitCallback={(number, day, note) =>
            handleEditPress({
              id,
              date: day,
              value: number === value ? storedValue : number,
              notes: note,
              entryDetails,
            })
          }
          onCancelCallback={(number, day) => handleCancelPress({ value: number, date: day })}
        />
        {children}
      </NewEntryWrapper>
      {isDeletable && (
        <DeleteEntryButton
          disabled={isEditing || isDeleting}
          onPress={() => handleDeletePress(entryDetails)}
          testID={testIDs.healthyHabitsLog(trackerWord(details)).deleteButton}
        />
      )}
    </Wrapper>
  );
}
