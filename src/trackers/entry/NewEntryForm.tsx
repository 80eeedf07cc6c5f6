import { useState } from 'react';
import { useSelector } from 'react-redux';
import { pickedDateText } from './entryDates';
import type { NewEntryParams } from './entryParams';
import { LogForm } from './LogForm';
import { useForm } from './useForm';

export function NewEntryForm({ details, handleNewEntry, handleNewEntryCancel }: NewEntryParams) {
  const form = useForm('new_entry');
  const [openedAt] = useState(() => pickedDateText(new Date()));
  const isLoading = useSelector(details.newEntryLoading);
  const { value, date = openedAt } = form.values;
  return (
    <LogForm
      isNewEntry
      details={details}
      form={form}
      initialDate={openedAt}
      disabled={!value}
      isLoading={isLoading}
      onSubmitCallback={(number, day, notes) => handleNewEntry({ value: number, date: day, notes })}
      onCancelCallback={() => handleNewEntryCancel({ value, date })}
    />
  );
}
