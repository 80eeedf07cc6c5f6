import type { Feature } from '@/core/store/feature';
import { listenForMealNotificationsSaga } from '@/profile/notifications/sagas';
import { type DistrictSlice, districtReducer } from '@/profile/shipping/districts/reducer';

export const profileFeature: Feature<DistrictSlice> = {
  slices: { district: districtReducer },
  listeners: [listenForMealNotificationsSaga],
};
