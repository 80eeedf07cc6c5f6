import { useSelector } from 'react-redux';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import type { NewEntryParams } from '@/trackers/entry/entryParams';
import { NewEntryForm } from '@/trackers/entry/NewEntryForm';
import { NewEntryWrapper } from '@/trackers/entry/NewEntryWrapper';
import { weightObject } from '@/trackers/weight/weightObject';

export function NewWeightEntry({ route }: { route: { params: NewEntryParams } }) {
  const { detailsObject } = weightObject(useSelector(getUnitsOfMeasurement));
  const { handleNewEntry, handleNewEntryCancel } = route.params;
  return (
    <NewEntryWrapper>
      <NewEntryForm
        details={detailsObject}
        handleNewEntry={handleNewEntry}
        handleNewEntryCancel={handleNewEntryCancel}
      />
    </NewEntryWrapper>
  );
}
