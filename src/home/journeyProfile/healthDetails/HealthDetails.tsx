import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EDIT_BIRTH_DATE } from '@/app/member/accountDetails/actions';
import { getCurrentUser, getUserBirthDate } from '@/app/member/profile/selectors';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY } from '@/trackers/weight/actions';
import { getStoredHeight } from '@/trackers/weight/height/height';
import { SelectHeightModal } from '@/trackers/weight/height/SelectHeightModal';
import { getIsWeightProfileKnown } from '@/trackers/weight/selectors';
import { AgeRow } from './AgeRow';
import { DetailSkeleton } from './DetailRow';
import { HeightRow } from './HeightRow';
import { SexRow } from './SexRow';

/** The member's height, age and sex, each changed in place. */
export function HealthDetails() {
  const dispatch = useDispatch();
  const user = useSelector(getCurrentUser);
  const birthDate = useSelector(getUserBirthDate);
  const height = useSelector(getStoredHeight);
  const [isHeightModalShown, setIsHeightModalShown] = useState(false);

  // Wait for both: on mount, the Apple Health connection may not be restored yet, and the stored height, with which
  // the new one is compared, may still be loading.
  const isSynced = useSelector(getAppleHealthIsActive);
  const hasProfile = useSelector(getIsWeightProfileKnown);
  useEffect(() => {
    if (isSynced && hasProfile) dispatch(UPDATE_LAST_APPLE_HEALTH_HEIGHT_ENTRY.TRIGGER());
  }, [dispatch, isSynced, hasProfile]);

  return (
    <>
      <HeightRow height={height} onPress={() => setIsHeightModalShown(true)} />
      <SelectHeightModal visible={isHeightModalShown} setVisible={setIsHeightModalShown} />
      {user ? (
        <AgeRow
          birthDate={birthDate}
          onChange={(day) => dispatch(EDIT_BIRTH_DATE.TRIGGER({ birthDate: day }))}
          screenName="journey_profile"
          dataType="Age"
        />
      ) : (
        <DetailSkeleton />
      )}
      {user ? <SexRow /> : <DetailSkeleton />}
    </>
  );
}
