import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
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
  const isLoading = useSelector(details.newEntryLoading);
  return (
    <NewEntryWrapper>
      <LogForm
        details={details}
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
