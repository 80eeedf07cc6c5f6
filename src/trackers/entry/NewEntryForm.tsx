import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { pickedDateText } from './entryDates';
import type { NewEntryParams } from './entryParams';
import { LogForm } from './LogForm';
import { NewEntryWrapper } from './NewEntryWrapper';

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
  const [openedAt] = useState(() => pickedDateText(new Date()));
  const isLoading = useSelector(details.newEntryLoading);
  return (
    <NewEntryWrapper>
      <LogForm
        isNewEntry
        details={details}
        initialDate={openedAt}
        isLoading={isLoading}
        onSubmitCallback={(number, day, notes) =>
          handleNewEntry({ value: number, date: day, notes: notes || undefined })
        }
        onCancelCallback={(_, date, value) => handleNewEntryCancel({ value, date })}
      />
      {children}
    </NewEntryWrapper>
  );
}
