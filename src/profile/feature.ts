import type { Feature } from '@/core/store/feature';
import { listenForMealNotificationsSaga } from '@/profile/notifications/sagas';
import { listenPaymentMethodsSaga } from '@/profile/payments/sagas';
import { type DistrictSlice, districtReducer } from '@/profile/shipping/districts/reducer';
import { type ShippingSlice, shippingReducer } from '@/profile/shipping/reducer';
import { listenForShippingAddresses } from '@/profile/shipping/sagas';
import { listenForFetchBonapointsSaga, listenForFetchUserCoachSaga } from '@/profile/tab/sagas';

export const profileFeature: Feature<DistrictSlice & ShippingSlice> = {
  slices: { shipping: shippingReducer, district: districtReducer },
  listeners: [
    listenForShippingAddresses,
    listenForFetchUserCoachSaga,
    listenForFetchBonapointsSaga,
    listenForMealNotificationsSaga,
    listenPaymentMethodsSaga,
  ],
};
