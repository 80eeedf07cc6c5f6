/*
 * Shows one body composition entry for adding, changing or deleting, depending on the route's
 * params. The screen picks between a new and a stored entry and keys either by its unit; both
 * build their form from formOf and hand writing to useEntryActions. A stored entry follows the
 * store, so a change or its refusal reaches the open screen. Entries from Apple Health get a
 * read-only page instead of the form.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import type { BodyCompositionRecord } from '@/trackers/bodyComposition/api';
import {
  BodyCompositionModel,
  getBodyCompositionPartName,
  getBodyCompositionTitle,
} from '@/trackers/bodyComposition/parts';
import type { BodyCompositionSlice } from '@/trackers/bodyComposition/reducer';
import {
  getBodyCompositionEntry,
  getIsBodyCompositionEntrieDeleting,
} from '@/trackers/bodyComposition/selectors';
import { getUnit, getValue, getValueText, isLeanMass } from '@/trackers/bodyComposition/values';
import { BodyEntryForm } from '@/trackers/bodyLog/BodyEntryForm';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';
import { useCurrentBMIValue } from '@/trackers/weight/progress/bodyMassIndex';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { DeleteSyncedEntryDialog } from './DeleteSyncedEntryDialog';
import { findLimitFault } from './limits';
import { SyncedEntry } from './SyncedEntry';
import { useEntryActions } from './useEntryActions';

export function BodyCompositionEntry({ route: { params } }: ScreenProps<'Body Composition Entry'>) {
  const part = params.bodyCompositionPart;
  const isImperial = useSelector(getIsImperial);
  // Remount the form when the unit changes, as it may when the member's record loads late: a number typed in one unit
  // would be wrong in the other.
  const key = getUnit(part, isImperial);
  if (params.isNewEntry) return <NewEntry key={key} part={part} isImperial={isImperial} />;
  return <StoredEntry key={key} part={part} isImperial={isImperial} opened={params.initialValue} />;
}

/**
 * What both forms share for a part. The limits are bound to the unit shown, so the value checked
 * must be in that unit. Five characters are enough for the longest values within them, such as
 * "124.7". Lean mass alone depends on the member's units.
 */
function formOf(part: BodyCompositionModel, isImperial: boolean) {
  return {
    field: {
      label: `${getBodyCompositionTitle(part)}:`,
      unit: getUnit(part, isImperial),
      placeholder: '--.-',
      maxLength: 5,
    },
    findFault: (value: number) => findLimitFault(part, isImperial, value),
    dependsOnUnits: isLeanMass(part),
  };
}

interface EntryProps {
  part: BodyCompositionModel;
  isImperial: boolean;
}

function NewEntry({ part, isImperial }: EntryProps) {
  const { add } = useEntryActions(part);
  const currentBmi = useCurrentBMIValue();
  // A current BMI of 0 means that there is none, and undefined leaves the field empty: 24.3 is
  // offered for a new BMI entry, 0 is not, and other parts get no suggestion.
  const suggestion = part === BodyCompositionModel.bmi && currentBmi !== 0 ? currentBmi : undefined;
  return <BodyEntryForm {...formOf(part, isImperial)} startValue={suggestion} onSave={add} />;
}

function StoredEntry({ part, isImperial, opened }: EntryProps & { opened: BodyCompositionRecord }) {
  const find = (state: BodyCompositionSlice) =>
    getBodyCompositionEntry(state, getBodyCompositionPartName(part), opened.log_date);
  // The entry is looked up by the day it was opened with. The record from the route serves when
  // the store has no entry for that day, for example before the history is loaded.
  const record = useSelector(find) ?? opened;
  const { edit, remove } = useEntryActions(part);
  const isDeleting = useSelector(getIsBodyCompositionEntrieDeleting);
  const [isAsking, setIsAsking] = useState(false);

  const form = formOf(part, isImperial);
  // This is not the opposite of the Apple Health check below: an entry with some third source
  // would get the editable form but still be asked about before deletion.
  const isTyped = record.source === EntrySourceModel.manual;
  const stored = {
    day: record.log_date,
    isDeleting,
    // A typed entry is removed at once; for others this just opens the dialog, whose confirmation
    // calls remove.
    onDelete: () => (isTyped ? remove(record) : setIsAsking(true)),
  };

  return (
    <>
      {record.source === EntrySourceModel.appleHealth ? (
        <SyncedEntry
          stored={stored}
          label={form.field.label}
          value={getValueText(part, record, isImperial)}
        />
      ) : (
        <BodyEntryForm
          {...form}
          stored={stored}
          startValue={getValue(part, record, isImperial)}
          onSave={(values) => edit(record, values)}
        />
      )}
      <DeleteSyncedEntryDialog
        visible={isAsking}
        onDelete={() => remove(record)}
        onClose={() => setIsAsking(false)}
      />
    </>
  );
}
