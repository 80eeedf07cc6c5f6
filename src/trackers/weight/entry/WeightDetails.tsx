import { useSelector } from 'react-redux';
import { getIsImperial, getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { EditEntryForm } from '@/trackers/entry/EditEntryForm';
import type { EntryDetailsParams } from '@/trackers/entry/entryParams';
import { useStoredEntry } from '@/trackers/entry/useStoredEntry';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { unitOf, type WeightEntry } from '@/trackers/weight/api';
import { getWeightRangeEntries } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { transformWeightEntry } from './transformWeightEntry';

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Weight Details': EntryDetailsParams<WeightEntry>;
  }
}

export function WeightDetails({ route }: ScreenProps<'Weight Details'>) {
  const { detailsObject } = weightObject(useSelector(getUnitsOfMeasurement));
  const isImperial = useSelector(getIsImperial);
  const isAppleHealthActive = useSelector(getAppleHealthIsActive);
  const entry = useStoredEntry(route.params.entryDetails, getWeightRangeEntries);
  return (
    <EditEntryForm
      {...route.params}
      {...transformWeightEntry(entry, isImperial)}
      storedValue={entry.weight[unitOf(isImperial)]}
      details={detailsObject}
      // A sync with Apple Health would overwrite the change with its own value.
      disableFields={isAppleHealthActive && entry.source !== 'manual'}
    />
  );
}
