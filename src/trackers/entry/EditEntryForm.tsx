import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { EntryDetailsParams, EntryValues } from './entryParams';
import { LogForm } from './LogForm';
import { useForm } from './useForm';

interface EditEntryFormProps<Entry>
  extends EntryValues,
    Omit<EntryDetailsParams<Entry>, 'handleDeletePress'> {
  /** The screen itself is busy, with deleting the entry. */
  isLoading: boolean;
  /** False lets an untouched form be saved, because something beside it has changed. */
  isDisabled?: boolean;
  /** Locks the date and the value; the note can always be changed. */
  disableFields?: boolean;
}

export function EditEntryForm<Entry>({
  id,
  value,
  date,
  notes,
  entryDetails,
  details,
  isLoading,
  isDisabled = true,
  disableFields,
  handleEditPress,
  handleCancelPress,
}: EditEntryFormProps<Entry>) {
  const form = useForm('edit_entry');
  const { change } = form;
  const isEditing = useSelector(details.editEntryLoading);

  // In another unit the entry has another value, and what was typed no longer counts.
  const shownValue = useRef(value);
  useEffect(() => {
    if (shownValue.current === value) return;
    shownValue.current = value;
    change({ value: undefined });
  }, [value, change]);

  return (
    <LogForm
      details={details}
      form={form}
      initialValue={value}
      initialDate={date}
      notes={notes}
      disabled={form.isUntouched && isDisabled}
      isLoading={isEditing || isLoading}
      disableFields={disableFields}
      onSubmitCallback={(number, day, note) =>
        handleEditPress({ id, date: day, value: number, notes: note, entryDetails })
      }
      onCancelCallback={(number, day) => handleCancelPress({ value: number, date: day })}
    />
  );
}
