import { useSelector } from 'react-redux';
import { getIsImperial, getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { EditEntryForm } from '@/trackers/entry/EditEntryForm';
import type { EntryDetailsParams } from '@/trackers/entry/entryParams';
import { NewEntryWrapper } from '@/trackers/entry/NewEntryWrapper';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import type { WeightEntry } from '@/trackers/weight/api';
import { getDeleteEntryLoading } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { testIDs } from '@/ui/testIDs/testIDs';
import { DeleteEntryButton, Wrapper } from '@/ui/trackerForm/DeleteEntryButton';
import { transformWeightEntry } from './transformWeightEntry';

export function WeightDetails({ route }: { route: { params: EntryDetailsParams<WeightEntry> } }) {
  const { detailsObject } = weightObject(useSelector(getUnitsOfMeasurement));
  const isImperial = useSelector(getIsImperial);
  const isDeleting = useSelector(getDeleteEntryLoading);
  const isAppleHealthActive = useSelector(getAppleHealthIsActive);
  const { entryDetails, handleEditPress, handleCancelPress, handleDeletePress } = route.params;
  // Apple Health would bring its own value back.
  const isLocked = isAppleHealthActive && entryDetails.source !== 'manual';

  return (
    <Wrapper>
      <NewEntryWrapper>
        <EditEntryForm
          {...transformWeightEntry(entryDetails, isImperial)}
          notes={entryDetails.notes}
          entryDetails={entryDetails}
          details={detailsObject}
          isLoading={isDeleting}
          disableFields={isLocked}
          handleEditPress={handleEditPress}
          handleCancelPress={handleCancelPress}
        />
      </NewEntryWrapper>
      {!isLocked && (
        <DeleteEntryButton
          disabled={isDeleting}
          onPress={() => handleDeletePress(entryDetails)}
          testID={testIDs.healthyHabitsLog('weight').deleteButton}
        />
      )}
    </Wrapper>
  );
}
