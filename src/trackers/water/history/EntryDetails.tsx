import { useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import { EditEntryForm } from '@/trackers/entry/EditEntryForm';
import type { EntryDetailsParams } from '@/trackers/entry/entryParams';
import type { WaterEntry } from '@/trackers/water/api';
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
  const values = transformWaterEntry(params.entryDetails, isImperial);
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
