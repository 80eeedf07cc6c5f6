import { useSelector } from 'react-redux';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import type { NewEntryParams } from '@/trackers/entry/entryParams';
import { NewEntryForm } from '@/trackers/entry/NewEntryForm';
import { weightObject } from '@/trackers/weight/weightObject';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'New Weight Entry': NewEntryParams;
  }
}

export function NewWeightEntry({ route }: ScreenProps<'New Weight Entry'>) {
  const { detailsObject } = weightObject(useSelector(getUnitsOfMeasurement));
  return <NewEntryForm {...route.params} details={detailsObject} />;
}
