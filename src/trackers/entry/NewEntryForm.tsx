import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { pickedDateText } from './entryDates';
import type { NewEntryParams } from './entryParams';
import { LogForm } from './LogForm';
import { NewEntryWrapper } from './NewEntryWrapper';
import { useForm } from './useForm';

interface NewEntryFormProps extends NewEntryParams {
  /** Below the form. */
  children?: ReactNode;
}

/** The whole page on which an entry is added. */
export function NewEntryForm({
  details,
  handleNewEntry,
  handleNewEntryCancel,
  children,
}: NewEntryFormProps) {
  const form = useForm('new_entry');
  const [openedAt] = useState(() => pickedDateText(new Date()));
  const isLoading = useSelector(details.newEntryLoading);
  const { value, date = openedAt } = form.values;
  return (
    <NewEntryWrapper>
      <LogForm
        isNewEntry
        details={details}
        form={form}
        initialDate={openedAt}
        disabled={!value}
        isLoading={isLoading}
        onSubmitCallback={(number, day, notes) =>
          handleNewEntry({ value: number, date: day, notes })
        }
        onCancelCallback={() => handleNewEntryCancel({ value, date })}
      />
      {children}
    </NewEntryWrapper>
  );
}
