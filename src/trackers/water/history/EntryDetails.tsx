/*
 * Shows the form that edits one day of the water history. The entry in the route is matched with
 * the store through `useStoredEntry`, so a form that is open follows a change that gets refused.
 * The entry is then read in the member's unit before it reaches the form.
 */
import { useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import { EditEntryForm } from '@/trackers/entry/EditEntryForm';
import type { EntryDetailsParams } from '@/trackers/entry/entryParams';
import { useStoredEntry } from '@/trackers/entry/useStoredEntry';
import type { WaterEntry } from '@/trackers/water/api';
import { getWaterEntriesSortedData } from '@/trackers/water/selectors';
import { getWaterMeasurement, waterObject } from '@/trackers/water/waterObject';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { transformWaterEntry } from './transformWaterEntry';
import { waterDetailsOf } from './waterDetailsData';

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Entry details': EntryDetailsParams<WaterEntry>;
  }
}

export function EntryDetails({ route: { params } }: ScreenProps<'Entry details'>) {
  const isImperial = useSelector(getIsImperial);
  const { getOnEditValue } = waterObject()[getWaterMeasurement(isImperial)];
  const entry = useStoredEntry(params.entryDetails, getWaterEntriesSortedData);
  const values = transformWaterEntry(entry, isImperial);
  // The form needs both amounts: with 1182.9 mL stored, the field begins with 1182, yet saving a
  // new note alone must send 1182.9 again.
  return (
    <EditEntryForm
      {...params}
      {...values}
      value={getOnEditValue(values.value)}
      storedValue={values.value}
      details={waterDetailsOf(isImperial)}
    />
  );
}
